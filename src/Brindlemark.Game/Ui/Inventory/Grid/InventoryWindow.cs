using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The inventory screen, for the shop's own stock or for a party's bag.</summary>
public sealed partial class InventoryWindow : BaseInventoryWindow, IBarScreen
{
    public const string NORMAL_INVENTORY_HEADING = "Inventory_Heading";
    public const string EXPEDITION_INVENTORY_HEADING = "ExpeditionInventory_Heading";
    public const string CARRY_OVERFLOW_DESCRIPTION = "Carry Overflow: {0}";
    public const string INVENTORY_OVERFLOW_DESCRIPTION = "Inventory Overflow: {0}";

    /// <summary>Pages beyond those that every game starts with.</summary>
    private const int FURTHER_PAGES = 3;

    public static InventoryWindow? instance;
    public static Action? RequestShowMainInventory;

    /// <summary>Takes a party's bag and the number of stacks that the party can carry.</summary>
    public static Action<List<ItemQuantity>, int>? RequestShowDungeonInventory;
    public static Action? OnRefreshInventory;

    /// <summary>Raised just before the selected stack is offered for a shelf.</summary>
    public static Action<InventoryItemView>? InventoryItemSelectedListeners;

    /// <summary>Every <see cref="PagingWidget"/> then shows whether it is the chosen one.</summary>
    public static Action<int>? OnPagingWidgetSelected;

    private readonly ThemedText textStorage = new()
    {
        Name = "Storage", Style = TextStyle.Aside, Align = Alignment.End, Outline = 3, Grow = 1,
    };

    private readonly Stat textCarryOverflow = Warning("CarryOverflow", "knapsack");
    private readonly Stat textInventoryOverflow = Warning("InventoryOverflow", "wooden-crate");

    public static void ResetInventoryWindowPaging()
    {
        foreach (var mode in Enum.GetValues<InventoryMode>()) Preferences.SetInt(PagePreference(mode), 0);
        instance?.currentPage = 0;
    }

    public override void Init()
    {
        instance = this;
        maxPages = GameManager.instance.initialInventoryPages + FURTHER_PAGES;
        base.Init();
        toolRow.Add(textStorage);
        noticePanel.Add(textCarryOverflow);
        noticePanel.Add(textInventoryOverflow);
        detailPanel.OpenButton.OnClick = OpenCurrentContainerItem;

        InventoryItemSelectedListeners += DisplaySelectedItem;
        OnRefreshInventory += RefreshInventory;
        RequestShowMainInventory += ShowMainInventory;
        RequestShowDungeonInventory += ShowDungeonInventory;
    }

    public void ShowMainInventory()
    {
        TurnToMainInventory();
        Open();
    }

    public void ShowDungeonInventory(List<ItemQuantity> bag, int carryLimit)
    {
        TurnTo(bag, InventoryMode.Unavailable, EXPEDITION_INVENTORY_HEADING, carryLimit);
        Open();
    }

    public override void HandleEnabling()
    {
        // The player came back from another screen, so nobody has said which list to show.
        if (currentInventoryList is null) TurnToMainInventory();
        disableDoubleTapSelling = false;
        base.HandleEnabling();
    }

    public override void PagingWidgetHasBeenSelected(int page)
    {
        base.PagingWidgetHasBeenSelected(page);
        Preferences.SetInt(PagePreference(inventoryMode), page);
        OnPagingWidgetSelected?.Invoke(page);
    }

    public void SelectFirstPage() => PagingWidgetHasBeenSelected(0);

    public override void DisplayList(bool selectFirstItem, int lastSoldOrdinal)
    {
        base.DisplayList(selectFirstItem, lastSoldOrdinal);
        if (selectedItemMode == InventorySelectedItemMode.Discarding)
        {
            var expedition = MapPanel.instance?.currentHero?.expedition;
            ShowOverflow(itemCount - maxUsableItemCount, expedition?.expeditionOverflowCount ?? 0);
        }
    }

    public void ShowCarryTextForTutorial() => ShowOverflow(99, 99);

    private static string PagePreference(InventoryMode mode) => $"InventoryWindow_{mode}";

    private static Stat Warning(string name, string icon) =>
        new() { Name = name, Icon = Sprites.Parse(icon), Colour = Tone.BrassLight, Width = 0, Grow = 1 };

    private void TurnToMainInventory()
    {
        TurnTo(PlayerData.instance.inventory, InventoryMode.Locked, NORMAL_INVENTORY_HEADING,
            MAX_USABLE_INVENTORY_SLOTS);
        CheckStorage();
    }

    private void TurnTo(List<ItemQuantity> list, InventoryMode mode, string heading, int usableSlots)
    {
        var isAtHome = mode == InventoryMode.Locked;
        (currentInventoryList, inventoryMode, maxUsableItemCount) = (list, mode, usableSlots);
        selectedItemMode = isAtHome ? InventorySelectedItemMode.Selling : InventorySelectedItemMode.Discarding;
        currentPage = Preferences.GetInt(PagePreference(mode));
        room.Sign.Title = LocalizationManager.GetLocalizedString(heading);
        pagingPanel.IsActive = textStorage.IsActive = isAtHome;
        ShowOverflow(0, 0);
        ClearDisplayItem();
    }

    private void Open()
    {
        if (IsShown) RefreshInventory();
        GameManager.instance.SetGameState(GameState.Inventory);
    }

    private void ShowOverflow(int beyondCarrying, int beyondInventory)
    {
        (textCarryOverflow.IsActive, textInventoryOverflow.IsActive) = (beyondCarrying > 0, beyondInventory > 0);
        noticePanel.IsActive = beyondCarrying > 0 || beyondInventory > 0;
        textCarryOverflow.Value = string.Format(CARRY_OVERFLOW_DESCRIPTION, beyondCarrying);
        textInventoryOverflow.Value = string.Format(INVENTORY_OVERFLOW_DESCRIPTION, beyondInventory);
    }
}
