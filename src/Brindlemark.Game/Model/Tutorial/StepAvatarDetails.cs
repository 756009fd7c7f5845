namespace Brindlemark.Game.Model.Tutorial;

/// <summary>Who speaks in a step, and how they come in.</summary>
public sealed class StepAvatarDetails
{
    public Sprite? stepAvatarSprite;
    public SKColor stepAvatarSpriteColor = SKColors.White;

    /// <summary>In degrees; only the last of the three shows.</summary>
    public Vector3 stepAvatarRotation;

    /// <summary>Seconds.</summary>
    public float stepAvatarFadeInTime;

    /// <summary>Seconds. Only the first note of a speaker needs it.</summary>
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
