namespace Brindlemark.Game.Ui.Shop;

/// <summary>A figure that rises from where something happened, grows a little and is gone.</summary>
public sealed class RisingReactionText : ThemedText
{
    public Vector2 risingSpeed = new(0, -110);   // units a second
    public float growSpeed = .12f;               // scale a second
    public float duration = 1.6f;
    public float width = 460;

    public RisingReactionText()
    {
        Style = TextStyle.Figure with { Size = 84 };
        Outline = 8;
        Align = Alignment.Centre;
        SmallestScale = .5f;
        IsActive = false;
    }

    /// <summary>Starts at a point of the stage, moved inward so that it stays in the column.</summary>
    public void Show(Vector2 startPosition, string message, SKColor colour)
    {
        var start = Parent!.WorldToLocal(startPosition);
        (Text, Colour, IsActive) = (message, colour, true);
        var reach = width / 2 * (1 + growSpeed * duration);
        Place = Place.Around(Math.Clamp(start.X, reach, Painter.WIDTH - reach), start.Y, width, 120);
        Tween(Tweens.MOVE, duration, Ease.Linear, share =>
        {
            (Shift, Scale) = (risingSpeed * share * duration, 1 + growSpeed * share * duration);
            Opacity = (1 - share) * 4;
        }, () => IsActive = false);
    }

    protected override void HandleDisabled() => IsActive = false;
}
