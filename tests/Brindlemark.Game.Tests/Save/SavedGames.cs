namespace Brindlemark.Game.Tests;

/// <summary>The files in Games/.</summary>
public static class SavedGames
{
    public static string Text(string name)
    {
        using var reader = new StreamReader(typeof(SavedGames).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
