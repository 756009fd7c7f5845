/*
 * Loads the monsters and their actions and answers lookups by uid, name or position. HandleLoaded
 * makes the asset the shared instance, fills both lists from ContentLibrary, indexes the monsters
 * and lets templates and actions validate themselves. The static lookups read through that
 * instance, so they work only once it has run. Both dictionaries hold positions in mobTemplates,
 * so sorting or shortening that list afterwards would make them point at the wrong monsters.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>The catalogue of monsters, sorted by name, and of their actions.</summary>
[ContentFolder("fights/catalogue")]
public sealed class MOBDatabase : Asset
{
    public static MOBDatabase instance = null!;

    [NotSaved] public List<MOBTemplate> mobTemplates = [];
    [NotSaved] public List<MOBActionTemplate> mobActions = [];

    // Places in the list; of two monsters with one key the first keeps it.
    private readonly Dictionary<string, int> uidDictionary = [];
    private readonly Dictionary<string, int> mobNameDictionary = [];

    /// <summary>
    /// The position follows the sorting by name, so a newly added monster can shift it; keep a uid
    /// instead. An index outside the list throws.
    /// </summary>
    public static MOBTemplate GetTemplate(int index) => instance.mobTemplates[index];

    /// <summary>
    /// A null uid is looked up as "", since a dictionary key cannot be null. A miss is silent,
    /// which lets MOBInstance go on to try the name.
    /// </summary>
    public static MOBTemplate? GetTemplateByUID(string? uid) =>
        instance.uidDictionary.TryGetValue(uid ?? "", out var index) ? GetTemplate(index) : null;

    public static MOBTemplate? GetTemplateByName(string? templateName)
    {
        if (instance.mobNameDictionary.TryGetValue(templateName ?? "", out var index))
            return GetTemplate(index);
        Log.Error($"Unable to locate MOBTemplate with name '{templateName}'");
        return null;
    }

    public static bool MOBTemplateExistsByUID(string uid) => instance.uidDictionary.ContainsKey(uid);

    public static bool MOBTemplateExistsByName(string templateName) =>
        instance.mobNameDictionary.ContainsKey(templateName);

    public static bool MOBTemplateExists(MOBTemplate template) => MOBTemplateExistsByUID(template.uid);

    public static MOBActionTemplate? GetMOBActionTemplateByName(string templateName) =>
        instance.mobActions.Find(action => action.name == templateName);

    public static bool MOBActionTemplateExists(string templateName) =>
        GetMOBActionTemplateByName(templateName) is not null;

    public static bool MOBActionTemplateExists(MOBActionTemplate template) => instance.mobActions.Contains(template);

    protected internal override void HandleLoaded()
    {
        instance = this;
        mobTemplates = [.. ContentLibrary.Current.All<MOBTemplate>().OrderBy(template => template.MOBName)];
        mobActions = [.. ContentLibrary.Current.All<MOBActionTemplate>()];
        PopulateDictionary();
        mobActions.ForEach(action => action.Validate());
    }

    private void PopulateDictionary()
    {
        foreach (var (index, template) in mobTemplates.Index())
        {
            var (uid, mobName) = (template.uid, template.MOBName);
            // A monster whose uid is taken stays in the list and can still be found by its name,
            // if that is free.
            if (!uidDictionary.TryAdd(uid, index))
            {
                Log.Error($"Error - UID '{uid}' already exists when trying to add it for '{template.name}'");
                Log.Error($"UID '{uid}' belongs to '{mobTemplates[uidDictionary[uid]].name}'");
            }

            if (!mobNameDictionary.TryAdd(mobName, index))
                Log.Error($"Error - Name '{mobName}' already exists when trying to add it for '{mobName}'");
            // Incomplete entries go before any monster is made, because CreateMOBInstance and the
            // turn use the action template without checking it for null.
            template.mobActionTemplates.RemoveAll(entry => entry.actionTemplate is null);
            template.Validate();
        }
    }
}
