namespace Brindlemark.Game.Model.Heroes;

/// <summary>What a hero is doing, as far as the player may know.</summary>
public enum HeroActivity
{
    Ready,

    /// <summary>At home, with a plan that cannot fight.</summary>
    InvalidPlan,
    Fallen,
    UnderWay,

    /// <summary>The time is over, but the fight is still being computed.</summary>
    Finalizing,
    AwaitingOrders,
    Complete,
}
