namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    /// <summary>What <see cref="SecondsToCompleteCrafting"/> gives for a crafter who makes no progress.</summary>
    public const int NEVER_COMPLETE = -999;

    private float? efficiency;

    /// <summary>Points that are still too few to change the saved sum, which is only a 32-bit real.</summary>
    private float craftPointsCarried;

    public CraftingRequest currentCraftingRequest => _currentCraftingRequest ??= new() { crafterId = crafterId };

    /// <summary>One point is a second's work at an efficiency of 100.</summary>
    public float craftPoints
    {
        get => _craftPoints;
        set => (_craftPoints, craftPointsCarried) = (value, 0);
    }

    /// <summary>Whether the crafter's card last found something that could be made.</summary>
    public bool canCraftItem { get; set; }

    public int canCraftItemInt => canCraftItem ? 1 : -1;

    /// <summary>True from the start of a job until it is collected.</summary>
    public bool isCrafting => !string.IsNullOrEmpty(currentCraftingRequest.itemTemplateUID);

    public bool isCraftingComplete => isCrafting && _craftPoints >= currentCraftingRequest.totalCraftPointsNeeded;

    public string status => isCraftingComplete ? "claiming" : isCrafting ? "crafting" : "idle";

    public float craftingProgress =>
        isCraftingComplete ? 1 : Maths.InverseLerp(0, currentCraftingRequest.totalCraftPointsNeeded, _craftPoints);

    public string craftingVerb =>
        currentCraftingRequest.template?.craftingVerb is { Length: > 0 } verb ? verb : "Crafting";

    public string craftingDescription =>
        $"{craftingVerb} {currentCraftingRequest.template?.itemName}"
        + (currentCraftingRequest.quantity > 1 ? $" x {currentCraftingRequest.quantity}" : "");

    /// <summary>In percent; 100 is the usual speed.</summary>
    public float craftingEfficiency => efficiency ??= SumEfficiency();

    public void CalculateEfficiency() => efficiency = SumEfficiency();

    public void RequestCrafting(CraftingRequest request)
    {
        _currentCraftingRequest = request;
        CalculateEfficiency();
        foreach (var record in skills)
            record.crafterSkill?.OnCraftingRequested(this, request);
        if (request.craftingRecipe is not null) // what lasts for some jobs does nothing for the opening of a container
            activeEffects.CountEvent(null, this, EffectTimeUnit.craftingRequests, false);
        craftPoints = 0;
        request.quality = Math.Min(request.quality, maxQualityAllowed);
        if (request.craftPointsNeeded == 0)
            Log.Error($"No craft point value supplied for crafting '{request.template?.itemName}'!");
    }

    public void IncrementCrafting(float increment, float factor)
    {
        var exact = (double)_craftPoints + craftPointsCarried + (double)increment * factor;
        _craftPoints = (float)exact;
        craftPointsCarried = (float)(exact - _craftPoints);
    }

    public int SecondsToCompleteCrafting()
    {
        var pointsLeft = currentCraftingRequest.totalCraftPointsNeeded - _craftPoints;
        if (pointsLeft <= 0)
            return 0;
        return craftingEfficiency <= 0 ? NEVER_COMPLETE : Maths.CeilToInt(pointsLeft / (craftingEfficiency / 100));
    }

    /// <summary>Completes a running job at once.</summary>
    public void Hasten()
    {
        if (!isCrafting || isCraftingComplete)
            return;
        currentCraftingRequest.HastenToCompletion(this);
        craftPoints = currentCraftingRequest.totalCraftPointsNeeded;
    }

    public void ResetCrafting()
    {
        canCraftItem = false;
        craftPoints = 0;
        _currentCraftingRequest = new CraftingRequest { crafterId = crafterId };
    }

    private float SumEfficiency()
    {
        var sum = 100f;
        if (PlayerData.instance?.BoostSecondsRemaining(GlobalBoost.MINOR_EFFICIENCY_BOOST_UID) > 0)
            sum += PlayerData.instance.GetBoost(GlobalBoost.MINOR_EFFICIENCY_BOOST_UID)?.amount ?? 0;
        foreach (var record in skills)
            sum += (record.skill as CraftingTimeBoostCrafterSkill)?.skillFactor ?? 0;
        foreach (var record in perks)
            sum += (record.perk as CrafterPerk)?.CraftedItemTimeReduction ?? 0;
        foreach (var effect in activeEffects)
        {
            if (effect.gameEffect is CrafterBoostEffect { crafterBoostAction: CrafterBoostAction.BoostEfficiency })
                sum += effect.gameEffect.QualityBasedEffectAmount(effect.sourceItemQuality);
        }
        return Math.Max(0, sum);
    }
}
