namespace Brindlemark.Game.Model.World;

/// <summary>Small things in the air over a map or around a place: petals, gnats, snow.</summary>
[ContentFolder("world/map-effects")]
public sealed class MapEffect : Asset
{
    public Sprite? sprite;
    public int count = 12;
    public float size = 24;   // canvas units across, of the largest
    public Vector2 drift;     // canvas units a second, downward positive
    public float sway = 20;   // canvas units to either side
}
