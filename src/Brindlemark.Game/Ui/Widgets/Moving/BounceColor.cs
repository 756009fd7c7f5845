/*
 * Moves a counter up and down between 0 and bounceTime and blends the picture's colour and stretch
 * by its share of that time. At a time of 3 and a speed of 1 it is at the high end after three
 * seconds and back after six.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Swings a picture between two colours and two scales.</summary>
public sealed class BounceColor : MovingBehaviour
{
    public Graphic? imageBounce;   // its own node unless given
    public SKColor lowColor = SKColors.White.Fade(.6f);
    public SKColor highColor = SKColors.White.Fade(.8f);
    public float bounceTime = 3;
    public float bounceSpeed = 1;
    public Vector2 lowScale = Vector2.One;
    public Vector2 highScale = Vector2.One;
    public float bouncing;
    public int direction = 1;

    protected override void HandleEnabled() => (bouncing, direction) = (0, 1);

    protected override void Advance(float seconds)
    {
        bouncing += seconds * direction * bounceSpeed;
        var (image, way) = (imageBounce ?? (Graphic)Node, Maths.Clamp01(bouncing / bounceTime));
        (image.Colour, image.Stretch) = (Tone.Mix(lowColor, highColor, way), Vector2.Lerp(lowScale, highScale, way));
        // Clamping matters as much as turning: left at 3.05, a step back of .02 would still lie
        // above 3 and turn the direction round again.
        if (bouncing > bounceTime || bouncing < 0)
            (bouncing, direction) = (Math.Clamp(bouncing, 0, bounceTime), -direction);
    }
}
