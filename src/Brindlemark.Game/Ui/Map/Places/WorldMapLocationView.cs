/*
 * Fills one place of the map from its record, shows how it stands for a hero, and passes a tap on
 * to the map panel. Setup comes first, as it sets the location that the other methods read;
 * DisplayForHero then adds party, lock, level colour and effect, and CheckLocationSprites follows
 * a party through a dungeon. While enabled, the view hears expedition events and is listed in
 * locationsByName; disabling it undoes both. The party is kept only as an id and looked up at each
 * read.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>One place on the map: its picture, name and level, its lock, and the party that is there.</summary>
public sealed partial class WorldMapLocationView : Pressable
{
    /// <summary>The views on screen, each under its place's record name and display name.</summary>
    public static readonly Dictionary<string, WorldMapLocationView> locationsByName = [];

    /// <summary>Takes the id of an expedition whose fight is over.</summary>
    public static Action<string>? AdviseExpeditionCombatCompleted;

    /// <summary>
    /// Empty while no party is shown here. ShowParty sets it together with the marker and the halo,
    /// so the three agree.
    /// </summary>
    public string currentExpeditionUID = "";

    private Action<WorldMapLocationView>? callback;
    private Swarm? mobGroupConditionalEffect;
    private MapEffect? shownEffect;
    private HeroData? shownFor;

    public WorldLocation? location { get; private set; }
    public string WorldName { get; private set; } = "WORLD NOT SET";
    public int difficultyLevel => location?.level ?? 0;
    public ExpeditionData? currentExpedition => PlayerData.instance?.GetExpeditionById(currentExpeditionUID, false);
    public HeroData? currentHero => currentExpedition?.expeditionLeader;

    public static WorldMapLocationView? GetWorldMapLocationViewByName(string name)
    {
        if (!locationsByName.TryGetValue(name, out var view) && GameManager.isDebugging)
            Log.Info($"No place '{name}' on the map, only: {string.Join(", ", locationsByName.Keys)}");
        return view;
    }

    /// <summary>
    /// Leaves the place open, uncleared and without a party until a hero is known. HandleEnabled
    /// lists the view by name and passes over one without a location, so this belongs before
    /// enabling.
    /// </summary>
    public void Setup(int index, WorldLocation place, string worldName, Action<WorldMapLocationView>? clickCallback)
    {
        location = place;
        WorldName = worldName;
        callback = clickCallback;
        Name = place.name;
        Place = MapSheet.Around(place.locationPercent, place.locationSize);
        place.locationBackgroundSprite.ApplyToImage(imageLocationBackground);
        (label.Text, label.IsGate) = (place.displayName, place.dungeonToEnter is not null);
        // The vertical offset changes sign: (10, 5) in the record becomes (10, -5).
        label.Shift = new(place.labelOffset.X, -place.labelOffset.Y);
        (imageLocation.Sprite, isCleared) = (place.mapLocationSprite, false);
        (level.Text, level.Colour) = ($"{place.level}", Tone.Parchment);
        ArrangeParts(index, place.levelDisplaySide);
        ShowParty(null);
        DisplayUnLocked();
    }

    public void DisplayForHero(HeroData hero, ExpeditionData? herosExpedition, ExpeditionData? expeditionHere)
    {
        if (location is null)
            return;
        shownFor = hero;
        ShowParty(expeditionHere);
        if (expeditionHere is null)
            location.RefreshMOBs(MapRules.VisitorsOf(location, hero));
        imageLocation.Sprite = location.mapLocationSprite;
        level.Colour = QualitySystem.GetQualityForLevelDiff(MapRules.DifficultyOf(location, hero)).Color;
        // A party at the place keeps it open whatever the rules say; a lock would stop the tap
        // that leads to that party.
        if (expeditionHere is not null || MapRules.IsOpenTo(location, hero))
            DisplayUnLocked();
        else
            DisplayLocked();
        // Comes after RefreshMOBs, so that the effect fits the group chosen for this hero.
        ShowGroupEffect(location.chosenMOBGroup);
    }

    /// <summary>The look of a dungeon's room for the party inside: where it stands, and what it has cleared.</summary>
    public void CheckLocationSprites(ExpeditionData? expedition)
    {
        if (expedition is null || location is not { isDungeonLocation: true })
            return;
        // When a party goes from room A to room B, B takes the first branch and A, which still
        // holds its id, the second. A room showing another party keeps its marker.
        if (expedition.worldLocationUID == location.uid)
            ShowParty(expedition);
        else if (currentExpeditionUID == expedition.expeditionId)
            ShowParty(null);
        isCleared = location.isDungeonEntrance || expedition.clearedLocationUIDs.Contains(location.uid);
        RefreshDisc();
    }

    public void OnLocationPointerDown()
    {
        if (isLocked)
        {
            // A locked place goes no further than this. Before DisplayForHero has run there is no
            // hero to explain the refusal to, so the lock only shakes.
            imageLocked.ShakeRotation(24, .4f);
            if (location is not null && shownFor is not null)
                MapRules.LockRefusal(location, shownFor).Show();
            return;
        }
        // A party here swallows the tap until it has both begun and used up its time; with only
        // one of the two, nothing happens.
        if (currentExpedition is { } party && party.worldLocationUID == location?.uid
            && !(party.isTimeComplete && party.hasBegun))
        {
            return;
        }

        MapPanel.MapLocationViewClicked?.Invoke(this);
        callback?.Invoke(this);
    }

    /// <summary>
    /// Runs whichever expedition ended, since ShowStatus reads the marker's own party and returns
    /// if there is none.
    /// </summary>
    public void HeroExpeditionTimeCompleted(ExpeditionData expedition, bool isCancelled) => partyMarker.ShowStatus();

    public void HeroExpeditionStarted(ExpeditionData expedition, HeroData hero, bool isCancelled)
    {
        // The first test finds the room that a party may have left, the second the room where it
        // now is.
        if (expedition.expeditionId == currentExpeditionUID || expedition.worldLocationUID == location?.uid)
            CheckLocationSprites(expedition);
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        GameEventManager.OnExpeditionTimeComplete += HeroExpeditionTimeCompleted;
        GameEventManager.OnHeroExpeditionStarted += HeroExpeditionStarted;
        if (location is not null)
            locationsByName[location.name] = locationsByName[location.displayName] = this;
        PositionLock();
        SwingLock();
    }

    protected override void HandleDisabled()
    {
        base.HandleDisabled();
        GameEventManager.OnExpeditionTimeComplete -= HeroExpeditionTimeCompleted;
        GameEventManager.OnHeroExpeditionStarted -= HeroExpeditionStarted;
        // Entries are found by the view they hold, not by name, so a name that another view has
        // since taken stays with that view.
        foreach (var name in locationsByName.Keys.Where(name => locationsByName[name] == this).ToList())
            locationsByName.Remove(name);
    }

    private void ShowParty(ExpeditionData? expedition)
    {
        currentExpeditionUID = expedition?.expeditionId ?? "";
        partyMarker.Show(expedition);
        halo.IsActive = expedition is not null;
    }

    private void ShowGroupEffect(LocationConditionalMOBGroup? group)
    {
        var effect = group?.locationBackgroundEffectTemplate;
        // An unchanged effect is left running instead of being built anew at each refresh; two
        // nulls count as unchanged too.
        if (effect == shownEffect)
            return;
        mobGroupConditionalEffect?.Destroy();
        (shownEffect, mobGroupConditionalEffect) = (effect, null);
        if (effect is null)
            return;
        mobGroupConditionalEffect = Add(new Swarm(effect)
        {
            Name = $"{location!.displayName} : Group-{effect.name}", Place = Place.Fill(-70, -60, -70, 30),
        });
        mobGroupConditionalEffect.MoveToBack();
    }
}
