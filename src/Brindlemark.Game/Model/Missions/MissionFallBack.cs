namespace Brindlemark.Game.Model.Missions;

/// <summary>When a complete mission is under way again, because its counter has gone down.</summary>
public enum MissionFallBack
{
    Never,
    AtNothing,
    BelowGoal,
}
