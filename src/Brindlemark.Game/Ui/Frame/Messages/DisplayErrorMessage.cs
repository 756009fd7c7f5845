namespace Brindlemark.Game.Ui.Frame;

/// <summary>The red line on top of everything that tells the player why something was refused.</summary>
public sealed partial class DisplayErrorMessage : InitializeableComponent
{
    public delegate void ErrorRequest(
        string errorMessage, float timeToDisplay, bool borderToShow = false, bool playSound = true);

    public static ErrorRequest? RequestShowError;

    private readonly SoundSource audioSource = new(SoundManager.EFFECTS_CHANNEL);
    private readonly SoundClip? clipError = SoundLibrary.Find(nameof(clipError));
    private float timeToDisplay;
    private float displayTime;

    /// <summary>Asks for the line in its usual form: with its sound and without a border.</summary>
    public static void Request(string message, float seconds = 1.5f) => RequestShowError?.Invoke(message, seconds);

    /// <summary>
    /// Runs work at a time when this line cannot show yet. Returns an action that shows the last error which the work
    /// reported, or none when it reported none.
    /// </summary>
    public static Action? HoldDuring(Action work)
    {
        Action? held = null;
        ErrorRequest hold = (message, seconds, border, sound) =>
            held = () => RequestShowError?.Invoke(message, seconds, border, sound);
        RequestShowError += hold;
        work();
        RequestShowError -= hold;
        return held;
    }

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        RequestShowError += ShowError;
    }

    public void HideError()
    {
        IsActive = false;
        textError.Text = "";
    }

    protected override void HandleFrame()
    {
        displayTime += Clock.FrameTime;
        if (displayTime > timeToDisplay)
            HideError();
    }

    private void ShowError(string errorMessage, float seconds, bool borderToShow, bool playSound)
    {
        Log.Info($"DisplayErrorMessage(ShowError): {errorMessage}");
        (displayTime, timeToDisplay) = (0, seconds);
        IsActive = true;
        Show(errorMessage, borderToShow);
        if (playSound)
            audioSource.PlayOneShot(clipError);
    }
}
