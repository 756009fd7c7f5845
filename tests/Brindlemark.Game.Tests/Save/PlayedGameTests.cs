using System.Text.Json.Nodes;

namespace Brindlemark.Game.Tests;

/// <summary>
/// Games that the bot has played with a release. To keep one more, let the bot leave it, read its slot file with
/// <see cref="SaveText"/>, and put the text of <see cref="SavedJson"/> into Games/, zipped.
/// </summary>
public class PlayedGameTests
{
    /// <summary>The keys of what is the player's own, whatever the content says of it by now.</summary>
    private static readonly string[] Own =
    [
        "_gold", "templateUID", "_itemQualityInt", "quantity", "heroName", "heroClassUID", "_level", "_experience",
        "crafterName", "_lastLevel", "skillUID", "perkUID", "heroActionUID", "missionUID", "missionStatus",
        "_worldLocationUID", "itemTemplateUID",
    ];

    private static PlayerData Live => PlayerData.instance;

    private static IEnumerable<string> Plans =>
        Live.heroes.SelectMany(hero => hero.currentBattlePlan.heroActions).Select(entry => entry.heroActionUID);

    [Theory]
    [InlineData("release-1.1.json.gz")]
    [InlineData("release-1.2.json.gz")]
    [InlineData("release-1.3.json.gz")]
    public void A_game_that_a_release_has_left_after_a_week_keeps_all_and_goes_on(string name)
    {
        var stored = SavedGames.Text(name);
        var record = JsonNode.Parse(stored)!;
        var folder = new MemoryFolder();
        folder.WriteSafely("Ruzizu_1.json", stored);
        using var game = TestGame.FreshInstall(360, 640, folder: folder,
            time: new() { UtcNow = DateTime.FromFileTimeUtc((long)record["lastModifiedFileTime"]!) });
        Assert.Equal(OwnedIn(record), OwnedIn(JsonNode.Parse(Persistence.toJSONString(Live))));

        game.SaveNow();
        var saved = game.StoredGame();
        game.Kill(settles: false);
        (saved.sessionsPlayed, saved.lastStopEpochTime) = (Live.sessionsPlayed, Live.lastStopEpochTime);
        Assert.Equal(SavedJson.ToText(saved), SavedJson.ToText(Live));

        var plans = Plans.ToList();
        game.Restart(secondsAway: 86_400);
        foreach (var trip in Live.activeExpeditions.ToList())
        {
            while (trip.slotsMissingForLoot > 0)
                Live.PurchaseInventorySlot();
            ExpeditionResult.Settle(trip)!.GoHome();
        }

        Assert.Equal(plans, Plans);
        new Presser(game, seed: 1).Run(300);
    }

    private static IEnumerable<string> OwnedIn(JsonNode? node) => Leaves(node).Order(StringComparer.Ordinal);

    // A place that was emptied may still name what it held.
    private static IEnumerable<string> Leaves(JsonNode? node) => node switch
    {
        JsonObject stack when stack.ContainsKey("itemDetails") && (int?)stack["quantity"] == 0 => [],
        JsonObject record => record.SelectMany(pair => pair.Value is JsonValue value
            ? Own.Contains(pair.Key) && $"{value}" is not ("" or "0") ? [$"{pair.Key}: {value}"] : []
            : Leaves(pair.Value)),
        JsonArray list => list.SelectMany(Leaves),
        _ => [],
    };
}
