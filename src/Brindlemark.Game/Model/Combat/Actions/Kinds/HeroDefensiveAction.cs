/*
 * Raises the attributes of the hero who is its target, and takes the same amount back when the
 * round ends. ExecuteAction leaves the guarded hero's id in the acting hero's lastTargetId, and
 * OnEndOfRound finds whom to restore by it alone, so that field must keep its value in between.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that gives up the blow for better attributes until the round ends.</summary>
public sealed class HeroDefensiveAction : HeroAction
{
    /// <summary>What the hero gains until the round ends.</summary>
    public GameAttributes alteredAttributes = new();

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        // A target that is null or no hero gets no raise and no log entry, yet the base method
        // still runs.
        if (target?.heroData is { } guarded && !alteredAttributes.isZero)
        {
            hero.lastTargetId = guarded.uniqueUnitId;
            guarded.BeginRoundBoost(alteredAttributes);
            VerbOf(guarded).LogTo(combatSession);
            CombatTrace.Write($"{guarded.heroName}'s stats increase {alteredAttributes.NonZeroGameAttributesToString}");
        }

        base.ExecuteAction(hero, combatSession, target, actionInstruction);
    }

    public override void OnEndOfRound(HeroData hero, CombatSession combatSession)
    {
        // Does nothing when the id leads to no combatant or to one that is not a hero.
        if (!alteredAttributes.isZero)
            combatSession.GetCombatantById(hero.lastTargetId)?.heroData?.EndRoundBoost(alteredAttributes);
    }

    /// <summary>
    /// One slip can give several texts: a missing targetingProfile is reported by the base and
    /// again by FindMissingBasics.
    /// </summary>
    public override IEnumerable<string> FindFaults() =>
    [
        .. base.FindFaults(),
        .. Faults(
            (allowedTargetingProfiles.Count != 1, $"HeroDefensiveACtion '{name}' has allowed profiles >1"),
            (offersAnotherDefault,
                $"HeroDefensiveACtion '{name}' has default profile not equal to the allowed profile entry"),
            (offersAnotherTarget,
                $"HeroDefensiveACtion '{name}' allowed targeting profile entry #1 is not SELF TARGETING"),
            (alteredAttributes.isZero, $"Altered Attribute values have not been supplied for '{name}'")),
        .. FindMissingBasics(),
    ];
}
