namespace Brindlemark.Toolkit;

/// <summary>A stretch of the source text between tags, with the tags that are open there.</summary>
public readonly record struct MarkupSpan(
    int Start, int Length, bool IsBold, bool IsItalic, string? Colour, float? Size);
