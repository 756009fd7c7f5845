namespace Brindlemark.Game.Model.Tutorial;

/// <summary>Something that happens when a lesson enters or leaves a step.</summary>
public class TutorialStepAction : Asset
{
    public virtual void ExecuteAction(TutorialLesson lesson, TutorialStep step) =>
        Log.Error($"TutorialStepAction(ExecuteAction): Subclass for '{name}' has not overridden the parent method!");
}
