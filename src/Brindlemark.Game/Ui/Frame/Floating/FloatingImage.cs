/*
 * Shows one line of text for a set time, either still in the centre or rising from below it.
 * ShowText resets the whole state, HandleFrame then ages, fades and moves the line, and at the end
 * it hides itself and calls back. FloatingTextManager reuses inactive instances and calls
 * KeepAbove to part rising lines.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>One floating line on a dark shade. It rises or stays put, vanishes, and then calls back.</summary>
public sealed class FloatingImage : Node
{
    private const float FADE_SECONDS = 0.25f;
    private const float START_HEIGHT = 460;
    private const float GAP = 16;

    /// <summary>Canvas units a second.</summary>
    public float riseSpeed = 60;

    private readonly ThemedText textFloating = new()
    {
        Style = TextStyle.Name, Outline = 4, Wraps = true, Align = Alignment.Centre,
    };

    private float timeToLive;
    private bool persistOnTop;
    private bool keepStatic;
    private Action? OnCompleteCallback;

    public FloatingImage()
    {
        (IsActive, Place, Padding) = (false, Place.Centre(), (60, 0));
        Add(new Wash { Colour = Tone.Night.Fade(.88f), Radius = 44, Padding = (48, 24), Children = [textFloating] });
    }

    public float timeAlive { get; private set; }

    public bool IsRising => IsActive && !keepStatic;

    private float HalfHeight => Measure(Painter.WIDTH).Y / 2;

    public void ShowText(string message, Action? onComplete, bool keepOnTop, bool isStatic, float timeToShow)
    {
        textFloating.Text = message;
        OnCompleteCallback = onComplete;
        persistOnTop = keepOnTop;
        keepStatic = isStatic;
        timeToLive = timeToShow;
        timeAlive = 0;
        Opacity = 1;
        Shift = new(0, isStatic ? 0 : START_HEIGHT);
        IsActive = true;
        MoveToFront();
        this.Pop(.8f);
    }

    /// <summary>
    /// Shifts are measured between centres and grow downwards. With other at 460 and half heights
    /// of 50 and 40, this line may lie no lower than 460 - 50 - 16 - 40 = 354; one that is already
    /// higher stays where it is.
    /// </summary>
    public void KeepAbove(FloatingImage other) =>
        Shift = new(0, Math.Min(Shift.Y, other.Shift.Y - other.HalfHeight - GAP - HalfHeight));

    protected override void HandleFrame()
    {
        timeAlive += Clock.FrameTime;
        if (timeAlive > timeToLive)
        {
            // Hidden before the callback, which may ask for another text and be given this same
            // instance. The return then keeps the code below from changing the new line.
            IsActive = false;
            OnCompleteCallback?.Invoke();
            return;
        }
        // Falls below 1 only in the last quarter second: with 0.1 seconds left it is 0.4.
        Opacity = (timeToLive - timeAlive) / FADE_SECONDS;
        if (!keepStatic)
            Shift -= new Vector2(0, riseSpeed * Clock.FrameTime);
        if (persistOnTop)
            MoveToFront();
    }
}
