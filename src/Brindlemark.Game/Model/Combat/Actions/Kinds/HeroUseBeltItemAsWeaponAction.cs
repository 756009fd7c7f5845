namespace Brindlemark.Game.Model.Combat;

/// <summary>An attack with things thrown from the belt. It starts no cooldown and earns no strategy points.</summary>
public sealed class HeroUseBeltItemAsWeaponAction : HeroAttackAction, IItemUsingHeroAction
{
    /// <summary>How often a thrown one is found again after the fight, in percent.</summary>
    public int percentageChanceToRecoverItemAfterCombat;

    /// <summary>The weapons that it throws, the first kind that hangs on the belt first.</summary>
    public List<ItemTemplate> itemToUse = [];

    /// <summary>How many it throws in a round.</summary>
    public int numberOfItemsToUse = 1;

    public List<ItemTemplate> usableItemTemplates => itemToUse;

    public bool HeroHasUsableItem(HeroData hero) => this.HasItemFor(hero);

    /// <summary>Claims the first slot that it finds, so that no other entry counts on the same item.</summary>
    public override bool isViable(HeroData hero, List<EquipmentSlotType> excludedSlotIds)
    {
        if (this.PocketsOf(hero, excludedSlotIds) is not [var first, ..])
            return false;
        excludedSlotIds.Add(first.slotType);
        return true;
    }

    /// <summary>Claims all the slots that it finds.</summary>
    public override List<EquipmentSlotType> GetViableSlot(HeroData hero, List<EquipmentSlotType> excludedSlotIds)
    {
        var found = this.PocketsOf(hero, excludedSlotIds).ConvertAll(pocket => pocket.slotType);
        excludedSlotIds.AddRange(found);
        return found;
    }

    public override List<EquipmentSlotItem> GetUsedSlotsForHero(
        HeroData hero, List<EquipmentSlotType> excludedSlotIds) => this.PocketsOf(hero, excludedSlotIds);

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction) =>
        base.AreActionConditionsMet(hero, combatSession, target, heroInstruction)
        && hero.actionPoints >= actionPointCost && HeroHasUsableItem(hero);

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (!MayExecute(hero, combatSession, target, actionInstruction))
            return;

        if (!alteredAttributes.isZero)
            hero.BeginRoundBoost(alteredAttributes);
        for (var count = 1; count <= numberOfItemsToUse && target is not null && HeroHasUsableItem(hero); count++)
        {
            if (count > 1)
                Narrate(hero, combatSession, "prepares for another attack...");
            Throw(hero, combatSession, target);
            if (target.isAlive)
                continue;

            target = FindNextTarget(hero, combatSession, actionInstruction);
            if (target is null || count == numberOfItemsToUse)
                return;
            Narrate(hero, combatSession,
                HeroHasUsableItem(hero) ? "reaches for another item..." : "has no more items to use");
        }
    }

    public override IEnumerable<string> FindFaults() =>
    [
        .. base.FindFaults(),
        .. itemToUse.Where(kind => kind.itemType != ItemType.Weapon)
            .Select(kind => $"Action '{name}' has an item specified '{kind.name}' that is not a weapon!"),
    ];

    private void Throw(HeroData hero, CombatSession session, CombatantOrderedParticipant target)
    {
        var pocket = this.PocketsByPriority(hero).First();
        var item = pocket.item!;
        CombatSystem.HeroAttackEnemy(session, hero, this, target.combatant!, pocket.slotType);
        BeltUse.Spend(SeatOf(hero, session)!, pocket.slotType, item, percentageChanceToRecoverItemAfterCombat);
    }
}
