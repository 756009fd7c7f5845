/*
 * Prices the effects of a consumable for one hero or crafter, so that taking it can be weighed
 * against selling it. Both WorthTo methods first check that the item is meant for such a taker,
 * then add up its effects; an effect that matches no case adds 0. IsBargain compares a worth with
 * the item's price, while Suits asks separately whether the taker can use the item now.
 */
namespace Brindlemark.Bot;

/// <summary>What a scroll, a treat or a book does for whoever takes it, in gold.</summary>
public static class Treats
{
    /// <summary>
    /// Prospects weighs a level by the same 4; change only one, and books and trips are no longer
    /// measured on one scale.
    /// </summary>
    private const double PIECES_A_LEVEL_IS_WORTH = 4;
    private const double PIECES_A_BETTER_TRIP_IS_WORTH = .2;
    /// <summary>
    /// An item priced 100 must be worth more than 150.
    /// </summary>
    private const double CLEARLY_BETTER = 1.5;

    // The share of an item's price that is left after its ingredients and the crafting cost.
    private const double SHARE_EARNED = .55;

    public static double WorthTo(HeroData hero, ItemTemplate kind) =>
        !kind.consumedBy.HasFlag(ItemConsumeTarget.Hero) ? 0
        : kind.consumeEffects.Sum(effect => effect switch
        {
            GainExperienceEffect lesson when !hero.isMaxLevel =>
                Schooling(lesson, hero.neededExperienceGainNextLevel, hero.level),
            GrantExperienceOrSkillGameEffect { magnitudeIsLevelsToGrant: true } when !hero.isMaxLevel =>
                PIECES_A_LEVEL_IS_WORTH * GoingPrice(hero.level),
            ExpeditionLootEffect or GameAttributeBoostEffect { effectAttributes.bonusExperience: > 0 } =>
                PIECES_A_BETTER_TRIP_IS_WORTH * GoingPrice(hero.level),
            _ => 0,
        });

    /// <summary>
    /// Haste is turned into craft points: 50 percent for 600 seconds counts as 300. A boost of 25
    /// percent that lasts 2 requests counts as half the present job's price, as if the next job
    /// were like it.
    /// </summary>
    public static double WorthTo(CrafterData crafter, ItemTemplate kind) =>
        !kind.consumedBy.HasFlag(ItemConsumeTarget.Crafter) ? 0
        : kind.consumeEffects.Sum(effect => effect switch
        {
            GainExperienceEffect lesson when !crafter.isMaxLevel =>
                Schooling(lesson, crafter.neededExperienceGainNextLevel, crafter.lastLevel),
            RushCraftingGameEffect rush => WorthOfWork(crafter, rush.effectAmount),
            CrafterBoostEffect { effectDurationUnit: EffectTimeUnit.realWorldSeconds } haste =>
                WorthOfWork(crafter, haste.effectAmount / 100.0 * haste.duration),
            CrafterBoostEffect { effectDurationUnit: EffectTimeUnit.craftingRequests } polish =>
                polish.effectAmount / 100.0 * polish.duration * PriceOfJob(crafter),
            _ => 0,
        });

    /// <summary>Whether it is clearly better taken than sold.</summary>
    public static bool IsBargain(ItemTemplate kind, double worth) => worth > CLEARLY_BETTER * kind.itemPrice;

    /// <summary>Whether it would be taken, and nothing like it is active already.</summary>
    public static bool Suits(IGameEffectTarget taker, ItemInstance item) => item.TakingRefusal(taker) is null
        && !item.itemTemplate!.consumeEffects.Exists(effect =>
            effect.EffectTriggersStackingOnUnit(effect.receivingEffectCollection, taker));

    /// <summary>
    /// The cast keeps the fraction: 50 experience of 200 needed is a quarter of a level, so one
    /// going price.
    /// </summary>
    private static double Schooling(GainExperienceEffect lesson, long needed, int level) =>
        (double)lesson.CalculateExperience(needed) / needed * PIECES_A_LEVEL_IS_WORTH * GoingPrice(level);

    private static double WorthOfWork(CrafterData crafter, double craftPoints)
    {
        // The request is read before the test for a running job, so it must exist even for an idle
        // crafter.
        var job = crafter.currentCraftingRequest;
        var left = job.totalCraftPointsNeeded - crafter.craftPoints;
        // More points than the job still needs count as 0, not in part. For 300 points, a job of
        // 1000 with 600 left and a price of 200, the result is .3 * .55 * 200 = 33.
        return crafter is { isCrafting: true, isCraftingComplete: false } && left >= craftPoints
            ? craftPoints / job.totalCraftPointsNeeded * SHARE_EARNED * PriceOfJob(crafter)
            : 0;
    }

    private static double PriceOfJob(CrafterData crafter) =>
        (double)(crafter.currentCraftingRequest.template?.itemPrice ?? 0)
        * crafter.currentCraftingRequest.totalItemsProduced;
}
