/*
 * Holds the loaded hero classes, actions and targeting profiles in one shared instance and finds
 * classes and actions by uid or name. HandleLoaded forces Init, which sets that instance and
 * refills the lists from ContentLibrary, along with a dictionary of actions by uid. The static
 * lookups read the instance, so it must be loaded first; they return null when nothing matches.
 */
namespace Brindlemark.Game.Model.Heroes;

/// <summary>The catalogue of hero classes and of the actions that heroes can take.</summary>
[ContentFolder("heroes/catalogue")]
public sealed class HeroClassDatabase : Asset
{
    public const long baseHeroLevelUpXP = 1000;
    public const float increaseRate = 1.2f;
    /// <summary>
    /// Integer division cuts each step down to a multiple of this. From 1000 the steps give 1200,
    /// 1440, then 1728 cut to 1725, so level 4 yields 1725; level 1 and below yield 1000.
    /// </summary>
    public const int roundToFactor = 5;

    public static HeroClassDatabase instance = null!;

    [NotSaved] public List<HeroClassDefinition> heroClassDefinitions = [];
    [NotSaved] public List<HeroAction> heroActions = [];
    [NotSaved] public List<TargetingProfile> targetingProfiles = [];

    private readonly Dictionary<string, HeroAction> uidActionDictionary = [];

    public int availableHeroClasses => heroClassDefinitions.Count;

    /// <summary>The yardstick for the experience that a place of this level gives.</summary>
    public static long GetBaselineHeroXPForLevel(int level) => Enumerable.Range(0, Math.Max(level - 1, 0))
        .Aggregate(baseHeroLevelUpXP,
            (xp, _) => (long)MathF.Round(increaseRate * xp) / roundToFactor * roundToFactor);

    public static HeroClassDefinition? GetHeroClassByName(string className) =>
        instance.heroClassDefinitions.Find(definition => definition.className == className);

    public static HeroClassDefinition? GetHeroClassByUID(string uid) =>
        instance.heroClassDefinitions.Find(definition => definition.uid == uid);

    public static HeroAction? GetHeroActionByUID(string? uid)
    {
        // A dictionary throws on a null key, hence the substitute.
        var action = instance.uidActionDictionary.GetValueOrDefault(uid ?? "");
        if (action is null)
            Log.Info($"HeroClassDatabase(GetHeroActionByUID): Cannot find action with uid={uid}");
        return action;
    }

    public static HeroAction? GetHeroActionByName(string name)
    {
        var action = instance.heroActions.Find(action =>
            action.heroActionName.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (action is null)
        {
            Log.Error("HeroClassDatabase(GetHeroAction): Unable to locate a hero action with name of " +
                $"'{name}' in the hero action database");
        }

        return action;
    }

    public void Init(HeroClassDatabase myInstance, bool force)
    {
        if (instance is not null && !force)
            return;

        // Lookups go through instance while the lists below are filled on this object, so the two
        // must be the same, as HandleLoaded makes them.
        instance = myInstance;
        heroClassDefinitions = [.. ContentLibrary.Current.All<HeroClassDefinition>()];
        heroActions = [.. ContentLibrary.Current.All<HeroAction>()
            .OrderBy(action => action.heroActionName, StringComparer.InvariantCulture)];
        targetingProfiles = [.. ContentLibrary.Current.All<TargetingProfile>()];
        // Otherwise a forced second load would report the same actions as duplicates.
        uidActionDictionary.Clear();
        foreach (var (index, action) in heroActions.Index())
        {
            // Of two actions that share a uid, the first by name keeps it; the other stays in
            // heroActions only.
            if (!uidActionDictionary.TryAdd(action.uid, action))
                Log.Error($"HeroClassDatabase: Action #{index} - {action.name} " +
                    $"ALREADY EXISTS with that UID:{action.uid}!");
        }

        heroActions.ForEach(action => action.Validate());
        foreach (var mistake in targetingProfiles.Select(profile => profile.Validate()).Where(text => text != ""))
            Log.Error(mistake);
    }

    protected internal override void HandleLoaded() => Init(this, force: true);
}
