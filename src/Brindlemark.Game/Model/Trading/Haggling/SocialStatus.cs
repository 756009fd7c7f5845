namespace Brindlemark.Game.Model.Trading;

/// <summary>A standing in town as the customer's card shows it; deals do not depend on it.</summary>
public sealed class SocialStatus
{
    public string name = "";
    public string guid = "";
    public SocialStatusEnum socialStatusValue;
    public string description = "";
    public DisplaySprite displaySprite = new();

    /// <summary>Has no effect.</summary>
    public float negativeReactionFactor = 1;

    /// <summary>Has no effect.</summary>
    public int negativeReactionLeaveTrigger = 10;

    /// <summary>Has no effect.</summary>
    public int negativeReactionRefusalTrigger = 10;

    /// <summary>Has no effect.</summary>
    public float positiveReactionFactor = 1;
}
