namespace Brindlemark.Game.Model.World;

/// <summary>What stands beside a hero who is away at a place.</summary>
public enum ExploringIconDisplayType
{
    /// <summary>The first monster that waits there.</summary>
    MOB,

    /// <summary>The place itself.</summary>
    Location,

    /// <summary>The picture made for this.</summary>
    Exploring,
}
