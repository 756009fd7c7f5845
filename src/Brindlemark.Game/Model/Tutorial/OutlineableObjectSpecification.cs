/*
 * Describes what to outline on a control, with Clone giving a copy that can be changed on its own.
 */
namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A named control and the part of it that is outlined.</summary>
public sealed class OutlineableObjectSpecification
{
    public string objectName = "";
    public Vector2 minAnchor;
    public Vector2 maxAnchor;
    public bool objectOnNormalCanvas;
    public bool showHighlight = true;

    public OutlineableObjectSpecification()
    {
    }

    /// <summary>
    /// The defaults match the field initialisers, so new("Shop") differs from new() only in
    /// objectName.
    /// </summary>
    public OutlineableObjectSpecification(
        string objectName, Vector2 minAnchor = default, Vector2 maxAnchor = default, bool objectOnNormalCanvas = false,
        bool showHighlight = true)
    {
        (this.objectName, this.minAnchor, this.maxAnchor) = (objectName, minAnchor, maxAnchor);
        (this.objectOnNormalCanvas, this.showHighlight) = (objectOnNormalCanvas, showHighlight);
    }

    /// <summary>
    /// A shallow copy suffices: strings can't change and the rest are plain values.
    /// </summary>
    public OutlineableObjectSpecification Clone() => (OutlineableObjectSpecification)MemberwiseClone();
}
