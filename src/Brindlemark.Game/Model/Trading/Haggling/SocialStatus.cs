namespace Brindlemark.Game.Model.Trading;

/// <summary>A standing in town as the customer's card shows it; deals do not depend on it.</summary>
public sealed class SocialStatus
{
    public string name = "";
    public string guid = "";
    public SocialStatusEnum socialStatusValue;
    public string description = "";
    public DisplaySprite displaySprite = new();
    public float negativeReactionFactor = 1;
    public int negativeReactionLeaveTrigger = 10;
    public int negativeReactionRefusalTrigger = 10;
    public float positiveReactionFactor = 1;
}
