namespace Brindlemark.Game.Tutorial;

/// <summary>Something that happens when a lesson enters or leaves a step.</summary>
public abstract class TutorialStepAction : Asset
{
    public abstract void ExecuteAction(TutorialLesson lesson, TutorialStep step);
}
