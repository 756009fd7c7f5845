/*
 * Turns a crafter's experience into levels and learning points. Experience yields the earned level
 * at once, but the player claims levels one by one through DoLevelUp, and learning points follow
 * the claimed one, lastLevel. CalculateLearningPoints works out the total from that level, the
 * perks and the skills, and caches it, so it must run again when one of these changes. The points
 * still free are that total less what was paid for the held skills.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    // More than any skill costs. A number in the millions, from an edited saved game, would overflow the sum.
    private const int MOST_POINTS_PAID = 1000;

    private int _learningPointsTotal;

    public long experience => _experience;

    /// <summary>The level that experience has earned.</summary>
    public int level => crafterTemplate.GetLevelFromXP(_experience);

    /// <summary>The level that the player has claimed, one at a time.</summary>
    public int lastLevel
    {
        // The getter stores the clamped value, so a saved 0 becomes 1 as soon as it is read.
        get => _lastLevel = Math.Clamp(_lastLevel, 1, CrafterTemplate.CRAFTER_MAX_LEVEL);
        // Zeroing the cached points makes the next read of learningPointsTotal work them out
        // again.
        set => (_lastLevel, _learningPointsTotal) = (value, 0);
    }

    public int learningLevel => lastLevel;

    public bool isMaxLevel => level >= crafterTemplate.maxLevel;

    public bool canEarnLevels => !isMaxLevel;

    public bool hasLevelledUp => lastLevel < level;

    /// <summary>Why an earned level cannot be claimed just now; <see cref="DoLevelUp"/> claims it.</summary>
    public Refusal? LevelRefusal =>
        Refusal.When(isCrafting, DisplayErrorMessage.CRAFTER_CANNOT_LEVELUP_WHILE_CRAFTING);

    public long neededExperienceNextLevel => crafterTemplate.GetXPForLevel(lastLevel + 1);

    public long neededExperienceGainNextLevel => neededExperienceNextLevel - crafterTemplate.GetXPForLevel(lastLevel);

    public long experienceGainedThisLevel => _experience - crafterTemplate.GetXPForLevel(lastLevel);

    /// <summary>
    /// Measured from the claimed level: if that begins at 300 and the next at 500, an experience of
    /// 350 gives 50 / 200 = 0.25. With a level waiting to be claimed the quotient reaches 1 or more
    /// and is clamped.
    /// </summary>
    public float xpFiller =>
        isMaxLevel ? 1 : Maths.Clamp01((float)experienceGainedThisLevel / neededExperienceGainNextLevel);

    public float learningPointsPerLevel
    {
        get => _learningPointsPerLevel;
        set => _learningPointsPerLevel = value;
    }

    public int learningPointsTotal
    {
        get
        {
            // 0 stands for "not worked out yet".
            if (_learningPointsTotal == 0)
                CalculateLearningPoints();
            return _learningPointsTotal;
        }
    }

    public int learningPointsUsed => skills.Sum(PointsPaidFor);

    public int learningPointsAvailable => learningPointsTotal - learningPointsUsed;

    public void IncrementExperience(long amount)
    {
        var wasLevelWaiting = hasLevelledUp;
        _experience += amount;
        // A newly earned level sounds even when reminders are muted; gains made while one is
        // already waiting sound only when they are not.
        if (hasLevelledUp && (!wasLevelWaiting || !PlayerOptions.MuteReminders.Value))
            SoundManager.instance.DoLevelUpAvailable();
    }

    /// <summary>Claims one earned level.</summary>
    public void DoLevelUp()
    {
        SoundManager.instance.DoLevelUp();
        // Written to the field rather than through the setter; the points are worked out afresh
        // below, once the perks have had their turn.
        _lastLevel = lastLevel + 1;
        CrafterLevelupCelebrator.RequestCelebrator?.Invoke(crafterTemplateUID, lastLevel, true, 0);
        if (crafterLevelAcquired.Count < lastLevel)
            crafterLevelAcquired.Add(BrindlemarkUtils.currentTimeInSeconds);
        foreach (var record in perks.ToArray()) // a perk may award another
            record.perk?.OnLevelUp(this);
        // Adds nothing, but sounds the reminder if a further earned level is still waiting and
        // reminders are not muted.
        IncrementExperience(0);
        CalculateEfficiency();
        CalculateLearningPoints();
        MissionBoard.Assess();
        Refresh();
    }

    /// <summary>Replays the claimed levels, since perks and skills change the rate from their own level on.</summary>
    public void CalculateLearningPoints()
    {
        // Comes first, so that a point-boosting skill granted by a perk is counted in this same
        // replay.
        GrantPerkSkills();
        _learningPointsPerLevel = 1;
        var total = 1f;
        // Without perks, level 3 gives 1 + 1 + 1 = 3. A boost skill of factor 1 learned at level 2
        // raises the rate to 2 for level 3, which gives 1 + 1 + 2 = 4.
        for (var i = 1; i <= lastLevel; i++)
        {
            if (i > 1)
                total += _learningPointsPerLevel;
            foreach (var record in perks)
            {
                if (record.levelAcquired != i || record.perk is not { } perk)
                    continue;
                total += perk.LearningPointsToAdd;
                if (i > 1)
                    _learningPointsPerLevel += perk.LearningPointsPerLevelToAdd;
            }
            foreach (var record in skills)
            {
                if (record.levelAcquired == i && record.skill is CrafterLPBoostCrafterSkill boost)
                    _learningPointsPerLevel += boost.skillFactor;
            }
        }
        _learningPointsTotal = Maths.RoundToInt(total);
    }

    private static int PointsPaidFor(SkillAcquiredDetails record)
    {
        // An amount out of range is replaced in the record itself by the skill's own cost, or by 1
        // if the skill is not found.
        if (record.skillPointsPaid is < 0 or > MOST_POINTS_PAID)
            record.skillPointsPaid = record.skill?.skillCost ?? 1;
        return record.skillPointsPaid;
    }
}
