/*
 * Checks the difference between two snapshots of the player's items against the causes it knows.
 * Unexplained first collects the certain changes in due and takes them from what was observed. If
 * anything is left, Partings, Uses and Lessons fill mayCome and mayGo with the most that could
 * have come or gone for each kind, and only what exceeds these limits is returned. The limits
 * build up in fields, so each pair of snapshots needs an object of its own.
 */
namespace Brindlemark.Testing;

/// <summary>
/// Explains why the player has more or fewer items than a moment ago, where the game's own history does not. Some
/// changes are certain, such as the ingredients of a new job; others are only possible, such as a lesson's gifts.
/// </summary>
internal sealed class ChangeReasons(Holdings before, Holdings now)
{
    /// <summary>
    /// The limit that Supplies sets for leaves coming in. If a lesson gave more than this, the
    /// surplus would be reported as unexplained.
    /// </summary>
    private const int MOST_LEAVES_OF_A_LESSON = 11;

    private readonly ItemCounts mayCome = [];
    private readonly ItemCounts mayGo = [];

    /// <param name="announced">What the game has reported as added to the inventory meanwhile.</param>
    public IEnumerable<(string Kind, long Change)> Unexplained(List<(ItemInstance Item, int Count)> announced)
    {
        var due = ItemCounts.Of(Ingredients().Concat(GearOfTheHired()).Concat(Belts()).Concat(announced.Where(IsGift)));
        Missions(due);
        // What was already unrecorded at the first snapshot counts as due, so that an old
        // difference is not reported again at each later comparison.
        foreach (var (kind, count) in before.Unrecorded)
            due.Enter(kind, count);
        var open = now.Unrecorded.Since(due).ToList();
        if (open.Count == 0)
            return open;

        Partings();
        Uses();
        Lessons();
        // A kind without an allowance has a limit of 0. With mayCome at 2, a change of +3 is
        // returned and +2 is not; losses are compared with mayGo in the same way, with the sign
        // turned.
        return open.Where(entry => entry.Change > mayCome.GetValueOrDefault(entry.Kind)
            || -entry.Change > mayGo.GetValueOrDefault(entry.Kind));
    }

    /// <summary>
    /// A new job for 4 pieces that need 3 leaves each enters -12 leaves.
    /// </summary>
    private IEnumerable<(ItemInstance, int)> Ingredients() => now.Jobs.Except(before.Jobs).SelectMany(job =>
        job.ingredientsSupplied.Select(line => (line.itemDetails, -line.quantity * job.quantity)));

    private IEnumerable<(ItemInstance, int)> GearOfTheHired() =>
        now.Heroes.Except(before.Heroes).SelectMany(ItemCounts.WornBy).Select(item => (item, 1));

    /// <summary>
    /// Items taken from belts count +1 as of the first snapshot and -1 as of now, so one that is
    /// still out cancels itself. Two out before and three now leave -1. The union of keys includes
    /// belts known to just one snapshot.
    /// </summary>
    private IEnumerable<(ItemInstance, int)> Belts() =>
        before.Belts.Values.SelectMany(taken => taken).Select(item => (item, 1)).Concat(
            before.Belts.Keys.Union(now.Belts.Keys).SelectMany(Holdings.TakenFromBelt).Select(item => (item, -1)));

    /// <summary>A crafter's present has the giver's name in its id, and the player did not have it before.</summary>
    private bool IsGift((ItemInstance Item, int Count) pile) => pile.Item.itemProvenance?.isCraftedItem != true
        && now.Game.crafters.Exists(crafter => pile.Item.uniqueItemInstanceId.StartsWith($"{crafter.crafterName}_"))
        && !before.Piles.Exists(held => held.Item.uniqueItemInstanceId == pile.Item.uniqueItemInstanceId);

