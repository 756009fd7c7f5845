using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Ui.Map;

/// <summary>One page of the map: a world's landscape with its places and paths.</summary>
public sealed partial class WorldMap : Node
{
    public delegate void LocationCompletedDelegate(WorldLocation completedLocation, ExpeditionData expedition);

    public static LocationCompletedDelegate? NotifyLocationCompleted;

    private readonly Picture imageWorldMap = new() { IsOpaque = true };
    private readonly Picture imageOverlay = new();
    private readonly Node pathArea = new();
    private readonly Node worldEffects = new();
    private readonly Pool<WorldMapLocationView> worldMapLocationViews;

    public WorldMap()
    {
        var placeArea = new Node();
        worldMapLocationViews = new(placeArea, () => new WorldMapLocationView());
        Children = [imageWorldMap, imageOverlay, pathArea, worldEffects, placeArea];
        NotifyLocationCompleted += OnWorldLocationCompleted;
        RequestConnectorReset += ResetConnectors;
    }

    public MapPanel? mapPanel { get; private set; }
    public WorldData? worldData { get; private set; }
    public IEnumerable<WorldMapLocationView> views =>
        worldMapLocationViews.Active.Where(view => view.location is not null);

    /// <summary>Without a hero every place is shown, with neither lock nor party.</summary>
    public void Setup(WorldData? world, MapPanel? panel, HeroData? currentHero)
    {
        if (world is null)
        {
            Log.Error($"WorldMap(Setup): WorldMap '{Name}' being asked to display a NULL WORLD!");
            return;
        }

        var isAnother = world != worldData;
        (worldData, mapPanel, Name) = (world, panel, world.worldName);
        imageWorldMap.Sprite = world.mapSprite;
        world.displaySpriteOverlay.ApplyToImage(imageOverlay);
        ShowPlaces(world, currentHero);
        if (isAnother)
            ShowEffects(world);
        // Paths that were laid before stay as they are, so that the newly opened ones can be seen to light up.
        if (isAnother || gameOfConnectors != PlayerData.instance)
            ResetConnectors();
        if (world.isDungeon && panel is { isOpening: true, currentHero.expedition.isDungeonCleared: true })
            DungeonClearedAnnouncer.ShowDungeonCleared?.Invoke(world.dungeonClearedMessage);
    }

    /// <summary>A spare view, or else a new one; monsters and places share one look.</summary>
    public WorldMapLocationView GetNextMapLocationView() => worldMapLocationViews.Take();

    public void WakeMap() => IsActive = true;

    /// <summary>A page out of sight costs nothing: its effects, markers and locks rest with it.</summary>
    public void SleepMap() => IsActive = false;

    public void OnWorldLocationCompleted(WorldLocation completedLocation, ExpeditionData expedition)
    {
        if (worldData is not { isDungeon: true } || completedLocation.world != worldData)
            return;
        foreach (var view in views.Where(view => view.location!.isDungeonLocationUnlocked(expedition)))
            view.DisplayUnLocked();
    }

    private void ShowPlaces(WorldData world, HeroData? hero)
    {
        worldMapLocationViews.HideAll();
        var party = hero?.expedition is { isDungeon: true } inDungeon && world.isDungeon ? inDungeon : null;
        var visible = world.locations.Index().Where(entry => hero is null || entry.Item.isVisibleLocation(hero));
        worldMapLocationViews.Show(visible, (view, entry) =>
        {
            view.Setup(entry.Index, entry.Item, world.worldName, pressed => pressed.CheckLocationSprites(party));
            if (hero is not null)
                view.DisplayForHero(hero, party, MapRules.PartyAt(entry.Item));
            view.CheckLocationSprites(party);
        });
    }

    private void ShowEffects(WorldData world)
    {
        worldEffects.DestroyChildren();
        foreach (var effect in world.worldEffectTemplates)
            worldEffects.Add(new Swarm(effect) { Place = Place.Fill(0, 60, 0, Painter.HEIGHT - Painter.BAR_TOP) });
    }
}
