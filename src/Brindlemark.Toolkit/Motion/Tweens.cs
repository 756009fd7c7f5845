/*
 * Animates a node's opacity, shift, scale and rotation through extension methods that hand the
 * node's Tween a name, a duration, an ease and a setter turning each share into a value. Motions
 * of one property use one name, so ShiftTo, ShiftAlong and Shake take each other's place, as do
 * ScaleTo, Pop and ShakeScale. The shakes run on linear time and get their shape from Wobble;
 * ShiftAlong gets its shape from PointOn.
 */
namespace Brindlemark.Toolkit;

/// <summary>The everyday motions. Each has one of the names here, by which it is stopped or replaced.</summary>
public static class Tweens
{
    public const string FADE = "fade";
    public const string MOVE = "move";
    public const string SCALE = "scale";
    public const string TURN = "turn";
    public const string MOTION = "motion";

    /// <summary>
    /// Full swings, so a shake of half a second makes four and a half.
    /// </summary>
    private const float SHAKES_A_SECOND = 9;

    /// <summary>The eased value of a share from 0 to 1; it may overshoot on the way.</summary>
    public static float At(this Ease ease, float share) => ease switch
    {
        Ease.In => share * share,
        Ease.Out => 1 - MathF.Pow(1 - share, 3),
        Ease.InOut => share * share * (3 - 2 * share),
        Ease.OutBack => 1 + 2.70158f * MathF.Pow(share - 1, 3) + 1.70158f * MathF.Pow(share - 1, 2),
        _ => share,
    };

    /// <summary>Plays a named animation in place of the one that is playing.</summary>
    public static void Play(this Node node, Motion motion, Action? done = null) =>
        node.Tween(MOTION, motion.Seconds, motion.Ease, share => motion.Apply(node, share), done);

    public static void FadeTo(
        this Node node, float opacity, float seconds, Ease ease = Ease.Linear, Action? done = null)
    {
        // Read once, at the call, so the fade sets out from the opacity the node has now. The lerp
        // is not clamped: an ease that overshoots carries the value past its target for a while.
        var from = node.Opacity;
        node.Tween(FADE, seconds, ease, share => node.Opacity = float.Lerp(from, opacity, share), done);
    }

    public static void ShiftTo(this Node node, Vector2 shift, float seconds, Ease ease = Ease.Out, Action? done = null)
    {
        var from = node.Shift;
        node.Tween(MOVE, seconds, ease, share => node.Shift = Vector2.Lerp(from, shift, share), done);
    }

    /// <summary>Shifts it along a smooth path through the points.</summary>
    public static void ShiftAlong(
        this Node node, IReadOnlyList<Vector2> points, float seconds, Ease ease, Action? done = null) =>
        node.Tween(MOVE, seconds, ease, share => node.Shift = PointOn(points, share), done);

    public static void ScaleTo(this Node node, float scale, float seconds, Ease ease = Ease.Out, Action? done = null)
    {
        var from = node.Scale;
        node.Tween(SCALE, seconds, ease, share => node.Scale = float.Lerp(from, scale, share), done);
    }

    /// <summary>Jumps to a scale and settles back to 1.</summary>
    public static void Pop(this Node node, float from = 1.2f, float seconds = .25f) =>
        node.Tween(SCALE, seconds, Ease.Out, share => node.Scale = float.Lerp(from, 1, share));

    public static void Shake(this Node node, float units, float seconds)
    {
        // Ends a running move before the rest position is read. Otherwise a shake begun during
        // another would take a displaced point for its rest, and the node would stay off its
        // place.
        node.StopTween(MOVE, jumpToEnd: true);
        var rest = node.Shift;
        // The vertical swing runs 1.37 times as fast and .6 as far, so the node does not just
        // slide along one diagonal.
        node.Tween(MOVE, seconds, Ease.Linear, share =>
            node.Shift = rest + units * new Vector2(Wobble(share, seconds), Wobble(share, seconds * 1.37f) * .6f));
    }

    public static void ShakeRotation(this Node node, float degrees, float seconds)
    {
        node.StopTween(TURN, jumpToEnd: true);
        var rest = node.Rotation;
        node.Tween(TURN, seconds, Ease.Linear, share => node.Rotation = rest + degrees * Wobble(share, seconds));
    }

    public static void ShakeScale(this Node node, float strength, float seconds)
    {
        node.StopTween(SCALE, jumpToEnd: true);
        var rest = node.Scale;
        node.Tween(SCALE, seconds, Ease.Linear, share => node.Scale = rest + strength * Wobble(share, seconds));
    }

    /// <summary>
    /// Fades out linearly and is 0 at both ends, so a shake finishes exactly at rest. Half way
    /// through half a second the sine has made 2.25 turns and stands at 1, which the fading halves
    /// to .5.
    /// </summary>
    private static float Wobble(float share, float seconds) =>
        MathF.Sin(share * seconds * SHAKES_A_SECOND * MathF.Tau) * (1 - share);

    // Catmull-Rom, with the end points doubled.
    private static Vector2 PointOn(IReadOnlyList<Vector2> points, float share)
    {
        // With four points a share of .5 gives 1.5: segment 1, half way. A share of 1 gives the
        // last index with t at 0, which is the last point itself. The list needs at least one
        // point.
        var along = Maths.Clamp01(share) * (points.Count - 1);
        var (index, t) = ((int)along, along % 1);
        var (a, b, c, d) = (Point(index - 1), Point(index), Point(index + 1), Point(index + 2));
        return b + .5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));

        Vector2 Point(int at) => points[Math.Clamp(at, 0, points.Count - 1)];
    }
}
