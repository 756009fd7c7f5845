/*
 * Hands the arguments to GalleryCommand and returns its exit code.
 */
using Brindlemark.Gallery;

return GalleryCommand.Run(args);
