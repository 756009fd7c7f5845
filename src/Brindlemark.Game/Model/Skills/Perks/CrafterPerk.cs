namespace Brindlemark.Game.Model.Skills;

/// <summary>Flat boosts to every job of a crafter; it pays no gold.</summary>
public class CrafterPerk : Perk
{
    /// <summary>Has no effect.</summary>
    public bool isCraftingPerk;

    /// <summary>In quality points; the other three are in percent.</summary>
    public int CraftedItemQualityFlatBoost;

    public int CraftedItemPriceBoost;
    public int CraftedItemTimeReduction;
    public int CraftedItemXPGainBoost;

    /// <summary>Has no effect.</summary>
    public List<ItemTemplate> ingredientsToApplyPerkBenefit = [];

    /// <summary>Has no effect.</summary>
    public List<ItemTemplate> itemsToApplyPerkBenefit = [];

    /// <summary>Has no effect.</summary>
    public List<ItemTypeSubtypes> ingredientTypeSubtypesToApplyPerkBenefit = [];

    /// <summary>Has no effect.</summary>
    public List<ItemTypeSubtypes> itemsTypeSubtypesToApplyPerkBenefit = [];

    public CrafterPerk() => isCrafterPerk = true;

    private bool hasBoost =>
        (CraftedItemQualityFlatBoost, CraftedItemPriceBoost, CraftedItemTimeReduction, CraftedItemXPGainBoost)
        != (0, 0, 0, 0);

    public override void OnPerkLearned(IPerkLearner perkLearner, PerkAcquiredDetails perkAcquiredDetails)
    {
    }

    public override void OnCraftingConsidered(CrafterData currentCrafter, CraftingRequest currentCraftingRequest)
    {
        if (!hasBoost || currentCraftingRequest.perksApplied.Contains(uid))
            return;
        currentCraftingRequest.crafterPerksQualityBoostFactor += CraftedItemQualityFlatBoost;
        currentCraftingRequest.crafterPerksPriceBoostFactor += CraftedItemPriceBoost;
        currentCraftingRequest.crafterPerksTimeReductionFactor += CraftedItemTimeReduction;
        currentCraftingRequest.crafterPerksXPGainFactor += CraftedItemXPGainBoost;
        currentCraftingRequest.perksApplied.Add(uid);
    }
}
