namespace Brindlemark.Game.Combat;

/// <summary>An action that strikes a blow; a plan needs one to be able to fight.</summary>
public class HeroAttackAction : HeroAction;
