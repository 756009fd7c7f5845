namespace Brindlemark.Game.Model.Combat;

/// <summary>A monster's blow. It stays with the hero it chose first, and may spread from there.</summary>
public sealed class MOBAttackActionTemplate : MOBActionTemplate
{
    /// <summary>What its damage is weakened by. Only physical damage meets armour; with none, nothing helps.</summary>
    public ResistanceType resistance;

    /// <summary>What resisted damage is multiplied by.</summary>
    public float resistenceDamageModifier = 0.5f;
    public int minDamage = 1;
    public int maxDamage = 1;

    /// <summary>With this and the next one off, it always lands; one alone changes nothing.</summary>
    public bool canBeDefended = true;
    public bool canBeEvaded = true;

    /// <summary>Draws the damage once for all that it strikes.</summary>
    public bool enforceSameDamageForMultipleTargets;

    /// <summary>Added to the monster's own, like the next two.</summary>
    public float accuracy;
    public float criticalChance;
    public float criticalDamage;

    /// <summary>The share of the damage that heals the monster, from 0 to 1.</summary>
    public float percentageDamageToAbsorbAsHealth;

    /// <summary>
    /// What it may do besides damage. One draw serves all, so a rare effect never comes without the common ones.
    /// </summary>
    public List<MOBAttackEffectChance> effectsToApplyToTargets = [];

    /// <summary>Where it lands, which decides whose armour counts.</summary>
    public List<AttackedPositionChance> attackedPositions = [];

    public override string quickViewQuality => $"Damage: {Span(minDamage, maxDamage)}";
    public override string quickViewLineItemDescription => LineWithDetail(quickViewQuality);

    public override List<LocationWarning> locationWarnings =>
        [.. effectsToApplyToTargets.SelectMany(entry => entry.gameEffect.locationWarnings)];

    public EquipmentSlotType attackedLocation => attackedPositions.DrawLocation();

    public override void ExecuteAction(
        CombatSession combatSession, CombatantOrderedParticipant attacker, MOBActionInstance mobActionInstance)
    {
        var effectDraw = Chance.Range(0, 100);
        if (attacker.mobInstance is not { } monster)
        {
            Log.Error("MOBAttackActiontemplate(ExecuteAction): Error - found no mobInstance for attacker:"
                + attacker.uniqueId);
            return;
        }

        var effects = EffectsFor(monster, effectDraw);
        if (ChooseTarget(combatSession, attacker, mobActionInstance) is not { } chosen)
            return;

        var targets = CombatSystem.ObtainTargetList(combatSession, attacker, chosen, extentProfile);
        int? sameDamage = enforceSameDamageForMultipleTargets && targets.Count > 1
            ? Chance.Range(minDamage, maxDamage + 1)
            : null;
        var blow = BlowOf(monster, isTargetHelpless: !chosen.isMobile) with
        {
            MinDamage = sameDamage ?? minDamage, MaxDamage = sameDamage ?? maxDamage, Effects = effects,
        };
        foreach (var target in targets)
        {
            if (CombatSystem.debugCombat)
                combatSession.AddCombatLogEntry(Figures(monster, blow));
            CombatSystem.ExecutePhysicalAttackOnEnemy(
                combatSession, attacker, target, blow with { Location = attackedLocation });
        }
    }

    public override void Validate()
    {
        effectsToApplyToTargets.RemoveAll(entry => entry.gameEffect is null);
        if (attackedPositions.Count == 0)
            Log.Error($"MOBAttackActionTemplate '{name}' has not attacked positions!");
        attackedPositions.Prepare();
    }

    // One draw serves all entries, so a rare effect never comes without the common ones.
    private List<ActiveEffect> EffectsFor(MOBInstance monster, int draw)
    {
        List<ActiveEffect> effects = [];
        foreach (var entry in effectsToApplyToTargets)
        {
            if (entry.percentChanceOfEffect >= draw)
                effects.Add(entry.gameEffect.CreateActiveEffectFromUnit(monster));
            else
                CombatTrace.Write($"*** MOB ACTION TEMPLATE '{name}' Chance={entry.percentChanceOfEffect} "
                    + $"SO WILL NOT apply effect '{entry.gameEffect.effectName}'");
        }

        if (effects is [var first, ..])
            CombatTrace.Write($"*** MOB ACTION TEMPLATE '{name}' is executing with effects! "
                + $"#0 is '{first.gameEffectName}'");
        return effects;
    }

    private CombatantOrderedParticipant? ChooseTarget(
        CombatSession session, CombatantOrderedParticipant attacker, MOBActionInstance state)
    {
        if (session.GetCombatantById(state.lastTargetId) is { } remembered)
            attacker.lastTargetId = remembered.uniqueId;
        var target = targetingProfile?.ObtainTarget(session, attacker, null, -1);
        state.lastTargetId = target?.uniqueId ?? "";
        return target;
    }

    private Blow BlowOf(MOBInstance monster, bool isTargetHelpless) => new()
    {
        Description = $"{monster.MOBTemplateName}_{name}",
        Verb = actionVerb,
        Accuracy = monster.accuracy + accuracy,
        CriticalChance = monster.criticalChance + criticalChance,
        CriticalDamage = monster.criticalDamage + criticalDamage,
        ResistedDamageModifier = resistenceDamageModifier,
        LifeSteal = percentageDamageToAbsorbAsHealth,
        Resistance = resistance,
        IsGuaranteedHit = isTargetHelpless || (!canBeDefended && !canBeEvaded),
        IsGuaranteedCritical = isTargetHelpless || criticalChance >= 100,
    };

    private string Figures(MOBInstance monster, Blow blow) =>
        $"<b><color=red>MOB '{monster.combatLogName}' attacking with {displayName} =>Accuracy:{blow.Accuracy}, "
        + $"Damage:{blow.MinDamage}-{blow.MaxDamage}, Crit%:{blow.CriticalChance}, CritDam:{blow.CriticalDamage} "
        + "</color></b>";
}
