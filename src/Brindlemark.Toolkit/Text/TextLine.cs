namespace Brindlemark.Toolkit;

/// <summary>
/// A laid-out line: where it starts in the source text, tags counted, and where it lies in the layout.
/// </summary>
public readonly record struct TextLine(int FirstCharacter, float Top, float Height, float Width);
