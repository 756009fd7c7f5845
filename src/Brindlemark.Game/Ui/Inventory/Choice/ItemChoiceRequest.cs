namespace Brindlemark.Game.Ui.Inventory;

/// <summary>Asks the player to pick one of some items.</summary>
/// <param name="state">The game state to push; the callbacks pop it.</param>
/// <param name="title">The heading, under which the chosen order is remembered too.</param>
/// <param name="entries">Sorted in place: the callbacks get positions in this very list.</param>
/// <param name="onSelect">A row's action button was pressed.</param>
/// <param name="onIcon">A row's picture was pressed.</param>
/// <param name="firstIsCurrent">The first entry stays above the list as what is chosen now.</param>
/// <param name="allowNoSelection">The forward button chooses nothing.</param>
/// <param name="onNoSelection">The forward button was pressed.</param>
/// <param name="comparisonItem">What the caller's descriptions compare with.</param>
/// <param name="emptyText">Shown in place of an empty list.</param>
/// <param name="leadWithQuality">Each description starts with the coloured quality.</param>
/// <param name="showQuantity">Rows show their quantity in place of their level.</param>
public delegate void ItemChoiceRequest(
    GameState state, string title, List<ChooseItemEntryData> entries, Action<int>? onSelect, Action<int>? onIcon,
    bool firstIsCurrent = false, bool allowNoSelection = false, Action? onNoSelection = null,
    ItemInstance? comparisonItem = null, string emptyText = "", bool leadWithQuality = false,
    bool showQuantity = false);
