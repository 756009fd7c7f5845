namespace Brindlemark.Game.Combat;

/// <summary>Whom a monster heals.</summary>
public enum MOBHealActionTargetSelection
{
    HealSelf,
    MostDamagedInGroup,
    MostDamagedInSide,
}
