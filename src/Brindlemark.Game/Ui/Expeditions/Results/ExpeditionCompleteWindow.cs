namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Settles a finished expedition and shows how it went.</summary>
public sealed partial class ExpeditionCompleteWindow
{
    public static Action<HeroData, ExpeditionData>? ShowCompletedExpeditionForHeroWindow;
    public static Action? RequestRefresh;
}
