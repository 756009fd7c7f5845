/*
 * Words the combat log lines and the trace output of a blow. TellEscape and TellDamage build the
 * outcome text, and Tell joins it to the names and the verb. A blow without a verb writes no log
 * line, but its trace still appears.
 */
namespace Brindlemark.Game.Model.Combat;

// What the log says of a blow.
internal sealed partial class BlowResolution
{
    private bool IsTold => !string.IsNullOrEmpty(blow.Verb);

    private void Tell(string outcome, string prefix = "")
    {
        if (!IsTold)
            return;

        // Without an item the name is null, and Replace then simply drops the placeholder.
        var verb = blow.Verb.Replace("%used_item%", blow.Item?.itemName);
        session.AddCombatLogEntry($"{prefix}{striker.combatLogName} {verb} {victim.combatLogName} {outcome}");
    }

    private void TellEscape(string verb)
    {
        var pronouns = target.pronouns;
        // A singular pronoun gives "he evades", a plural one "they evade".
        Tell($"but {Markup.Literal(pronouns.subjectPronoun)} {verb}{(pronouns.isSubjectPronounPlural ? "" : "s")}!");
    }

    private void TellDamage(int damage, bool isCritical, string note)
    {
        var colour = isCritical ? CombatSession.COMBATLOG_CRITICALColor : CombatSession.COMBATLOG_DamageColor;
        // Health is read here, so the damage must have been taken already. Land calls this before
        // the effects fire, so a target that only the effects kill is still shown with its
        // remaining health.
        var outcome = target.isAlive
            ? $" ({victim.currentHealth}/{victim.maxHealth}Hp)"
            : $" and kills {Markup.Literal(target.pronouns.objectPronoun)}!";
        Tell($"for <color={colour}>{damage} damage</color>{note}{outcome}",
            isCritical ? CombatSession.CriticalPrefix : "");
    }

    private string ReductionNote(int absorbed, int resisted)
    {
        // Absorption takes precedence: with 5 absorbed and 3 resisted, only the 5 are told.
        if (absorbed <= 0)
            return resisted > 0 ? $" [Resisted {resisted}]" : "";

        // The item worn where the blow landed gives the name; if there is none, the mob template's
        // armour name is used.
        var armour = WornAt(blow.Location)?.itemName ?? target.mobInstance?.template?.mobArmorName;
        return $" [{armour} absorbed {absorbed}!]";
    }

    private void TraceOpening() => CombatTrace.Write(
        $"<color=#ff4444>CombatSystem(ExecutePhysicalAttackOnEnemy): UID:{striker.uniqueId} {striker.name} "
        + $"is attacking UID: {victim.uniqueId} {victim.name} HP({victim.effectTargetHP})</color>{BonusNote()} "
        + $"targeting:{blow.Location}, resistence:{blow.Resistance}");

    private string BonusNote() => bonus == CombatOpponentTypeBonus.none
        ? $"[No Combat Bonus for '{victim.opponentType}']"
        : "<color=cyan>COMBAT BONUS APPLIES!</color>";
}
