/*
 * Takes one step a call, in a fixed order: claim, then accept, then reject.
 */
namespace Brindlemark.Bot;

/// <summary>Accepts missions, claims those that are complete, and rejects those that have taken too long.</summary>
public sealed class MissionCare(IPlayerActions actions)
{
    private const int SECONDS_OF_PATIENCE = 2 * 24 * 3600;
    private const int PLACES_FOR_A_REWARD = 3;

    public bool Tend()
    {
        var missions = Player.activeMissions;
        // Without this room a complete mission just waits; `IsStale` leaves complete ones out, so
        // it is not rejected meanwhile.
        var hasRoom = Bags.FreeSlotsCount() >= PLACES_FOR_A_REWARD;
        return Do(missions.Find(mission => mission.isComplete && hasRoom), actions.Claim)
            || Do(missions.Find(mission => mission.isOffered), actions.Accept)
            || Do(missions.Find(IsStale), actions.Reject);
    }

    private static bool IsStale(ActiveMission mission) => mission.isUnderWay && !mission.isComplete
        && Player.secondsElapsed - mission.missionAcceptedAtGameSeconds > SECONDS_OF_PATIENCE;
}
