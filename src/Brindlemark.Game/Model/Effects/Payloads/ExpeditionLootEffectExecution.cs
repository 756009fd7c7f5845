namespace Brindlemark.Game.Model.Effects;

/// <summary>What the loot effects of one stacking class have added to one piece of loot so far.</summary>
public sealed class ExpeditionLootEffectExecution(string itemInstanceID, string effectUID)
{
    public string itemInstanceID = itemInstanceID;
    public string effectUID = effectUID;
    public int quantity;
    public int quality;
    public string logDescription = "";

    private ExpeditionLootEffectExecution()
        : this("", "")
    {
    }
}
