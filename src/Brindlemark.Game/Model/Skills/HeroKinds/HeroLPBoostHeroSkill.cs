namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds its factor to the learning points that a hero gains with each level.</summary>
public sealed class HeroLPBoostHeroSkill : HeroSkill;
