namespace Brindlemark.Game.Model.Trading;

/// <summary>Standing in town: a customer holds one flag, authored rows hold a mask of those they suit.</summary>
[Flags]
public enum SocialStatusEnum
{
    Criminal = 1,
    LowerClass = 2,
    WorkingClass = 4,
    Merchant = 8,
    UpperClass = 16,
    Nobility = 32,
    Knights = 64,
    Royalty = 128,
}
