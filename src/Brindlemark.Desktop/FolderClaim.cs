namespace Brindlemark.Desktop;

/// <summary>Keeps a second copy of the game out of a data folder, where each would save over the other.</summary>
internal static class FolderClaim
{
    private const string FILE_NAME = "brindlemark.lock";

    /// <summary>Says whether the folder is free; it then stays claimed until the claim or the process ends.</summary>
    public static bool TryTake(string folder, out IDisposable? claim)
    {
        var path = Path.Combine(folder, FILE_NAME);
        claim = null;
        try
        {
            Directory.CreateDirectory(folder);
            claim = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that cannot be written is no reason to stay shut: saving will say what is wrong.
            return failure is UnauthorizedAccessException || !File.Exists(path);
        }
    }
}
