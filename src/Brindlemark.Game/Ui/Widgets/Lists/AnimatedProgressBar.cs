/*
 * Animates a bar and its caption from one value to another over a set time. Setup stores the
 * values, draws the starting state and schedules BeginAnimation after the delay. From then on
 * HandleFrame advances the clock and calls DisplayBar, which works out share and caption from the
 * elapsed time alone, and the callback runs once the time is used up.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A bar that shows a gain filling up, counting its caption along.</summary>
public sealed class AnimatedProgressBar : Bar
{
    public long startValue;
    public long endValue;
    public long totalValue;
    public long bonusXPValue;
    public long globalBonusXPValue;
    public long absoluteGainValue;
    public float secondsToAnimate;
    public string stringProgressFormat = "";
    public Action? onCompleteCallback;
    public bool isAnimating;
    public float animationTimeTaken;

    public AnimatedProgressBar() => (Kind, MinHeight) = (BarKind.Experience, 72);

    /// <param name="displayFormat">
    /// Its fields: 0 reached, 1 total, 2 start, 3 end, 4 end less start, 5 reached less start, 6 the gain so far.
    /// </param>
    public void Setup(
        long numeratorStart, long numeratorEnd, long denominator, string displayFormat, long globalBonusValue,
        long bonusValue, long absoluteGain, float timeToAnimate, float startDelay, Action? completionCallback)
    {
        // A start still waiting from an earlier Setup is cancelled first, or it would cut short
        // the new delay.
        Halt();
        startValue = numeratorStart;
        endValue = numeratorEnd;
        totalValue = denominator;
        stringProgressFormat = displayFormat;
        (globalBonusXPValue, bonusXPValue, absoluteGainValue) = (globalBonusValue, bonusValue, absoluteGain);
        (secondsToAnimate, onCompleteCallback) = (timeToAnimate, completionCallback);
        // With the elapsed time at zero this paints the starting value, so the bar is right during
        // the delay too. A time of zero paints the end value at once, and the callback still waits
        // for the first frame after the delay.
        DisplayBar();
        CallLater(BeginAnimation, startDelay);
    }

    public void BeginAnimation() => (animationTimeTaken, isAnimating, IsActive) = (0, true, true);

    public void DisplayBar()
    {
        var way = secondsToAnimate > 0 ? Maths.Clamp01(animationTimeTaken / secondsToAnimate) : 1d;
        // Going from 100 to 300 of 400, half the time gives 200, a share of .5 and a caption that
        // has reached 200; an absolute gain of 50 then reads 25.
        var value = startValue + (endValue - startValue) * way;
        // A total of zero or less shows a full bar instead of dividing by it.
        Share = totalValue > 0 ? (float)(value / totalValue) : 1;
        if (stringProgressFormat == "")
            return;
        var reached = (long)Math.Floor(value);
        Caption = string.Format(
            stringProgressFormat, reached, totalValue, startValue, endValue, endValue - startValue,
            reached - startValue, (long)Math.Floor(way * absoluteGainValue));
    }

    protected override void HandleFrame()
    {
        if (!isAnimating)
            return;
        // Capping at the full time makes the last share of the way exactly 1, so the bar ends on
        // endValue.
        animationTimeTaken = Math.Min(animationTimeTaken + Clock.FrameTime, secondsToAnimate);
        isAnimating = animationTimeTaken < secondsToAnimate;
        DisplayBar();
        // The callback comes last, after the final drawing and with isAnimating already false, so
        // it may call Setup again for a further stretch.
        if (!isAnimating)
            onCompleteCallback?.Invoke();
    }

    /// <summary>
    /// Disabling drops the run: the callback is not called, and enabling alone does not resume it.
    /// </summary>
    protected override void HandleDisabled() => Halt();

    private void Halt()
    {
        (isAnimating, animationTimeTaken) = (false, 0);
        CancelCall(nameof(BeginAnimation));
    }
}
