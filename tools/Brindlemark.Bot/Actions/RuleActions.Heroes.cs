/*
 * Carries out the deeds for heroes and expeditions by calling the rules themselves. Refusals come
 * as a Refusal, as false or as null, and ThrowIfRefused and Require turn them into a
 * VisitException; when nothing is refused, both let the time of a deed pass. SetOut and GoOn each
 * build a draft and share Depart, which asks the map for leave first and then runs the game until
 * the fighting is over.
 */
namespace Brindlemark.Bot;

public sealed partial class RuleActions
{
    public void ClaimLevel(HeroData hero)
    {
        // The check also spends the deed's three seconds, so the level is claimed after them.
        ThrowIfRefused(HeroTraining.LevelRefusal(hero));
        LevelGain.Claim(hero);
    }

    public void Learn(HeroData hero, LearnableSkill skill) => ThrowIfRefused(HeroTraining.Learn(hero, skill));

    /// <summary>
    /// The rules want the pile's position among what the hero can reach, not the pile itself.
    /// </summary>
    public void Equip(HeroData hero, EquipmentSlotType slot, ItemQuantity pile) =>
        ThrowIfRefused(HeroOutfitting.Equip(hero, slot, hero.accessableInventory.IndexOf(pile)));

    public void Consume(HeroData hero, ItemQuantity pile) =>
        ThrowIfRefused(HeroConsuming.Consume(hero, hero.accessableInventory.IndexOf(pile)));

    public void Revive(HeroData hero) => Require(HeroRevival.ReviveForGold(hero));

    public void ReviveByVideo(HeroData hero)
    {
        HeroRevival.ReviveByVideo(hero);
        game.RunFor(SECONDS_A_VIDEO);
    }

    public void WritePlan(HeroData hero, List<HeroAction> moves)
    {
        var editor = new PlanEditor(hero);
        while (editor.Plan.heroActions.Count > 0)
            editor.Remove(0);
        // Each move costs the time of a deed, so a plan of four takes twelve seconds. A refused
        // move throws before Finish is reached.
        moves.ForEach(move => Require(editor.Add(move) is not null));
        editor.Finish();
    }

    public void SetOut(WorldLocation place, HeroData?[] party)
    {
        var draft = new ExpeditionDraft(place, party[0]);
        foreach (var (index, hero) in party.Index().Skip(1))
        {
            if (hero is not null && !draft.Add(hero, index))
                throw new VisitException($"{hero.name} may not join for {place.name}.");
        }
        Depart(draft, MapErrand.SetOut);
    }

    public void ReadReport(ExpeditionData trip)
    {
        var result = ExpeditionResult.Settle(trip) ?? throw new VisitException($"Nothing to settle: {trip}");
        // A trip outside a dungeon, or a defeat, sends the party home. A victory in a dungeon goes
        // on, unless the party is at the gate: then neither is called.
        if (!trip.isDungeon || !result.IsVictory)
            result.GoHome();
        else if (!result.IsAtGate)
            result.GoOn();
        TakeTime();
    }

    public void GoOn(ExpeditionData trip, WorldLocation room) =>
        Depart(new ExpeditionDraft(room, trip.expeditionLeader, trip), MapErrand.GoOnInDungeon);

    public void Drop(ExpeditionData trip, ItemQuantity stack)
    {
        ThrowIfRefused(BagRules.DiscardRefusal(stack.itemDetails));
        BagRules.Discard(stack);
    }

    public void LeaveDungeon(ExpeditionData trip)
    {
        Require(MapRules.ExitRefusal(trip) is null);
        trip.ReturnToTown();
    }

    private void Depart(ExpeditionDraft draft, MapErrand errand)
    {
        var (place, hero) = (draft.location, draft.leader!);
        // The errand must match too, so that GoOn cannot start a new trip, nor SetOut continue
        // one.
        if (!place.isVisibleLocation(hero) || !MapRules.IsOpenTo(place, hero)
            || MapRules.ErrandAt(place, hero) != errand)
        {
            throw new VisitException($"The map does not let {hero.name} go to {place.name}.");
        }
        if (!draft.SetOut())
            throw new VisitException($"Nobody sets out for {place.name}: {draft.DepartureRefusal?.Text}");
        game.RunUntil(() => CombatSession.SessionsInProgress == 0);
        TakeTime();
    }

    private void ThrowIfRefused(Refusal? refusal)
    {
        if (refusal is not null)
            throw new VisitException($"The rules refused: {refusal.Text}");
        TakeTime();
    }
}
