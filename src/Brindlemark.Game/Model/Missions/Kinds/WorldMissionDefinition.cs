namespace Brindlemark.Game.Model.Missions;

/// <summary>A kind of mission that sends heroes somewhere.</summary>
public abstract class WorldMissionDefinition : MissionDefinition
{
    /// <summary>Picks the place.</summary>
    public RandomWorldLocationParameterValue? randomWorldLocation;

    protected bool HasRoomAndHeroes(MissionType type) => HasRoomFor(type) && game.heroCount > 0;
}
