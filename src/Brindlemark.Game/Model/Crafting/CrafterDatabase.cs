/*
 * Fills two lists from the content library once loading is done, then serves them through one
 * shared instance to static look-ups. HandleLoaded gathers both lists before it hands itself to
 * Init, so a look-up made before that meets a null instance and throws.
 */
namespace Brindlemark.Game.Model.Crafting;

/// <summary>The catalogue of professions.</summary>
[ContentFolder("workshop/catalogue")]
public sealed class CrafterDatabase : Asset
{
    public static CrafterDatabase instance = null!;

    public List<CrafterTemplate> crafterTemplates = [];
    public List<QualityProfile> qualityProfiles = [];

    public static int availableCrafterProfessions => instance.crafterTemplates.Count;

    public static void Init(CrafterDatabase myInstance, bool force)
    {
        // Without force the first catalogue stays, even when another one is loaded later.
        if (instance is null || force)
            instance = myInstance;
    }

    public static CrafterTemplate? GetCrafterTemplateByUID(string uid) =>
        Find(profession => profession.uid, uid, nameof(GetCrafterTemplateByUID));

    public static CrafterTemplate? GetCrafterTemplateByName(string name) =>
        Find(profession => profession.crafterName, name, nameof(GetCrafterTemplateByName));

    /// <summary>
    /// Letter case counts here, unlike in the profession look-ups, and a miss returns null without
    /// a warning.
    /// </summary>
    public static QualityProfile? GetProfileByUID(string uid) =>
        instance.qualityProfiles.Find(profile => profile.uid == uid);

    protected internal override void HandleLoaded()
    {
        crafterTemplates = [.. ContentLibrary.Current.All<CrafterTemplate>()];
        qualityProfiles = [.. ContentLibrary.Current.All<QualityProfile>()];
        Init(this, false);
    }

    private static CrafterTemplate? Find(Func<CrafterTemplate, string> key, string sought, string lookUp)
    {
        // The first match in list order wins when two professions share a key.
        var found = instance.crafterTemplates
            .Find(profession => string.Equals(key(profession), sought, StringComparison.OrdinalIgnoreCase));
        if (found is null)
            Log.Warning($"CrafterDatabase({lookUp}): Unable to locate '{sought}'");
        return found;
    }
}
