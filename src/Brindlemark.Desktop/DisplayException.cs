namespace Brindlemark.Desktop;

/// <summary>A window or a way of drawing into it is not to be had.</summary>
public sealed class DisplayException(string message) : Exception(message)
{
    internal static DisplayException FromSdl(string what) => new($"{what}: {SDL_GetError()}");
}
