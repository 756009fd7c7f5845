namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Fades its node in or out on request, and calls back a frame after it has arrived.</summary>
public sealed class FadeOutCanvasGroup : MovingBehaviour
{
    public float fadeOutTime = 1;   // opacity a second, not a duration
    public float fadeInTime = 2;    // likewise
    public Action? actionCompleteCallback;

    public bool isFadingOut { get; set; }

    public bool isFadingIn { get; set; }

    protected override bool IsMoving => isFadingIn || isFadingOut;

    protected override void Advance(float seconds)
    {
        if ((isFadingOut && Node.Opacity <= 0) || (isFadingIn && Node.Opacity >= 1))
        {
            isFadingIn = isFadingOut = false;
            actionCompleteCallback?.Invoke();
        }
        Node.Opacity += seconds * ((isFadingIn ? fadeInTime : 0) - (isFadingOut ? fadeOutTime : 0));
    }
}
