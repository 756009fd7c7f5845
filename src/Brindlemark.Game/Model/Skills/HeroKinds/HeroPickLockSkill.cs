namespace Brindlemark.Game.Model.Skills;

/// <summary>How well a hero picks locks. It only holds its factor, for the rules of locked containers.</summary>
public sealed class HeroPickLockSkill : HeroSkill;
