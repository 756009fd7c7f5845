namespace Brindlemark.Game.Model.Combat;

/// <summary>What becomes of the target that an enemy remembers.</summary>
public enum EnemyTargetChange
{
    /// <summary>They turn to this hero.</summary>
    TargetHero,

    /// <summary>They choose anew.</summary>
    ResetToNone,

    /// <summary>Those who are after this hero choose anew.</summary>
    RemoveHeroAsTarget,
}
