namespace Brindlemark.Game.Model.Skills;

/// <summary>How well a hero finds traps. It only holds its factor, for the rules of trapped containers.</summary>
public sealed class HeroDetectTrapsSkill : HeroSkill;
