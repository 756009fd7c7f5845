namespace Brindlemark.Game.Tutorial;

/// <summary>A named control and the part of it that is outlined.</summary>
public sealed class OutlineableObjectSpecification
{
    public string objectName = "";
    public Vector2 minAnchor;
    public Vector2 maxAnchor;
    public bool objectOnNormalCanvas;
    public bool showHighlight = true;

    public OutlineableObjectSpecification Clone() => (OutlineableObjectSpecification)MemberwiseClone();
}
