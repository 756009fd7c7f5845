namespace Brindlemark.Game.Model.Heroes;

/// <summary>The catalogue of hero classes and of the actions that heroes can take.</summary>
[ContentFolder("heroes/catalogue")]
public sealed class HeroClassDatabase : Asset
{
    private const int BASELINE_XP = 1000;
    private const float BASELINE_GROWTH = 1.2f;
    private const int BASELINE_STEP = 5;

    public static HeroClassDatabase instance = null!;

    [NotSaved] public List<HeroClassDefinition> heroClassDefinitions = [];
    [NotSaved] public List<HeroAction> heroActions = [];
    [NotSaved] public List<TargetingProfile> targetingProfiles = [];

    private readonly Dictionary<string, HeroAction> actionsByUID = [];

    public int availableHeroClasses => heroClassDefinitions.Count;

    /// <summary>The yardstick for the experience that a place of this level gives.</summary>
    public static long GetBaselineHeroXPForLevel(int level) => Enumerable.Range(0, Math.Max(level - 1, 0))
        .Aggregate((long)BASELINE_XP,
            (xp, _) => (long)MathF.Round(BASELINE_GROWTH * xp) / BASELINE_STEP * BASELINE_STEP);

    public static HeroClassDefinition? GetHeroClassByName(string className) =>
        instance.heroClassDefinitions.Find(definition => definition.className == className);

    public static HeroClassDefinition? GetHeroClassByUID(string uid) =>
        instance.heroClassDefinitions.Find(definition => definition.uid == uid);

    public static HeroAction? GetHeroActionByUID(string? uid)
    {
        var action = instance.actionsByUID.GetValueOrDefault(uid ?? "");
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

        instance = myInstance;
        heroClassDefinitions = [.. ContentLibrary.Current.All<HeroClassDefinition>()];
        heroActions = [.. ContentLibrary.Current.All<HeroAction>()
            .OrderBy(action => action.heroActionName, StringComparer.InvariantCulture)];
        targetingProfiles = [.. ContentLibrary.Current.All<TargetingProfile>()];
        actionsByUID.Clear();
        foreach (var (index, action) in heroActions.Index())
        {
            if (!actionsByUID.TryAdd(action.uid, action))
                Log.Error($"HeroClassDatabase: Action #{index} - {action.name} " +
                    $"ALREADY EXISTS with that UID:{action.uid}!");
        }

        heroActions.ForEach(action => action.Validate());
        foreach (var mistake in targetingProfiles.Select(profile => profile.Validate()).Where(text => text != ""))
            Log.Error(mistake);
    }

    protected internal override void HandleLoaded() => Init(this, force: true);
}
