namespace Brindlemark.Game.Model.Missions;

/// <summary>One weighted entry of the catalogue of missions.</summary>
public sealed class MissionPossibility
{
    /// <summary>Its weight against the others'.</summary>
    public int probability;
    public MissionDefinition? missionDefinition;

    /// <summary>The sum of the weights up to and including this one.</summary>
    [NotSaved] public int cumulative;
}
