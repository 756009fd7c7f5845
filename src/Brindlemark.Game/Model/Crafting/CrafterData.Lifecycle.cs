/*
 * Starts, pauses and repairs a crafter and keeps the idle clock. Validate mends loaded data, Init
 * starts the clock once per object, and OnAppPaused and OnAppStarted stop and restart it around
 * time away, telling the perks as well. While _lastIdleTimeCommenced is above 0 an idle stretch is
 * being timed, and CheckIdleStatus moves its seconds into _accumulatedIdleTime.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    private bool initialized;

    /// <summary>
    /// A finished job that has not been collected still counts as crafting, so its crafter is not
    /// idle.
    /// </summary>
    public bool isIdle => isMobile && !isCrafting;

    public int lastIdleTimeCommenced
    {
        get => _lastIdleTimeCommenced;
        set => _lastIdleTimeCommenced = value;
    }

    public int accumulatedIdleTime
    {
        get => _accumulatedIdleTime;
        set => _accumulatedIdleTime = value;
    }

    /// <summary>
    /// Credits the whole span since the last call, so it has to run whenever idleness begins or
    /// ends. Idle since 100 and checked at 160, the crafter gains 60 and is timed from 160 on, or
    /// gets -1 if no longer idle.
    /// </summary>
    public void CheckIdleStatus()
    {
        var now = BrindlemarkUtils.currentTimeInSeconds;
        // The lower bound of 0 keeps a device clock that was set back from taking idle time away.
        if (_lastIdleTimeCommenced > 0)
            _accumulatedIdleTime += Math.Max(0, now - _lastIdleTimeCommenced);
        _lastIdleTimeCommenced = isIdle ? now : -1;
    }

    public void CheckStatus() => CheckIdleStatus();

    public void Init()
    {
        if (initialized)
            return;
        initialized = true;
        // Drops any earlier start time before the first check, which would otherwise credit
        // everything since then as idle.
        _lastIdleTimeCommenced = -1;
        OnAppStarted();
    }

    public void OnAppStarted()
    {
        CheckIdleStatus();
        foreach (var record in perks)
            record.perk?.OnAppStartup(this, record);
    }

    /// <summary>Stops the idle clock, so that time away is never idle time.</summary>
    public void OnAppPaused()
    {
        CheckIdleStatus();
        foreach (var record in perks)
            record.perk?.OnAppPaused(this, record);
        _lastIdleTimeCommenced = -1;
    }

    /// <summary>Repairs a crafter who has just been loaded.</summary>
    public void Validate()
    {
        if (string.IsNullOrEmpty(crafterRank))
            crafterRank = crafterTemplate.startingRank;
        if (pronouns.possessiveAdjective == "theirs")
            pronouns.possessiveAdjective = Pronouns.defaultPronouns.possessiveAdjective;
        activeEffects ??= [];
        // Must precede the learning points below, which depend on the skills held.
        RepairSkills();
        crafterTemplateHistory.RemoveAll(entry => string.IsNullOrEmpty(entry?.templateUID));
        maxQualityAllowed = Math.Max(maxQualityAllowed, FIRST_QUALITY_CAP);

        crafterLevelAcquired ??= [];
        // Keeps a time for each earned level; missing ones get the present time, so 2 entries at
        // level 5 gain 3.
        while (crafterLevelAcquired.Count < level)
            crafterLevelAcquired.Add(BrindlemarkUtils.currentTimeInSeconds);

        // Has to come before the next line, which writes to each record and would fail on a null
        // one.
        perks.RemoveAll(record => record?.perk is null);
        perks.ForEach(record => record.ownerUID = crafterId);
        CalculateLearningPoints();
        crafterTemplate.ValidateCrafter(this);
    }

    private void RepairSkills()
    {
        skills.RemoveAll(record => record is null);
        // Runs from the end, so that RemoveAt does not shift records still to be visited.
        for (var i = skills.Count - 1; i >= 0; i--)
        {
            var record = skills[i];
            if ((record.skill ?? SkillByShortUID(record.skillUID)) is CrafterSkill skill)
            {
                // Replaces a shortened uid with the full one, by which later lookups compare.
                record.skillUID = skill.uid;
                // A skill recorded at level 2 whose minimum is 5 becomes one learned at 5.
                record.levelAcquired = Math.Max(record.levelAcquired, skill.minSkillHolderLevel);
                continue;
            }
            Log.Warning($"Cannot find crafter skill '{record.skillUID}' for crafter '{crafterName}' in the database!");
            skills.RemoveAt(i);
        }
        if (!HasSkill(crafterTemplate.startingRank, true))
            AddStartingRank(1);
    }

    /// <summary>Old saved games hold only the first characters of a uid.</summary>
    private static LearnableSkill? SkillByShortUID(string? start) => start is { Length: > 0 and <= 9 }
        ? SkillDatabase.instance.skills.Find(skill => skill.uid.StartsWith(start, StringComparison.Ordinal))
        : null;
}
