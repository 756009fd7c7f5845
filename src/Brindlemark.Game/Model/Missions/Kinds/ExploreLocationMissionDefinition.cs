/*
 * Offers a mission to explore one drawn place, whose level and uid it takes over; without a place
 * nothing is offered.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Win one trip to a place.</summary>
public sealed class ExploreLocationMissionDefinition : WorldMissionDefinition
{
    public override void CreateMission()
    {
        // Missions are counted by the definition's type, which must be Exploration to match those
        // offered below.
        if (!HasRoomAndHeroes(missionType) || randomWorldLocation?.worldLocation is not { } place)
            return;
        Offer(new ActiveMission
        {
            missionType = MissionType.Exploration, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_WORLDLOCATION,
            missionName = $"{RandomExploreSynonym} the {place.displayName}",
            description = $"Some strange happenings have been reported near the {place.displayName}",
            missionLevel = place.level, worldLocationUID = place.uid,
        });
    }
}
