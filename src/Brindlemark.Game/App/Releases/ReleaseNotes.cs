namespace Brindlemark.Game.App;

/// <summary>
/// One release: its identity, what the player is told, and what an older saved game must give up for it.
/// </summary>
public sealed class ReleaseNotes
{
    public int bundleVersionCode;
    public string version = "";
    public string updateNotes = "";
    public bool resetExpeditions;
    public bool resetCrafting;
    public bool resetMissions;
}
