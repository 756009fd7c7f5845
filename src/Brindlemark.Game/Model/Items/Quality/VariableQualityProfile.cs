namespace Brindlemark.Game.Model.Items;

/// <summary>Chooses one of several profiles for each new item.</summary>
[ContentFolder("goods/variable-profiles")]
public sealed class VariableQualityProfile : Asset
{
    /// <summary>Names the chosen profile in the log.</summary>
    public bool debugProfile;
    public string uid = "";

    /// <summary>How it chooses.</summary>
    public QualityProfileSelectorType selectorType;
    public List<QualityProfileSelector> profiles = [];

    /// <summary>
    /// The choice follows from how many of the kind were made, so a preview shows what will come out.
    /// </summary>
    public QualityProfile? SelectProfile(string templateUID, int qualityLevel)
    {
        if (profiles is [var only]) return only.qualityProfile;
        if (profiles is [])
        {
            Log.Error($"<color=yellow>Profile list for '{name}' is empty! Result is NULL!</color>");
            return null;
        }

        var made = PlayerData.instance?.GetItemTemplateHistoryByUID(templateUID).craftedCount ?? 0;
        var chosen = selectorType switch
        {
            QualityProfileSelectorType.Modular => profiles[(int)(made % profiles.Count)],
            QualityProfileSelectorType.SpecificallyDistributed => profiles.Find(entry => entry.Covers(qualityLevel)),
            _ => Draw((int)made),
        };
        if (chosen is null)
        {
            Log.Error($"Unable to locate a matching profile for quality={qualityLevel} with profile '{name}'");
        }
        else if (debugProfile) Log.Info($"<color=yellow>Profile is '{chosen.qualityProfile?.name}'</color>");
        return chosen?.qualityProfile;
    }

    public void Validate()
    {
        if (profiles is []) Log.Error($"VariableQualityProfile '{name}' is incomplete. No entries provided");
    }

    private QualityProfileSelector Draw(int seed)
    {
        // Seeding the shared generator instead would make everything after such an item happen alike each time.
        var draw = new Generator(seed).Range(0, 101);
        return profiles.Find(entry => entry.Covers(draw)) ?? profiles[^1];
    }
}
