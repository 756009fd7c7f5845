namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that uses a potion or a flask from the belt on the target and those around it.</summary>
public class HeroUseBeltItemAction : HeroAction, IItemUsingHeroAction
{
    /// <summary>How often the item is gone afterwards, in percent.</summary>
    public int chanceOfItemConsumed = 100;

    /// <summary>How often a used one is found again after the fight, in percent.</summary>
    public int percentageChanceToRecoverItemAfterCombat;

    /// <summary>How many items it uses at a time, no two of one kind.</summary>
    public int useItemsPerRoundLimit = 1;

    /// <summary>What it takes from the belt, the first kind that hangs there first.</summary>
    public List<ItemTemplate> itemToUse = [];

    public List<ItemTemplate> usableItemTemplates => itemToUse;

    public override List<ItemInstance> UsedBeltItems(HeroData hero, int limit) =>
        [.. this.PocketsInOrderOfUse(hero, []).Take(limit).Select(pocket => pocket.item!)];

    public override bool isViable(HeroData hero, List<EquipmentSlotType> excludedSlotIds) =>
        this.PocketsOf(hero, excludedSlotIds).Count > 0;

    public override List<EquipmentSlotType> GetViableSlot(HeroData hero, List<EquipmentSlotType> excludedSlotIds) =>
        this.PocketsOf(hero, excludedSlotIds).ConvertAll(pocket => pocket.slotType);

    public override List<EquipmentSlotItem> GetUsedSlotsForHero(
        HeroData hero, List<EquipmentSlotType> excludedSlotIds) => this.PocketsOf(hero, excludedSlotIds);

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction) =>
        base.AreActionConditionsMet(hero, combatSession, target, heroInstruction)
        && hero.actionPoints >= actionPointCost
        && (this.HasItemFor(hero) || Refuse("finds none of its items on the belt"));

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (!MayExecute(hero, combatSession, target, actionInstruction))
            return;

        base.ExecuteAction(hero, combatSession, target, actionInstruction);
        List<IGameEffectTarget> receivers =
            [.. TargetingProfile.GetTargetsFromExtent(target!, targetingExtent).Select(seat => seat.combatant!)];
        UseItems(hero, combatSession, item =>
        {
            CombatTrace.Write($"*** Using item {item.itemName} on {receivers.Count} targets...");
            VerbOf(hero).With("target", target!.combatLogUnitName).With("used_item", item.itemName)
                .LogTo(combatSession);
            foreach (var record in item.consumeEffects.Concat(item.attackEffects))
            {
                record.gameEffect?.ExecuteEffect(combatSession, receivers, hero, item,
                    record.gameEffect.receivingEffectCollection, false, record.effectMagnitude, record.effectDuration);
            }
        });
    }

    public override IEnumerable<string> FindFaults() =>
    [
        .. base.FindFaults(),
        .. Faults((itemToUse.Count == 0, $"Item to Use values have not been supplied for '{name}'")),
        .. FindMissingBasics(),
    ];

    /// <summary>Uses the items of one turn. One that is not consumed stays on the belt.</summary>
    /// <returns>Whether the belt held any.</returns>
    protected bool UseItems(HeroData hero, CombatSession session, Action<ItemInstance>? use = null)
    {
        var isAnyUsed = false;
        foreach (var pocket in this.PocketsByPriority(hero).Take(useItemsPerRoundLimit))
        {
            var item = pocket.item!;
            isAnyUsed = true;
            use?.Invoke(item);
            if (chanceOfItemConsumed >= Chance.Range(0, 101))
                BeltUse.Spend(SeatOf(hero, session)!, pocket.slotType, item, percentageChanceToRecoverItemAfterCombat);
        }

        return isAnyUsed;
    }
}
