/*
 * Runs the map screen: it shows one world for a selected hero, fills the neighbouring pages a
 * little later, and hands a tap on a place to the window that suits it. Callers reach it through
 * the static ShowMapForHero delegate, which leads to SetHeroAndDisplay and on to ShowWorld, where
 * a change of world is carried out. The shared state is selectedHero and currentWorldUID;
 * currentWorld is looked up from the uid at each read. Init has to run before the delegates are of
 * use, since it builds the parts and subscribes the handlers.
 */
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>The map of the regions, or of one dungeon, as a hero sees it.</summary>
public sealed partial class MapPanel : InitializeableComponent, IBarScreen
{
    private const float PAINT_AHEAD_DELAY = .1f;   // seconds

    public delegate void OnShowMapForHero(HeroData hero, string worldUID);

    public delegate void MapViewClickDelegate(WorldMapLocationView view);

    public static MapPanel? instance;
    public static OnShowMapForHero? ShowMapForHero;
    public static MapViewClickDelegate? MapLocationViewClicked;

    public string currentWorldUID = "";
    public HeroData? selectedHero;

    /// <summary>While false, the map comes back from under another screen and has to catch up.</summary>
    public bool isOpening { get; private set; }

    public HeroData? currentHero => selectedHero;
    public WorldData? currentWorld => WorldDatabase.GetWorldByUID(currentWorldUID);
    public bool isDungeonMode => currentWorld is { isDungeon: true };

    BarOffer IBarScreen.Offer => new(NavButtonBackClick);

    public override void Init()
    {
        instance ??= this;
        BuildTree();
        ShowMapForHero += SetHeroAndDisplay;
        MapLocationViewClicked += HandleWorldMapLocationClick;
        GameManager.OnGameStateChange += OnGameStateChanged;
    }

    /// <summary>A world that does not exist gives way to the first.</summary>
    public void SetHeroAndDisplay(HeroData hero, string worldUID)
    {
        var world = WorldOrFirst(worldUID);
        (selectedHero, isOpening) = (hero, true);
        ShowWorld(world);
        // If the push enables this panel, isOpening makes HandleEnabled return at once, so the
        // world just shown is not laid out a second time. The flag may therefore fall only after
        // the push.
        GameManager.instance.PushGameStateToStack(GameState.QuestMap);
        isOpening = false;
        focusMap.MapIsDisplayed();
        SoundManager.instance.PlaySoundEffect(world.viewingWorldClip);
    }

    protected override void HandleEnabled()
    {
        if (isOpening || selectedHero is null || currentWorld is null)
            return;
        ShowWorld(MapRules.WorldFor(selectedHero, currentWorld), keepsSummary: true);
        focusMap.MapIsDisplayed();
    }

    protected override void HandleDisabled()
    {
        isWaitingForTouchEnd = false;
        CancelCalls();
        HeroesList.RefreshList?.Invoke(true);
    }

    public void HandleWorldMapLocationClick(WorldMapLocationView view)
    {
        if (view.location is not { } location)
            return;
        // The party is the hero's own, wherever it is, not the one at the tapped place. Without a
        // hero both are null and the errand is SetOut, so the quest details still open.
        var (hero, party) = (selectedHero, selectedHero?.expedition);
        switch (hero is null ? MapErrand.SetOut : MapRules.ErrandAt(location, hero))
        {
            case MapErrand.SetOut or MapErrand.GoOnInDungeon:
                BeginExpeditionPanel.instance?.DisplayQuestDetails(view, hero, party);
                break;
            case MapErrand.SeeResult:
                // The hero cannot be null here, because a missing hero gives SetOut; the party
                // relies on ErrandAt answering this way only for a hero with an expedition.
                ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow?.Invoke(hero!, party!);
                break;
            case MapErrand.SeeParty:
                SoundManager.instance.DoButtonClick();
                expeditionSummary.ShowExpedition(party!);
                break;
            case MapErrand.Refused:
                SoundManager.instance.DoInvalidActionBeep();
                break;
        }
    }

