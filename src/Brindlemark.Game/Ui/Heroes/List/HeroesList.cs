using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>
/// A row for each hero in the order the player chose, and the offer to hire another; or, for a party that is being
/// put together, only those who are free to join.
/// </summary>
public sealed partial class HeroesList : InitializeableComponent, IBarScreen
{
    public const string HEROESLIST_SORTORDER = "HeroesList_SortOrder";

    private const string HIRE_TEXT = "Hire New Hero";

    /// <summary>The list keeps its scroll position whatever the argument says.</summary>
    public static Action<bool>? RefreshList;

    /// <summary>Asks for a party member; takes the uids of the heroes who must not be offered.</summary>
    public static Action<List<string>>? OnDisplayHeroesForQuest;

    private List<string> heroesToExclude = [];
    private List<ChooseHeroEntry> rows = [];

    /// <summary>Follows the game state, so that no refresh can turn one list into the other.</summary>
    public ListMode windowListMode => GameManager.instance.gameState == GameState.ChooseNewPartyMember
        ? ListMode.AddHeroToParty
        : ListMode.HeroList;

    BarOffer IBarScreen.Offer => new(IsChoosing ? HandleChoiceCancelled : null);

    private bool IsChoosing => windowListMode == ListMode.AddHeroToParty;

    private static string WhomToChoose =>
        BeginExpeditionPanel.instance is { partySizeMinLevel: > 1 and var level }
            ? $"of level {level} or more"
            : "to choose from";

    private static int SortOrder => Preferences.GetInt(HEROESLIST_SORTORDER, HeroSorting.BY_NAME);

    public override void Init()
    {
        BuildTree();
        RefreshList += RefreshListAndDisplay;
        OnDisplayHeroesForQuest += DisplayHeroesForQuest;
        ChooseHeroEntry.RequestHastenExpedition += ChooseHeroEntry.OnHastenExpeditionRequested;
        GameManager.OnGameStateChange += OnGameStateChanged;
        GameEventManager.OnExpeditionTimeComplete += (_, _) => GameManager.instance.CheckMainMenuOverlays();
    }

    public void RefreshListAndDisplay(bool resetPosition) => DisplayList(false);

    public void DisplayHeroesForQuest(List<string> HeroesToExclude)
    {
        heroesToExclude = [.. HeroesToExclude];
        GameManager.instance.PushGameStateToStack(GameState.ChooseNewPartyMember);
        scrollView.ScrollToTop();
    }

    public void CreateSortingIndexList(int sortOrder)
    {
        Preferences.SetInt(HEROESLIST_SORTORDER, sortOrder);
        DisplayList(false);
    }

    public void DisplayList(bool resetPosition)
    {
        if (PlayerData.instance is not { } game)
            return;

        HeroTrips.RecallTheLost();
        if (resetPosition)
            scrollView.ScrollToTop();

        var heroes = HeroSorting.Sort(game.heroes.Where(IsListed), SortOrder);
        Action<HeroData> handler = IsChoosing ? HandleHeroChosenForParty : HandleHeroAction;
        chooseHeroEntries.Show(heroes.Index(), (row, entry) =>
        {
            row.Setup(entry.Index, entry.Item, handler, IsChoosing);
            (row.Name, row.IsOdd) = ($"Hero_{entry.Index}", entry.Index % 2 == 1);
        });
        rows = [.. chooseHeroEntries.Active];
        DisplayFurniture(heroes.Count);
    }

    public void TutorialRefreshList() => DisplayList(true);

    /// <summary>Leaves a lesson the hire entry alone to point at, until the list is next refreshed.</summary>
    public void TutorialHideAlreadyHiredHeroes() => heroesContainer.IsActive = false;

    protected override void HandleEnabled()
    {
        GameEventManager.OnPlayerDataChange += RefreshHireEntry;
        RuzizuDropDown.OnOptionSelected += CreateSortingIndexList;
        DisplayList(false);
        RemindOfLevels();
    }

    protected override void HandleDisabled()
    {
        GameEventManager.OnPlayerDataChange -= RefreshHireEntry;
        RuzizuDropDown.OnOptionSelected -= CreateSortingIndexList;
    }

    protected override void HandleFrame()
    {
        const float PITCH = ChooseHeroEntry.HEIGHT + GAP;
        var (first, last) =
            ((int)(scrollView.Offset / PITCH) - 1, (int)((scrollView.Offset + scrollView.Size.Y) / PITCH));
        for (var i = Math.Max(first, 0); i <= last && i < rows.Count; i++)
            rows[i].FollowClock();
        WithdrawLateHastening();
    }

    private void OnGameStateChanged(GameState previous, GameState current)
    {
        if (current == GameState.MainMenu)
            scrollView.ScrollToTop();
    }

    private bool IsListed(HeroData hero) =>
        !IsChoosing || (HeroTrips.IsFreeToJoin(hero) && !heroesToExclude.Contains(hero.uniqueUnitId));

    private void DisplayFurniture(int count)
    {
        var lastOrder = HeroSorting.Captions.Count - 1;
        dropDownSorting.SelectedIndex = SortOrder < 0 ? lastOrder : Math.Min(SortOrder, lastOrder);
        room.Sign.Title = LocalizationManager.GetLocalizedString(IsChoosing ? "AddHero_Heading" : "Heroes_Heading");
        dropDownSorting.IsActive = count > 0;
        (heroesContainer.IsActive, newHireEntry.IsActive, emptyNotice.IsActive) =
            (count > 0, !IsChoosing, IsChoosing && count == 0);
        var heroes = count switch
        {
            0 => IsChoosing ? "No free heroes" : "No heroes",
            1 => "1 hero",
            _ => $"{count} heroes",
        };
        textCount.Text = $"{heroes} {(IsChoosing ? WhomToChoose : "on the books")}";
        RefreshHireEntry(PlayerData.instance);
    }

    private void RefreshHireEntry(PlayerData game) => newHireEntry.Setup(
        HIRE_TEXT, HIRE_TEXT, GUITheme.instance.iconHireNewHero, GameManager.instance.priceForNextHero,
        HandleHireHero, null);

    private void RemindOfLevels()
    {
        if (!PlayerOptions.MuteReminders.Value
            && !SoundManager.instance.effectsArePlaying
            && rows.Exists(row => row.heroData is { hasLevelledUp: true, isOnExpedition: false }))
            SoundManager.instance.DoHeroLevelUp();
    }
}
