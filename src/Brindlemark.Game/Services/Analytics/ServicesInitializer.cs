using System.Text.Json;

namespace Brindlemark.Game.Services;

/// <summary>Gives the analytics events their one listener: a file in the data folder, and only when asked to.</summary>
public sealed class ServicesInitializer
{
    public const string PREFERENCE_EVENT_LOG = "EventLog";
    public const string FILE_NAME = "events.log";

    public string environment = "production";

    public void Start() => AnalyticsUtils.OnEvent += Append;

    private void Append(string name, Dictionary<string, object> values)
    {
        if (!Preferences.GetBool(PREFERENCE_EVENT_LOG))
            return;
        try
        {
            var line = JsonSerializer.Serialize(new { time = Clock.UtcNow, environment, name, values });
            DataFolder.Current.Append(FILE_NAME, line + "\n");
        }
        catch (IOException)
        {
            // Nothing in the game depends on an event.
        }
    }
}
