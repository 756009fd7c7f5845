namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A control that a step of a lesson points at or lets the player touch.</summary>
public sealed class AllowedOtherObjectDetails
{
    /// <summary>The control's name; LessonControls lists them.</summary>
    public string otherObjectName = "";

    /// <summary>A press on it leads to the next step.</summary>
    public bool advancesStep;

    /// <summary>Outlines it.</summary>
    public bool showHighlight;

    /// <summary>Has no effect.</summary>
    public bool playErrorIfClicked;

    /// <summary>Lets presses through to it.</summary>
    public bool allowInteractions;

    /// <summary>Moves the outline's upper left corner from the control's; the next one its lower right.</summary>
    public Vector2 minOffset = new(4, 4);
    public Vector2 maxOffset = new(-4, -4);
}
