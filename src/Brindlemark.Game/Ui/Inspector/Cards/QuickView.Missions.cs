/*
 * Fills the card for a mission with its type, status and description, followed by a row for each
 * actor present, or "None" if there are none.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public void Show(ActiveMission mission) => Open(QuickViewFocusType.Mission, mission, () =>
    {
        // "Updated" means that a party has won, which may not be known yet.
        var status = mission.isUnderWay ? MissionStatus.In_Progress : mission.missionStatus;
        SetHeader(
            mission.missionSprite, mission.missionName, $"Mission Type: {mission.missionTypeDescription}",
            $"Status: {status}".Replace('_', ' '));
        SetBody(mission.description);
        AddHeading("Actors:");
        var actors = mission.presentActors;
        // The actor rows get null for a click handler, so unlike most rows they lead nowhere.
        foreach (var (index, actor) in actors.Index())
            GetLineItem().Setup(index, actor.displayName, actor.sprite, null);
        if (actors.Count == 0)
            AddText("None");
    });
}
