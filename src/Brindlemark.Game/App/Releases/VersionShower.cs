namespace Brindlemark.Game.App;

/// <summary>Writes the running build's version into its label.</summary>
public sealed class VersionShower : Behaviour
{
    protected override void HandleCreated() =>
        Node.Find<Label>()?.Text = BuildReleaseHistory.instance?.latestVersionBundleDetails ?? "";
}
