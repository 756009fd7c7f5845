namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    public const string VALIDATION_GENERAL = "General";
    public const string VALIDATION_CRAFTING = "Crafting";
    public const string VALIDATION_EQUIPPING = "Equipping";
    public const string VALIDATION_PRICING = "Pricing";
    public const string VALIDATION_AVAILABILITY = "Availability";
    public const string VALIDATION_ATTRIBUTES = "Attributes";

    private const int HIGHEST_PRICE_PER_LEVEL = 20000;

    private bool _isValidated;

    public static IReadOnlyList<EquipmentSlotType> beltSlots => EquippingUtils.beltSlots;

    public static IReadOnlyList<string> validations =>
    [
        VALIDATION_GENERAL, VALIDATION_CRAFTING, VALIDATION_EQUIPPING, VALIDATION_PRICING,
        ItemTemplateContainer.VALIDATION_CONTAINER, VALIDATION_AVAILABILITY, VALIDATION_ATTRIBUTES,
    ];

    /// <summary>
    /// Checks the kind for its writer, logging the first problem, and fills the fields that can be derived.
    /// </summary>
    public bool Validate(bool force)
    {
        if (force) _isValidated = false;
        if (FindProblem() is { Length: > 0 } problem) Log.Warning($"ItemTemplate '{itemName}' : {problem}");
        return _isValidated;
    }

    /// <summary>
    /// The first problem in any group, or an empty text. A kind that has passed is not checked again.
    /// </summary>
    public string FindProblem()
    {
        if (_isValidated) return "";

        var lasting = equipEffects.FindLastIndex(effect => effect.effectDurationUnit != EffectTimeUnit.unequipped);
        if (lasting >= 0)
        {
            return $"Equip effect #{lasting} '{equipEffects[lasting].effectDurationUnit}' has duration unit not "
                + "'Until Unequipped'";
        }

        foreach (var recipe in craftingRecipes.Concat(derivedCraftingRecipes)) recipe.parentItemLevel = itemLevel;
        var problem = First(validations.Select(Validate));
        _isValidated = problem.Length == 0;
        return problem;
    }

    /// <summary>The first problem in one group, or an empty text.</summary>
    public virtual string Validate(string validation)
    {
        if (itemSubtype < ItemSubtype.Weapon_Bladed) itemSubtype = ItemSubtype.NoSubtype;
        return validation switch
        {
            VALIDATION_GENERAL => First(GeneralItemRules.Problems(this)),
            VALIDATION_CRAFTING => First(CraftingItemRules.Problems(this)),
            VALIDATION_EQUIPPING => First(EquippingItemRules.Problems(this)),
            VALIDATION_ATTRIBUTES => First(EquippingItemRules.AttributeProblems(this)),
            VALIDATION_PRICING when itemPrice < 0 => $"Item price is below zero for '{name}'",
            VALIDATION_PRICING when itemPrice > HIGHEST_PRICE_PER_LEVEL * itemLevel =>
                $"Item price is very high for '{name}'",
            VALIDATION_PRICING or VALIDATION_AVAILABILITY or ItemTemplateContainer.VALIDATION_CONTAINER => "",
            _ => $"Unknown validation type '{validation}'",
        };
    }

    /// <summary>Stops at the first problem, so that later checks may rely on the earlier ones having passed.</summary>
    private protected static string First(IEnumerable<string> problems) =>
        problems.FirstOrDefault(problem => problem.Length > 0, "");
}
