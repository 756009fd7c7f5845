/*
 * Tracks one monster action through a fight: how often and when it was last used, and whom it last
 * aimed at. The rules come from a template found by name, so a saved action needs only that name.
 * isAvailable combines the use limit, warm-up and cooldown; ExecuteActionUsingTemplate does not
 * ask it, but records the use and hands this object to the template.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>The saved state of one of a monster's actions during a fight.</summary>
public sealed class MOBActionInstance : ICombatUnitStickyTargetter
{
    public string parentMOBInstanceUniqueUnitId = "";
    public string actionTemplateName = "";
    public bool mustExecuteIfPossible;
    public int chanceOfAction;
    public int warmupCounter;
    public int lastRoundUsed;   // 0: never
    public int usageCount;
    public string UniqueMOBActionInstanceId = "";
    public float accuracy;
    public float criticalChance;
    public bool forceDiscardLastTarget;

    /// <summary>
    /// A failed lookup is not remembered, so the catalogue is asked again on the next read.
    /// </summary>
    private MOBActionTemplate? cachedTemplate;
    private string _lastTargetId = "";

    /// <summary>Nothing when the action has left the catalogue; it is then never available.</summary>
    public MOBActionTemplate? actionTemplate =>
        cachedTemplate ??= MOBDatabase.GetMOBActionTemplateByName(actionTemplateName);

    /// <summary>
    /// With forceDiscardLastTarget set, each write stores an empty id, so the next attack has no
    /// remembered target to return to.
    /// </summary>
    public string lastTargetId { get => _lastTargetId; set => _lastTargetId = forceDiscardLastTarget ? "" : value; }
    public int uses => usageCount;

    /// <summary>
    /// Accuracy and critical chance are summed once, here; a template that is no attack adds 0.
    /// </summary>
    public static MOBActionInstance CreateAttackInstance(
        MOBInstance parent, int actionOrdinal, MOBActionTemplate template, int chance, bool mustExecute) => new()
    {
        cachedTemplate = template,
        parentMOBInstanceUniqueUnitId = parent.uniqueId,
        actionTemplateName = template.name,
        mustExecuteIfPossible = mustExecute,
        chanceOfAction = chance,
        UniqueMOBActionInstanceId = $"{parent.uniqueId}-{actionOrdinal}",
        accuracy = parent.accuracy + ((template as MOBAttackActionTemplate)?.accuracy ?? 0),
        criticalChance = parent.criticalChance + ((template as MOBAttackActionTemplate)?.criticalChance ?? 0),
    };

    public bool isAvailable(int currentRound) => usageCount < actionTemplate?.maxTimesAllowedPerCombatSession
        && isWarmedUp(currentRound) && isCooledDown(currentRound);

    /// <summary>
    /// A counter of 2 blocks rounds 1 and 2 and frees the action in round 3.
    /// </summary>
    public bool isWarmedUp(int currentRound) => warmupCounter < currentRound;

    /// <summary>
    /// Used in round 3 with a cooldown of 2, it is ready again in round 5.
    /// </summary>
    public bool isCooledDown(int currentRound) =>
        lastRoundUsed == 0 || currentRound >= lastRoundUsed + actionTemplate?.cooldownRounds;

    public MOBInstance? parentMOBInstance(CombatSession combatSession) =>
        combatSession.GetCombatantById(parentMOBInstanceUniqueUnitId)?.mobInstance;

    public void ExecuteActionUsingTemplate(
        CombatSession combatSession, CombatantOrderedParticipant parentCOP, int currentRound)
    {
        if (actionTemplate is not { } template)
            return;

        // The use is booked before the template runs, so an attack that finds no target still
        // spends it.
        lastRoundUsed = currentRound;
        usageCount++;
        CombatTrace.Write($"Round:{currentRound} - Executing action '{UniqueMOBActionInstanceId}' for time "
            + $"#{usageCount} of {template.maxTimesAllowedPerCombatSession} with MOB template "
            + $"'{parentCOP.mobInstance?.MOBTemplateName}' and cooldown={template.cooldownRounds}");
        template.ExecuteAction(combatSession, parentCOP, this);
    }
}
