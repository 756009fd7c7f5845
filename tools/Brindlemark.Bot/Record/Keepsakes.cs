namespace Brindlemark.Bot;

/// <summary>Leaves the bot's data folder on the disk, for the real program or the bench to open.</summary>
/// <param name="day">At the end of which day; the last one played if there is no such day.</param>
public sealed class Keepsakes(string? folder, int? day)
{
    public void Leave(TestGame game, bool isLastDay)
    {
        var isDue = day == Timetable.Today || (isLastDay && (day ?? int.MaxValue) > Timetable.Today);
        if (folder is not null && isDue)
            Copy(game.Folder, new DiskFolder(folder));
    }

    /// <summary>The game as it stood when it failed, and a picture of it.</summary>
    public void LeaveWreck(TestGame game)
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
