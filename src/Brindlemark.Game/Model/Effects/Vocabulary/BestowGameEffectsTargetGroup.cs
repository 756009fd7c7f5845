namespace Brindlemark.Game.Model.Effects;

/// <summary>The part of the player's staff that a group effect reaches.</summary>
public enum BestowGameEffectsTargetGroup
{
    AllCrafters,
    AllHeroes,
    AllBusyCrafters,
    AllIdleCrafters,
    AllBusyHeroes,
    AllIdleHeroes,
}
