/*
 * Loads the skills and perks from the content library and answers lookups by uid or name.
 * HandleLoaded fills the two lists and calls Init, which publishes the instance, builds four
 * dictionaries and then initialises each skill. The dictionaries hold positions in the lists, not
 * objects, so a list that is reordered or shortened afterwards needs BuildIndexes again.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>The catalogue of every skill and perk, for heroes and crafters alike.</summary>
[ContentFolder("abilities/skill-catalogue")]
public sealed class SkillDatabase : Asset, ISkillDatabase
{
    public static SkillDatabase instance = null!;

    /// <summary>Sorted by their shown names.</summary>
    public List<LearnableSkill> skills = [];

    public List<Perk> perks = [];

    private readonly Dictionary<string, int> uidSkillDictionary = [];
    private readonly Dictionary<string, int> nameSkillDictionary = [];
    private readonly Dictionary<string, int> uidPerkDictionary = [];
    private readonly Dictionary<string, int> namePerkDictionary = [];

    /// <summary>
    /// A perk counts by its type or by its flag, so one perk can stand in both starting lists. The
    /// non-starting lists go by type alone.
    /// </summary>
    public List<Perk> startingHeroPerks => PerksWhere(p => p.isStartingPerk && (p is HeroPerk || p.isHeroPerk));

    public List<Perk> startingCrafterPerks =>
        PerksWhere(p => p.isStartingPerk && (p is CrafterPerk || p.isCrafterPerk));

    public List<Perk> nonStartingHeroPerks => PerksWhere(p => !p.isStartingPerk && p is HeroPerk);

    public List<Perk> nonStartingCrafterPerks => PerksWhere(p => !p.isStartingPerk && p is CrafterPerk);

    /// <summary>
    /// Without force the first catalogue stays, and a later one is neither sorted nor indexed.
    /// </summary>
    public static void Init(SkillDatabase myInstance, bool force)
    {
        if (instance is not null && !force)
            return;
        instance = myInstance;
        myInstance.BuildIndexes();
        myInstance.skills.ForEach(skill => skill.Init());
    }

    public LearnableSkill? GetSkillByUID(string uid) => Find(skills, uidSkillDictionary, uid);

    /// <summary>By asset name or shown name.</summary>
    public LearnableSkill? GetSkillByName(string skillName) => Find(skills, nameSkillDictionary, skillName);

    public Perk? GetPerkByUID(string uid) => Find(perks, uidPerkDictionary, uid);

    public Perk? GetPerkByName(string perkName) => Find(perks, namePerkDictionary, perkName);

    /// <summary>
    /// Scans the list and so needs no index; the result is null when the first perk with this uid
    /// is not a CrafterPerk.
    /// </summary>
    public CrafterPerk? GetCrafterPerkByUID(string uid) => perks.Find(perk => perk.uid == uid) as CrafterPerk;

    protected internal override void HandleLoaded()
    {
        skills = [.. ContentLibrary.Current.All<LearnableSkill>()];
        perks = [.. ContentLibrary.Current.All<Perk>()];
        Init(this, false);
    }

    private void BuildIndexes()
    {
        // Nulls go and the skills are sorted before Index runs, since it stores positions in the
        // final lists.
        skills = [.. skills.Where(s => s is not null).OrderBy(s => s.skillName, StringComparer.InvariantCulture)];
        perks.RemoveAll(perk => perk is null);
        Index("Skill", [.. skills.Select(s => (s.uid, s.name, s.skillName))], uidSkillDictionary, nameSkillDictionary);
        Index("Perk", [.. perks.Select(p => (p.uid, p.name, p.perkName))], uidPerkDictionary, namePerkDictionary);
    }

    /// <summary>
    /// Entries with an empty uid are left out of both dictionaries, so their names find nothing
    /// either.
    /// </summary>
    private static void Index(string what, List<(string Uid, string AssetName, string ShownName)> entries,
        Dictionary<string, int> byUid, Dictionary<string, int> byName)
    {
        byUid.Clear();
        byName.Clear();
        // Going backwards, the last of several entries with one uid or one asset name keeps it.
        // Say entry 1 has the asset name "x" and the shown name "Forge": it claims "Forge" first,
        // then entry 0 with the asset name "Forge" takes it over.
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var (uid, assetName, shownName) = entries[i];
            if (uid == "")
                continue;
            if (!byUid.TryAdd(uid, i))
                Log.Error($"{what} '{shownName}' with UID={uid} already exists in {what.ToLower()} dictionary!");
            // An asset name wins over another entry's shown name.
            if (!byName.TryGetValue(assetName, out var taken) || entries[taken].AssetName != assetName)
                byName[assetName] = i;
            byName.TryAdd(shownName, i);
        }
    }

    private static T? Find<T>(List<T> list, Dictionary<string, int> index, string? key) where T : class =>
        key is not null && index.TryGetValue(key, out var position) ? list[position] : null;

    private List<Perk> PerksWhere(Func<Perk, bool> test) => [.. perks.Where(test).Distinct()];
}
