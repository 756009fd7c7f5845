namespace Brindlemark.Game.Ui.Look;

/// <summary>The cuts of a typeface.</summary>
[Flags]
public enum FontStyle { Normal = 0, Bold = 1, Italic = 2, BoldAndItalic = Bold | Italic }
