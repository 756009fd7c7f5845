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
    public static DirectoryInfo? Copy()
    {
        if (Folder is null)
            return null;
        var copy = Directory.CreateTempSubdirectory("brindlemark-bench");
        foreach (var file in new DirectoryInfo(Folder).GetFiles())
            file.CopyTo(Path.Combine(copy.FullName, file.Name));
        return copy;
    }
}
