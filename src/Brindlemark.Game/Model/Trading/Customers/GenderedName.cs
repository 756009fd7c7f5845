namespace Brindlemark.Game.Model.Trading;

/// <summary>A first or last name and whom it suits.</summary>
public sealed class GenderedName
{
    public string name = "";
    public Gender gender = Gender.neutral;
    public SocialStatusEnum socialStatus = Suitability.EVERY_STATUS;
}
