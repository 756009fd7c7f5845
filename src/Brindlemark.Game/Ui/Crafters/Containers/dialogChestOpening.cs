namespace Brindlemark.Game.Ui.Crafters;

/// <summary>Opens a container and shows what was inside.</summary>
public sealed partial class dialogChestOpening : InitializeableComponent
{
    public static Func<Crafter, bool>? RequestToOpenLootContainer;

    /// <summary>Takes the inventory, the container's unique id, and what to do when it was opened and when not.</summary>
    public static Action<List<ItemQuantity>, string, Action?, Action?>? RequestToOpenInventoryContainer;
}
