namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A control that a step of a lesson points at or lets the player touch.</summary>
public sealed class AllowedOtherObjectDetails
{
    public string otherObjectName = "";
    public bool advancesStep;
    public bool showHighlight;
    public bool playErrorIfClicked;
    public bool allowInteractions;
    public Vector2 minOffset = new(4, 4);   // of the outline from the control's edges
    public Vector2 maxOffset = new(-4, -4);
}
