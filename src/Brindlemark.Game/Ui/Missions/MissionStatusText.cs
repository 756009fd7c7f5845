namespace Brindlemark.Game.Ui.Missions;

/// <summary>How far an accepted mission has come, in words.</summary>
public static class MissionStatusText
{
    public static string Of(ActiveMission mission) => mission.isOffered ? "" : "Status: " + (mission.isComplete
        ? $"<color=green>{mission.goal.WordsWhenDone}</color>"
        : mission.goal.WordsUntilThen ?? Counted(mission));

    // A new recruit lowers an average, but nobody has done less than nothing.
    private static string Counted(ActiveMission mission) =>
        (mission.missionDefinition?.inProgressDescriptionString ?? MissionDefinition.IN_PROGRESS)
        .Replace("{0}", $"{Math.Max(0, mission.progressCount):N0}").Replace("{1}", mission.missionQuantityString);
}
