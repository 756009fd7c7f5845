namespace Brindlemark.Game.Model.Combat;

// The rounds: initiative, turns and upkeep, at most one round a step.
public sealed partial class CombatSession
{
    /// <summary>The seconds that the turns of one step may take.</summary>
    public const float COMBAT_ROUND_TIMEOUT = 0.033f;

    /// <summary>A fight that nobody has won by the end of this round is lost.</summary>
    public const int ROUND_LIMIT = 200;

    private const string ROUND_LIMIT_TEXT = "<b>Nobody is getting anywhere. The heroes give it up.</b>";

    private int LivingCount => combatants.Count(static member => member.isAlive);

    /// <summary>One step: a round, the rest of one that ran out of time, or a stage of the finalisation.</summary>
    public void ExecuteRound()
    {
        var roundTimer = Clock.RealTime + COMBAT_ROUND_TIMEOUT;
        if (isCombatFinalized)
            return;

        SetupSidesAndDictionary();
        if (isCombatInitialized && !isPreCombatComplete)
            ExecutePreCombat();
        if (isCombatResolved || heroSide.liveMemberCount == 0)
        {
            FinalizeCombat();
            return;
        }

        if (combatantCounter < 0)
            BeginRound();
        else
            CombatTrace.Write($"** CombatSession(ExecuteRound): Round #{roundCounter} resumes with "
                + $"combatant #{combatantCounter} of {combatants.Count}");

        for (; combatantCounter < combatants.Count && Clock.RealTime < roundTimer; combatantCounter++)
            TakeTurn(combatants[combatantCounter]);

        isCombatResolved = heroSide.liveMemberCount == 0;
        if (combatantCounter >= combatants.Count)
            EndRound();
        else
            CombatTrace.Write(
                $"*** Combat round {roundCounter} timed out at combatant #{combatantCounter} of {combatants.Count}");
    }

    /// <summary>A unit's own initiative counts twice, with half its level and a roll of 1 to 20.</summary>
    public void RandomizeInitiativeForRound()
    {
        foreach (var member in combatants)
        {
            var roll = Chance.Range(1, 21);
            var level = member.heroData?.level ?? member.mobInstance?.template?.level ?? 0;
            member.initiative = member.isAlive ? member.combatant!.initiative + Maths.RoundToInt(level / 2f) + roll : 0;
            member.attackCountThisRound = member.defendCountThisRound = member.evadeCountThisRound = 0;
        }

        combatants = [.. combatants.OrderByDescending(member => member.initiative)];
        isAmbush = roundCounter == 1 && IsLeadUnseen()
            && combatants.SkipWhile(IsOnLeadingSide).All(member => !IsOnLeadingSide(member));

        CombatTrace.Write($"CombatSession(RandomizeInitiativeForRound): Initiative Report for round #{roundCounter}");
        foreach (var (index, member) in combatants.Index())
            CombatTrace.Write($" #{index} - {member.combatLogUnitName} Init:{member.initiative}");

        bool IsOnLeadingSide(CombatantOrderedParticipant member) => member.isHero == combatants[0].isHero;
    }

    private bool IsLeadUnseen() => combatants is [{ combatant: { } lead }, ..]
        && (lead.HasSkill(LearnableSkill.SKILLNAME_SNEAK, true)
            || lead.bonusStealth > BrindlemarkUtils.RandomNumber0to100);

    private void EvaluateSides(List<string> log)
    {
        heroSide.EvaluateSide(log);
        MOBSide.EvaluateSide(log);
    }

    private void BeginRound()
    {
        roundCounter++;
        CombatTrace.Write(
            $"<b><color=white>Combat Session #{uniqueCombatSessionId} : Round #{roundCounter} BEGINS...</color></b>");
        EvaluateSides(combatLog);
        RandomizeInitiativeForRound();
        combatLog.Add($"{ROUND_HEADING}{roundCounter}</b></color>");
        combatantCounter = 0;
    }

    private void TakeTurn(CombatantOrderedParticipant member)
    {
        if (!member.isAlive || heroSide.liveMemberCount == 0)
            return;

        var living = LivingCount;
        if (member.heroData is { } hero)
            CombatSystem.DoHeroturn(this, roundCounter, hero);
        else
            member.mobInstance!.DoMOBTurn(this, member);

        // A flask or a spell can empty a row without a killing blow.
        if (LivingCount < living)
            EvaluateSides(combatLog);
    }

    private void EndRound()
    {
        CombatTrace.Write($"Combat round {roundCounter} is completed");
        CombatTrace.Write($"Processing end of round #{roundCounter}...");
        combatLog.Add(" ");
        combatants.ForEach(EndRoundFor);

        isCombatResolved = heroSide.liveMemberCount == 0 || MOBSide.liveMemberCount == 0;
        if (!isCombatResolved && roundCounter >= ROUND_LIMIT)
        {
            combatLog.Add(ROUND_LIMIT_TEXT);
            isCombatResolved = true;
        }

        // Living rows move up now, so that the log tells of it: after a load they would do so without a word.
        if (!isCombatResolved)
        {
            EvaluateSides(combatLog);
            combatantCounter = -1;
        }

        CombatTrace.Write($"Combat Session #{uniqueCombatSessionId} : Round #{roundCounter} Complete. IsResolved="
            + $"{isCombatResolved}, HeroesAlive:{heroSide.liveMemberCount}, MOBSAlive:{MOBSide.liveMemberCount}");
    }

    private void EndRoundFor(CombatantOrderedParticipant member)
    {
        if (member.isAlive)
        {
            member.ProcessEndOfCombatRound(this);
            if (member.isAlive)
                return;
            combatLog.Add($"<color=red>{Markup.Literal(member.combatant!.name)} has died!</color>");
        }

        foreach (var other in combatants.Where(other => other != member))
            other.ExpireEffectsCreatedBySourceUnitID(this, member.uniqueId, true, false);
    }
}
