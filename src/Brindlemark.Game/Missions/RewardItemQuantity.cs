namespace Brindlemark.Game.Missions;

/// <summary>One item of a mission's reward.</summary>
public sealed class RewardItemQuantity
{
    public int quantity;
    public string templateUID = "";
    public int quality;
}
