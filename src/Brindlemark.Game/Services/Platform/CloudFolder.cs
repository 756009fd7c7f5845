using System.Text.Json;

namespace Brindlemark.Game.Services;

/// <summary>
/// The cloud's games, a file each: one line of JSON about the game, then its data. Anybody may put anything into the
/// folder, so a file that is not wholly such a one counts as no game. Failures surface as <see cref="IOException"/>.
/// </summary>
public sealed class CloudFolder(DataFolder folder)
{
    public const int LARGEST_FILE = 64 << 20;

    private const string PREFIX = "Ruzizu_";
    private const string SUFFIX = ".cloud";
    private const string DRAFT_SUFFIX = ".tmp";
    private const int LONGEST_NAME = 64;
    private const int LONGEST_HEADER = 4096;

    private static ReadOnlySpan<byte> HeaderStart => "{\"Name\":\""u8;

    /// <summary>A name comes out of a saved game, and must not be able to steer a path.</summary>
    public static bool IsName(string name) =>
        name.Length is > 0 and <= LONGEST_NAME && name.All(sign => char.IsAsciiLetterOrDigit(sign) || sign == '-');

    public static string FileOf(string name) => PREFIX + name + SUFFIX;

    public List<CloudGame> List() =>
    [
        .. folder.Names
            .Where(file => file.StartsWith(PREFIX, StringComparison.Ordinal)
                && file.EndsWith(SUFFIX, StringComparison.Ordinal))
            .Select(file => file[PREFIX.Length..^SUFFIX.Length]).Where(IsName).Select(TryFind).OfType<CloudGame>(),
    ];

    public (CloudGame Game, byte[] Data)? Find(string name)
    {
        var file = FileOf(name);
        if (!folder.Names.Contains(file))
            return null;
        var found = folder.Length(file) is > 0 and <= LARGEST_FILE ? Unpack(folder.ReadBytes(file)) : null;
        if (found?.Game.Filename == name)
            return found;
        Log.Warning($"CloudFolder(Find): '{file}' is not a whole game and is passed over.");
        return null;
    }

    public void Store(CloudGame game, byte[] data)
    {
        var header = JsonSerializer.SerializeToUtf8Bytes(new Header(
            game.Filename, game.Description, (long)game.TotalTimePlayed.TotalSeconds,
            game.LastModifiedTimestamp.ToFileTimeUtc(), SaveText.Fingerprint(data)));
        if (header.Length > LONGEST_HEADER || header.Length + data.Length >= LARGEST_FILE)
            throw new IOException("The game is too large for the cloud.");
        SweepDrafts();

        // Under a name of its own: another machine may be writing the same game.
        var draft = $"{Guid.NewGuid():N}{DRAFT_SUFFIX}";
        try
        {
            folder.Write(draft, [.. header, (byte)'\n', .. data]);
            folder.Move(draft, FileOf(game.Filename));
        }
        finally
        {
            folder.Delete(draft);
        }
    }

    /// <summary>Lists the folder first: that fails when it is out of reach, where a deletion would seem done.</summary>
    public void Delete(string name)
    {
        if (folder.Names.Contains(FileOf(name)))
            folder.Delete(FileOf(name));
    }

    /// <summary>Deletes what killed uploads have left. Another machine may still be at work on a younger one.</summary>
    private void SweepDrafts()
    {
        try
        {
            foreach (var file in folder.Names.Where(IsOldDraft).ToList())
                folder.Delete(file);
        }
        catch (IOException failure)
        {
            Log.Warning($"CloudFolder(SweepDrafts): {failure.Message}");
        }
    }

    private bool IsOldDraft(string file) =>
        file.EndsWith(DRAFT_SUFFIX, StringComparison.Ordinal)
        && Guid.TryParseExact(file[..^DRAFT_SUFFIX.Length], "N", out _)
        && folder.LastWriteUtc(file) < Clock.UtcNow.AddDays(-1) && folder.Length(file) is > 0 and <= LARGEST_FILE
        && folder.ReadBytes(file).AsSpan().StartsWith(HeaderStart);

    private CloudGame? TryFind(string name)
    {
        try
        {
            return Find(name)?.Game;
        }
        catch (IOException failure)
        {
            Log.Warning($"CloudFolder(List): '{FileOf(name)}' is passed over: {failure.Message}");
            return null;
        }
    }

    private static (CloudGame Game, byte[] Data)? Unpack(byte[] file)
    {
        var end = Array.IndexOf(file, (byte)'\n');
        if (end is < 0 or > LONGEST_HEADER)
            return null;
        try
        {
            var data = file[(end + 1)..];
            return JsonSerializer.Deserialize<Header>(file.AsSpan(0, end)) is { Description: not null } header
                && header.Fingerprint == SaveText.Fingerprint(data)
                ? (new(header.Name, header.Description, LocalSavedGameMetadata.DurationOf(header.SecondsPlayed),
                    DateTime.FromFileTimeUtc(header.FileTime)), data)
                : null;
        }
        catch (Exception failure) when (failure is JsonException or ArgumentOutOfRangeException)
        {
            return null;
        }
    }

    private sealed record Header(
        string Name, string? Description, long SecondsPlayed, long FileTime, string Fingerprint);
}
