namespace Brindlemark.Game.Model.World;

/// <summary>Small things in the air over a map or around a place: petals, gnats, snow.</summary>
[ContentFolder("world/map-effects")]
public sealed class MapEffect : Asset
{
    public Sprite? sprite;
    public int count = 12;

    /// <summary>Canvas units across, of the largest.</summary>
    public float size = 24;

    /// <summary>Canvas units a second, downward positive.</summary>
    public Vector2 drift;

    /// <summary>Canvas units to either side.</summary>
    public float sway = 20;
}
