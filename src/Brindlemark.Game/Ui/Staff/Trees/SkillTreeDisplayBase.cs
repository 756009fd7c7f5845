namespace Brindlemark.Game.Ui.Staff;

/// <summary>A screen that shows skill trees.</summary>
public abstract class SkillTreeDisplayBase : InitializeableComponent
{
    /// <summary>Draws a tree one element a frame; hiding the screen ends the drawing where it stands.</summary>
    public void DrawTreeOverFrames(SkillTreeDrawRequest request) => StartRoutine(DrawSkillTreeOverFrames(request));

    protected virtual void OnSkillTreeDrawingComplete(SkillTreeDrawRequest request)
    {
    }

    private IEnumerable<Wait> DrawSkillTreeOverFrames(SkillTreeDrawRequest request)
    {
        foreach (var wait in SkillTreeDefinition.DrawSkillTreeOverFrames(request))
            yield return wait;
        OnSkillTreeDrawingComplete(request);
    }
}
