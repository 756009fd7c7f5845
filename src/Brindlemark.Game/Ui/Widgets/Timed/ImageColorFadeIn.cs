namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Blends a picture from one colour to another, once.</summary>
public sealed class ImageColorFadeIn : MovingBehaviour
{
    public Graphic? imageBackground;   // its own node unless given
    public SKColor finalColor;
    public SKColor startColor;
    public float timeToFadeIn = 3;
    public float elapsed;

    protected override void Advance(float seconds)
    {
        elapsed += seconds;
        (imageBackground ?? (Graphic)Node).Colour = Tone.Mix(startColor, finalColor,
            Maths.Clamp01(elapsed / timeToFadeIn));
        IsEnabled = elapsed <= timeToFadeIn;
    }
}
