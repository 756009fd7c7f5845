/*
 * Answers questions about a list of slots: where an item or kind sits, how large its stacks are,
 * and which stacks a choice list offers. Searches by kind go through Holds and Suffices, which
 * lean on IsHeld, so null, blank and spent slots drop out before quality and quantity are
 * compared. The two stack-size methods share LargestStack and differ in their test of fit, while
 * ToChoices builds the choice rows. A position search that finds nothing gives -1.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class InventoryExtensionMethods
{
    public static bool isItemInstanceInList(this List<ItemQuantity> slots, ItemInstance item) =>
        slots.FindInventoryOrdinal(item) >= 0;

    /// <summary>
    /// One stack must hold the whole quantity, as stacks are not added up: two stacks of 3 do not
    /// satisfy a minimum of 5. Passing int.MinValue switches the quality test off.
    /// </summary>
    public static bool containsItemQuantity(this List<ItemQuantity> slots, string templateUID, int minQuantity) =>
        slots.FirstInventoryOrdinalForTemplate(templateUID, int.MinValue, minQuantity) >= 0;

    /// <summary>
    /// Returns the slot object from the list itself, so a change to it changes the inventory. A
    /// miss is logged as an error; callers that merely want to ask should use isItemInstanceInList.
    /// </summary>
    public static ItemQuantity? GetInventoryItemQuantityForItem(this List<ItemQuantity> slots, ItemInstance item)
    {
        if (slots.FindInventoryOrdinal(item) is >= 0 and var position) return slots[position];

        Log.Error("Cannot find item instance in inventory!");
        return null;
    }

    /// <summary>
    /// Holds treats the quality as a minimum, and the comparison after it narrows that to an exact
    /// match. Holds must come first, since it rules out the null slots that the comparison would
    /// trip over.
    /// </summary>
    public static int FindInventoryOrdinal(this List<ItemQuantity> slots, string templateUID, int quality) =>
        slots.FindIndex(slot => Holds(slot, templateUID, quality, 1) && slot.itemDetails.itemQualityInt == quality);

    public static int FindInventoryOrdinal(this List<ItemQuantity> slots, string templateUID) =>
        slots.FirstInventoryOrdinalForTemplate(templateUID, int.MinValue, 1);

    /// <summary>
    /// Matches by ItemInstance.Equals alone, without the reference test that
    /// RemoveItemFromInventory adds.
    /// </summary>
    public static int FindInventoryOrdinal(this List<ItemQuantity> slots, ItemInstance item) =>
        slots.FindIndex(slot => IsHeld(slot) && slot.itemDetails.Equals(item));

    public static ItemInstance? GetInventoryItemByUID(this List<ItemQuantity> slots, string uniqueItemId) =>
        slots.Find(slot => IsHeld(slot) && slot.itemDetails.uniqueItemInstanceId == uniqueItemId)?.itemDetails;

    /// <summary>
    /// Gives positions in ascending order. The amount applies to each stack by itself, not to their
    /// sum.
    /// </summary>
    public static List<int> GetInventoryIndexesMatchingTemplate(
        this List<ItemQuantity> slots, ItemTemplate template, int minQuality, int amount) =>
        [.. Enumerable.Range(0, slots.Count)
            .Where(position => Holds(slots[position], template.uid, minQuality, amount))];

    public static int FirstInventoryOrdinalForTemplate(
        this List<ItemQuantity> slots, string templateUID, int minQuality, int minQuantity) =>
        slots.FindIndex(slot => Holds(slot, templateUID, minQuality, minQuantity));

    /// <summary>
    /// The size of the largest fitting stack of a kind; without one, 0 and the position is left alone.
    /// </summary>
    public static int AmountOfTemplateInInventory(
        this List<ItemQuantity> slots, string templateUID, ref int positionUsed, int minAmount = 1, int minQuality = 0,
        ICollection<int>? excludedPositions = null) =>
        LargestStack(
            slots, item => item.templateUID == templateUID, ref positionUsed, minAmount, minQuality, excludedPositions);

    /// <summary>The size of the largest fitting stack of any kind in an ingredient class.</summary>
    public static int MaxAmountOfTemplateItemOfIngredientClassInInventory(
        this List<ItemQuantity> slots, string ingredientClass, out int positionUsed, int minAmount = 1,
        int minQuality = 0, ICollection<int>? usedPositions = null)
    {
        // Set before the class is looked at, so -1 stands both for an item without an ingredient
        // class and for a search that finds no stack.
        positionUsed = -1;
        return ingredientClass == ItemTemplate.NO_INGREDIENT_CLASS ? 0 : LargestStack(
            slots, item => item.itemTemplate?.swappableIngredientClass == ingredientClass, ref positionUsed, minAmount,
            minQuality, usedPositions);
    }

    /// <summary>
    /// The appended 0 keeps Max from throwing on an empty list and is also the lowest possible
    /// result.
    /// </summary>
    public static int maxItemQuality(this List<ItemQuantity> slots) => Qualities(slots).Append(0).Max();

    /// <summary>
    /// The appended 100 is the answer for an empty list and caps the result, so qualities of 120
    /// and 130 also give 100.
    /// </summary>
    public static int minItemQuality(this List<ItemQuantity> slots) => Qualities(slots).Append(100).Min();

    public static int maxItemQuantity(this List<ItemQuantity> slots) => Quantities(slots).Append(0).Max();

    /// <summary>
    /// Slots with quantity 0 take part, so a single free slot brings the result to 0. Without any
    /// slots it is 999999.
    /// </summary>
    public static int minItemQuantity(this List<ItemQuantity> slots) => Quantities(slots).Append(999999).Min();

    /// <summary>The rows of a choice list for everything that a hero or a crafter may consume.</summary>
    public static List<ChooseItemEntryData> GetConsumeableInventoryItems(
        this List<ItemQuantity> slots, ItemConsumeTarget consumer, string className,
        List<SkillAcquiredDetails> skills) =>
        slots.ToChoices(
            item => item.itemTemplate is { isUsable: true } kind && kind.consumedBy.HasFlag(consumer)
                && (consumer != ItemConsumeTarget.Hero
                    || kind.allowedClasses is [] || kind.allowedClasses.Contains(className))
                && skills.IncludesAll(kind.consumeRequiredSkills),
            (entry, item) =>
            {
                entry.itemNotAvailableReason = item.plainTypeWithQuality;
                entry.vanillaDescription = item.GetComparisonDisplayDetails(null);
            });

    /// <summary>One choice row per offered stack, in the list's order.</summary>
    public static List<ChooseItemEntryData> ToChoices(
        this List<ItemQuantity> slots, Predicate<ItemInstance> isOffered,
        Action<ChooseItemEntryData, ItemInstance> describe)
    {
        // With stacks offered from slots 1 and 3, the rows get listIndex 0 and 1 but
        // playerInventoryIndex 1 and 3. The first counts rows, the second leads back to the slot.
        List<ChooseItemEntryData> entries = [];
        foreach (var (position, slot) in slots.Index())
        {
            if (!IsHeld(slot) || !isOffered(slot.itemDetails)) continue;

            var entry = new ChooseItemEntryData(slot.itemDetails)
            {
                listIndex = entries.Count, quantity = slot.quantity, playerInventoryIndex = position,
            };
            // Runs after the common fields are set, so the callback can read or override them.
            describe(entry, slot.itemDetails);
            entries.Add(entry);
        }

        return entries;
    }

    private static bool Holds(ItemQuantity slot, string templateUID, int minQuality, int minQuantity) =>
        slot?.itemDetails?.templateUID == templateUID && Suffices(slot, minQuality, minQuantity);

    /// <summary>
    /// IsHeld comes first because it guards the later reads against null, and because a minimum
    /// quantity of 0 must still not let a spent slot through.
    /// </summary>
    private static bool Suffices(ItemQuantity slot, int minQuality, int minQuantity) =>
        IsHeld(slot) && slot.quantity >= minQuantity && slot.itemDetails.itemQualityInt >= minQuality;

    private static int LargestStack(
        List<ItemQuantity> slots, Predicate<ItemInstance> fits, ref int positionUsed, int minAmount, int minQuality,
        ICollection<int>? excluded)
    {
        var largest = 0;
        for (var position = 0; position < slots.Count; position++)
        {
            var slot = slots[position];
            // The strict comparison keeps the first of equal stacks: quantities 3, 7, 7 give 7 at
            // position 1. Starting from 0, it also drops spent slots early. A null exclusion list
            // excludes nothing.
            if (slot?.itemDetails is { } item && slot.quantity > largest && fits(item)
                && Suffices(slot, minQuality, minAmount) && excluded?.Contains(position) != true)
            {
                (largest, positionUsed) = (slot.quantity, position);
            }
        }

        return largest;
    }

    /// <summary>
    /// A missing slot or item yields a null, which OfType drops, so Max and Min see real numbers.
    /// </summary>
    private static IEnumerable<int> Qualities(List<ItemQuantity> slots) =>
        slots.Select(slot => slot?.itemDetails?.itemQualityInt).OfType<int>();

    private static IEnumerable<int> Quantities(List<ItemQuantity> slots) =>
        slots.Select(slot => slot?.quantity).OfType<int>();
}
