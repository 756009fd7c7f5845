namespace Brindlemark.Game.Model.Combat;

/// <summary>The weights by which a finished fight is scored for its loot.</summary>
[ContentFolder("fights/evaluators")]
public sealed class CombatSessionEvaluator : Asset
{
    public string uid = "";
    public string EvaluatorDescription = "";
    public float pointsPerLevelAboveLocationThreshold;
    public bool takeAverageLevelIfMultipleHeroes;
    public float randomValueMin;
    public float randomValueMax;
    public bool randomizeLuckBonus = true;
    public CombatSessionEvaluatorLuckPolicy luckPolicy;
    public int survivorPercentageWeighting;
    public int leadHeroHitvMissWeighting;
    public int heroSideHitvMissWeighting;
    public int heroOverallCombatWeighting;
    public int mobHitvMissWeighting;

    /// <returns>0 to 100. A weight is the points for a quality of 1, or for one percent of survivors.</returns>
    public float EvaluateCombatSession(CombatSession combatSession)
    {
        var lead = combatSession.combatants.Find(member => member.isHero);
        var score = Chance.Range(randomValueMin, randomValueMax)
            + Math.Max(pointsPerLevelAboveLocationThreshold, 0)
                * (combatSession.averageHeroLevel - combatSession.questLevel)
            + LuckPoints(combatSession)
            + (lead?.attackQuality ?? 0) * leadHeroHitvMissWeighting
            + combatSession.heroAttackQuality * heroSideHitvMissWeighting
            + combatSession.survivorCountPercentage * survivorPercentageWeighting
            + combatSession.heroTotalCombatQuality * heroOverallCombatWeighting
            + combatSession.mobAttackQuality * mobHitvMissWeighting;
        return Math.Clamp(score, 0, 100);
    }

    private float LuckPoints(CombatSession session)
    {
        if (luckPolicy == CombatSessionEvaluatorLuckPolicy.None)
            return 0;

        var luck = luckPolicy switch
        {
            CombatSessionEvaluatorLuckPolicy.LeadHero => session.leadHero?.bonusLuck ?? 0,
            CombatSessionEvaluatorLuckPolicy.HighestLuck => session.highestLuck,
            _ => session.averageLuck,
        };
        return randomizeLuckBonus ? Chance.Range(0, luck) : luck;
    }
}
