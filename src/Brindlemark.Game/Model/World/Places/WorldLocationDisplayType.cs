namespace Brindlemark.Game.Model.World;

/// <summary>Whether a place is shown by its first monster or by its own picture.</summary>
public enum WorldLocationDisplayType
{
    /// <summary>The first monster that waits there.</summary>
    MOB,

    /// <summary>The place itself.</summary>
    Location,
}
