namespace Brindlemark.Game.Ui.Map;

/// <summary>A drawn hexagon, which stays in its place and shows one cell after another.</summary>
public interface IHexTile
{
    int tileIndex { get; }
    int y { get; }
    int x { get; }

    void SetData(int x, int y, int mapTileIndex, Sprite? sprite);

    /// <summary>The node that takes the pointer for it.</summary>
    Node GetCollider2D();
}
