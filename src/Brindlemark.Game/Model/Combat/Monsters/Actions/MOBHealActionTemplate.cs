namespace Brindlemark.Game.Model.Combat;

/// <summary>A monster mends itself or one of its side.</summary>
public sealed class MOBHealActionTemplate : MOBActionTemplate
{
    public int minHealAmount = 1;
    public int maxHealAmount = 1;
    public int minDamageAmount = -1;
    public float minHealthAmount;   // a share of 0 to 1; when given, it decides in place of the damage
    public MOBHealActionTargetSelection targetSelection;
    public bool healAllSideMOBs;
    public bool healAllGroupMOBs;
    public int maxMOBsToHeal = 1;
    public bool enforceSameHealForMultipleTargets;

    public override string quickViewQuality => $"Heal: {Span(minHealAmount, maxHealAmount)} HP";
    public override string quickViewLineItemDescription =>
        LineWithDetail($"Heal: {Span(minHealAmount, maxHealAmount)}");

    public CombatantOrderedParticipant? SelectedTargetForAction(CombatantOrderedParticipant actor) =>
        targetSelection switch
        {
            MOBHealActionTargetSelection.HealSelf => actor,
            MOBHealActionTargetSelection.MostDamagedInGroup => actor.combatGroup?.mostDamaged,
            MOBHealActionTargetSelection.MostDamagedInSide => actor.combatSide?.mostDamagedMember,
            _ => null,
        };

    public override bool isActionPossible(CombatSession combatSession, CombatantOrderedParticipant actor) =>
        SelectedTargetForAction(actor) is { } target && IsHurtEnough(target, minHealthAmount, minDamageAmount);

    public override void ExecuteAction(
        CombatSession combatSession, CombatantOrderedParticipant attacker, MOBActionInstance mobActionInstance)
    {
        if (SelectedTargetForAction(attacker) is not { combatant: { } patient } target)
            return;

        var before = patient.currentHealth;
        patient.HealUnit(combatSession, attacker.combatant, "", "", Chance.Range(minHealAmount, maxHealAmount + 1));
        Narrate(attacker, target).Amount(patient.currentHealth - before).Health(patient).LogTo(combatSession);
    }
}
