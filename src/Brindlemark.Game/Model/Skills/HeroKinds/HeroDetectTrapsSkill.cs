namespace Brindlemark.Game.Model.Skills;

/// <summary>Marks the group in which container handling looks for a hero's best eye for traps.</summary>
public sealed class HeroDetectTrapsSkill : HeroSkill;
