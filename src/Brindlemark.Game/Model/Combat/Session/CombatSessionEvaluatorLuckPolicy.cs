namespace Brindlemark.Game.Model.Combat;

/// <summary>Whose luck counts toward a fight's score.</summary>
public enum CombatSessionEvaluatorLuckPolicy
{
    None,
    LeadHero,
    HighestLuck,
    AverageLuck,
}