    private void Missions(ItemCounts due)
    {
        foreach (var (mission, owed) in before.Missions)
        {
            // The mission object goes on changing, while owed keeps the number from the first
            // snapshot. With 5 owed then and 2 now, 3 items were handed in and -3 is entered.
            if (mission.itemsToRemoveFromInventory < owed)
                due.Enter(mission.itemTemplateUID, mission.itemsToRemoveFromInventory - owed);
            if (now.Missions.ContainsKey(mission))
                continue;
            // Prizes are due only from a mission that ended complete, while items tied to it may
            // go however it ended.
            foreach (var prize in mission.isComplete ? mission.reward?.rewardItems ?? [] : [])
                due.Enter(prize.itemTemplate!.uid, prize.quantity);
            MayGo(before.Piles.Where(pile => pile.Item.questId == mission.missionUID));
        }
    }

    private void Partings()
    {
        MayGo(before.Heroes.Except(now.Heroes).SelectMany(ItemCounts.WornBy).Select(item => (item, 1)));
        // After a victory only the entries beyond the carrying capacity may be lost: a bag of 7
        // with room for 5 may lose the last 2. After a defeat the whole bag may go.
        foreach (var (trip, bag) in before.Bags.Where(entry => entry.Key.hasReturned))
            MayGo(trip.isVictory ? bag.Skip(trip.carryingCapacity) : bag);
        if (before.Question.Contains("Discard") && now.Question == "")
        {
            // The question's own wording tells which pile was meant, by name for a single item and
            // by count and plural for more. One answer parts with one pile, so equal piles of a
            // kind count once.
            MayGo(before.Piles.Where(pile => pile.Item.itemTemplate is { } kind && before.Question.Contains(
                pile.Count == 1 ? $"the {kind.itemName}?" : $" {pile.Count} x {kind.itemNamePlural}?"))
                .DistinctBy(Kind));
        }
    }

    private void Uses()
    {
        // One item of each kind, since a single use takes no more than one.
        var one = before.Piles.DistinctBy(Kind).Select(pile => (pile.Item, Count: 1));
        if (now.State != before.State
            && now.State is GameState.OpeningContainerByCrafter or GameState.OpeningContainerFromInventory)
            MayGo(one.Where(pile => pile.Item.itemTemplate!.isContainer));
        if (before.State is not (GameState.ChooseItemToConsume or GameState.ChooseItemToEquip))
            return;
        MayGo(one.Where(pile => pile.Item.consumeEffects.Count > 0));
        foreach (var row in one.SelectMany(pile => pile.Item.consumeEffects).Select(effect => effect.gameEffect)
            .OfType<CreateItemGameEffect>().SelectMany(effect => effect.creationChances))
            mayCome.Enter(row.itemTemplate.uid, row.maxQuantity);
    }

    private void Lessons()
    {
        foreach (var lesson in new[] { before.Lesson, now.Lesson }.OfType<TutorialLesson>().Distinct())
        {
            // Gifts of all the lesson's steps are allowed for, whichever step it has reached. The
            // larger bound is used, so a minimum above the maximum still counts in full.
            foreach (var gift in lesson.steps.SelectMany(step => step.itemsToGiveToPlayer))
                mayCome.Enter(gift.itemTemplate!.uid, Math.Max(gift.minQuantity, gift.maxQuantity));
            if (lesson.CanBeQuit)
                Supplies();
        }
    }

    /// <summary>A lesson gives the player what it needs, and may take all Tana Leaves away first.</summary>
    private void Supplies()
    {
        MayGo(before.Piles.Where(pile => Kind(pile) == LessonSupplies.TANA_LEAVES_UID));
        mayCome.Enter(LessonSupplies.TANA_LEAVES_UID, MOST_LEAVES_OF_A_LESSON);
        mayCome.Enter(LessonSupplies.TREAT_UID, 1);
        mayCome.Enter(ItemDatabase.GetTemplateByName("Small Healing Potion")!.uid, 1);
    }

    private static string Kind((ItemInstance Item, int Count) pile) => pile.Item.templateUID;

    private void MayGo(IEnumerable<(ItemInstance Item, int Count)> piles)
    {
        foreach (var (item, count) in piles)
            mayGo.Enter(item.templateUID, count);
    }
}
