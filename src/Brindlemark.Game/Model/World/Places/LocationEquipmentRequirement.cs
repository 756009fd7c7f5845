namespace Brindlemark.Game.Model.World;

/// <summary>An item that a party must wear to go somewhere.</summary>
public sealed class LocationEquipmentRequirement
{
    public ItemTemplate? requiredEquipment;
    public bool everyHeroMustHave;
    public int minCountOfItemsInParty;
    public string equipmentRequirementMessage = "";
    public string missingEquipmentMessage = "";
}
