namespace Brindlemark.Game.Ui.Missions;

/// <summary>How far an accepted mission has come, in words.</summary>
public static class MissionStatusText
{
    public static string Of(ActiveMission mission) => mission.isOffered ? "" : "Status: " + (mission.missionType switch
    {
        MissionType.ItemRecovery => mission.isComplete ? Done("Item Recovered") : "Item not yet Recovered",
        MissionType.MissingPerson => mission.isComplete ? Done("Located!") : "Searching...",
        _ when mission.isComplete => Done("Complete!"),
        MissionType.Exploration or MissionType.EscortMission => "Not yet complete",
        _ => Counted(mission),
    });

    private static string Done(string word) => $"<color=green>{word}</color>";

    // A new recruit lowers an average, but nobody has done less than nothing.
    private static string Counted(ActiveMission mission) =>
        (mission.missionDefinition?.inProgressDescriptionString ?? MissionDefinition.IN_PROGRESS)
        .Replace("{0}", $"{Math.Max(0, mission.progressCount):N0}").Replace("{1}", mission.missionQuantityString);
}
