namespace Brindlemark.Game.Model.Conditions;

/// <summary>A question that needs to know which step of which lesson is asking.</summary>
public class TutorialStepGameCondition : GameCondition
{
    public virtual bool EvaluateCondition(TutorialLesson lesson, TutorialStep step) => true;
}
