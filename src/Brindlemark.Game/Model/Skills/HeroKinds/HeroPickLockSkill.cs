namespace Brindlemark.Game.Model.Skills;

/// <summary>Marks the group in which container handling looks for a hero's best way with locks.</summary>
public sealed class HeroPickLockSkill : HeroSkill;
