/*
 * Resolves a uid, an effect name or a retired name to an effect's definition. HandleLoaded gathers
 * the loaded effects and calls Init, which drops repeated uids, fills the two static tables,
 * validates each effect and checks the renames. Until Init has run, lookups find nothing.
 * GetGameEffect tries the uid first, then the name, then the renames.
 */
namespace Brindlemark.Game.Model.Effects;

/// <summary>The catalogue of all effects, by uid, by name and by former name.</summary>
[ContentFolder("abilities/effect-catalogue")]
public sealed class GameEffectDatabase : Asset
{
    public const int SHORTEST_UID = 10;

    public static GameEffectDatabase instance = null!;
    private static readonly Dictionary<string, GameEffect> dictionaryUID = [];
    private static readonly Dictionary<string, GameEffect> dictionaryEffectName = [];
    private static readonly HashSet<string> reportedMissing = [];

    [NotSaved] public List<GameEffect> GameEffects = [];
    public List<UpdatedEffectNames> updatedEffects = [];

    /// <summary>Makes this the catalogue in use, unless there is one already.</summary>
    public void Init()
    {
        if (instance is not null)
            return;
        instance = this;
        // Of effects that share a uid the last one stays, in its own place: A1, B, A2 becomes B,
        // A2. Register relies on this, as its Add throws on a repeated uid.
        GameEffects = [.. Enumerable.Reverse(GameEffects).DistinctBy(effect => effect.uid).Reverse()];
        dictionaryUID.Clear();
        dictionaryEffectName.Clear();
        foreach (var effect in GameEffects)
        {
            Register(effect);
            effect.Validate();
        }
        foreach (var rename in updatedEffects.Where(rename => !dictionaryEffectName.ContainsKey(rename.newName)))
            Log.Error($"New reference name for changed effect does not exist! - '{rename.newName}'");
    }

    public static GameEffect? GetGameEffectByID(string? uid) =>
        uid is null ? null : dictionaryUID.GetValueOrDefault(uid);

    public static GameEffect? GetGameEffect(string? uidOrName)
    {
        if (uidOrName is null)
            return null;
        if ((GetGameEffectByID(uidOrName) ?? dictionaryEffectName.GetValueOrDefault(uidOrName)) is { } effect)
            return effect;
        // Add is true only for a key not seen before, so a missing one is logged once, even if a
        // rename below resolves it.
        if (reportedMissing.Add(uidOrName))
            Log.Warning($"GameEffectDatabase(GetGameEffect): Could not find '{uidOrName}' in the dictionaries!");
        return instance?.updatedEffects
            .Where(rename => IsSame(rename.oldName, uidOrName))
            .SelectMany(rename => instance.GameEffects.Where(candidate => IsSame(candidate.name, rename.newName)))
            .FirstOrDefault();

        static bool IsSame(string one, string other) => one.Equals(other, StringComparison.OrdinalIgnoreCase);
    }

    protected internal override void HandleLoaded()
    {
        GameEffects = [.. ContentLibrary.Current.All<GameEffect>()];
        Init();
    }

    private static void Register(GameEffect effect)
    {
        // A uid of 9 characters is refused, one of 10 passes. A refused effect is in neither table
        // but stays in GameEffects, where a rename can reach it.
        if (effect.uid.Length < SHORTEST_UID)
        {
            var shortUid = effect.uid.Length > 0 ? $"[{effect.uid}] " : "";
            Log.Error($"Game Effect missing GUID! {shortUid}'{effect.name}' - '{effect.effectName}'");
            return;
        }
        dictionaryUID.Add(effect.uid, effect);
        // The first effect keeps a shared name; a later one is found only by its uid.
        if (dictionaryEffectName.TryAdd(effect.effectName, effect))
            return;
        var first = dictionaryEffectName[effect.effectName];
        Log.Error(
            $"The effect name for {effect.uid} - {effect.effectName} matches that of {first.uid} - {first.effectName}");
    }
}
