namespace Brindlemark.Game.Model.Missions;

/// <summary>The figure of the player's progress that a mission's limit is derived from.</summary>
public enum MissionLimiterBasis
{
    HeroLevelMin,
    HeroLevelMax,
    HeroLevelAverage,
    CrafterLevelMin,
    CrafterLevelMax,
    CrafterLevelAverage,
    NumberOfHeroes,
    NumberOfCrafters,
    ExploredLevelMax,
    ArbitraryValue,
}
