namespace Brindlemark.Game.Model.Combat;

/// <summary>Whom a monster puts an effect on.</summary>
public enum MOBBestowEffectTargetSelection
{
    Self,
    Ally_MostDamagedInGroup,
    Ally_MostDamagedInSide,
    Ally_MostHPInGroup,
    Ally_LeastHPInGroup,
    Ally_MostHPInSide,
    Ally_LeastHPInSide,
    Ally_RandomInGroup,
    Ally_RandomInSide,
    RandomEnemyInSide,
    RandomEnemyInFront,
    RandomEnemyInBack,
    MostDamagedEnemyFront,
    MostDamagedEnemyBack,
    MostDamagedEnemy,
}
