namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A band of parchment that says something for a while and fades. It is gone as soon as another screen opens, but its
/// time runs on.
/// </summary>
public sealed partial class Message : InitializeableComponent
{
    /// <summary>With no seconds it stays until it is hidden. A message that is replaced never calls back.</summary>
    public delegate void MessageRequest(
        string messageText, float secondsUntilHide, bool forceFullWidth, Action? onCompleteCallback);

    public static MessageRequest? ShowMessage;

    /// <summary>Seconds from fully there to gone.</summary>
    public float fadeTime = 2;

    private float hideAfterSeconds;
    private float secondsDisplayed;
    private bool isFading;
    private float timeSpentFading;
    private Action? callbackAction;
    private GameState stateBelow;

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        ShowMessage += Show;
    }

    /// <summary>Starts the fade now.</summary>
    public void Hide() => isFading = true;

    /// <summary>Hides the band at once and without calling back.</summary>
    public void MakeInactive() => IsActive = false;

    protected override void HandleFrame()
    {
        textMessage.IsActive &=
            GameManager.instance.gameState == stateBelow && NavigationPanel.Topmost == BackKeyTarget.Screen;
        secondsDisplayed += Clock.FrameTime;
        isFading |= hideAfterSeconds > 0 && secondsDisplayed > hideAfterSeconds;
        if (!isFading)
            return;
        timeSpentFading += Clock.FrameTime;
        Opacity = 1 - timeSpentFading / fadeTime;
        if (timeSpentFading < fadeTime)
            return;
        IsActive = false;
        callbackAction?.Invoke();
    }

    private void Show(string messageText, float secondsUntilHide, bool forceFullWidth, Action? onCompleteCallback)
    {
        (hideAfterSeconds, callbackAction) = (secondsUntilHide, onCompleteCallback);
        stateBelow = GameManager.instance.gameState;
        secondsDisplayed = 0;
        timeSpentFading = 0;
        isFading = false;
        Opacity = 1;
        IsActive = true;
        Unroll(messageText, forceFullWidth);
    }
}
