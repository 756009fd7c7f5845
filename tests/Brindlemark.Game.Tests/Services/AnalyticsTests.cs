/*
 * Checks the optional event log: nothing is written until a preference asks for it, each event
 * then becomes one line of JSON, and a failing disk does not reach the caller.
 */
using System.Text.Json;

namespace Brindlemark.Game.Tests;

public class AnalyticsTests
{
    [Fact]
    public void Events_are_written_only_on_request_a_line_each_with_their_keys_in_order()
    {
        using var game = TestGame.Start();
        Assert.False(game.Folder.Exists(ServicesInitializer.FILE_NAME));

        Preferences.SetBool(ServicesInitializer.PREFERENCE_EVENT_LOG, true);
        // The line break in the name must be escaped in the file, or splitting it at line ends
        // would cut this event in two.
        AnalyticsUtils.RecordTutorialAbandoned("Two\nlines", 3);
        AnalyticsUtils.RecordReviveHeroWithGold("Fighter", 2, 500, "uid", "The Pit", "A qimak");

        var values = game.Folder.ReadText(ServicesInitializer.FILE_NAME).TrimEnd().Split('\n')
            .Select(line => JsonDocument.Parse(line).RootElement.GetProperty("values")).ToList();
        // EnumerateObject follows the order in the text, so the order of the keys is tested too.
        Assert.Equal(["tutorialName", "stepNumber", "deviceUID", "deviceName", "sessionsPlayed", "totalPlayTime"],
            values[0].EnumerateObject().Select(value => value.Name));
        Assert.Equal(1100, values[1].GetProperty("playerGold").GetInt64());
    }

    [Fact]
    public void An_event_that_cannot_be_written_disturbs_nothing()
    {
        var folder = new FailingFolder();
        using var game = TestGame.Start(folder);
        Preferences.SetBool(ServicesInitializer.PREFERENCE_EVENT_LOG, true);
        folder.FailAfter(0, FailingFolder.Failure.DiskFull);

        // Record.Exception returns null only if nothing was thrown.
        Assert.Null(Record.Exception(() => AnalyticsUtils.RecordShopSlotPurchase(100)));
    }
}
