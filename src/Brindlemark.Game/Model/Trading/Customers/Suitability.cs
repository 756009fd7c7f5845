namespace Brindlemark.Game.Model.Trading;

/// <summary>Whether an authored name, portrait or greeting goes with a customer.</summary>
public static class Suitability
{
    public const SocialStatusEnum EVERY_STATUS = (SocialStatusEnum)255;

    public static bool Suits(this Gender authored, Gender wanted) => authored == wanted || authored == Gender.neutral;

    public static bool Fits(this SocialStatusEnum status, SocialStatusEnum mask) => (status & ~mask) == 0;

    /// <summary>The single statuses in a mask, lowest first.</summary>
    public static List<SocialStatusEnum> Flags(this SocialStatusEnum mask) =>
        [.. Enum.GetValues<SocialStatusEnum>().Where(status => status.Fits(mask))];
}
