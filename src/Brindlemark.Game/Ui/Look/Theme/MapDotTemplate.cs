namespace Brindlemark.Game.Ui.Look;

/// <summary>What the dots of a path on the map are made from.</summary>
public sealed class MapDotTemplate
{
    public float size = 14;   // canvas units across
}
