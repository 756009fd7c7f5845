namespace Brindlemark.Game.Model.Combat;

/// <summary>The weights by which a finished fight is scored for its loot.</summary>
[ContentFolder("fights/evaluators")]
public sealed class CombatSessionEvaluator : Asset
{
    public string uid = "";

    /// <summary>Has no effect.</summary>
    public string EvaluatorDescription = "";

    /// <summary>Points for each level that the heroes have more than the place, on average.</summary>
    public float pointsPerLevelAboveLocationThreshold;

    /// <summary>Has no effect.</summary>
    public bool takeAverageLevelIfMultipleHeroes;

    /// <summary>Every score begins with a draw between these two.</summary>
    public float randomValueMin;
    public float randomValueMax;

    /// <summary>Draws the points for luck, up to the luck itself.</summary>
    public bool randomizeLuckBonus = true;

    /// <summary>Whose luck counts.</summary>
    public CombatSessionEvaluatorLuckPolicy luckPolicy;

    /// <summary>Points for each percent of the party that is left standing.</summary>
    public int survivorPercentageWeighting;

    /// <summary>Points for a leader who never misses.</summary>
    public int leadHeroHitvMissWeighting;

    /// <summary>Points for a party that never misses.</summary>
    public int heroSideHitvMissWeighting;

    /// <summary>Points for a party that hits, turns aside and dodges at every try.</summary>
    public int heroOverallCombatWeighting;

    /// <summary>Points for monsters that never miss; below 0, it costs some.</summary>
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
