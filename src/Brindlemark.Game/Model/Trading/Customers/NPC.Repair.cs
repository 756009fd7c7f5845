/*
 * Mends a customer record against the current templates, sprites and profiles. Validate goes
 * through the looks, the purse limit, the social status and lastly the trading profiles. Without a
 * template it skips the looks and still does the rest.
 */
namespace Brindlemark.Game.Model.Trading;

public sealed partial class NPC
{
    /// <summary>Brings a loaded record into line with the catalogue as it is now.</summary>
    public void Validate()
    {
        if (template is null)
            Log.Warning($"Null template specified for NPC '{name}'");
        else
            ValidateLooks(template);

        // Only ever raises the limit: 100 with a minGold of 150 and a template's 400 gives 400.
        maxGold = Math.Max(Math.Max(maxGold, minGold), template?.maxGold ?? 0);
        if (string.IsNullOrEmpty(SocialStatusGUID))
            SetSocialStatus(socialStatus);
        ResolveProfiles();
    }

    /// <summary>
    /// Drops unknown and repeated profile names; a customer trades with every profile of its template.
    /// </summary>
    public void ResolveProfiles()
    {
        Resolve(sellTradingProfiles, sellingProfiles, template?.sellingProfiles);
        Resolve(buyTradingProfiles, buyingProfiles, template?.buyingProfiles);
    }

    private void ValidateLooks(NPCTemplate kind)
    {
        if (!kind.isGeneric)
            spriteName = Sprites.NameOf(npcPortrait);
        else if (!HasSuitablePortraitName)
            PickANewPortrait();

        if (kind.isGeneric && knownName == templateName)
            knownName = NPCNameDatabase.GetName(gender, socialStatus);
        // "Random" in a name brings a new one for a particular person too, not just for a generic
        // kind.
        if ((kind.isGeneric && name == templateName) || name.Contains("Random") || name.Contains("random"))
        {
            // Read before name changes, so that both names can be replaced together if they were
            // equal.
            var wasKnown = name == knownName;
            name = NPCNameDatabase.GetName(gender, socialStatus);
            if (wasKnown)
                knownName = name;
        }
    }

    private void Resolve(List<string> names, List<TradingProfile> resolved, List<TradingProfile>? ofTemplate)
    {
        // Backwards, because RemoveAt shifts the entries behind it. IndexOf finds the first
        // occurrence, so [A, B, A] becomes [A, B].
        for (var i = names.Count - 1; i >= 0; i--)
        {
            var isUnknown = NPCDatabase.GetTradingProfileByName(names[i]) is null;
            if (isUnknown)
                Log.Warning($"NPC '{name}' - Unable to locate profile with name '{names[i]}'");
            if (isUnknown || names.IndexOf(names[i]) != i)
                names.RemoveAt(i);
        }
        // Profiles that are resolved already stay as they are, so a second call adds none twice.
        if (resolved.Count > 0 || ofTemplate is null)
            return;
        resolved.AddRange(ofTemplate.Distinct());
        names.AddRange([.. resolved.Select(profile => profile.name).Except(names)]);
    }
}
