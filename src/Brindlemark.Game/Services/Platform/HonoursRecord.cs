using System.Text.Json;

namespace Brindlemark.Game.Services;

/// <summary>This device's progress in each achievement and best score on each leaderboard, by their ids.</summary>
public sealed record HonoursRecord(Dictionary<string, double> Progress, Dictionary<string, long> Scores)
{
    public const string FILE_NAME = "achievements.json";

    /// <summary>A damaged file is set aside; the game reports again whatever it still meets.</summary>
    public static HonoursRecord ReadFrom(DataFolder folder)
    {
        if (!folder.Exists(FILE_NAME))
            return new([], []);
        try
        {
            if (JsonSerializer.Deserialize<HonoursRecord>(folder.ReadText(FILE_NAME)) is
                { Progress: not null, Scores: not null } record)
                return record;
        }
        catch (JsonException failure)
        {
            Log.Warning($"HonoursRecord(ReadFrom): {failure.Message}");
        }
        folder.Move(FILE_NAME, FILE_NAME + ".unreadable");
        return new([], []);
    }

    public void WriteTo(DataFolder folder) => folder.WriteSafely(FILE_NAME, JsonSerializer.SerializeToUtf8Bytes(this));
}
