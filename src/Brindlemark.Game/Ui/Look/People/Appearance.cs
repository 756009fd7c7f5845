namespace Brindlemark.Game.Ui.Look;

/// <summary>Everything that makes one person look different from the next.</summary>
public sealed record Appearance(string Head, SKColor Hair, SKColor Skin, Costume Costume, SKColor Cloth, SKColor Trim)
{
    public Appearance(string head, string hair, string skin, Costume costume, string cloth, string trim)
        : this(head, Tone.Hex(hair), Tone.Hex(skin), costume, Tone.Hex(cloth), Tone.Hex(trim))
    {
    }

    /// <summary>One of the package's faces: "smile", "calm", "suspicious", "awe", "veryAngry" and so on.</summary>
    public string Expression { get; init; } = "smile";

    public string? Beard { get; init; }

    public Headgear Headgear { get; init; }

    public bool PointedEars { get; init; }

    public bool Waves { get; init; }
}
