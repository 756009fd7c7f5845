namespace Brindlemark.Game.Ui.Look;

/// <summary>As high as what it holds, up to a limit; only then does it scroll.</summary>
public sealed class FittedScrollView(float tallest) : ThemedScrollView
{
    private bool isArranging;

    protected override Vector2 MeasureContent(float room)
    {
        var wish = base.MeasureContent(room);
        return isArranging ? wish : wish with { Y = Math.Min(MathF.Ceiling(wish.Y) + 1, tallest) };
    }

    protected override void ArrangeChildren(SKRect inside)
    {
        isArranging = true;
        base.ArrangeChildren(inside);
        isArranging = false;
    }
}
