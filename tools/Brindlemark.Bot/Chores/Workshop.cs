/*
 * Collects finished work, trains crafters and gives idle ones the job with the highest gain a
 * second. `BestJob` tries two quantities of every kind that can be made now, and `Gain` prices
 * them through `Needs`, which must have been reconsidered beforehand, as nothing here does it.
 */
namespace Brindlemark.Bot;

/// <summary>Keeps the benches busy and the crafters learning.</summary>
public sealed class Workshop(IPlayerActions actions, Needs needs, Sitting sitting)
{
    /// <summary>
    /// Counted in going prices: a job that brings 1.5 levels gains 7.5 times the price at the
    /// crafter's level.
    /// </summary>
    private const double PIECES_A_LEVEL_IS_WORTH = 5;
    private const double SHARE_OF_PURSE_FOR_A_SKILL = .2;

    private static IEnumerable<CrafterData> Idle => Player.crafters.Where(crafter => !crafter.isCrafting);

    public bool Collect() => Do(Player.crafters.Find(HasWorkThatFits), actions.CollectJob);

    public bool ClaimLevel() => Do(
        Player.crafters.Find(crafter => crafter is { hasLevelledUp: true, LevelRefusal: null }), actions.ClaimLevel);

    public bool Train() => Idle.Any(crafter => Do(NextSkill(crafter), skill => actions.Learn(crafter, skill)));

    public bool StartJob() => Idle.OrderByDescending(crafter => crafter.lastLevel).Any(crafter =>
        Do(BestJob(crafter), job => actions.StartJob(crafter, job.Kind, job.Quantity)));

    /// <summary>
    /// The crafted item serves only to ask whether the bags can take the yield; a job that does not
    /// fit stays on the bench. Containers are left to `Unpacking`.
    /// </summary>
    private static bool HasWorkThatFits(CrafterData crafter) =>
        crafter is { isCraftingComplete: true, currentCraftingRequest: { template.isContainer: false } job }
        && CraftingHarvest.HasRoomFor(CraftingAndLootSystem.CraftItem(job, true)!, job.totalItemsProduced);

    /// <summary>
    /// Rank and experience skills count as free and so come before all others; of the rest the
    /// cheapest is learned.
    /// </summary>
    private static LearnableSkill? NextSkill(CrafterData crafter) => crafter.crafterTemplate.skillTrees
        .SelectMany(tree => tree.nodePositions).Select(node => node.skill).OfType<LearnableSkill>()
        .Where(skill => skill.CanLearnSkill(crafter) && skill.skillGoldCost < SHARE_OF_PURSE_FOR_A_SKILL * Player.gold)
        .MinBy(skill => skill is CrafterRankCrafterSkill or CraftingXPBoostCrafterSkill ? 0 : skill.skillGoldCost);

    /// <summary>
    /// Jobs that would gain nothing or lose gold are left out, so a crafter may stay idle.
    /// </summary>
    private Job? BestJob(CrafterData crafter) => Needs.RecipesOf(crafter)
        .Where(entry => BrindlemarkUtils.FindFirstViableRecipeIndex(entry.Kind, crafter, true) >= 0)
        .SelectMany(entry => JobsOf(new CraftingDraft(crafter, entry.Kind)))
        .Where(job => job.GainASecond > 0).MaxBy(job => job.GainASecond);

    /// <summary>A short job, to be collected in this sitting, and one that lasts until the next.</summary>
    private IEnumerable<Job> JobsOf(CraftingDraft draft)
    {
        var request = draft.request;
        // 60 points at an efficiency of 150 take 40 seconds. `Max` keeps an efficiency of 0 from
        // dividing by zero.
        var seconds = request.craftPointsNeeded * 100.0 / Math.Max(1, draft.crafter.craftingEfficiency);
        // Both the draft's own limit and the purse count: 500 gold at 60 a piece pays for 8.
        var most = Math.Min(draft.maxQuantity, Player.gold / Math.Max(1, request.craftingGoldCost));
        var soon = Math.Min(sitting.SecondsToClosing, 2 * Sitting.RoundSeconds);
        // With 90 seconds and 40 a piece, two are made. A piece that takes longer than the time is
        // still tried singly, but its gain is spread over the longer wait. If not even one can be
        // made, the quantity is 0 and the job falls away.
        return from time in new[] { soon, sitting.SecondsToNext }
               let quantity = (int)Math.Min(most, Math.Max(1, time / seconds))
               where quantity > 0
               let gain = Gain(draft, quantity) / sitting.SecondsToCollect(quantity * seconds)
               select new Job(draft.template, quantity, gain);
    }

    private double Gain(CraftingDraft draft, int quantity)
    {
        var (crafter, request) = (draft.crafter, draft.request);
        // Quantity times experience, as a part of what the next level needs: 10 pieces at 30
        // towards 200 make 1.5 levels. No more than three are counted below, so that learning
        // cannot outweigh everything in a long job.
        var levels = (double)quantity * request.experienceGiven / Math.Max(1, crafter.neededExperienceGainNextLevel);
        // Ingredients count at their item price, though they are already owned, since using them
        // up gives away that value.
        var used = draft.ingredients.Sum(choice => (double)choice.baseQuantityNeeded * choice.itemTemplate.itemPrice);
        return needs.Worth(draft.template, quantity * request.craftingRecipe!.quantityProduced)
            + Math.Min(3, levels) * PIECES_A_LEVEL_IS_WORTH * GoingPrice(crafter.lastLevel)
            - quantity * (request.craftingGoldCost + used);
    }

    private sealed record Job(ItemTemplate Kind, int Quantity, double GainASecond);
}
