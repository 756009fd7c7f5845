namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The inventory screen, for the shop's own stock or for a party's bag.</summary>
public sealed partial class InventoryWindow : InitializeableComponent
{
    public static InventoryWindow? instance;
    public static Action? RequestShowMainInventory;
    public static Action<List<ItemQuantity>, int>? RequestShowDungeonInventory;
    public static Action? OnRefreshInventory;
    public static Action<int>? OnPagingWidgetSelected;

    public static void ResetInventoryWindowPaging()
    {
        Preferences.SetInt("InventoryWindow_Locked", 0);
        Preferences.SetInt("InventoryWindow_Unavailable", 0);
    }
}
