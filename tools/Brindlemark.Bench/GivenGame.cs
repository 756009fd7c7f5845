namespace Brindlemark.Bench;

/// <summary>The data folder named by a leading "--game DIR", such as one that the bot has left.</summary>
public static class GivenGame
{
    public const string OPTION = "--game";

    private const string VARIABLE = "BRINDLEMARK_BENCH_GAME";

    /// <summary>Kept in the environment, where the bench's further processes find it.</summary>
    public static string? Folder
    {
        get => Environment.GetEnvironmentVariable(VARIABLE);
        set => Environment.SetEnvironmentVariable(VARIABLE, value);
    }

    /// <summary>A copy to play in and delete afterwards; none when no game was given.</summary>
    public static DirectoryInfo? Copy() => Folder is null ? null : CopyOf(new(Folder));

    /// <summary>The same for each game, when the given folder holds several.</summary>
    public static List<DirectoryInfo> Copies() =>
        Folder is null ? []
        : new DirectoryInfo(Folder).GetDirectories() is [_, ..] games ? [.. games.Select(CopyOf)]
        : [CopyOf(new(Folder))];

    private static DirectoryInfo CopyOf(DirectoryInfo game)
    {
        var copy = Directory.CreateTempSubdirectory("brindlemark-bench");
        foreach (var file in game.GetFiles())
            file.CopyTo(Path.Combine(copy.FullName, file.Name));
        return copy;
    }
}
