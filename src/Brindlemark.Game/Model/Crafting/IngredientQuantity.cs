namespace Brindlemark.Game.Model.Crafting;

/// <summary>One line of a recipe: which item, how many, and how good.</summary>
public sealed class IngredientQuantity : IComparable<IngredientQuantity>
{
    /// <summary>Found from the ingredient; needs no writing.</summary>
    public string ingredientUID = "";

    /// <summary>Missing after a load; read it through <see cref="template"/>.</summary>
    [AuthoredOnly] public ItemTemplate? craftingIngredient;

    public int quantity = 1;

    /// <summary>Only the checks read it: no ingredient can be left out.</summary>
    public bool isOptionalIngredient;

    /// <summary>A worse piece does not serve.</summary>
    public int minimumQuality;

    /// <summary>Whether the ingredient's attributes go into the made item.</summary>
    public IngredientBasePolicy basePolicy;

    /// <summary>With 2, this ingredient counts twice as much towards the item's quality as one with 1.</summary>
    public float qualityWeighting = 1;

    /// <summary>Also takes any other kind of the ingredient's class.</summary>
    public bool allowSwapBetweenIngredientClass;

    public IngredientQuantity()
    {
    }

    /// <summary>Either argument is found from the other when it is missing.</summary>
    public IngredientQuantity(ItemTemplate? ingredient, string ingredientUID)
    {
        this.ingredientUID = string.IsNullOrEmpty(ingredientUID) ? ingredient?.uid ?? "" : ingredientUID;
        craftingIngredient = ingredient;
        craftingIngredient = template;
    }

    /// <summary>The ingredient's kind of item, found again by its uid after a load.</summary>
    public ItemTemplate? template =>
        craftingIngredient ??= string.IsNullOrEmpty(ingredientUID) || ItemDatabase.instance is null
            ? null
            : ItemDatabase.GetTemplateByUID(ingredientUID);

    /// <summary>Weight and the optional flag make no difference.</summary>
    public bool Equals(IngredientQuantity other)
    {
        if (template is null || other.template is null)
        {
            Log.Error($"No item template supplied for {(template is null ? "this" : "OTHER")} ingredient!");
            return false;
        }
        return template.uid == other.template.uid && quantity == other.quantity
            && minimumQuality == other.minimumQuality && basePolicy == other.basePolicy
            && allowSwapBetweenIngredientClass == other.allowSwapBetweenIngredientClass;
    }

    public static int Compare(IngredientQuantity x, IngredientQuantity y)
    {
        var byKind = string.CompareOrdinal(x.template?.uid, y.template?.uid);
        return byKind != 0 ? byKind : x.quantity.CompareTo(y.quantity);
    }

    public int CompareTo(IngredientQuantity? other)
    {
        if (string.IsNullOrEmpty(template?.uid))
            return 0;
        if (other is null || string.IsNullOrEmpty(other.template?.uid))
            return -1;
        var byKind = string.CompareOrdinal(template.uid, other.template.uid);
        return byKind != 0 ? byKind : (minimumQuality, quantity).CompareTo((other.minimumQuality, other.quantity));
    }

    /// <summary>The first mistake in the authored line, or an empty text.</summary>
    public string Validate(ItemTemplate parent, Recipe recipe, int position)
    {
        if (template is null)
            return $"Ingredient #{position} for Item '{parent.itemName}' is null!";
        var where = $"for recipe #{position} of Item '{parent.itemName}', Ingredient={template.itemName}";
        if (quantity <= 0 && !isOptionalIngredient)
            return $"Is this Valid? IngredientQuantity quantity {where}";
        if (qualityWeighting < 1)
            return $"Invalid IngredientQuantity WEIGHTING {where}";
        if (string.IsNullOrEmpty(ingredientUID))
            ingredientUID = template.uid;
        return ingredientUID == "" ? $"ingredientUID #{position} for Item '{parent.itemName}' is null!" : "";
    }

    public IngredientQuantity Clone() => new(craftingIngredient, ingredientUID)
    {
        quantity = quantity,
        isOptionalIngredient = isOptionalIngredient,
        minimumQuality = minimumQuality,
        basePolicy = basePolicy,
        qualityWeighting = qualityWeighting,
        allowSwapBetweenIngredientClass = allowSwapBetweenIngredientClass,
    };

    public override string ToString() =>
        $"{template?.itemName ?? "NULL"}x{quantity} {(minimumQuality < 0 ? $"[{minimumQuality}]" : "")}"
        + (isOptionalIngredient ? "[optional]" : "");
}
