namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds its factor to the learning points of every level after the one it was learned at.</summary>
public sealed class CrafterLPBoostCrafterSkill : CrafterSkill;
