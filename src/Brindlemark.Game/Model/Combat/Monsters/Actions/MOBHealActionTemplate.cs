namespace Brindlemark.Game.Model.Combat;

/// <summary>A monster mends itself or one of its side.</summary>
public sealed class MOBHealActionTemplate : MOBActionTemplate
{
    public int minHealAmount = 1;
    public int maxHealAmount = 1;

    /// <summary>Waits until the target has lost so many points of health, where no share is given.</summary>
    public int minDamageAmount = -1;

    /// <summary>Waits until the target has at most this share of health left, from 0 to 1.</summary>
    public float minHealthAmount;
    public MOBHealActionTargetSelection targetSelection;

    /// <summary>Has no effect.</summary>
    public bool healAllSideMOBs;

    /// <summary>Has no effect.</summary>
    public bool healAllGroupMOBs;

    /// <summary>Has no effect.</summary>
    public int maxMOBsToHeal = 1;

    /// <summary>Has no effect.</summary>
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
