/*
 * Counts a player's dealings with one kind of item, along with the places and NPCs it came from.
 * The Record methods all go through Record, which adds to a count and to the value stored right
 * after it in stats; the named properties are views of those same entries. Validate must run on a
 * loaded record before its counters are used, because the properties index stats without checking
 * its length.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>How many items of one kind the player has found, made, bought and sold, and for how much.</summary>
public sealed class ItemTemplateHistory(string uid)
{
    // Positions in the counters; each count is followed by its summed value.
    private const int FOUND = 0, CRAFTED = 2, PURCHASED = 4, SOLD_TO_NPC = 6, SOLD_IN_SHOP = 8, COUNTERS = 10;

    // Beyond any trade; the sums over all kinds must not overflow, whatever a file holds.
    private const long MOST_COUNTED = 1_000_000_000_000_000;

    public string itemTemplateUID = uid;
    public List<string> foundLocationUIDs = [];
    public List<string> boughtFromNPCUIDs = [];
    /// <summary>
    /// The order of the entries is part of the stored form: moving a counter's position would make
    /// existing records read as something else.
    /// </summary>
    public List<long> stats = [.. new long[COUNTERS]];

    private ItemTemplateHistory() : this("")
    {
    }

    public long foundCount { get => stats[FOUND]; set => stats[FOUND] = value; }
    public long foundValue { get => stats[FOUND + 1]; set => stats[FOUND + 1] = value; }
    public long craftedCount { get => stats[CRAFTED]; set => stats[CRAFTED] = value; }
    public long craftedValue { get => stats[CRAFTED + 1]; set => stats[CRAFTED + 1] = value; }
    public long purchasedFromNPCCount { get => stats[PURCHASED]; set => stats[PURCHASED] = value; }
    public long purchasedFromNPCValue { get => stats[PURCHASED + 1]; set => stats[PURCHASED + 1] = value; }
    public long soldToNPCCount { get => stats[SOLD_TO_NPC]; set => stats[SOLD_TO_NPC] = value; }
    public long soldToNPCValue { get => stats[SOLD_TO_NPC + 1]; set => stats[SOLD_TO_NPC + 1] = value; }
    public long soldInShopCount { get => stats[SOLD_IN_SHOP]; set => stats[SOLD_IN_SHOP] = value; }
    public long soldInShopValue { get => stats[SOLD_IN_SHOP + 1]; set => stats[SOLD_IN_SHOP + 1] = value; }

    /// <summary>
    /// Sales do not count: a kind that was only ever sold stays unknown.
    /// </summary>
    public bool isKnown => foundCount > 0 || craftedCount > 0 || purchasedFromNPCCount > 0;

    public void RecordFound(int number, long baseValue, string? locationFoundUID)
    {
        Record(FOUND, number, baseValue);
        // The find is counted above in any case; only the place is conditional. It is noted once,
        // and only if it is known and can drop this kind, since DropsAt gives null for an unknown
        // place.
        if (!string.IsNullOrEmpty(locationFoundUID) && !foundLocationUIDs.Contains(locationFoundUID)
            && DropsAt(locationFoundUID) == true)
        {
            foundLocationUIDs.Add(locationFoundUID);
        }
    }

    public void RecordCrafted(int number, long baseValue) => Record(CRAFTED, number, baseValue);

    public void RecordPurchaseFromNPC(string npcUID, int number, long baseValue)
    {
        Record(PURCHASED, number, baseValue);
        if (!boughtFromNPCUIDs.Contains(npcUID)) boughtFromNPCUIDs.Add(npcUID);
    }

    public void RecordSoldToNPC(int number, long baseValue) => Record(SOLD_TO_NPC, number, baseValue);

    public void RecordSoldInShop(int number, long baseValue) => Record(SOLD_IN_SHOP, number, baseValue);

    /// <summary>Forgets the places where the kind can no longer be found.</summary>
    public void ClearFoundLocations() => foundLocationUIDs.RemoveAll(location => DropsAt(location) == false);

    /// <summary>Repairs a loaded record: forgets vanished places and customers, and adds missing counters.</summary>
    public bool Validate()
    {
        // A loaded record may hold null in place of a list, and the steps below would throw on it.
        stats ??= [];
        foundLocationUIDs ??= [];
        boughtFromNPCUIDs ??= [];
        foundLocationUIDs.RemoveAll(location => WorldDatabase.GetWorldLocationByUID(location) is null);
        // NPCs can only be checked against a current game; without one the list stays as it is.
        if (PlayerData.instance is { } game) boughtFromNPCUIDs.RemoveAll(npc => game.GetNPCByUID(npc) is null);
        while (stats.Count < COUNTERS) stats.Add(0);
        // Negative counts become 0 and huge ones 10^15. A long holds about 9.2 * 10^18, so some
        // 9,200 capped counts can be added up before it overflows.
        stats = stats.ConvertAll(count => Math.Clamp(count, 0, MOST_COUNTED));
        // Damage is repaired in place and never leads to rejection, so the result is true in every
        // case.
        return true;
    }

    public override string ToString() =>
        $"ItemTemplateHistory : '{ItemDatabase.GetTemplateByUID(itemTemplateUID)?.itemName}'    "
        + $"Crafted:{craftedCount}, Found:{foundCount}, Purchased:{purchasedFromNPCCount}, "
        + $"SoldToNPC:{soldToNPCCount}, SoldInShop:{soldInShopCount}";

    /// <summary>
    /// Three answers: true or false for a known place, null for one the world does not have.
    /// ClearFoundLocations removes only on false, so unknown places are left to Validate.
    /// </summary>
    private bool? DropsAt(string locationUID) =>
        WorldDatabase.GetWorldLocationByUID(locationUID)?.canDropItem(itemTemplateUID);

    /// <summary>
    /// The value is per piece: three crafted at 50 add 3 to stats[2] and 150 to stats[3]. No cap
    /// applies here, only in Validate.
    /// </summary>
    private void Record(int counter, int number, long baseValue)
    {
        stats[counter] += number;
        stats[counter + 1] += baseValue * number;
    }
}
