namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public void Show(ActiveMission mission) => Open(QuickViewFocusType.Mission, mission, () =>
    {
        SetHeader(
            mission.missionSprite, mission.missionName, $"Mission Type: {mission.missionTypeDescription}",
            $"Status: {mission.missionStatus}".Replace('_', ' '));
        SetBody(mission.description);
        AddHeading("Actors:");
        var actors = mission.presentActors;
        foreach (var (index, actor) in actors.Index())
            GetLineItem().Setup(index, actor.displayName, actor.sprite, null);
        if (actors.Count == 0)
            AddText("None");
    });
}
