namespace Brindlemark.Game.Model.Combat;

/// <summary>Whom a monster puts an effect on.</summary>
public enum MOBBestowEffectTargetSelection
{
    /// <summary>The monster itself.</summary>
    Self,

    /// <summary>Whoever in its row has lost most.</summary>
    Ally_MostDamagedInGroup,

    /// <summary>Whoever on its side has lost most.</summary>
    Ally_MostDamagedInSide,

    /// <summary>Nobody, like all others that are not explained.</summary>
    Ally_MostHPInGroup,
    Ally_LeastHPInGroup,
    Ally_MostHPInSide,
    Ally_LeastHPInSide,
    Ally_RandomInGroup,
    Ally_RandomInSide,

    /// <summary>Any hero.</summary>
    RandomEnemyInSide,

    /// <summary>A hero of the front row.</summary>
    RandomEnemyInFront,

    /// <summary>A hero of the last row.</summary>
    RandomEnemyInBack,
    MostDamagedEnemyFront,
    MostDamagedEnemyBack,
    MostDamagedEnemy,
}
