namespace Brindlemark.Game.Ui.Look;

/// <summary>Darkens what lies behind it, and keeps the pointer from it.</summary>
public sealed class Dim : Wash
{
    public Dim(float strength = .7f) => (Colour, BlocksPointer) = (Tone.Night.Fade(strength), true);
}
