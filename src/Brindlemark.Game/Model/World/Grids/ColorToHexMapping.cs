namespace Brindlemark.Game.Model.World;

/// <summary>A colour of a map's picture, and the tile that an author has given it.</summary>
public sealed class ColorToHexMapping
{
    public SKColor imageColor;
    public int hexMapIndex = -1;
}
