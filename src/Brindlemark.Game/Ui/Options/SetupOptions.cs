namespace Brindlemark.Game.Ui.Options;

/// <summary>The options screen: switches, sound, the shopkeeper's looks, saved games and statistics.</summary>
public sealed partial class SetupOptions : InitializeableComponent
{
    public static Action? RequestDisplayGameList;
    public static bool bSmoothStepProgressBars;
}
