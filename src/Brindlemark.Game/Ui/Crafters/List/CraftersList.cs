using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>
/// The workshop: a card for each crafter in the order the player chose, and the offer to hire another.
/// </summary>
public sealed partial class CraftersList : InitializeableComponent
{
    public const string CRAFTER_SORT_ORDER = "CrafterListSortOrder";

    private const string HIRE_TEXT = "Hire New Crafter";

    public static Action? RefreshCraftersList;
    public static Action? DisplayCrafterList;
    public static Func<string, Crafter?>? GetCrafterById;
    public static int lastLevelledUpCount = -1;

    /// <summary>
    /// In the order shown. A card stays with its crafter for as long as the crafter is in the live game.
    /// </summary>
    private List<Crafter> craftersInList = [];

    private int atWorkDisplayed = -1;
    private bool isStale;

    public override void Init()
    {
        BuildTree();
        RefreshCraftersList += RefreshList;
        DisplayCrafterList += DisplayCrafters;
        GetCrafterById += FindCrafter;
        Crafter.RequestCheckNonCraftingCrafter += RefreshCards;
        Crafter.RefreshCrafter += crafter => RefreshCard(crafter.crafterId);
        Crafter.RefreshCrafterById += RefreshCard;
        CrafterData.OnCrafterRefresh += _ => isStale = true;
        Crafter.RequestHasten += Crafter.HastenCraftingCallback;
        GameManager.OnGameStateChange += HandleGameStateChange;
    }

    public void RefreshList() => CreateSortingIndexList(Preferences.GetInt(CRAFTER_SORT_ORDER, CrafterSorting.BY_NAME));

    public void DisplayCrafters()
    {
        RefreshList();
        GameManager.instance.PushGameStateToStack(GameState.Crafting);
    }

    public Crafter? FindCrafter(string crafterId) =>
        craftersInList.Find(card => card.crafterData.crafterId == crafterId);

    public void CreateSortingIndexList(int sortOrder)
    {
        Preferences.SetInt(CRAFTER_SORT_ORDER, sortOrder);
        var lastOrder = CrafterSorting.Captions.Count - 1;
        dropDownSorting.SelectedIndex = sortOrder < 0 ? lastOrder : Math.Min(sortOrder, lastOrder);

        var crafters = PlayerData.instance.crafters;
        var cards = MatchCardsTo(crafters);
        RefreshCards(); // before sorting: the cards find out who has something to make
        var crafterSortIndexes = CrafterSorting.Sort(crafters, sortOrder);
        craftersInList = crafterSortIndexes.ConvertAll(index => cards[index]);
        foreach (var (position, index) in crafterSortIndexes.Index())
            cards[index].Setup(position, index);
        RefreshHireTile(PlayerData.instance);
    }

    public void CheckIdleCrafters() => Crafter.RequestCheckNonCraftingCrafter?.Invoke();

    /// <summary>
    /// Leaves a lesson the last card and the hire tile to point at, until the list is next refreshed.
    /// </summary>
    public void TutorialHideAlreadyHiredCrafters()
    {
        foreach (var card in craftersInList.SkipLast(1))
            card.IsActive = false;
    }

    protected override void HandleEnabled()
    {
        GameEventManager.OnPlayerDataChange += RefreshHireTile;
        RuzizuDropDown.OnOptionSelected += CreateSortingIndexList;
        RefreshList();
        RemindOfLevels();
    }

    protected override void HandleDisabled()
    {
        GameEventManager.OnPlayerDataChange -= RefreshHireTile;
        RuzizuDropDown.OnOptionSelected -= CreateSortingIndexList;
    }

    protected override void HandleFrame()
    {
        if (isStale)
            RefreshCards();
        isStale = false;

        const float PITCH = Crafter.HEIGHT + GAP;
        var (first, last) =
            ((int)(scrollView.Offset / PITCH) - 1, (int)((scrollView.Offset + scrollView.Size.Y) / PITCH));
        var atWork = 0;
        for (var i = 0; i < craftersInList.Count; i++)
        {
            craftersInList[i].FollowClock(i >= first && i <= last);
            atWork += craftersInList[i].crafterDisplayState == CrafterDisplayState.CraftingInProgress ? 1 : 0;
        }
        if (atWork != atWorkDisplayed)
            textAtWork.Text = $"{atWorkDisplayed = atWork} of {craftersInList.Count} at work";
    }

    private void HandleGameStateChange(GameState previous, GameState current)
    {
        if (current == GameState.MainMenu)
            scrollView.ScrollToTop();
    }

    private static void HandleHire()
    {
        if (PlayerData.instance.gold >= GameManager.instance.priceForNextCrafter)
            ChooseNewHeroWindow.ChooseNewCrafer?.Invoke();
        else
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1.2f);
    }

    /// <summary>Makes cards for newcomers and drops those of the departed; gives them in the order of hiring.</summary>
    private List<Crafter> MatchCardsTo(List<CrafterData> crafters)
    {
        var spare = craftersInList.ToDictionary(card => card.crafterData);
        craftersInList = crafters.ConvertAll(crafter =>
            spare.Remove(crafter, out var card) ? card : panelCraftEntries.Add(new Crafter(crafter)));
        foreach (var card in spare.Values)
            card.Destroy();
        craftersInList.ForEach(card => card.IsActive = true);
        atWorkDisplayed = -1;
        return craftersInList;
    }

    /// <summary>Hidden cards wait: they are all refreshed when the list is next shown.</summary>
    private void RefreshCards()
    {
        if (IsShown)
            craftersInList.ForEach(card => card.RefreshCrafterDisplay());
    }

    private void RefreshCard(string crafterId) => FindCrafter(crafterId)?.RefreshCrafterDisplay();

    private void RefreshHireTile(PlayerData game) => hireTile.Setup(
        HIRE_TEXT, HIRE_TEXT, GUITheme.instance.iconHireCrafter, GameManager.instance.priceForNextCrafter,
        HandleHire, null);

    private static void RemindOfLevels()
    {
        var waiting = PlayerData.instance.crafters.Count(crafter => crafter.hasLevelledUp);
        if (waiting > 0 && waiting != lastLevelledUpCount
            && !PlayerOptions.MuteReminders.Value)
            SoundManager.instance.DoLevelUpAvailable();
        lastLevelledUpCount = waiting;
    }
}
