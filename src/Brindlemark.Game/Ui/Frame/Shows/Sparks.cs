namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A handful of small pictures that fly for a moment in a glow. <see cref="Particles"/> explains the numbers.
/// </summary>
public sealed class Sparks
{
    public Sprite? sprite;
    public SKColor glow = Tone.Lamplight;
    public int count = 14;
    public float size = 120;
    public float speed = 620;
    public float spread = 180;
    public float gravity = 200;
    public float scatter = 0.1f;
    public float spin = 180;
}
