/*
 * Gathers the loaded monster templates into one sorted list and publishes itself as the static
 * instance that the lookups read. HandleLoaded must therefore run before either lookup is called.
 */
namespace Brindlemark.Game.Combat;

/// <summary>The catalogue of monsters, sorted by name.</summary>
[ContentFolder("fights/catalogue")]
public sealed class MOBDatabase : Asset
{
    public static MOBDatabase instance = null!;

    [NotSaved] public List<MOBTemplate> mobTemplates = [];

    /// <summary>
    /// A miss gives null without a log entry, so a caller can go on to try the name.
    /// </summary>
    public static MOBTemplate? GetTemplateByUID(string? uid) =>
        instance.mobTemplates.Find(template => template.uid == uid);

    public static MOBTemplate? GetTemplateByName(string templateName)
    {
        var found = instance.mobTemplates.Find(template => template.MOBName == templateName);
        if (found is null)
            Log.Error($"Unable to locate MOBTemplate with name '{templateName}'");
        return found;
    }

    protected internal override void HandleLoaded()
    {
        instance = this;
        mobTemplates = [.. ContentLibrary.Current.All<MOBTemplate>().OrderBy(template => template.MOBName)];
    }
}
