namespace Brindlemark.Game.Model.Tutorial;

/// <summary>Puts into the bags what a lesson is about to speak of, adding a place where there is none.</summary>
public static class LessonSupplies
{
    public const string TANA_LEAVES_UID = "66e504c6-3877-4e6c-b3fe-01cc6a216a3a";
    public const string TREAT_UID = "53375488-bf7f-4b90-b0a0-055d7bf24f85";

    private const int GOOD = 5;   // the quality of the better leaves

    private static List<ItemQuantity> Bags => PlayerData.instance.inventory;

    private static ItemTemplate? Leaves => ItemDatabase.GetTemplateByUID(TANA_LEAVES_UID);

    public static void AddTwoLeaves() => Give(Leaves, 2, 0);

    public static void AddHealingPotion() => GiveMissing(ItemDatabase.GetTemplateByName("Small Healing Potion"), 0);

    public static void AddTreat() => GiveMissing(ItemDatabase.GetTemplateByUID(TREAT_UID), 50);

    /// <summary>Gives nearly empty bags two piles that differ only in quality.</summary>
    public static void EnsureTwoPiles()
    {
        if (Bags.UsedSlotsCount() <= 1)
            Give(Leaves, 2, 0);
        if (Bags.UsedSlotsCount() <= 1)
            Give(Leaves, 3, Chance.Range(GOOD, 16));
    }

    public static void SetThreeGoodLeaves() => (LeavesOf(GOOD) ?? Give(Leaves, 3, GOOD))?.quantity = 3;

    public static void SetPlainAndGoodLeaves()
    {
        var good = LeavesOf(GOOD) ?? Give(Leaves, 5, GOOD);
        var plain = LeavesOf(0) is { } first && first != good ? first : Give(Leaves, 6, 0);
        plain?.quantity = 6;
        good?.quantity = 5;
    }

    /// <summary>Takes all leaves out, and puts so many plain and good ones in.</summary>
    public static void ReplaceLeaves(int plain, int good)
    {
        while (LeavesOf(0) is { } pile)
            pile.Empty();
        Give(Leaves, plain, 0);
        if (good > 0)
            Give(Leaves, good, GOOD);
    }

    private static ItemQuantity? LeavesOf(int leastQuality) => Bags.Find(slot => !slot.isEmpty
        && slot.itemDetails.templateUID == TANA_LEAVES_UID && slot.itemDetails.itemQualityInt >= leastQuality);

    /// <summary>A lesson that was interrupted begins anew, and must not give the same thing each time.</summary>
    private static void GiveMissing(ItemTemplate? template, int quality)
    {
        if (!Bags.Exists(slot => !slot.isEmpty && slot.itemDetails.templateUID == template?.uid))
            Give(template, 1, quality);
    }

    private static ItemQuantity? Give(ItemTemplate? template, int quantity, int quality)
    {
        if (template is null || CraftingAndLootSystem.CreateLootItem(
            CraftingAndLootSystem.LOOTSOURCE_TUTORIAL, "tutorial", template, false, quality, quality) is not { } item)
            return null;
        if (!Bags.hasFreeInventorySlot())
            PlayerData.instance.PurchaseInventorySlot();
        Bags.AddToInventory(item, quantity);
        return Bags.GetInventoryItemQuantityForItem(item);
    }
}
