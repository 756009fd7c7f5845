namespace Brindlemark.Bot;

/// <summary>Leaves the bot's data folder on the disk, for the real program or the bench to open.</summary>
/// <param name="day">At the end of which day; none for the last one played.</param>
public sealed class Keepsakes(string? folder, int? day)
{
    public void Leave(TestGame game, bool isLastDay)
    {
        if (folder is null || !(day is null ? isLastDay : day == Timetable.Today))
            return;
        var disk = new DiskFolder(folder);
        foreach (var name in game.Folder.Names)
            disk.WriteSafely(name, game.Folder.ReadBytes(name));
    }

    /// <summary>The game as it stood when it failed, and a picture of it.</summary>
    public void LeaveWreck(TestGame game)
    {
        if (folder is null)
            return;
        game.SavePicture(Path.Combine(folder, "failure.png"));
        game.Quit();
        Leave(game, isLastDay: true);
    }
}
