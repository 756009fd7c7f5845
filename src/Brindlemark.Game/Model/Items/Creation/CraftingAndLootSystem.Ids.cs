namespace Brindlemark.Game.Model.Items;

public static partial class CraftingAndLootSystem
{
    private const string CRAFT_COUNTER = "CraftItemId";
    private const string LOOT_COUNTER = "LootItemId";

    /// <summary>Numbers beyond this are ids that copying has lengthened, not counter values.</summary>
    private const int HIGHEST_COUNTER = 1_000_000_000;

    /// <summary>A preview shows the id that the next real item will get.</summary>
    public static string GetCraftedItemId(CrafterData crafterData, bool preview)
    {
        var number = Preferences.GetInt(CRAFT_COUNTER) + 1;
        if (!preview) Preferences.SetInt(CRAFT_COUNTER, number);
        return $"{crafterData.crafterId}-{crafterData.itemsCrafted}-{number}";
    }

    /// <summary>
    /// The counters belong to the device: a game from elsewhere may hold ids that they have yet to reach.
    /// </summary>
    public static void RaiseIdCountersAbove(IEnumerable<ItemInstance> items)
    {
        foreach (var id in items.Select(item => item.uniqueItemInstanceId ?? ""))
        {
            if (id.StartsWith('L') && Raise(LOOT_COUNTER, id.AsSpan(1))) continue;
            if (id.Contains('-') && !id.StartsWith("Equip-", StringComparison.Ordinal))
            {
                Raise(CRAFT_COUNTER, id.AsSpan(id.LastIndexOf('-') + 1));
            }
        }
    }

    private static bool Raise(string counter, ReadOnlySpan<char> digits)
    {
        // An item that came out of a container has the container's id with more behind it.
        if (digits.IndexOf('_') is >= 0 and var end) digits = digits[..end];
        if (!int.TryParse(digits, out var number) || number > HIGHEST_COUNTER) return false;

        if (number > Preferences.GetInt(counter)) Preferences.SetInt(counter, number);
        return true;
    }

    private static string NextLootId()
    {
        var number = Preferences.GetInt(LOOT_COUNTER) + 1;
        Preferences.SetInt(LOOT_COUNTER, number);
        return $"L{number}";
    }
}
