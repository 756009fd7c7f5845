namespace Brindlemark.Game.Model.Combat;

/// <summary>Whom a monster heals.</summary>
public enum MOBHealActionTargetSelection
{
    HealSelf,
    MostDamagedInGroup,
    MostDamagedInSide,
}
