namespace Brindlemark.Game.Ui.Look;

/// <summary>The game's two faces: a book type for reading and a storybook type for titles.</summary>
public enum Typeface { Book, Story }
