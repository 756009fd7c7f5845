namespace Brindlemark.Game.Model.Missions;

/// <summary>A kind of mission that sends heroes somewhere.</summary>
public abstract class WorldMissionDefinition : MissionDefinition
{
    public RandomWorldLocationParameterValue? randomWorldLocation;

    protected bool HasRoomAndHeroes(MissionType type) => HasRoomFor(type) && game.heroCount > 0;
}
