/*
 * Fills empty belt slots from the bags before the first round, guided by the hero's battle plan.
 * ExecuteAction goes over the plan's item-using entries in passes, and Serve gives an entry either
 * pockets that already hold its items or one freshly filled slot. Both are added to the claimed
 * list, which lasts for one execution and keeps two entries from counting on the same pocket.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>Before the fight, fills empty belt slots with what the plan's entries use, one item each in turn.</summary>
public sealed class HeroStockUpAction : HeroAction
{
    /// <summary>Tells in the log why it does nothing.</summary>
    public bool debugAction;

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction)
    {
        if (debugAction && combatSession.roundCounter > 0)
            Log.Info("HeroStockUpAction(AreActionConditionsMet): HeroAction called after combat has started!");
        return combatSession.roundCounter <= 0;
    }

    public override string isValidInstruction(HeroActionInstruction containingInstruction) => "";

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        // Plan order is kept, so earlier entries get the first choice of pockets and spares in
        // each pass.
        List<HeroAction> waiting = [.. hero.currentBattlePlan.heroActions
            .Select(instruction => instruction.heroAction).OfType<IItemUsingHeroAction>().Cast<HeroAction>()];
        List<EquipmentSlotType> claimed = [];
        while (waiting.Count > 0 && hero.emptyBeltSlots.Count > 0)
        {
            // An entry that gets nothing now will get nothing later, and one outside the rounds needs one item only.
            waiting = waiting.FindAll(entry =>
                Serve(entry, hero, combatSession, claimed) && entry.phase == IN_ROUNDS);
        }
    }

    public override IEnumerable<string> FindFaults() => [.. base.FindFaults(), .. FindChoreFaults(isAfterFight: false)];

    /// <summary>
    /// Returns true when the entry got something in this pass. Each success claims at least one
    /// more pocket, which is what brings the passes to an end.
    /// </summary>
    private bool Serve(HeroAction entry, HeroData hero, CombatSession session, List<EquipmentSlotType> claimed)
    {
        var user = (IItemUsingHeroAction)entry;
        if (user.PocketsOf(hero, claimed) is [_, ..] pockets)
        {
            // An entry for the rounds that finds three stocked pockets claims all three, and only
            // a later pass fills a slot for it. An entry of another phase claims one and leaves
            // two for others.
            var needed = entry.phase == IN_ROUNDS ? pockets.Count : 1;
            claimed.AddRange(pockets.Take(needed).Select(pocket => pocket.slotType));
            return true;
        }

        // Entries served earlier in the same pass may have taken the last free slot, and the
        // caller checks for that only between passes.
        if (hero.emptyBeltSlots is not [var free, ..])
            return false;

        var bags = BeltUse.BagsOf(hero);
        foreach (var kind in user.usableItemTemplates)
        {
            if (bags.SparesOf(kind) is [var position, ..] && BeltUse.Refill(hero, session, bags, position, free))
            {
                claimed.Add(free);
                return true;
            }
        }

        if (debugAction)
            Log.Info($"HeroStockUpAction(ExecuteAction): '{entry.name}' ... could not find one :(");
        return false;
    }
}
