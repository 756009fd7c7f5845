namespace Brindlemark.Game.Ui.Look;

/// <summary>The cuts of a typeface.</summary>
public enum FontStyle { Normal, Bold, Italic, BoldAndItalic }
