namespace Brindlemark.Game.Ui.Look;

/// <summary>Outlines and shadows from authored distances, in which upward is positive.</summary>
internal static class Edges
{
    public static EdgeEffect Outline(SKColor colour, Vector2 distance) =>
        EdgeEffect.Outline(colour, Math.Max(Math.Abs(distance.X), Math.Abs(distance.Y)));

    public static EdgeEffect Shadow(SKColor colour, Vector2 distance) =>
        EdgeEffect.Shadow(colour, distance.X, -distance.Y);
}