    public void NavButtonBackClick()
    {
        // The first press closes an open summary, and only the next one leaves the map.
        if (expeditionSummary.IsActive)
            expeditionSummary.IsActive = false;
        else
            GameManager.instance.PopGameStateFromStack();
    }

    public void SetupMapForHero(int pageIndex, string worldUID) =>
        worldMaps[pageIndex].Setup(WorldDatabase.GetWorldByUID(worldUID), this, selectedHero);

    public void UpdateNamePlate()
    {
        if (currentWorld is { } world)
        {
            (imageNamePlate.Title, imageNamePlate.Icon) = (world.worldName, world.worldIcon);
            (imageNamePlate.Colour, imageNamePlate.Text.Colour) =
                (world.nameplateBackgroundColor, world.nameplateTextColor);
            imageNamePlate.Text.Effects = [EdgeEffect.Outline(world.nameplateTextOutlineColor, 7)];
            imageLeftScrollButton.Colour = imageRightScrollButton.Colour = world.nameplateBackgroundColor;
        }
        DungeonClearedAnnouncer.ResetClearAnnouncement?.Invoke("");
    }

    /// <summary>
    /// The database needs at least one world, or the fallback throws.
    /// </summary>
    private static WorldData WorldOrFirst(string uid) =>
        WorldDatabase.GetWorldByUID(uid) ?? WorldDatabase.instance.worlds[0];

    /// <summary>
    /// Needs selectedHero to be set, because Focus writes to it. Scrolling stays locked for twice
    /// framesBeforeAllowingScroll frames from now.
    /// </summary>
    private void ShowWorld(WorldData world, bool keepsSummary = false)
    {
        StopTween(SLIDE, jumpToEnd: true);
        // The summary can stay open here but is not opened by this. The comparison must come
        // before Focus, which overwrites the uid behind currentWorld; after it, the two would
        // match and a summary from the former world could stay.
        expeditionSummary.IsActive &= keepsSummary && world == currentWorld;
        Focus(world);
        (isWaitingForTouchEnd, lockedUntilFrame) = (false, Clock.FrameCount + 2 * framesBeforeAllowingScroll);
        UpdateNamePlate();
        dungeonClearedAnnouncer.KeepToBandOf(world);
        SetupMapForHero(focusMapIndex, world.uid);
        // Only the page in focus is filled at once; the side pages are marked stale and follow
        // after .1 second, so the first picture need not wait for them.
        areSideMapsStale = true;
        CallLater(RefreshSideMaps, PAINT_AHEAD_DELAY);
        ResetMapPositions();
        CheckScrollButtons();
        ShowDungeonButtons();
    }

    /// <summary>
    /// The hero remembers the world as well, and PaintAhead later reads it from there.
    /// </summary>
    private void Focus(WorldData world) => selectedHero!.lastWorldViewed = currentWorldUID = world.uid;

    /// <summary>Whoever looks at the heroes is about to look at their maps, which take long to paint.</summary>
    private void OnGameStateChanged(GameState previousState, GameState newState)
    {
        // The screen that is opening needs the processors first.
        if (newState is GameState.Heroes or GameState.ExpeditionComplete)
            GameManager.instance.CallLater(PaintAhead, PAINT_AHEAD_DELAY);
    }

    private void PaintAhead()
    {
        // A hero's expedition decides the world, then the world last viewed, then the first one.
        // Heroes in worlds A, A and B lead to two paintings, not three.
        var worlds = PlayerData.instance.heroes.Select(hero =>
            hero.expedition?.world ?? WorldOrFirst(hero.lastWorldViewed));
        foreach (var world in worlds.Distinct())
            MapSheet.PaintAhead(world, Stage!);
        BeginExpeditionPanel.PaintAhead(Stage!.PixelsPerUnit);
    }
}
