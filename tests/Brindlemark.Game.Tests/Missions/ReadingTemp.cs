/*
 * Generates missions for a shop of a given level and staff and writes them as tab-separated rows
 * for a person to read, with the game's log beside them. It asserts nothing, so it fails only on
 * an exception.
 */
namespace Brindlemark.Game.Tests;

public class ReadingTemp
{
    [Theory]
    [InlineData(2, 1)]
    [InlineData(22, 9)]
    [InlineData(50, 9)]
    public void Dump(int level, int staff)
    {
        using var game = TestGame.Start();
        game.GrowShop(level, staff);
        var list = PlayerData.instance.activeMissions;
        List<string> lines = [];
        var tries = 0;
        // Counts kept rows, not attempts, so the loop runs until a thousand missions have passed
        // the filter below.
        while (lines.Count < 1000)
        {
            tries++;
            list.Clear();
            MissionDatabase.instance.GenerateMission();
            // Keeps a try only if it left exactly one mission with a reward; the others show up
            // just in the tries count.
            if (list is not [{ reward: { } r } m]) continue;
            var k = m.itemTemplate;
            var flags = k is null ? "" : $"{(k.isUniqueItem ? "UNIQUE " : "")}{(k.excludeFromRandomGeneration ? "EXCL " : "")}{(k.isLootOnly ? "LOOTONLY " : "")}{(k.hideFromCraftingList ? "HIDDEN " : "")}{(k.cannotBeSold ? "NOSELL " : "")}{(k.craftingUnlocks.Count > 0 ? "UNLOCKS " : "")}";
            lines.Add($"{m.missionDefinition}\t{m.missionLevel}\t{m.quantity}\t{m.worldLocationName}\t{k?.name}{m.mobTemplate?.name}\t{flags}\t{m.missionName}\t{Markup.Strip(m.description)}\t{r.rewardGold}g{r.rewardDescriptionXP}{r.rewardDescriptionPrestige}{r.rewardDescriptionReputation} {string.Concat(r.rewardItems.Select(i => $"{i.quantity}x{i.itemTemplate} q{i.quality}"))}");
        }
        // WriteAllLines does not create folders, so /tmp/missions must exist beforehand. Files
        // from an earlier run are overwritten.
        File.WriteAllLines($"/tmp/missions/read{level}.tsv", lines);
        File.WriteAllLines($"/tmp/missions/log{level}.txt", TestGame.LogLines.Select(l => $"{l.Level} {l.Message}").Append($"tries {tries}"));
    }
}
