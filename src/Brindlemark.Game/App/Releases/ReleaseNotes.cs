namespace Brindlemark.Game.App;

/// <summary>
/// One release: its identity, what the player is told, and what an older saved game must give up for it.
/// </summary>
public sealed class ReleaseNotes
{
    /// <summary>One more for each release; the highest is the running one.</summary>
    public int bundleVersionCode;
    public string version = "";

    /// <summary>Shown once after the first start, also to new players.</summary>
    public string updateNotes = "";

    /// <summary>Calls home what an older game has under way, like the next two.</summary>
    public bool resetExpeditions;
    public bool resetCrafting;
    public bool resetMissions;
}
