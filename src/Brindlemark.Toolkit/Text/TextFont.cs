namespace Brindlemark.Toolkit;

/// <summary>A family at a size in canvas units; the leading is the line's height as a multiple of the size.</summary>
public sealed record TextFont(FontFamily Family, float Size, float Leading = 1.24f)
{
    /// <summary>Units free at a line break, so that a wrapped line reads as one; a blank line adds more.</summary>
    public float ParagraphGap { get; init; }

    public static TextFont Default => field ??= new(new FontFamily(SKTypeface.Default), 44);

    /// <summary>
    /// Signs that no font has, drawn by these methods into a square in the line, in the text's colour.
    /// </summary>
    public static Dictionary<char, Action<SKCanvas, SKRect, SKColor>> Signs { get; } = [];
}
