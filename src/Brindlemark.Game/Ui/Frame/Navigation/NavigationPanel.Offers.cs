namespace Brindlemark.Game.Ui.Frame;

// Follows what the topmost screen offers. Anybody else may still assign the actions or ask for a button; that holds
// until the game state changes or the screen offers something else.
public sealed partial class NavigationPanel
{
    private static NavigationPanelButtonClick? forwardAction;
    private static NavigationPanelButtonClick? backAction;
    private static (IBarScreen? Screen, BarOffer Offer) followed;

    /// <summary>
    /// While the game state changes, screens come and go. None is ready to be asked then, and the buttons stay as they
    /// are, so that one which is wanted again does not blink.
    /// </summary>
    private static bool isChanging;

    private List<Node> screens = [];

    /// <summary>The topmost screen's forward action.</summary>
    public static NavigationPanelButtonClick? OnNavigateForwardClick
    {
        get
        {
            Follow();
            return forwardAction;
        }
        set
        {
            Follow();
            forwardAction = value;
        }
    }

    /// <summary>The topmost screen's back action; without one, back returns to the state below.</summary>
    public static NavigationPanelButtonClick? OnNavigateBackWardClick
    {
        get
        {
            Follow();
            return backAction;
        }
        set
        {
            Follow();
            backAction = value;
        }
    }

    private static void Follow()
    {
        if (_instance is null || isChanging)
            return;
        var screen = Overlays.TopmostShown(_instance.screens) as IBarScreen;
        var offer = Ask(screen);
        if (followed != (screen, offer))
            _instance.Take(screen, offer);
    }

    /// <summary>A screen that fails to say what it offers can still be left.</summary>
    private static BarOffer Ask(IBarScreen? screen)
    {
        try
        {
            return screen?.Offer ?? default;
        }
        catch (Exception exception)
        {
            Log.Fault(nameof(NavigationPanel), exception);
            return default;
        }
    }

    private void Take(IBarScreen? screen, BarOffer offer)
    {
        (followed, backAction, forwardAction) = ((screen, offer), offer.Back, offer.Forward);
        var isHidden = offer.Forward is null || forwardButtonHideStates.Contains(GameManager.instance.gameState);
        WantForward(isHidden ? null : new(false, offer.Caption, offer.LooksOff));
    }

    private void HandleSettled()
    {
        isChanging = false;
        Follow();
        RefreshButtons();
    }
}
