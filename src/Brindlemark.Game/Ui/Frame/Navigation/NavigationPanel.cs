/*
 * Runs the bar: it keeps what is wanted of the back and forward buttons, decides what shows, and
 * sends presses to an overlay, a dialog or the screen. Init subscribes to the game's state events
 * and to the static delegates through which other code asks for buttons. A state change drops the
 * old screen's offer and freezes the drawing; once the state has settled, and on each frame,
 * Follow takes up the topmost screen's offer and RefreshButtons draws it. Static members reach the
 * bar through _instance.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// The bar along the lower edge: back, the purse, and the forward action of whichever screen is open.
/// </summary>
public sealed partial class NavigationPanel : InitializeableComponent
{
    public const string FORWARDCAPTION_SellItem = "Sell";
    public const string FORWARDCAPTION_DiscardItem = "Discard";
    public const string FORWARDCAPTION_BuyItem = "Buy Item";
    public const string FORWARDCAPTION_Consume = "Consume";
    public const string FORWARDCAPTION_Craft = " Craft! ";
    public const string FORWARDCAPTION_Confirm = "Confirm";
    public const string FORWARDCAPTION_Offer = "Offer";
    public const string FORWARDCAPTION_EquipNothing = "Equip Nothing";

    public delegate void NavigationPanelButtonClick();

    public delegate void NavigationButtonSetter(bool showSymbol, string forwardText);

    /// <summary>
    /// These four are requests for other code to invoke. They are null until Init connects them.
    /// </summary>
    public static NavigationPanelButtonClick? ShowBackwardButton;
    public static NavigationPanelButtonClick? HideBackwardButton;
    public static NavigationPanelButtonClick? HideForwardButton;
    public static NavigationButtonSetter? ShowForwardButton;

    /// <summary>
    /// All but the main menu, which needs no bar, and the options, which have one of their own.
    /// </summary>
    public List<GameState> visibleStates =
        [.. Enum.GetValues<GameState>().Except([GameState.MainMenu, GameState.GameOptions])];
    /// <summary>
    /// In these states Take leaves out the button, though the offer's forward action stays
    /// assigned.
    /// </summary>
    public List<GameState> forwardButtonHideStates = [];
    public List<GameState> backwardButtonHideStates = [];

    /// <summary>
    /// The first bar to be initialised. Before that, the static calls below do nothing.
    /// </summary>
    private static NavigationPanel? _instance;

    private bool ignoreBackKey;

    // What is asked for. A dialog only covers this, so that it all returns as it was.
    private bool wantsBackward = true;
    /// <summary>
    /// Null wants no button, which differs from a button with an empty caption.
    /// </summary>
    private ForwardLook? wantedForward;

    public static bool isForwardNavigationVisible
    {
        get
        {
            // An offer may have changed since the last frame, so it is taken up before answering.
            Follow();
            return _instance?.ShownForward is not null;
        }
    }

    /// <summary>
    /// Needs no Follow, because an offer changes what the back button does and not whether it
    /// shows.
    /// </summary>
    public static bool isBackwardNavigationVisible => _instance?.ShowsBackward ?? false;

    /// <summary>What going back would leave just now.</summary>
    public static BackKeyTarget Topmost => Overlays.Topmost?.Target ?? BackKeyTarget.Screen;

    /// <summary>
    /// A dialog shows the back button even where the screen below has hidden it.
    /// </summary>
    private bool ShowsBackward => wantsBackward || DialogBox.isShowingDialog;

    /// <summary>
    /// Over a dialog the button appears only if the dialog has a forward action, and then as a bare
    /// symbol.
    /// </summary>
    private ForwardLook? ShownForward =>
        !DialogBox.isShowingDialog ? wantedForward
        : DialogBox.forwardNavigationButtonAction is null ? null
        : new(true, "");

    public static void Show() => _instance?.IsActive = true;

    public static void Hide() => _instance?.IsActive = false;

    public static void BringToFront() => _instance?.MoveToFront();

    public static void IgnoreBackKey() => _instance?.RequestIgnoreBackKey();

    public static void CancelIgnoreBackKey() => _instance?.RequestCancelIgnoreBackKey();

    /// <summary>Backs out of something that lies above the screen.</summary>
    public static void CloseOverlay(IOverlay overlay)
    {
        SoundManager.instance.DoButtonClick();
        overlay.Close();
    }

    public override void Init()
    {
        _instance ??= this;
        // Picked once, so the game manager's list must be filled before Init; a screen added to it
        // later is not followed.
        screens = [.. GameManager.instance.initalizeables.Where(screen => screen is IBarScreen)];
        IsActive = false;
        BuildTree();
        GameManager.OnGameStateChange += OnGameStateChange;
        GameManager.OnGameStateSettled += HandleSettled;
        // A redraw is enough here, as a dialog only covers the wishes and does not change them.
        DialogBox.OnShowingChanged += RefreshButtons;
        HideForwardButton += DoHideForwardButton;
        ShowForwardButton += DoShowForwardButton;
        HideBackwardButton += DoHideBackwardButton;
        ShowBackwardButton += DoShowBackwardButton;
        RefreshButtons();
    }

    /// <summary>
    /// Tied to the bar being active, so it does not hear the back key in states where it is hidden.
    /// </summary>
    protected override void HandleEnabled() => GameManager.OnBackKeyDown += BackKeyDown;

    protected override void HandleDisabled() => GameManager.OnBackKeyDown -= BackKeyDown;

    protected override void HandleFrame() => HandleSettled(); // also if the change was cut short by a fault

    /// <summary>
    /// Holds back only the key. A press on the bar's own back button still goes through
    /// BackButtonClick.
    /// </summary>
    public void RequestIgnoreBackKey() => ignoreBackKey = true;

    public void RequestCancelIgnoreBackKey() => ignoreBackKey = false;

    public void BackKeyDown()
    {
        // The bar leaves a press that is meant for the inspector alone.
        if (GameManager.backKeyTarget == BackKeyTarget.Inspector)
            return;
        if (ignoreBackKey)
            Log.Warning("*** BACK KEY click but the button is IGNORED!");
        else
            BackButtonClick();
    }

    /// <summary>
    /// Tries the topmost overlay first, then the screen's own back action, and without one pops the
    /// game state. If the screen has hidden the back button and no overlay is open, it only logs.
    /// </summary>
    public void BackButtonClick()
    {
        if (Overlays.Topmost is { } overlay)
        {
            CloseOverlay(overlay);
        }
        else if (wantsBackward)
        {
            SoundManager.instance.DoButtonClick();
            (OnNavigateBackWardClick ?? GameManager.instance.PopGameStateFromStack)();
        }
        else
        {
            Log.Warning("*** Backbutton click but the button is DISABLED!");
        }
    }

    public void ForwardButtonClick()
    {
        // The bar can be pressed while the inspector is open, whose card must not stay over whatever comes next.
        if (Topmost == BackKeyTarget.Inspector)
            QuickView.instance.CloseImmediateAll();
        // Asked again after the inspector has closed, because another overlay may now be topmost.
        // CloseOverlay plays the click itself, hence the early return.
        if (Overlays.Topmost is SystemAnnouncement notice)
        {
            CloseOverlay(notice); // nothing is bought or sent out behind it
            return;
        }
        if (DialogBox.isShowingDialog)
            DialogBox.forwardNavigationButtonAction?.Invoke();
        else
            OnNavigateForwardClick?.Invoke();
        // The buttons are built silent, so the click is played here, even when there was no action
        // to run.
        SoundManager.instance.DoButtonClick();
    }

    public void DoShowForwardButton(bool showSymbol, string buttonText = "")
    {
        // Follow comes first, or an offer not yet noticed would be taken up at the next frame and
        // overwrite this request.
        Follow();
        WantForward(new(showSymbol, buttonText));
    }

    public void DoShowForwardButton(string caption) => DoShowForwardButton(false, caption);

    public void DoHideForwardButton()
    {
        Follow();
        WantForward(null);
    }

    /// <summary>
    /// Unlike the forward wish, this one is not reset by a state change: a hidden back button stays
    /// hidden until it is asked for again.
    /// </summary>
    public void DoShowBackwardButton() => WantBackward(true);

    public void DoHideBackwardButton() => WantBackward(false);

    /// <summary>
    /// Only hides. A state that is in neither list leaves the buttons as they are.
    /// </summary>
    public void CheckButtonStates(GameState newState)
    {
        if (forwardButtonHideStates.Contains(newState))
            DoHideForwardButton();
        if (backwardButtonHideStates.Contains(newState))
            DoHideBackwardButton();
    }

    private void OnGameStateChange(GameState previousState, GameState newState)
    {
        Stage?.Pointer.NoteNewScene();
        if (previousState != newState)
        {
            // Set before Take, whose redraw would otherwise remove the forward button for a
            // moment. Take then forgets the followed screen and any actions others assigned, so
            // the next Follow takes up an offer afresh even if it equals the old one.
            isChanging = true;
            Take(null, default);
        }
        // An earlier listener may have moved on to yet another state.
        var state = GameManager.instance.gameState;
        // With the bar hidden there is nothing to check or raise, so the method ends below.
        IsActive = visibleStates.Contains(state);
        if (!IsActive)
            return;
        CheckButtonStates(state);
        // A GamePanel moves to the front as it appears and could cover the bar, so the bar is
        // raised again.
        BringToFront();
    }

    private void WantForward(ForwardLook? button)
    {
        wantedForward = button;
        RefreshButtons();
    }

    private void WantBackward(bool isWanted)
    {
        wantsBackward = isWanted;
        RefreshButtons();
    }
}
