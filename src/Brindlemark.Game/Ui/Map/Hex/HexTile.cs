namespace Brindlemark.Game.Ui.Map;

/// <summary>What both kinds of tile share: a cell, its picture, and a place for the pointer.</summary>
public abstract class HexTile : Picture, IHexTile
{
    // The rows' boxes overlap by half; only the middle of each belongs to its hexagon.
    private readonly Node collider = new() { Place = Place.Fractions(0, .25f, 1, .75f) };

    protected HexTile()
    {
        Add(collider);
        collider.Pointer.OnEnter = _ => isMouseOver = true;
        collider.Pointer.OnLeave = _ => isMouseOver = false;
    }

    public int tileIndex { get; private set; } = -1;
    public int y { get; private set; }
    public int x { get; private set; }
    public abstract string tileInfo { get; }
    public virtual bool isMouseOver { get; set; }

    public virtual void SetData(int x, int y, int mapTileIndex, Sprite? sprite)
    {
        (this.x, this.y, tileIndex) = (x, y, mapTileIndex);
        (Name, Sprite) = ($"Hex ({x},{y} Tile:{mapTileIndex}", sprite is null ? null : new HexSprite(sprite));
    }

    public Node GetCollider2D() => collider;

    protected override void HandleEnabled() => Trace($"Hextile '{Name}' is VISIBLE!");

    protected override void HandleDisabled() => Trace($"Hextile '{Name}' is <color=cyan>invisible!</cyan>");

    protected static void Trace(string line)
    {
        if (GameManager.isDebugging)
            Log.Info(line);
    }
}
