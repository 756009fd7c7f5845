/*
 * Tracks a hero's experience, level and prestige. Experience gained while the hero is dead or away
 * can be held in deferredExperience, and CreditDeferredExperience moves it to _experience on a
 * later read at home or when the expedition is cleared. Progress figures come from the thresholds
 * of the hero's class.
 */
namespace Brindlemark.Game.Model.Heroes;

// Experience, levels and prestige.
public sealed partial class HeroData
{
    /// <summary>Reading it credits what was held back, once the hero is alive and at home.</summary>
    public long experience
    {
        get
        {
            if (_currentHealth > 0 && !isOnExpedition)
                CreditDeferredExperience();
            return _experience;
        }
    }

    /// <summary>
    /// Reading also writes the clamped value back, so a level out of range is corrected on first
    /// use.
    /// </summary>
    public int level => _level = Math.Clamp(_level, 1, HeroClassDefinition.HERO_MAX_LEVEL);
    public int learningLevel => level;
    /// <summary>
    /// Without a class the maximum is 0 and the hero counts as maxed, which keeps xpFiller from
    /// dividing by zero.
    /// </summary>
    public bool isMaxLevel => level >= (heroClass?.heroMaxLevel ?? 0);
    public bool canEarnLevels => heroClass is { } definition
        && definition.GetLevelForXP(experience) < definition.heroMaxLevel;
    /// <summary>
    /// Reads the field, so held-back experience does not count until it has been credited.
    /// </summary>
    public bool hasLevelledUp => !isMaxLevel && _experience >= XPForNextLevel;
    public long neededExperienceNextLevel => XPForNextLevel;
    public long neededExperienceGainNextLevel => XPForNextLevel - XPForThisLevel;
    public long experienceGainedThisLevel => experience - XPForThisLevel;
    public long xpUntilNextLevel => XPForNextLevel - experience;

    public string xpProgress =>
        isMaxLevel ? "Max Level" : $"{experienceGainedThisLevel:N0} / {neededExperienceGainNextLevel:N0}";

    public float xpFiller => isMaxLevel ? 1 : (float)experienceGainedThisLevel / neededExperienceGainNextLevel;
    public string xpExpeditionDetails => $"XP +{experience - preExpeditionXP:N0}";
    public int nextPestigePointLevel => Math.Max(prestigeLevel, 1) * PRESTIGE_LEVEL_BASE_INCREASE;

    /// <summary>Each assignment can raise the prestige level by one; the level never falls.</summary>
    public int prestigePoints
    {
        get => _prestigePoints;
        set
        {
            _prestigePoints = Math.Max(value, 0);
            // Points are not spent on a level; at prestige level 3 the mark is three times the
            // base.
            if (_prestigePoints >= nextPestigePointLevel)
                prestigeLevel++;
        }
    }

    private long XPForThisLevel => heroClass?.GetXPForLevel(level) ?? 0;
    private long XPForNextLevel => heroClass?.XPForNextLevel(level) ?? 0;

    public void IncrementExperience(long experienceGained, bool prohibitDeferring)
    {
        // A dead hero's gain is deferred even when prohibitDeferring is set.
        if (_currentHealth <= 0 || (isOnExpedition && !prohibitDeferring))
            deferredExperience += experienceGained;
        else
            _experience += experienceGained;
    }

    public void CreditExpeditionExperience(long experienceGained, bool survived)
    {
        // The bonus is a percentage: 200 with a bonus of 15 gives 230. Math.Round takes halves to
        // the even number, so 12.5 becomes 12.
        IncrementExperience((long)Math.Round(experienceGained * (1 + bonusExperience / 100d)), prohibitDeferring: true);
        if (survived)
            _expeditionsCompleted++;
        else
            _expeditionsFailed++;
    }

    public void LevelUp()
    {
        _level++;
        // Must come before healing, so that the hero is filled up to the recalculated maximum.
        RecalculateHeroDetails(null, expireTimeEffects: true, returnExtraBeltItems: false);
        currentHealth = maxHealth;
        MissionBoard.Assess();
    }

    public void ResetLevel() => _level = 1;

    private void CreditDeferredExperience()
    {
        _experience += deferredExperience;
        deferredExperience = 0;
    }
}
