namespace Brindlemark.Game.Model.Combat;

/// <summary>
/// Writes a hero's current plan as the player may: with moves that the hero knows, within their limits and the
/// hero's action points. Every change holds at once.
/// </summary>
public sealed class PlanEditor(HeroData hero)
{
    public const string INSUFFICIENT_POINTS = "Insufficient action points";

    /// <summary>In place of an entry's index: nothing is replaced.</summary>
    public const int ADDING = -1;

    public HeroData Hero => hero;
    public BattlePlan Plan => hero.currentBattlePlan;
    public int Cost => Plan.heroActions.Sum(CostOf);

    /// <summary>Below 0 for a hero who has lost points since the plan was written.</summary>
    public int AvailablePoints => hero.actionPoints - Cost;

    public List<string> PlanNames
    {
        get
        {
            var count = hero.availableBattlePlans;
            return [.. hero.battlePlans.Take(count).Select(plan => plan.name)];
        }
    }

    /// <summary>All moves that the hero knows, in the palette's order, also those that still need a skill.</summary>
    public List<HeroAction> Offers
    {
        get
        {
            var known = BrindlemarkUtils.HeroKnownActions(hero, enforceRequiredSkills: false);
            known.SortBattleActionsForDisplay();
            return [.. known.Select(HeroClassDatabase.GetHeroActionByUID).OfType<HeroAction>()];
        }
    }

    /// <summary>Makes it the plan that the hero fights with.</summary>
    public void Select(int planIndex) =>
        hero.currentBattlePlanIndex = Math.Clamp(planIndex, 0, Math.Max(hero.battlePlans.Count - 1, 0));

    /// <summary>The points that giving an entry up would bring back.</summary>
    public int PointsFreedBy(int replacedIndex) =>
        Plan.heroActions.ElementAtOrDefault(replacedIndex) is { } entry ? CostOf(entry) : 0;

    /// <summary>Why the move may not join the plan, judged without the entry it replaces.</summary>
    public Refusal? MoveRefusal(HeroAction move, int replacedIndex = ADDING)
    {
        var rest = new BattlePlan { heroActions = [.. Plan.heroActions.Where((_, index) => index != replacedIndex)] };
        if (move.reasonCannotAddToPlan(rest, hero) is not "" and var reason)
            return new(reason);
        if (BrindlemarkUtils.FindMissingSkillForHero(move.requiredHeroSkills, hero) is not "" and var skill)
            return new($"Missing <color=yellow>{skill}</color> skill");

        // A plan that is over its budget can always be made cheaper.
        var budget = replacedIndex == ADDING
            ? AvailablePoints
            : Math.Max(AvailablePoints, 0) + PointsFreedBy(replacedIndex);
        return Refusal.When(move.actionPointCost > budget, INSUFFICIENT_POINTS);
    }

    /// <returns>The new entry, or null when the move is unknown to the hero or refused.</returns>
    public HeroActionInstruction? Add(HeroAction move)
    {
        if (!IsAllowed(move, ADDING))
            return null;

        AdoptStandIn(move);
        return Plan.AddHeroAction(hero, move.uid);
    }

    /// <inheritdoc cref="Add"/>
    public HeroActionInstruction? Replace(int index, HeroAction move)
    {
        if (!IsAllowed(move, index))
            return null;

        AdoptStandIn(move, Plan.heroActions[index].heroAction);
        Plan.ReplaceHeroAction(index, move.uid, move.GetDefaultValueForHero(hero));
        return Plan.heroActions[index];
    }

    public void Remove(int index)
    {
        AdoptStandIn(Plan.heroActions[index].heroAction);
        Plan.RemoveHeroAction(index);
    }

    /// <summary>Ends the writing, and never with an empty plan.</summary>
    /// <returns>Whether the standard attack had to be put in.</returns>
    public bool Finish()
    {
        var isEmpty = Plan.heroActions is not { Count: > 0 };
        if (isEmpty)
            Plan.Reset();
        hero.Refresh();
        return isEmpty;
    }

    /// <summary>The entries with what each draws on; an earlier one keeps its belt item from the later.</summary>
    public List<PlanEntry> Entries()
    {
        List<EquipmentSlotType> reserved = [];
        List<PlanEntry> entries = [];
        foreach (var (index, instruction) in Plan.heroActions.Index())
        {
            if (instruction.heroAction is not { } move)
                continue;

            var pocket = (move as IItemUsingHeroAction)?.PocketsInOrderOfUse(hero, reserved).FirstOrDefault();
            entries.Add(new PlanEntry(hero, index, instruction, move, pocket));
            if (pocket is not null)
                reserved.Add(pocket.slotType);
        }

        return entries;
    }

    private static int CostOf(HeroActionInstruction entry) => entry.heroAction?.actionPointCost ?? 0;

    /// <summary>Whoever adds or drops an attack beside the one that stands in means to fight with that, too.</summary>
    private void AdoptStandIn(params HeroAction?[] changed)
    {
        if (changed.OfType<HeroAttackAction>().Any())
            Plan.AdoptStandIn();
    }

    private bool IsAllowed(HeroAction move, int replacedIndex) =>
        Offers.Contains(move) && MoveRefusal(move, replacedIndex) is null;
}
