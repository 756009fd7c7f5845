namespace Brindlemark.Game.Model.Conditions;

/// <summary>Holds once every encounter that the lesson has placed in the world is done with.</summary>
public sealed class TutorialStepWorldLocationOverridesClearedCondition : TutorialStepGameCondition
{
    public override bool EvaluateCondition(TutorialLesson lesson, TutorialStep step) =>
        !PlayerData.instance.storyLocationOverrides.Exists(placed =>
            placed.storyUID == lesson.uid && !placed.isCleared);
}
