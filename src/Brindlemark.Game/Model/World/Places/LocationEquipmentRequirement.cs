namespace Brindlemark.Game.Model.World;

/// <summary>An item that a party must wear to go somewhere.</summary>
public sealed class LocationEquipmentRequirement
{
    public ItemTemplate? requiredEquipment;

    /// <summary>Each hero must wear one.</summary>
    public bool everyHeroMustHave;

    /// <summary>How many the party must wear in all, where not everybody must.</summary>
    public int minCountOfItemsInParty;

    /// <summary>Told at departure.</summary>
    public string equipmentRequirementMessage = "";

    /// <summary>
    /// Told when it is missing. May hold %target%, %itemname% and, where they are counted, %quantity_equipped%.
    /// </summary>
    public string missingEquipmentMessage = "";
}
