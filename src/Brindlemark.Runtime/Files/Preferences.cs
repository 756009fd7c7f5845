using System.Globalization;
using System.Text.Json;

namespace Brindlemark.Runtime;

/// <summary>
/// Settings, counters and flags of this device. A change is written before its frame ends, or at once by
/// <see cref="Flush"/>. May be used from any thread.
/// </summary>
public static class Preferences
{
    public const string FILE_NAME = "preferences.json";

    private static readonly Lock Gate = new();
    private static readonly Lock WriteGate = new();
    private static readonly SortedDictionary<string, string> Values = new(StringComparer.Ordinal);
    private static volatile bool isChanged;
    private static bool hasWriteFailed;
    private static Task writing = Task.CompletedTask;

    /// <summary>Reads the store of <see cref="DataFolder.Current"/>; a broken one is set aside.</summary>
    public static void Load()
    {
        writing.Wait();
        lock (Gate)
        {
            Values.Clear();
            isChanged = hasWriteFailed = false;
            if (DataFolder.Current.Exists(FILE_NAME))
                ReadFile();
        }
    }

    public static bool HasKey(string key) => Find(key) is not null;

    public static string GetString(string key, string fallback = "") => Find(key) ?? fallback;

    public static int GetInt(string key, int fallback = 0) =>
        int.TryParse(Find(key), CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public static float GetFloat(string key, float fallback = 0) =>
        float.TryParse(Find(key), CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value
            : fallback;

    /// <summary>A switch, stored as the whole number 1 for on.</summary>
    public static bool GetBool(string key, bool fallback = false) => GetInt(key, fallback ? 1 : 0) == 1;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) =>
        SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static void SetString(string key, string value)
    {
        lock (Gate)
        {
            isChanged |= Find(key) != value;
            Values[key] = value;
        }
    }

    public static void DeleteKey(string key)
    {
        lock (Gate)
            isChanged |= Values.Remove(key);
    }

    /// <summary>Writes what has changed and returns when it is on the disk. A failure is logged, not thrown.</summary>
    public static void Flush()
    {
        lock (WriteGate)
        {
            if (!isChanged && !hasWriteFailed)
                return;
            try
            {
                DataFolder.Current.WriteSafely(FILE_NAME, TakeSnapshot());
                hasWriteFailed = false;
            }
            catch (IOException failure)
            {
                // Tried again at the next change or call, as at quitting; not in every frame.
                hasWriteFailed = true;
                Log.Error($"Preferences(Flush): not written: {failure.Message}");
            }
        }
    }

    /// <summary>A disk can take longer than a frame to confirm a write, so there it happens beside the loop.</summary>
    internal static void FlushAtFrameEnd()
    {
        if (!isChanged)
            return;
        if (DataFolder.Current is not DiskFolder)
            Flush();
        else if (writing.IsCompleted)
            writing = Task.Run(Flush);
    }

    private static string? Find(string key)
    {
        lock (Gate)
            return Values.GetValueOrDefault(key);
    }

    private static byte[] TakeSnapshot()
    {
        using var bytes = new MemoryStream();
        using (var writer = new Utf8JsonWriter(bytes, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            lock (Gate)
            {
                isChanged = false;
                foreach (var (key, value) in Values)
                    writer.WriteString(key, value);
            }
            writer.WriteEndObject();
        }
        return bytes.ToArray();
    }

    private static void ReadFile()
    {
        try
        {
            using var document = JsonDocument.Parse(DataFolder.Current.ReadText(FILE_NAME));
            foreach (var entry in document.RootElement.EnumerateObject())
                Values[entry.Name] = entry.Value.ToString();
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or IOException)
        {
            Log.Warning($"Preferences(Load): unreadable, starting from the defaults: {failure.Message}");
            SetAside();
        }
    }

    private static void SetAside()
    {
        try
        {
            DataFolder.Current.Move(FILE_NAME, FILE_NAME + ".unreadable");
        }
        catch (IOException failure)
        {
            Log.Warning($"Preferences(Load): could not set the file aside: {failure.Message}");
        }
    }
}
