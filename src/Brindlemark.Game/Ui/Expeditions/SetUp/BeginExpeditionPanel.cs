namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>What the rules ask of the screen that sets an expedition up.</summary>
public static partial class BeginExpeditionPanel
{
    /// <summary>The names of the warning icons that are showing.</summary>
    public static readonly List<string> shownWarningNames = [];

    public static WorldLocation? worldLocation;
}
