namespace Brindlemark.Game.Model.Crafting;

/// <summary>The stacks that could serve one ingredient of a recipe, and the one that the player has chosen.</summary>
public sealed class IngredientChoice
{
    private readonly List<ItemQuantity> inventory;
    private readonly ItemTemplate ingredientTemplate;
    private readonly List<InventoryIngredientItemReference> ownedInventoryIndexes;
    private int currentInventoryIndexOrdinal;

    public IngredientChoice(IngredientQuantity ingredient, List<ItemQuantity> inventory)
    {
        this.inventory = inventory;
        ingredientTemplate = ingredient.template!;
        baseQuantityNeeded = ingredient.quantity;
        minQuality = ingredient.minimumQuality;

        var candidates = inventory.Index()
            .Where(slot => Serves(slot.Item, ingredient.allowSwapBetweenIngredientClass))
            .Select(slot => new InventoryIngredientItemReference(slot.Index, slot.Item.itemDetails.itemQualityInt));
        var direction = PlayerOptions.CraftQualityStartMax.Value ? -1 : 1;
        ownedInventoryIndexes = [.. candidates.OrderBy(candidate => direction * candidate.quality)];
    }

    /// <summary>For one repetition of the recipe.</summary>
    public int baseQuantityNeeded { get; }

    public int minQuality { get; }

    /// <summary>Set while this ingredient wants a stack that another one has.</summary>
    public bool errorFlag { get; set; }

    public int possibleIngredientCount => ownedInventoryIndexes.Count;

    /// <summary>The chosen slot of the inventory; -1 when no stack serves.</summary>
    public int currentInventoryIndex =>
        possibleIngredientCount == 0 ? -1 : ownedInventoryIndexes[currentInventoryIndexOrdinal].inventoryOrdinal;

    public ItemInstance? chosenItem => currentInventoryIndex < 0 ? null : inventory[currentInventoryIndex].itemDetails;

    public ItemTemplate itemTemplate => chosenItem?.itemTemplate ?? ingredientTemplate;

    public int quantityOwned => currentInventoryIndex < 0 ? 0 : inventory[currentInventoryIndex].quantity;

    public int maxCraftableItems => baseQuantityNeeded <= 0 ? 0 : quantityOwned / baseQuantityNeeded;

    /// <summary>What goes into the request: a copy of the chosen item, or a sample when there is none.</summary>
    public ItemQuantity ingredientItem =>
        new() { itemDetails = chosenItem?.Clone() ?? ingredientTemplate.BaseItem, quantity = baseQuantityNeeded };

    public bool setOrdinalToMatchingInventoryIndex(int slot) => Choose(candidate => candidate.inventoryOrdinal == slot);

    /// <summary>Starts on the largest free stack of the very kind, else on the first free stand-in.</summary>
    public void ChooseStartingStack(List<int> takenSlots)
    {
        var slot = -1;
        var largest = inventory.AmountOfTemplateInInventory(
            ingredientTemplate.uid, ref slot, baseQuantityNeeded, minQuality, takenSlots);
        if (largest <= 0 || !setOrdinalToMatchingInventoryIndex(slot))
            Choose(candidate => !takenSlots.Contains(candidate.inventoryOrdinal));
    }

    /// <summary>Steps to the next stack, round and round; false when there is no other.</summary>
    public bool AdvanceOrdinal()
    {
        if (possibleIngredientCount < 2)
            return false;
        currentInventoryIndexOrdinal = (currentInventoryIndexOrdinal + 1) % possibleIngredientCount;
        return true;
    }

    private bool Choose(Predicate<InventoryIngredientItemReference> test)
    {
        var found = ownedInventoryIndexes.FindIndex(test);
        if (found >= 0)
            currentInventoryIndexOrdinal = found;
        return found >= 0;
    }

    private bool Serves(ItemQuantity slot, bool allowItemsOfSameClass) =>
        slot.itemDetails is { isEmpty: false, itemTemplate: { } kind } item
        && slot.quantity >= baseQuantityNeeded
        && item.itemQualityInt >= minQuality
        && (kind == ingredientTemplate || (allowItemsOfSameClass && IsOfSameClass(kind)));

    private bool IsOfSameClass(ItemTemplate kind) =>
        kind.swappableIngredientClass is not ("" or "None")
        && kind.swappableIngredientClass == ingredientTemplate.swappableIngredientClass;
}
