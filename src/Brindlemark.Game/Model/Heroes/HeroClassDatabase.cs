namespace Brindlemark.Game.Model.Heroes;

/// <summary>The catalogue of hero classes and of the actions that heroes can take.</summary>
[ContentFolder("heroes/catalogue")]
public sealed class HeroClassDatabase : Asset
{
    public static HeroClassDatabase instance = null!;

    [NotSaved] public List<HeroClassDefinition> heroClassDefinitions = [];
    [NotSaved] public List<HeroAction> heroActions = [];

    private readonly Dictionary<string, HeroAction> actionsByUID = [];

    public int availableHeroClasses => heroClassDefinitions.Count;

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
        actionsByUID.Clear();
        foreach (var (index, action) in heroActions.Index())
        {
            if (!actionsByUID.TryAdd(action.uid, action))
                Log.Error($"HeroClassDatabase: Action #{index} - {action.name} " +
                    $"ALREADY EXISTS with that UID:{action.uid}!");
        }
    }

    protected internal override void HandleLoaded() => Init(this, force: true);
}
