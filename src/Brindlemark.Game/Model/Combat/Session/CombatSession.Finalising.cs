namespace Brindlemark.Game.Model.Combat;

// The end of a fight, a stage a step: the outcome, then after a victory the search for loot and its packing.
public sealed partial class CombatSession
{
    private const int MOST_LOOT_ENTRIES = 4;

    public delegate void CombatSessionCombatUnitDelegate(CombatSession session, ICombatUnit unit);

    /// <summary>
    /// Raised once for each combatant when the fighting is over, however it ended; <see cref="HeroData"/> passes it on.
    /// </summary>
    public static CombatSessionCombatUnitDelegate? OnEndOfCombatSession;

    public void FinalizeCombat()
    {
        if (isCombatFinalized)
            return;

        CombatTrace.Write($"Combat Session #{uniqueCombatSessionId} : Finalizing Combat");
        if (!isCombatStatisticsComplete)
            SettleOutcome();
        else if (!isHeroVictory)
            CloseAsDefeat();
        else if (!isLootAssigned)
            SearchForLoot();
        else
            PackUp();
    }

    /// <summary>Ends a fight that cannot go on as a defeat, whoever is standing.</summary>
    public void Forfeit()
    {
        if (isCombatFinalized)
            return;

        if (!isCombatStatisticsComplete)
            MainLoop.Guard(SettleOutcome);
        isCombatResolved = isCombatStatisticsComplete = true;
        isHeroVictory = false;
        CloseAsDefeat();
    }

    /// <summary>Leaves the heroes as they set out: healed, belts full again, free of what held them.</summary>
    public void CallOff()
    {
        foreach (var member in combatants)
        {
            if (member.heroData is not { } hero)
                continue;

            if (hero.currentHealth < hero.preExpeditionHealth)
                hero.HealUnit(this, hero, "", "", hero.preExpeditionHealth - hero.currentHealth);
            member.RecoverUsedItems();
            member.RecoverBeltItems();
            hero.LeaveCombat(this);
        }

        sessionsInProgress.Remove(uniqueCombatSessionId);
    }

    private void SettleOutcome()
    {
        isCombatResolved = isCombatStatisticsComplete = true;
        (survivingHeroCount, survivingMOBCount) = (heroSide.liveMemberCount, MOBSide.liveMemberCount);
        isHeroVictory = survivingHeroCount > 0 && survivingMOBCount == 0;
        combatLog.Add("");
        foreach (var member in combatants)
        {
            if (member.combatant is { } unit)
                OnEndOfCombatSession?.Invoke(this, unit);
            member.RecoverBeltItems();
        }

        if (isEmptyLocation)
        {
            survivingHeroCount = combatants.Count;
            combatLog = [COMBATLOG_NO_ENEMIES_DETECTED];
            return;
        }

        CreateSessionStatistics();
        DescribeStatistics();
        CombatTrace.Write($"CombatSession(FinalizeCombat): Combat Statistics Completed");
    }

    private void CloseAsDefeat()
    {
        combatLog.Add(COMBATLOG_HEROES_DEFEATED);
        Close();
        CombatTrace.Write($"Combat Session #{uniqueCombatSessionId} : Combat is Finalized. Defeat. No loot.");
    }

    private void Close()
    {
        isLootAssigned = isLootPacked = isCombatFinalized = true;
        sessionsInProgress.Remove(uniqueCombatSessionId);
    }

    private void SearchForLoot()
    {
        if (expedition is { } trip)
        {
            // The draws of a fight are the same until its place is won once more. Those of its loot must differ.
            Chance.Seed(Clock.FrameCount);
            CombatTrace.Write(
                $"Combat Session #{uniqueCombatSessionId} : Assigning Loot with Random Seed={Clock.FrameCount} ... ");
            if (trip.expeditionBoostXPFactor > 0)
                combatLog.Add(string.Format(COMBATLOG_BONUSEXPEDITIONXP_TEXT, trip.expeditionBoostXPFactor));
            combatLog.Add(COMBATLOG_SEARCHINGFORLOOT_TEXT);
            trip.AssignLoot();
            GameEventManager.RaiseEndOfCombatEvent(this, trip, trip.expeditionLeader!);
        }

        isLootAssigned = true;
    }

    private void PackUp()
    {
        if (expedition is not { } trip)
        {
            Close();
            return;
        }

        LootSystem.PackLootDrop(trip.lootItems, trip.lootDrop?.preferredContainers, MOST_LOOT_ENTRIES);
        DescribeLoot(trip);
        Close();
        foreach (var hero in trip.heroPartyList.OfType<HeroData>().Where(hero => hero.currentHealth > 0))
        {
            foreach (var record in hero.skills.ToArray())
                record.heroSkill?.OnFinalizingCombat(hero, this, trip);
        }

        RunPlans("FINALIZE", action => action.isFinalizeOnlyAction);
        combatants.ForEach(member => member.RecoverBeltItems());   // lock picks that did not break
        ContainersLocksTraps.HandleTrappedLoot(this, trip);
        CombatTrace.Write($"Combat Session #{uniqueCombatSessionId} : Combat is Finalized. Loot assigned and packed! ");
    }
}
