/*
 * Plays the figure's short acts on top of an endless idle loop. SetParameter records a flag and,
 * if the figure is shown and the name has an act, replaces the running act with a new one wrapped
 * in Perform, which returns the figure to rest at the end. Acts yield waits while tweens move the
 * nodes, and the long ones watch flags to learn when to stop. Idle blinks and reports completed
 * cycles only between acts. The face comes from the act if it wears one, otherwise from the flags.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// A shopkeeper from the waist up, who moves as the animation parameters say. The lower edge is the counter.
/// </summary>
public sealed partial class ShopkeeperFigure : Node
{
    public const string SAY_WELCOME = "sayWelcome";
    public const string SNEEZE = "sneeze";
    public const string ADMIRE = "admire";
    public const string IS_DANCING = "isDancing";
    public const string IS_DOZING = "isDozing";
    public const string IS_HAPPY = "isHappy";
    public const string IS_SURPRISED = "isSurprised";

    public const string BROOM = "broom";
    public const string TEA = "tea";
    public const string COIN = "coin";

    private const float IDLE_CYCLE_SECONDS = 3.2f;
    private const float BLINK_SECONDS = .13f;

    /// <summary>
    /// Holds the names set to a value other than 0. Dance and Doze poll it, and Expression reads
    /// the happy and surprised flags.
    /// </summary>
    private readonly HashSet<string> flags = [];
    private Job? act;
    /// <summary>
    /// Overrides the flags while an act wears a face; null hands the face back to them.
    /// </summary>
    private string? actedExpression;

    public ShopkeeperFigure() => BuildTree();

    public int Gender
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public Action? OnIdleComplete { get; init; }

    public Action? OnSneeze { get; init; }

    public bool IsActing => act is { IsRunning: true };

    /// <summary>
    /// An act's face wins over surprise, and surprise over happiness.
    /// </summary>
    private string Expression =>
        actedExpression ?? (flags.Contains(IS_SURPRISED) ? "awe" : flags.Contains(IS_HAPPY) ? "calm" : OPEN_EYES);

    /// <summary>Any value but 0 switches a flag on or fires a trigger.</summary>
    public void SetParameter(string name, float value)
    {
        // Clearing a flag does not stop its act; the act's own loop notices and finishes with its
        // closing moves.
        if (value == 0)
            flags.Remove(name);
        else
            flags.Add(name);
        if (value != 0 && IsShown && ActFor(name) is { } routine)
        {
            act?.Stop();
            // A stopped act never reaches the Rest at the end of Perform, so its pose has to be
            // cleared here, before the new act starts moving things.
            Rest();
            act = StartRoutine(Perform(routine));
        }
        // Needed for names without an act, such as isHappy, which change only the face.
        Refresh();
    }

    public void ShowProps(string[] names, bool isShown)
    {
        // Inactive props must be included in the search, or a hidden one could not be shown again.
        // Unknown names are ignored.
        foreach (var name in names)
            arm.Find(name, includeInactive: true)?.IsActive = isShown;
    }

    protected override void HandleEnabled()
    {
        ShopKeeper.OnLooksChanged += Refresh;
        StartRoutine(Idle());
        Rest();
    }

    protected override void HandleDisabled() => ShopKeeper.OnLooksChanged -= Refresh;

    private IEnumerable<Wait>? ActFor(string parameter) => parameter switch
    {
        SAY_WELCOME => Wave(),
        SNEEZE => Sneeze(),
        ADMIRE => Admire(),
        IS_DANCING => Dance(),
        IS_DOZING => Doze(),
        _ => null,
    };

    private IEnumerable<Wait> Idle()
    {
        while (true)
        {
            yield return Wait.Seconds(IDLE_CYCLE_SECONDS);
            // Skips both the blink and OnIdleComplete, so time spent acting does not count towards
            // the next random animation. A full idle cycle lasts 3.2 + 0.13 = 3.33 seconds.
            if (IsActing)
                continue;
            eyelids.IsActive = Expression == OPEN_EYES;
            yield return Wait.Seconds(BLINK_SECONDS);
            eyelids.IsActive = false;
            OnIdleComplete?.Invoke();
        }
    }

    private IEnumerable<Wait> Perform(IEnumerable<Wait> routine)
    {
        foreach (var wait in routine)
            yield return wait;
        Rest();
    }

    private IEnumerable<Wait> Wave()
    {
        Wear(OPEN_EYES);
        yield return MoveArm(isUp: true);
        yield return Swing(arm, 9, swings: 3, 1.3f);
        yield return MoveArm(isUp: false);
    }

    private IEnumerable<Wait> Admire()
    {
        yield return MoveArm(isUp: true);
        Wear("suspicious");
        yield return Wait.Seconds(1.4f);
        Wear("calm");
        yield return Wait.Seconds(1.2f);
        yield return MoveArm(isUp: false);
    }

    private IEnumerable<Wait> Sneeze()
    {
        Wear("awe");
        yield return Wait.Seconds(.7f);
        Wear("eyesClosed");
        OnSneeze?.Invoke();
        // Half a sine wave: the body dips 46 units at the midpoint and is back at 0 at the end, so
        // no return move is needed.
        whole.Tween(Tweens.MOVE, .35f, Ease.Out, share => whole.Shift = new(0, 46 * MathF.Sin(share * MathF.PI)));
        yield return Wait.Seconds(.8f);
    }

    private IEnumerable<Wait> Dance()
    {
        Wear("smileBig");
        yield return MoveArm(isUp: true);
        // Checked only between swings, so a cleared flag can take up to 1.1 seconds to show, but
        // the body always finishes upright.
        while (flags.Contains(IS_DANCING))
            yield return Swing(whole, 4, swings: 1, 1.1f);
        yield return MoveArm(isUp: false);
    }

    private IEnumerable<Wait> Doze()
    {
        Wear("eyesClosed");
        whole.ShiftTo(new(0, 26), .5f, Ease.InOut);
        while (flags.Contains(IS_DOZING))
            yield return Wait.Seconds(.25f);
        Wear("awe");
        whole.ShiftTo(default, .15f);
        yield return Wait.Seconds(.7f);
    }

    private static Wait Swing(Node part, float degrees, int swings, float seconds)
    {
        // Whole swings end at an angle of 0. With 9 degrees and 3 swings, the first peak comes at
        // a share of 1/12, where the sine is 1.
        part.Tween(Tweens.TURN, seconds, Ease.Linear, share =>
            part.Rotation = degrees * MathF.Sin(share * swings * MathF.Tau));
        return Wait.Seconds(seconds);
    }

    /// <summary>
    /// Starts the move at once and returns a wait of equal length, which the caller must yield if
    /// the next step is to follow the move.
    /// </summary>
    private Wait MoveArm(bool isUp)
    {
        const float seconds = .3f;
        arm.IsActive = true;
        arm.ShiftTo(isUp ? default : ArmDown, seconds, isUp ? Ease.Out : Ease.In);
        return Wait.Seconds(seconds);
    }

    private void Wear(string? expression)
    {
        actedExpression = expression;
        Refresh();
    }

    private void Rest()
    {
        arm.IsActive = eyelids.IsActive = false;
        // The tweens are stopped before the pose is reset, or they would go on overwriting it.
        whole.StopTween(Tweens.MOVE);
        whole.StopTween(Tweens.TURN);
        (arm.Shift, whole.Shift, whole.Rotation) = (ArmDown, default, 0);
        Wear(null);
    }
}
