/*
 * Tries one deed for the heroes with each call: a public method looks for the first hero it can
 * help, has `actions` do it and answers true, or answers false when there is nothing to do. Most
 * go through `AtHome`, while reviving and healing choose from all heroes by conditions of their
 * own. Claiming the last waiting level also leads to `Replan`, which rewrites the battle plan if
 * its set of moves has changed.
 */
namespace Brindlemark.Bot;

/// <summary>Looks after the heroes who are at home: levels, skills, plans, gear and health.</summary>
public sealed class HeroCare(IPlayerActions actions)
{
    private const string DRINK = "Patch Up", ATTACK = "Standard Attack";
    /// <summary>
    /// A skill must cost less than this part of the gold: with 1000 gold, 399 passes and 400 does
    /// not.
    /// </summary>
    private const double SHARE_OF_PURSE_FOR_A_SKILL = .4;
    /// <summary>
    /// `NextSkill` counts higher levels as 35, so of two skills for levels 36 and 40 with equal
    /// command bonus, the one with the lower `skillCost` wins. Below 35 the later skill wins.
    /// </summary>
    private const int RIVALS_FROM_LEVEL = 35;
    private const float WELL_ENOUGH = .85f;

    private static IEnumerable<HeroData> AtHome => Player.heroes.Where(HeroTrips.IsFreeToJoin);

    /// <summary>The street players are only asked when nobody is left to earn the price.</summary>
    public bool Revive()
    {
        var fallen = Player.heroes.FindAll(hero => hero is { isOnExpedition: false, currentHealth: <= 0 });
        // Any fallen hero whose price can be paid will do. With no heroes at all the counts match
        // too, but `MaxBy` then gives null and nothing is done.
        return Do(fallen.Find(hero => Manager.PriceReviveHero(hero) <= Player.gold), actions.Revive)
            || (fallen.Count == Player.heroCount && HeroRevival.IsVideoOnOffer
                && Do(fallen.MaxBy(hero => hero.level), actions.ReviveByVideo));
    }

    public bool ClaimLevel() => Do(AtHome.FirstOrDefault(hero => hero.hasLevelledUp), hero =>
    {
        actions.ClaimLevel(hero);
        // While another level waits to be claimed the plan is left alone, so it is worked out
        // once, after the last.
        if (!hero.hasLevelledUp)
            Replan(hero);
    });

    public bool Train() => AtHome.Any(hero => Do(NextSkill(hero), skill => actions.Learn(hero, skill)));

    public bool Dress() => Bags.hasFreeInventorySlot() && AtHome.OrderByDescending(hero => hero.level).Any(Dress);

    /// <summary>
    /// `Cure` picks the nearest match: a hero with 120 health who lacks 50 ignores what heals 10 or
    /// less, and takes an item for 40 rather than one for 70.
    /// </summary>
    public bool Heal() => Player.heroes
        .Where(hero => HeroConsuming.TakingRefusal(hero) is null && hero.healthFiller < WELL_ENOUGH)
        .OrderByDescending(hero => hero.level).Any(hero => Do(Cure(hero), cure => actions.Consume(hero, cure)));

    /// <summary>
    /// Only piles of three or more are used, and only cures worth a fifth of full health; the
    /// strongest goes into the first empty slot.
    /// </summary>
    public bool FillBelt() => AtHome.Where(hero => hero.hasEmptyBeltSlot).Any(hero => Do(
        Piles.Where(pile => pile.quantity > 2 && pile.Kind().equippableLocations.Contains(hero.FirstEmptyBeltSlot)
            && Gear.Healing(pile.Kind(), hero) >= hero.maxHealth / 5).MaxBy(pile => Gear.Healing(pile.Kind(), hero)),
        pile => actions.Equip(hero, hero.FirstEmptyBeltSlot, pile)));

    /// <summary>The item that heals about as much as the hero lacks, leaving out those that hardly heal.</summary>
    private static ItemQuantity? Cure(HeroData hero) => hero.accessableInventory
        .Where(pile => !pile.isEmpty && !pile.itemDetails.isQuestItem
            && Gear.Healing(pile.Kind(), hero) > hero.maxHealth / 12)
        .MinBy(pile => Math.Abs(Gear.Healing(pile.Kind(), hero) - hero.damageTaken));

    /// <summary>
    /// Whatever makes a leader, then the latest. The last ones are rivals of much the same worth for each point, so the
    /// cheapest comes first.
    /// </summary>
    private static LearnableSkill? NextSkill(HeroData hero) => hero.heroClass!.skillTrees
        .SelectMany(tree => tree.nodePositions).Select(node => node.skill).OfType<HeroSkill>()
        .Where(skill => skill.CanLearnSkill(hero) && skill.skillGoldCost < SHARE_OF_PURSE_FOR_A_SKILL * Player.gold
            && (skill.bestowedHeroActions.Count == 0
                || skill.bestowedHeroActions.Exists(move => move.isAllowedByEquipment(hero))))
        .MaxBy(skill => (skill.baseAttributeBoost.bonusCommand,
            Math.Min(skill.minSkillHolderLevel, RIVALS_FROM_LEVEL), -skill.skillCost));

    private bool Dress(HeroData hero)
    {
        var asked = Gear.AskedOf(hero);
        // The dearest pile that has a place wins, and the search ends there, so one call changes
        // one slot.
        foreach (var pile in Piles.Where(pile => !pile.itemDetails.isQuestItem).OrderByDescending(pile => pile.Price()))
        {
            if (Gear.PlaceFor(hero, pile.Kind(), asked) is { } slot)
                return Do(() => actions.Equip(hero, slot, pile));
        }
        return false;
    }

    /// <summary>A potion first, then the dearest plain moves that the points pay for, then the attack.</summary>
    private void Replan(HeroData hero)
    {
        var known = new PlanEditor(hero).Offers.FindAll(move => hero.HasSkills(move.requiredHeroSkills, true));
        var wanted = known.Where(move => move.heroActionName == DRINK && hero.beltSlotsAvailable > 0)
            .Concat(known.Where(IsPlain).OrderByDescending(move => move.actionPointCost));
        List<HeroAction> moves = [];
        // A move that does not fit is passed over without ending the search: with 10 points and
        // moves for 6, 5 and 4, the plan gets 6 and 4.
        foreach (var move in wanted)
        {
            // The game judges a move against the plan so far, so the plan is built anew from the
            // moves already taken.
            var plan = new BattlePlan { heroActions = moves.ConvertAll(one => one.DefaultInstruction(hero)) };
            var cost = moves.Sum(one => one.actionPointCost) + move.actionPointCost;
            if (cost <= hero.actionPoints && move.reasonCannotAddToPlan(plan, hero) == "")
                moves.Add(move);
        }
        // The attack goes last, outside the sum of points. `First` throws if the hero does not
        // know it.
        moves.Add(known.First(move => move.heroActionName == ATTACK));
        // Compared as sets, so a mere difference in order does not cause a rewrite.
        if (!moves.ToHashSet().SetEquals(hero.currentBattlePlan.heroActions.Select(entry => entry.heroAction!)))
            actions.WritePlan(hero, moves);
    }

    private static bool IsPlain(HeroAction move) =>
        move is HeroAttackAction or HeroBestowEffectsAction or HeroBardSongAction
        && move is { actionPointCost: > 0, usageConditions: [], isPreparation: false }
        && (!move.useLeftHand || move.requireTwoHandedWeapon);
}
