/*
 * Times four cloud transfers of a long game, with one temporary folder holding both the saved game
 * and, in a subfolder, its cloud. Each transfer is begun several times by LongestHold, which then
 * runs frames while the work goes on, and the median of the longest holds goes into the table.
 */
namespace Brindlemark.Bench;

/// <summary>How long the transfers of a keen player's game hold the main loop at a time, on a real disk.</summary>
public static class CloudFigures
{
    private const int TIMES = 7;
    private const int FRAMES_A_TRANSFER = 80;
    private const string OTHER_GAME = "another";

    [Figures]
    public static void KeenPlayer(Table table)
    {
        var directory = Directory.CreateTempSubdirectory("brindlemark-bench");
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            game.Cloud = new DiskFolder(Path.Combine(directory.FullName, "cloud"));
            game.PlayAtLength();
            game.Restart();
            game.Synchronise();
            // A copy under another id gives the download into a slot a game that is not the one
            // being played.
            game.PutInCloud(copy => copy.uid = OTHER_GAME);
            PlayerData.instance.isCloudSave = true;

            Measure("upload after a save", () => Persistence.SaveAsQuittingInBackground(PlayerData.instance));
            // The measurement below presses a button in the first row of this list, so the list
            // has to be open by then.
            game.OpenSavedGames();
            Measure("upload by the row's button", () => GameManager.instance.setupOptions!.saveGameViews[0]
                .SaveCurrentAndPushToCloud(force: true));
            Measure("download into a slot",
                () => GenericCloudSaveSystem.instance!.LoadFromCloud(OTHER_GAME, CloudLoadOperation.UpdateSlot));
            Measure("download with the switch to the game", () => GenericCloudSaveSystem.instance!.LoadFromCloud(
                PlayerData.instance.uid, CloudLoadOperation.ResetCurrentGame));

            void Measure(string name, Action begin) => table.Add($"keen player's {name}: longest hold",
                Table.Median(Enumerable.Range(0, TIMES).Select(_ => LongestHold(game, begin))), "ms");
        }
        Preferences.Flush();
        // The game is disposed at the end of the block above, before its folder goes.
        directory.Delete(recursive: true);
    }

    private static double LongestHold(TestGame game, Action begin)
    {
        var longest = Table.Milliseconds(begin);
        // The pause gives background work 10 ms a frame and is not timed itself. The result is the
        // worst single hold, not a sum: 3 ms to begin, 5 in one frame and 2 to finish make 5.
        for (var frame = 0; frame < FRAMES_A_TRANSFER; frame++)
        {
            Thread.Sleep(10);
            longest = Math.Max(longest, Table.Milliseconds(() => game.RunFrame(.001f)));
        }
        return Math.Max(longest, Table.Milliseconds(GameServices.Finish)); // whatever was not done by then counts too
    }
}
