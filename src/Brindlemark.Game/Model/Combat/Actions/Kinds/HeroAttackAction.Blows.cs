/*
 * Strikes a hero's blows for one round. ExecuteAction raises the hero's attributes, then repeats
 * StrikePass until enough blows are counted, a stop rule ends the turn or no target is left.
 * Within a pass the right hand goes before the left, each through Strike, and all of them share
 * one Turn that carries the target, the count and the stop flag. OnEndOfRound takes the raise
 * back, so it has to follow each ExecuteAction that made one.
 */
namespace Brindlemark.Game.Model.Combat;

// The blows of one round.
public partial class HeroAttackAction
{
    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (!alteredAttributes.isZero)
        {
            hero.BeginRoundBoost(alteredAttributes);
            LogAttributes(hero, combatSession, "stats increase");
        }

        var turn = new Turn(hero, combatSession, actionInstruction) { Target = target };
        // The count is compared between passes, not between hands. With attacksPerRound at 3 and
        // both hands striking, it goes 0, 2, 4, so four blows fall.
        while (turn is { IsOver: false, Target: not null } && turn.Blows < hero.attacksPerRound)
            StrikePass(turn);
        base.ExecuteAction(hero, combatSession, target, actionInstruction);
    }

    public override void OnEndOfRound(HeroData hero, CombatSession combatSession)
    {
        // The same test as in ExecuteAction, so that only a raise that was made is undone;
        // alteredAttributes must not change in between.
        if (alteredAttributes.isZero)
            return;

        hero.EndRoundBoost(alteredAttributes);
        LogAttributes(hero, combatSession, "stats return to normal by decreasing");
    }

    protected static void Narrate(HeroData hero, CombatSession session, string deed) =>
        session.AddCombatLogEntry($"{hero.combatLogName}<i> {deed}</i>");

    /// <summary>
    /// The hero must have a seat in the session, which AreActionConditionsMet checks.
    /// </summary>
    protected CombatantOrderedParticipant? FindNextTarget(
        HeroData hero, CombatSession session, HeroActionInstruction? instruction) =>
        targetingProfile.ObtainTarget(session, SeatOf(hero, session)!, instruction, -1);

    // Each hand that the action names strikes once, if it may and reaches that far.
    private void StrikePass(Turn turn)
    {
        var (hero, session, instruction) = turn;
        var blowsBefore = turn.Blows;
        if (blowsBefore > 0 && turn.HasLiveTarget)
            Narrate(hero, session, "prepares for another attack...");
        if (useRightHand)
            Strike(turn, EquipmentSlotType.WeaponRight);

        // Skipped once a stop rule has ended the turn. If nobody is found the target becomes null,
        // and the left hand's Strike returns at once.
        if (allowTargetReselectionWithinFlurryIfKilled && turn is { IsOver: false, HasLiveTarget: false })
        {
            turn.Target = FindNextTarget(hero, session, instruction);
            if (turn.HasLiveTarget)
                Narrate(hero, session, "pivots!");
        }

        // An action for a two-handed weapon sets both hands, so without this check the one weapon
        // would strike twice in a pass.
        if (useLeftHand && !hero.hasTwoHandedWeapon)
            Strike(turn, EquipmentSlotType.WeaponLeft);
        // A null target is what ends the loop in ExecuteAction after a kill, however many blows
        // are left.
        if (!turn.HasLiveTarget)
            turn.Target = allowTargetReselectionWithinRoundIfKilled ? FindNextTarget(hero, session, instruction) : null;

        // A pass without a blow counts as one, or it would repeat for ever.
        turn.Blows = Math.Max(turn.Blows, blowsBefore + 1);
    }

    /// <summary>
    /// Leaves the count alone when the hand may not strike. The distance is measured for each blow,
    /// because the target can change between the hands.
    /// </summary>
    private void Strike(Turn turn, EquipmentSlotType hand)
    {
        var (hero, session, _) = turn;
        if (turn is not { IsOver: false, Target: { isAlive: true } target }
            || !CanStrikeWith(hero.ItemIn(hand), hero, target.rangeToOtherCombatant(SeatOf(hero, session)!)))
        {
            return;
        }

        var isHit = CombatSystem.HeroAttackEnemy(session, hero, this, target.combatant!, hand);
        turn.Blows++;
        turn.IsOver = isHit ? stopFurtherAttacksIfHits : stopFurtherAttacksIfMisses;
    }

    private void LogAttributes(HeroData hero, CombatSession session, string change) => session.AddCombatLogEntry(
        $"{hero.combatLogNamePossessive}<i> {change} </i>{alteredAttributes.NonZeroGameAttributesToString}");

    /// <summary>
    /// Being a reference type matters: Strike changes the count, and StrikePass and the loop see
    /// it. Deconstruction yields only the three constructor values, so the target must be read from
    /// the turn itself.
    /// </summary>
    private sealed record Turn(HeroData Hero, CombatSession Session, HeroActionInstruction? Instruction)
    {
        public CombatantOrderedParticipant? Target { get; set; }
        public int Blows { get; set; }
        public bool IsOver { get; set; }
        public bool HasLiveTarget => Target is { isAlive: true };
    }
}
