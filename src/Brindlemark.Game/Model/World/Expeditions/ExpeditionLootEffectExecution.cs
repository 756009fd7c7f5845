namespace Brindlemark.Game.Model.World;

/// <summary>What one loot effect has done to one item of the loot.</summary>
public sealed class ExpeditionLootEffectExecution
{
    public string itemInstanceID = "";
    public string effectUID = "";
    public int quantity;
    public int quality;
    public string logDescription = "";
}
