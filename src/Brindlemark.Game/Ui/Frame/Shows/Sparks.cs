namespace Brindlemark.Game.Ui.Frame;

/// <summary>A handful of small pictures that fly for a moment in a glow.</summary>
public sealed class Sparks
{
    public Sprite? sprite;
    public SKColor glow = Tone.Lamplight;
    public SparkFlight flight;
    public int count = 12;

    /// <summary>Canvas units across the largest of them.</summary>
    public float size = 110;
}
