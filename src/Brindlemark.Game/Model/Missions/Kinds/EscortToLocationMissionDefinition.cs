/*
 * Offers a mission to escort a customer to a drawn place. CreateMission needs both a place and a
 * free customer, then sets a fare scaled to the place before the base Offer draws any authored
 * reward.
 */
using static Brindlemark.Game.Model.Trading.SocialStatusEnum;

namespace Brindlemark.Game.Model.Missions;

/// <summary>Win one trip to a place where a customer has business.</summary>
public sealed class EscortToLocationMissionDefinition : WorldMissionDefinition
{
    public override void CreateMission()
    {
        // The place is drawn first, so no customer is sought without one. DrawCustomer passes over
        // customers who are busy or above level 50.
        if (!HasRoomAndHeroes(MissionType.EscortMission) || randomWorldLocation?.worldLocation is not { } place
            || DrawCustomer([LowerClass, Knights, Merchant, UpperClass, WorkingClass]) is not { } traveller)
            return;
        Offer(new ActiveMission
        {
            missionType = MissionType.EscortMission, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_WORLDLOCATION,
            missionName = $"Escort {traveller.displayName} to {place.displayName}",
            description =
                $"{traveller.displayName} has asked us to provide an escort while they travel to {place.displayName}.",
            missionLevel = place.level, worldLocationUID = place.uid, giverNPCUID = traveller.UID,
            reward = UsualFare(place),
        });
    }

    /// <summary>Holds when the definition names no reward.</summary>
    private static MissionReward UsualFare(WorldLocation place)
    {
        // A level 3 place with a draw of 60 pays 180 gold.
        var fare = new MissionReward { rewardGold = place.level * Chance.Range(50, 100) };
        // Only 51 to 100 pass, 50 of the 101 possible draws, so slightly under half of the fares
        // add experience.
        if (Chance.Range(0, 101) > 50)
        {
            // A place worth 200 experience gives between 300 and 600.
            fare.rewardExperience = Maths.RoundToInt(place.locationXP * Chance.Range(1.5f, 3f));
            fare.rewardScope = RewardScope.AllPartyMembers;
        }
        return fare;
    }
}
