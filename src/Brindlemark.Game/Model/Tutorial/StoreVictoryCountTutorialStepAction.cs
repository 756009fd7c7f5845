namespace Brindlemark.Game.Model.Tutorial;

/// <summary>Notes in the lesson's progress how often a place has been won so far.</summary>
public sealed class StoreVictoryCountTutorialStepAction : TutorialStepAction
{
    public WorldLocation location = null!;

    public override void ExecuteAction(TutorialLesson lesson, TutorialStep step) =>
        lesson.State.SetKeyValue(location.uid, PlayerData.instance.GetWorldLocationVictoryCount(location.uid));
}
