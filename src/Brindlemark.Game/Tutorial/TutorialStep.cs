namespace Brindlemark.Game.Tutorial;

/// <summary>One step of a lesson: what it says and what must hold before it shows.</summary>
public sealed class TutorialStep
{
    public List<GameCondition> conditions = [];
    public string stepInstructions = "";

    public bool AreConditionsMet(TutorialLesson lesson) => conditions.TrueForAll(condition =>
        condition is TutorialStepGameCondition ofStep
            ? ofStep.EvaluateCondition(lesson, this)
            : condition.EvaluateCondition());
}
