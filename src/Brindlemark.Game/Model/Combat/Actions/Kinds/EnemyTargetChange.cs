namespace Brindlemark.Game.Model.Combat;

/// <summary>What becomes of the target that an enemy remembers.</summary>
public enum EnemyTargetChange
{
    TargetHero,
    ResetToNone,
    RemoveHeroAsTarget,
}
