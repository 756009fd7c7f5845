namespace Brindlemark.Game.Ui.Frame;

/// <summary>The red line on top of everything that tells the player why something was refused.</summary>
public sealed partial class DisplayErrorMessage : InitializeableComponent
{
    public delegate void ErrorRequest(string errorMessage, float timeToDisplay, bool borderToShow = false, bool playSound = true);

    public static ErrorRequest? RequestShowError;

    /// <summary>Runs work before the line exists and gives back the showing of what it asked for, if anything.</summary>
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
}
