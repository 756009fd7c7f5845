/*
 * Puts spares from the hero's bags into the belt slots whose items were consumed or lost.
 * ExecuteAction accepts only the hero as target, recovers belt items first and then walks the
 * target's list of losses. For each loss Replace looks for the slot and a spare; a success is
 * marked on the record and in the usage tally, a failure goes to the log.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>After the fight, refills the belt slots that it emptied, with the poorest of their kind.</summary>
public sealed class HeroRestockAction : HeroAction
{
    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction) =>
        combatSession.isCombatResolved && target is { itemsConsumedOrLost.Count: > 0 };

    public override string isValidInstruction(HeroActionInstruction containingInstruction) => "";

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (target?.uniqueId != hero.uniqueUnitId)
        {
            Log.Error("HeroRestockAction(ExecuteAction): Error - targetted another unit, not self!");
            return;
        }

        // This must come before the loop, which is to see the losses as the recovery leaves them.
        target.RecoverBeltItems();
        foreach (var spent in target.itemsConsumedOrLost)
        {
            if (Replace(spent, hero, combatSession))
            {
                spent.wasRestocked = true;
                target.usedItems.Find(used => used.templateUID == spent.item.templateUID)?.quantityRestocked += 1;
            }
            else
            {
                combatSession.AddCombatLogEntry(
                    $"{hero.combatLogName} was unable to restock a {spent.item.itemName} from inventory");
            }
        }
    }

    public override IEnumerable<string> FindFaults() => [.. base.FindFaults(), .. FindChoreFaults(isAfterFight: true)];

    private static bool Replace(ConsumedItem spent, HeroData hero, CombatSession session)
    {
        var bags = BeltUse.BagsOf(hero);
        // The conditions run in order, so Refill is reached only with a pocket, a known template
        // and at least one spare. Of spares with qualities 3, 1 and 2, the one with 1 is taken.
        return BeltUse.PocketFor(hero, spent.sourceSlot) is { } pocket
            && spent.item.itemTemplate is { } kind && bags.SparesOf(kind) is [_, ..] spares
            && BeltUse.Refill(hero, session, bags,
                spares.MinBy(position => bags[position].itemDetails.itemQualityInt), pocket);
    }
}
