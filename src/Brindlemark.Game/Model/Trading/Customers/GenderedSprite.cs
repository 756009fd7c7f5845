namespace Brindlemark.Game.Model.Trading;

/// <summary>A portrait and whom it suits.</summary>
public sealed class GenderedSprite
{
    public Sprite? sprite;

    /// <summary>Whom it suits; several as "Merchant, Nobility".</summary>
    public SocialStatusEnum socialStatusEnum = Suitability.EVERY_STATUS;
    public Gender gender;

    public bool Suits(Gender wanted, SocialStatusEnum status) => gender.Suits(wanted) && status.Fits(socialStatusEnum);
}
