namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a place has been won since the lesson stored how often it had been.</summary>
public sealed class TutorialStepVictorySinceStoredCondition : TutorialStepGameCondition
{
    public WorldLocation? worldLocation;

    public override bool EvaluateCondition(TutorialLesson lesson, TutorialStep step) => worldLocation is { uid: var uid }
        && PlayerData.instance.GetWorldLocationVictoryCount(uid) > lesson.State.GetKeyIntValue(uid);
}
