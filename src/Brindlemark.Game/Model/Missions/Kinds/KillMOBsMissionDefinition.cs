/*
 * Offers a bounty on a number of monsters of one kind. CreateMission draws the monster through
 * DrawMonster, which takes a random place and chooses among the monsters found there, leaving out
 * those IsHunted finds under an open bounty. The place only supplies candidates and is not stored
 * in the mission.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>A bounty on a monster of some place; kills count wherever they are made.</summary>
public sealed class KillMOBsMissionDefinition : WorldMissionDefinition
{
    /// <summary>How many monsters.</summary>
    public VariableGameParameterValue? quantityValueParameter;

    public override void CreateMission()
    {
        if (!HasRoomAndHeroes(missionType) || quantityValueParameter is null || DrawMonster() is not { } monster)
            return;
        // A drawn value of 0 or less still asks for one monster, so the bounty has something to
        // count.
        var quantity = Math.Max(1, quantityValueParameter.value);
        var order = $"Eliminate {quantity} {(quantity > 1 ? monster.MOBNamePlural : monster.MOBName)}";
        Offer(new ActiveMission
        {
            missionType = missionType, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_MOBTEMPLATE,
            missionName = order, description = $"{order} to claim the bounty",
            quantity = quantity, missionLevel = monster.level, mobTemplateUID = monster.uid,
        });
    }

    /// <summary>
    /// Offers that are not yet accepted count too, since they are already in activeMissions.
    /// </summary>
    private static bool IsHunted(MOBTemplate monster) => game.activeMissions.Exists(mission =>
        mission.missionType == MissionType.Bounty && mission.mobTemplateUID == monster.uid);

    private MOBTemplate? DrawMonster()
    {
        var source = $"KillMOBsMissionDefinition(CreateMission): '{name}'";
        if (randomWorldLocation?.worldLocation is not { } place)
        {
            Log.Info($"{source} Unable to find a random world location using parameter '{randomWorldLocation}'");
            return null;
        }
        // Only logged: the draw below still runs, and with no candidates it yields null, so no
        // mission is offered.
        if (place.isEmptyLocation)
            Log.Info($"{source} Random world location '{place.name}' has no MOBS!");
        // Distinct gives a monster that appears in several groups the same chance as one that
        // appears once. The pattern also drops rows without a template.
        return Picking.Draw<MOBTemplate>(
        [
            .. place.possibleMOBGroups
                .SelectMany(encounter => encounter.mobGroup?.mobs ?? [])
                .Select(row => row.mobTemplate)
                .Where(monster => monster is { allowInBountyMissions: true } && !IsHunted(monster))
                .Distinct(),
        ]);
    }
}
