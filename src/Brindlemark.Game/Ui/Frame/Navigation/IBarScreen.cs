using static Brindlemark.Game.Ui.Frame.NavigationPanel;

namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A screen with actions of its own on the bar. The bar asks the topmost one that shows, whenever it is looked at or
/// pressed, so the offer only has to say how things stand, and nothing is ever taken back.
/// </summary>
public interface IBarScreen
{
    BarOffer Offer { get; }
}

/// <param name="Back">None returns to the state below.</param>
/// <param name="Forward">None shows no forward button.</param>
/// <param name="LooksOff">The forward action would only say why it cannot be.</param>
public readonly record struct BarOffer(
    NavigationPanelButtonClick? Back, NavigationPanelButtonClick? Forward = null, string Caption = "",
    bool LooksOff = false);
