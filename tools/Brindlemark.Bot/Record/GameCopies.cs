namespace Brindlemark.Bot;

/// <summary>Copies the bot's data folder to the disk, where the real program or the bench can open it.</summary>
/// <param name="folder">Where to; none to copy nothing.</param>
/// <param name="day">At the end of which day; by default, or when it is never reached, the last one played.</param>
public sealed class GameCopies(string? folder, int? day)
{
    public void CopyIfDue(TestGame game, bool isLastDay)
    {
        var isDue = day == Timetable.Today || (isLastDay && (day ?? int.MaxValue) > Timetable.Today);
        if (folder is not null && isDue)
            Copy(game.Folder, new DiskFolder(folder));
    }

    /// <summary>The game as it stood when it failed, and a picture of it.</summary>
    public void CopyFailure(TestGame game)
    {
        if (folder is null)
            return;
        game.SavePicture(Path.Combine(folder, "failure.png"));
        game.Quit();
        Preferences.Flush();
        Copy(game.Folder, new DiskFolder(folder));
    }

    private static void Copy(DataFolder from, DataFolder to)
    {
        foreach (var name in from.Names)
            to.WriteSafely(name, from.ReadBytes(name));
    }
}
