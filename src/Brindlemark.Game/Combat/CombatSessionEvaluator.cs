/*
 * Carries authored settings and computes nothing. Numbers that the content leaves out stay 0,
 * while randomizeLuckBonus starts out true, so an evaluator has to say false to turn it off.
 */
namespace Brindlemark.Game.Combat;

/// <summary>The weights by which a finished fight is scored for its loot.</summary>
[ContentFolder("fights/evaluators")]
public sealed class CombatSessionEvaluator : Asset
{
    public string uid = "";
    public string EvaluatorDescription = "";
    public float pointsPerLevelAboveLocationThreshold;
    public float randomValueMin;
    public float randomValueMax;
    public bool randomizeLuckBonus = true;
    public CombatSessionEvaluatorLuckPolicy luckPolicy;
    public int survivorPercentageWeighting;
    public int leadHeroHitvMissWeighting;
    public int heroSideHitvMissWeighting;
    public int heroOverallCombatWeighting;
    public int mobHitvMissWeighting;
}
