namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// Whether a location shows on the map: at certain hours, to certain heroes, or after victories elsewhere.
/// </summary>
[ContentFolder("world/visibility-rules")]
public sealed class WorldLocationVisibilityCondition : Asset
{
    private const int UNSET_WINDOW_END = 1440;

    /// <summary>Tells in the log when it shows the place, and why not.</summary>
    public bool isDebugging;
    public string uid = "";

    /// <summary>
    /// Seconds since local midnight. A start after the end reaches over midnight; the defaults mean always.
    /// </summary>
    public int dailySecondsMinWindow;

    /// <summary>The end of the day is 86400.</summary>
    public int dailySecondsMaxWindow = UNSET_WINDOW_END;

    /// <summary>What it asks of the hero for whom the map is open.</summary>
    public List<HeroRuleRequirements> heroRuleRequirements = [];

    /// <summary>Shows the place after victories elsewhere, until the next trip there ends.</summary>
    public List<TargetLocationCyclicalCheck>? referenceCyclicalChecks;

    /// <summary>
    /// Once its reference checks have passed, the location stays until the next expedition there ends.
    /// </summary>
    public bool EvaluateRule(WorldLocation location, HeroData? leadHero)
    {
        if (!IsInWindow(BrindlemarkUtils.CurrentTimeOfDayInSeconds())
            || !heroRuleRequirements.TrueForAll(requirement => requirement.EvaluateConditions([leadHero])))
        {
            return false;
        }

        if (referenceCyclicalChecks is not { } checks)
            return true;

        var game = PlayerData.instance;
        var record = game.GetWorldLocationExploredByID(location.uid);
        if (record.isVariablyVisible)
            return true;

        var victories = checks.Sum(check => check.victories);
        var isNothingNew =
            record.lastMadeVisibleRefVictoryCount != 0 && victories <= record.lastMadeVisibleRefVictoryCount;
        if (isNothingNew)
            return false;

        var failed = checks.FindIndex(check => !check.EvaluateRule(this));
        if (isDebugging)
        {
            Log.Info("WorldLocationVisibilityCondition(EvaluateRule): " + (failed < 0
                ? $"Rule '{location.name}' SETTING location variably visible!"
                : $"Failed referenceCyclicalChecks rule #{failed}:{checks[failed].name}"));
        }

        if (failed >= 0)
            return false;

        game.SetLocationVariablyVisible(location.uid, victories);
        return true;
    }

    private bool IsInWindow(int second) => (dailySecondsMinWindow, dailySecondsMaxWindow) switch
    {
        (0, UNSET_WINDOW_END) => true,
        var (start, end) when start < end => second >= start && second <= end,
        var (start, end) => second >= start || second <= end,
    };
}
