/*
 * Runs a single question box through static delegates, so that callers need no reference to it.
 * Init hooks up the handlers; a show request then stores the callbacks, fills the widgets and
 * shows the box. A close request hides it and runs the close action last, while HandleDisabled
 * clears the callbacks and the static state that other code reads.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// The one modal question. While it shows, the bar's buttons are its own; afterwards the screen has its own back.
/// </summary>
public sealed partial class DialogBox : InitializeableComponent, IOverlay
{
    public const string DIALOG_BUTTON_1_NAME = "dialogButton1";
    public const string DIALOG_BUTTON_2_NAME = "dialogButton2";
    public const string DIALOG_BUTTON_AD_NAME = "dialogButtonAd";
    public const string HOURGLASS_SPRITE = "hourglass";
    public const string KILL_SPRITE = "skull";
    public const string LOCKED_SPRITE = "locked";
    public const string COIN_SPRITE = "coin";
    public const string NEWGAME_SPRITE = "newGame";
    public const string COINICON_SPRITE = "coinIcon";
    public const string HIRECRAFTER_SPRITE = "hire crafter";
    public const string REVIVE_SPRITE = "revive";
    public const string EXIT_DUNGEON_SPRITE = "exitDungeon";

    public static readonly SKColor BUTTON_COLOR_BROWN = new(255, 191, 64);
    public static readonly SKColor BUTTON_COLOR_RED = new(255, 0, 0);
    public static readonly SKColor BUTTON_COLOR_GREEN = new(0, 255, 0);
    public static readonly SKColor BUTTON_COLOR_PURPLE = new(84, 48, 123);

    public delegate void DialogRequest(
        string header, string message, string displaySpriteId,
        DialogButtonSpecification? button1Definition = null, DialogButtonSpecification? button2Definition = null,
        DialogButtonSpecification? watchButtonSpecification = null, Action? onCloseAction = null);

    /// <summary>
    /// Both requests stay null until Init has hooked up a box, so callers need a null check.
    /// </summary>
    public static DialogRequest? RequestShowDialog;
    public static Action? RequestCloseDialog;

    /// <summary>Raised with the placement of a video that was watched to its end.</summary>
    public static Action<string>? AdManagerNotifyAdComplete;

    /// <summary>A dialog opened, took another's place or closed.</summary>
    public static Action? OnShowingChanged;

    public static bool isShowingDialog;
    public static string currentContentAdId = "";

    /// <summary>What the bar's forward arrow does while this dialog shows.</summary>
    public static Action? forwardNavigationButtonAction { get; private set; }

    private Action? onCloseDialogAction;
    private Action? buttonWatchCallback;

    public BackKeyTarget Target => BackKeyTarget.Dialog;

    public bool IsOpen => isShowingDialog;

    /// <summary>
    /// Gives null for an unknown name as well as for an entry without a picture.
    /// </summary>
    public static DisplaySprite? GetSpriteByName(string name) =>
        FrameContent.instance.dialogSprites.Find(entry => entry.name == name)?.displaySprite;

    /// <summary>
    /// Meant to run once: another run would add a second tree and subscribe each handler again. The
    /// tree is built before the handlers are attached, since they write to its widgets.
    /// </summary>
    public override void Init()
    {
        IsActive = false;
        BuildTree();
        RequestShowDialog += ShowDialogBox;
        RequestCloseDialog += CloseDialog;
        AdManagerNotifyAdComplete += AdComplete;
    }

    public void Close() => RequestCloseDialog?.Invoke();

    public void CloseForMenu() => Close();

    /// <summary>
    /// State is cleared before the event is raised, so listeners already see that no dialog is
    /// showing.
    /// </summary>
    protected override void HandleDisabled()
    {
        (isShowingDialog, currentContentAdId) = (false, "");
        buttonWatchCallback = forwardNavigationButtonAction = onCloseDialogAction = null;
        OnShowingChanged?.Invoke();
    }

    private void ShowDialogBox(
        string header, string message, string displaySpriteId,
        DialogButtonSpecification? button1, DialogButtonSpecification? button2,
        DialogButtonSpecification? watchButton, Action? onCloseAction)
    {
        Stage?.Pointer.NoteNewScene();
        // If a question takes another's place, the earlier close action is overwritten here and
        // does not run.
        onCloseDialogAction = onCloseAction;
        // The second button is preferred: if both are marked as forward, the arrow takes button2's
        // action. If only button1 is marked it takes that one, and with neither it gets null.
        forwardNavigationButtonAction =
            (button2 is { isForwardNavigation: true } ? button2 : button1) is { isForwardNavigation: true } forward
                ? forward.buttonCallback
                : null;
        buttonWatchCallback = watchButton?.buttonCallback;
        // Set before ShowButtons, which passes this id on to the watch button.
        currentContentAdId = watchButton?.adPlacementId ?? "";

        ShowQuestion(header, message, GetSpriteByName(displaySpriteId));
        ShowButtons(button1, button2, watchButton);
        // Shown only after the content is in place, and announced after that, so listeners find
        // the new question complete.
        IsActive = isShowingDialog = true;
        OnShowingChanged?.Invoke();
    }

    private void CloseDialog()
    {
        // Hidden first, so that a close action can ask the next question.
        var onClose = onCloseDialogAction;
        // HandleDisabled clears onCloseDialogAction, which is why the copy above is taken before
        // the box is hidden.
        IsActive = false;
        onClose?.Invoke();
    }

    /// <summary>
    /// A finished video counts only if its placement is the one that the current question offers;
    /// others are ignored here.
    /// </summary>
    private void AdComplete(string completedAdId)
    {
        if (completedAdId == currentContentAdId)
            buttonWatchCallback?.Invoke();
    }
}
