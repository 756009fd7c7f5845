namespace Brindlemark.Game.Model.World;

/// <summary>What stands beside a hero who is away at a place.</summary>
public enum ExploringIconDisplayType
{
    MOB,
    Location,
    Exploring,
}
