namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>An item that a place asks for, with a warning mark for as long as the party lacks it.</summary>
public sealed class EquipmentRequirementDisplay : Pressable
{
    public string failedRequirementMessage = "";
    public string generalRequirement = "";

    private readonly Tile imageItem = new();
    private readonly Badge exclamation = new() { Name = "RequirementUnmet", IgnoresLayout = true };

    public EquipmentRequirementDisplay()
    {
        Name = "Requirement";
        Width = 170;
        Height = 170;
        Children = [imageItem, exclamation];
    }

    public string message => exclamation.IsActive ? failedRequirementMessage : generalRequirement;

    public void Show(RequirementCheck check)
    {
        (imageItem.Icon, exclamation.IsActive) = (check.Rule.requiredEquipment?.displaySprite, !check.IsMet);
        (failedRequirementMessage, generalRequirement) = (check.FailureMessage, check.Rule.equipmentRequirementMessage);
    }
}
