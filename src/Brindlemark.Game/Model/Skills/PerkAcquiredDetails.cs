namespace Brindlemark.Game.Model.Skills;

/// <summary>
/// The saved record of one perk that a hero or a crafter holds, with the firing clock of a timed one.
/// </summary>
public sealed class PerkAcquiredDetails
{
    public string ownerUID = "";
    public string perkUID = "";
    public int levelAcquired;
    public int timeAcquired;
    public int perkPointCost;
    public string equipmentItemBestowingUID = "";
    public string usedItemBestowingTemplateUID = "";

    /// <summary>Game-clock second of the last firing; time away moves it forward.</summary>
    public int lastFiredEpochTime;

    /// <summary>The owner's idle seconds at the last firing.</summary>
    public int lastFiredAccumulatedIdleTime;

    public PerkAcquiredDetails()
    {
    }

    /// <summary>Acquired now; a perk that an item bestows costs no perk point.</summary>
    public PerkAcquiredDetails(string owner, string perkUID, int levelAcquired, string equipmentItemBestowingUID,
        string bestowingUsedItemTemplateUID)
        : this(owner, perkUID, levelAcquired, BrindlemarkUtils.currentTimeInSeconds, 1, equipmentItemBestowingUID,
            bestowingUsedItemTemplateUID)
    {
        if (isBestowedPerk)
            perkPointCost = 0;
    }

    public PerkAcquiredDetails(string owner, string perkUID, int levelAcquired, int timeAcquired, int perkCost,
        string equipmentItemBestowingUID, string bestowingUsedItemTemplateUID)
    {
        ownerUID = owner;
        this.perkUID = perkUID;
        this.levelAcquired = levelAcquired;
        this.timeAcquired = timeAcquired;
        perkPointCost = perkCost;
        this.equipmentItemBestowingUID = equipmentItemBestowingUID;
        usedItemBestowingTemplateUID = bestowingUsedItemTemplateUID;
        lastFiredEpochTime = BrindlemarkUtils.currentTimeInSeconds;
    }

    public bool isOwnedByHero => owningHero is not null;

    public HeroData? owningHero => PlayerData.instance.GetHeroById(ownerUID);

    public bool isOwnedByCrafter => owningCrafter is not null;

    public CrafterData? owningCrafter => PlayerData.instance.GetCrafterById(ownerUID);

    public IPerkLearner? owner => (IPerkLearner?)owningCrafter ?? owningHero;

    /// <summary>The owner's own record, where this one is a copy: a hero on the road is shown as at departure.</summary>
    public PerkAcquiredDetails current =>
        (owningCrafter?.perks ?? owningHero?.heroPerks)?.Find(record => record.perkUID == perkUID) ?? this;

    public bool isBestowedPerk
    {
        get
        {
            equipmentItemBestowingUID ??= "";
            usedItemBestowingTemplateUID ??= "";
            return equipmentItemBestowingUID != "" || usedItemBestowingTemplateUID != "";
        }
    }

    public string perkName => SkillDatabase.instance.GetPerkByUID(perkUID)?.perkName ?? $"UNKNOWN perk UID={perkUID}";

    public Perk? perk
    {
        get
        {
            var found = SkillDatabase.instance.GetPerkByUID(perkUID);
            if (found is null)
                Log.Warning($"PerkAcquiredDetails(heroPerk) : Unable to locate perk with UID='{perkUID}'");
            return found;
        }
    }

    /// <summary>Moves the last firing, though never into the future.</summary>
    public void MoveLastFiring(int seconds) => lastFiredEpochTime =
        int.CreateSaturating(Math.Min((long)lastFiredEpochTime + seconds, BrindlemarkUtils.currentTimeInSeconds));

    /// <summary>The copy's idle clock starts afresh.</summary>
    public PerkAcquiredDetails Clone()
    {
        var copy = (PerkAcquiredDetails)MemberwiseClone();
        copy.lastFiredAccumulatedIdleTime = 0;
        return copy;
    }
}
