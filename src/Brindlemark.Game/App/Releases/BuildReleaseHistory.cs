namespace Brindlemark.Game.App;

/// <summary>All releases, newest first; the newest is the running build.</summary>
[ContentFolder("frame/releases")]
public sealed class BuildReleaseHistory : Asset
{
    public static BuildReleaseHistory instance = null!;

    public List<ReleaseNotes> releaseNotes = [];

    public int latestBundleVersionCode => releaseNotes[0].bundleVersionCode;

    public string latestVersion => releaseNotes[0].version;

    public string latestVersionBundleDetails => $"v{latestVersion} b{latestBundleVersionCode}";

    public string latestNotes => releaseNotes[0].updateNotes;

    protected internal override void HandleLoaded()
    {
        instance = this;
        releaseNotes = [.. releaseNotes.OrderByDescending(release => release.bundleVersionCode)];
    }
}
