namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A view onto a scene whose children are its layers, the first one lowest.</summary>
public sealed class SceneCamera : Node
{
    public const int EVERY_LAYER = -1;

    /// <summary>A bit for each layer that shows.</summary>
    public int cullingMask
    {
        get;
        set
        {
            field = value;
            for (var layer = 0; layer < Children.Count; layer++)
                Children[layer].IsActive = (value >> layer & 1) == 1;
        }
    } = EVERY_LAYER;

    /// <summary>Where a point of the stage lies in the view, from 0 to 1 each way.</summary>
    public Vector2 WorldToViewportPoint(Vector2 point) => WorldToLocal(point) / Size;
}
