/*
 * Shows a hero's world as a hexagon map and starts quests from it. Init builds the tree and
 * subscribes to ShowMapForHero, which leads to SetHeroAndDisplay, and to the game's state changes,
 * which can hide the panel. Arrows and swipes both move currentHexMap. A click on a location
 * stores it in selectedLocation, and StartQuest later reads it from there.
 */
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>A second kind of map, made of hexagons and walked cell by cell. Nothing in the game opens it.</summary>
public sealed partial class HexMapPanel : InitializeableComponent, IBarScreen
{
    public delegate void OnShowMapForHero(HeroData hero);

    public static OnShowMapForHero? ShowMapForHero;

    public bool showShowSteppingMap;
    public bool showScrollingMap = true;
    public HeroData? selectedHero;
    public WorldMapLocationView? selectedLocation;

    /// <summary>
    /// If both flags are set, both maps are visible but the stepping map alone takes the moves.
    /// </summary>
    public UIHexMap currentHexMap => showShowSteppingMap ? steppingMap : scrollingMap;

    BarOffer IBarScreen.Offer => new(NavButtonBackClick);

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        SetupHexMaps();
        ShowMapForHero += SetHeroAndDisplay;
        GameManager.OnGameStateChange += OnGameStateChanged;
    }

    /// <summary>
    /// The positions must be set before a map's HandleStarted draws its tiles; a later assignment
    /// moves no tile.
    /// </summary>
    public void SetupHexMaps()
    {
        (steppingMap.IsActive, steppingMap.xPosition, steppingMap.yPosition) = (showShowSteppingMap, 32, 57);
        (scrollingMap.IsActive, scrollingMap.xPosition, scrollingMap.yPosition) = (showScrollingMap, 71, 102);
        hexMapController.targetUIHexMap = currentHexMap;
    }

    public void SetHeroAndDisplay(HeroData hero)
    {
        Log.Info($"HexMapPanel(SetHeroAndDisplay): for '{hero.name}'");
        selectedHero = hero;
        // A hero whose last world is not found gets the first one, so the database needs at least
        // one world.
        var world = WorldDatabase.GetWorldByUID(hero.lastWorldViewed) ?? WorldDatabase.instance.worlds[0];
        worldMaps[0].Setup(world, null, null);
        sign.Title = world.worldName;
        GameManager.instance.PushGameStateToStack(GameState.QuestMap);
        IsActive = true;
    }

    public void OnWorldMapLocationClick(WorldMapLocationView view)
    {
        // A null hero passes this test and goes on to the quest panel as null; a hero on an
        // expedition leaves the earlier selection as it was.
        if (selectedHero is { isOnExpedition: true })
            return;
        selectedLocation = view;
        BeginExpeditionPanel.instance?.DisplayQuestDetails(view, selectedHero, null);
    }

    public void StartQuest(List<HeroData?> party)
    {
        if (selectedLocation?.location is not { } location)
            return;
        // Gold equal to the cost is enough: 50 for a quest of 50 leaves 0.
        if (PlayerData.instance.gold < location.questCost)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1);
            return;
        }

        PlayerData.instance.gold -= location.questCost;
        PlayerData.instance.BeginExpedition(party, location, location.GetLocationMOBs(party), null);
        HeroesList.RefreshList?.Invoke(false);
        NavButtonBackClick();
    }

    public void NavButtonBackClick() => GameManager.instance.PopGameStateFromStack();

    public void MapMoveNW() => currentHexMap.MoveNW();

    public void MapMoveNE() => currentHexMap.MoveNE();

    public void MapMoveLeft() => currentHexMap.MoveLeft();

    public void MapMoveRight() => currentHexMap.MoveRight();

    public void MapMoveSW() => currentHexMap.MoveSW();

    public void MapMoveSE() => currentHexMap.MoveSE();

    protected override void HandleEnabled()
    {
        // The flag may have changed while the panel was hidden, so swipes are aimed again at the
        // current map.
        hexMapController.targetUIHexMap = currentHexMap;
        MoveToFront();
    }

    /// <summary>
    /// This can hide the panel but not show it: coming back to QuestMap leaves a hidden panel
    /// hidden until SetHeroAndDisplay.
    /// </summary>
    private void OnGameStateChanged(GameState previousState, GameState newState) =>
        IsActive &= newState == GameState.QuestMap;
}
