namespace Brindlemark.Game.Model.World;

/// <summary>How a score picks a value from a range.</summary>
public enum ValueDeterminationPolicy
{
    /// <summary>In proportion to where the score lies in its row's window.</summary>
    RelativeScale,

    /// <summary>In proportion to where the score lies between 0 and 100.</summary>
    HundredLinear,
    Random,

    /// <summary>As <see cref="RelativeScale"/>.</summary>
    HundredStepped,
}
