/*
 * Finds codex entries by name in one static dictionary that is filled in two passes. HandleLoaded
 * empties it and adds the authored entries; Init must run after that, and after the skill,
 * profession and class catalogues, whose contents it turns into entries for names still free. Init
 * then sorts all names for ListedUnder, which resolves each through GetGlossaryEntry, so switching
 * the glossary off empties the index too.
 */
namespace Brindlemark.Game.Model.Tutorial;

/// <summary>The codex: authored entries, and one for every skill, profession, class and action that has none.</summary>
[ContentFolder("guidance/codex")]
public sealed class Glossary : Asset
{
    public static Glossary instance = null!;

    /// <summary>By entry name, whatever its letter case.</summary>
    public static readonly Dictionary<string, GlossaryEntry> dictionary = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Off, no word leads anywhere.</summary>
    public bool enableGlossary = true;
    public List<GlossaryEntry> entries = [];

    /// <summary>
    /// Empty until Init first runs; a reload leaves the old names here until the next Init, and
    /// ListedUnder drops those that no longer resolve.
    /// </summary>
    public List<string> glossaryEntryKeys { get; private set; } = [];
    public int dictionaryEntries => dictionary.Count;
    public bool isInitialized { get; private set; }

    public static GlossaryEntry? GetGlossaryEntry(string name) =>
        instance is { enableGlossary: true } ? dictionary.GetValueOrDefault(name) : null;

    /// <summary>What the index lists under a capital letter: neither hidden entries nor aliases.</summary>
    public List<GlossaryEntry> ListedUnder(string letter) =>
    [
        .. glossaryEntryKeys.Select(GetGlossaryEntry).OfType<GlossaryEntry>().Where(entry =>
            entry is { hideFromIndex: false, referredGlossaryEntryName: "" }
            && entry.firstLetter.ToUpperInvariant() == letter),
    ];

    /// <summary>Adds the generated entries, once the other catalogues are loaded.</summary>
    public void Init()
    {
        // HandleLoaded lowers this flag, so generation runs once per load.
        if (isInitialized)
            return;

        foreach (var skill in SkillDatabase.instance.skills.Where(skill => !skill.hideFromGlossary))
            Generate(skill.skillName, "Skill", skill.displayableLongDescription, skill.displaySprite, new()
            {
                skillToShow = skill,
            });
        foreach (var trade in CrafterDatabase.instance.crafterTemplates)
            Generate(trade.crafterName, "Crafter Profession", trade.description, trade.displaySprite, new()
            {
                crafterClassToShow = trade,
            });
        foreach (var kind in HeroClassDatabase.instance.heroClassDefinitions)
            Generate(kind.className, "Hero Class", kind.description, kind.displaySprite, new() { classToShow = kind });
        foreach (var action in HeroClassDatabase.instance.heroActions)
            Generate(action.heroActionName, "Hero Action", action.actionLongDescription, action.displaySprite, new()
            {
                actionToShow = action,
            });

        // Culture order puts 'apple' before 'Bear', where an ordinal sort would put capitals
        // first.
        glossaryEntryKeys =
            [.. dictionary.Values.Select(entry => entry.entryName).Order(StringComparer.InvariantCulture)];
        isInitialized = true;
    }

    protected internal override void HandleLoaded()
    {
        instance = this;
        isInitialized = false;
        dictionary.Clear();
        foreach (var entry in entries)
        {
            entry.Validate(dictionary.Count);
            // The first entry of a name wins: after 'Mana', a later 'mana' is logged and left out.
            if (dictionary.TryAdd(entry.entryName, entry))
                entry.TakePictureOfLink();
            else
                Log.Error($"<color=red>Error adding Entry '{entry.entryName}'</color>");
        }
    }

    private static void Generate(string name, string subtitle, string text, DisplaySprite picture, GlossaryEntry link)
    {
        link.entryName = link.title = name;
        (link.subtitle, link.displayText, link.displaySprite) = (subtitle, text, picture);
        // No error on a taken name: an authored entry keeps its place, and so does an earlier
        // generated one, so a skill beats a hero action of the same name.
        dictionary.TryAdd(name, link);
    }
}
