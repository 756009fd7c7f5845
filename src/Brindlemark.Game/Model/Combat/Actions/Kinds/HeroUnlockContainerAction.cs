/*
 * Tries the locked containers in the expedition's loot one by one, after the fight is resolved,
 * packed and finalized. For each, TryLock has the inherited UseItems draw on the belt, compares
 * the hero's lockpicking with the container, logs the outcome and may spring the trap. The hero's
 * health is checked before each container, so a trap that fells the hero ends the loop.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>After the fight, spends picks from the belt on the locked containers among the loot.</summary>
public sealed class HeroUnlockContainerAction : HeroUseBeltItemAction
{
    private const string LOCKPICKING_GROUP = "Lockpicking";

    /// <summary>Told of a lock that opened. May hold %HERONAME% and %ITEMTEMPLATENAME%, like the next two.</summary>
    public string successActionLogEntry = "";

    /// <summary>Told of a lock that held.</summary>
    public string failActionLogEntry = "";

    /// <summary>Told when the belt has no picks.</summary>
    public string noItemsToUseLogEntry = "";

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction) =>
        combatSession is { isCombatResolved: true, isLootPacked: true, isCombatFinalized: true }
        && base.AreActionConditionsMet(hero, combatSession, target, heroInstruction);

    public override string isValidInstruction(HeroActionInstruction containingInstruction) => "";

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        // Without an expedition or loot the list is empty. Only slots with a quantity of exactly 1
        // count, so stacks are passed over.
        var locked = (combatSession.expedition?.lootItems ?? []).Where(slot => slot.quantity == 1)
            .Select(slot => slot.itemDetails)
            .Where(item => item is { itemTemplate.isContainer: true, isUnlocked: false });

        // A trap can end the work.
        foreach (var container in locked.ToList().TakeWhile(_ => hero.currentHealth > 0))
            TryLock(hero, combatSession, container);
    }

    /// <summary>
    /// No callback is given, so the items are only rolled for consumption and their effects do not
    /// fire. True means that the belt held a usable item, even if the roll left it there.
    /// </summary>
    public bool FindAndUseItemToUnlock(CombatSession combatSession, HeroData hero, ItemInstance targetContainer) =>
        UseItems(hero, combatSession);

    public override IEnumerable<string> FindFaults() => [.. base.FindFaults(), .. FindChoreFaults(isAfterFight: true)];

    private void TryLock(HeroData hero, CombatSession session, ItemInstance container)
    {
        void Tell(string entry) => new EffectMessage("\r\n" + entry).With("HERONAME", Markup.Literal(hero.heroName))
            .With("ITEMTEMPLATENAME", container.itemName).LogTo(session);

        // Without picks the lock is not tried and the trap stays quiet. The loop still goes on, so
        // this entry is logged for each container left.
        if (!FindAndUseItemToUnlock(session, hero, container))
        {
            Tell(noItemsToUseLogEntry);
            return;
        }

        // No die is rolled here: a factor of 60 opens a container at 60 but not one at 61.
        container.isUnlocked =
            hero.GetHighestSkillFactorInGroup(LOCKPICKING_GROUP, false) >= container.constantItemPercentage;
        Tell(container.isUnlocked ? successActionLogEntry : failActionLogEntry);
        // The trap springs whether the lock opened or held, unless someone is recorded as having
        // removed it.
        if (string.IsNullOrEmpty(container.trapsRemovedByUID))
            container.trapConfiguration?.SpringTrap(session, hero, container, -1);
    }
}
