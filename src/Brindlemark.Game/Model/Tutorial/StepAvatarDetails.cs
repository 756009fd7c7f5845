namespace Brindlemark.Game.Model.Tutorial;

/// <summary>Who speaks in a step, and how they come in.</summary>
public sealed class StepAvatarDetails
{
    public Sprite? stepAvatarSprite;
    public SKColor stepAvatarSpriteColor = SKColors.White;
    public Vector3 stepAvatarRotation;   // degrees; only the turn about z shows
    public float stepAvatarFadeInTime;   // seconds
    public float stepAvatarSlideInTime;

    public static StepAvatarDetails FromText(string text) => new() { stepAvatarSprite = Sprites.Parse(text) };

    public StepAvatarDetails Clone() => (StepAvatarDetails)MemberwiseClone();

    public void ApplyToImage(Person image)
    {
        image.Portrait = Sprites.Tinted(stepAvatarSprite, stepAvatarSpriteColor.WithAlpha(255));
        (image.Opacity, image.Rotation) = (stepAvatarSpriteColor.Alpha / 255f, -stepAvatarRotation.Z);
        image.IsActive = stepAvatarSprite is not null;
    }
}
