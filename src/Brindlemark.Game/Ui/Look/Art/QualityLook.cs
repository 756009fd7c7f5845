namespace Brindlemark.Game.Ui.Look;

/// <summary>How one of the eight quality bands looks: a colour and, for eyes that mix colours up, a seal.</summary>
public sealed record QualityLook(SKColor Colour, string Seal)
{
    /// <summary>From the worst band to the best.</summary>
    public static readonly QualityLook[] Bands =
    [
        new(Tone.Hex("B0AAA6"), "minus"),
        new(Tone.Hex("F1EADF"), "plain-circle"),
        new(Tone.Hex("92D873"), "oak-leaf"),
        new(Tone.Hex("18B2FA"), "drop"),
        new(Tone.Hex("D1A9EA"), "cut-diamond"),
        new(Tone.Hex("FF9B32"), "round-star"),
        new(Tone.Hex("FD787E"), "fire"),
        new(Tone.Hex("FCDA38"), "crown"),
    ];

    public static QualityLook Of(int band) => Bands[Math.Clamp(band, 0, Bands.Length - 1)];
}
