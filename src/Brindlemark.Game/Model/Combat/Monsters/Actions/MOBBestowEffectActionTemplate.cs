namespace Brindlemark.Game.Model.Combat;

/// <summary>A monster puts effects on friends or foes, without a blow and without a roll.</summary>
public sealed class MOBBestowEffectActionTemplate : MOBActionTemplate
{
    private const int ANY_ROW = 99;

    public string qualityDetails = "";       // may hold %minQuality% and %maxQuality%, as may the next
    public string descriptionDetails = "";
    public int minQuality;
    public int maxQuality = 100;
    public List<EffectBestowingChance> effectsToBestow = [];
    public bool targetMustBeDamaged;
    public int minDamageAmount = -1;
    public float minHealthAmount;
    public bool mustNotHaveAnyOfTheSameEffects;
    public MOBBestowEffectTargetSelection targetSelection;
    public bool targetAllSide;
    public bool targetAllGroup;
    public int maxTargetsToEffect = 1;
    public bool enforceSameQualityForMultipleTargets;

    public override string quickViewQuality => WithQualities(qualityDetails);
    public override string quickViewLineItemDescription => WithQualities(descriptionDetails + CHANCE_PLACEHOLDER);

    /// <summary>Whether the selection is one of those that can choose anybody.</summary>
    internal bool canChoose => IsWholeSide || targetSelection
        is <= MOBBestowEffectTargetSelection.Ally_MostDamagedInSide
        or (>= MOBBestowEffectTargetSelection.RandomEnemyInSide
            and <= MOBBestowEffectTargetSelection.RandomEnemyInBack);

    private bool IsWholeSide => targetAllSide && !targetAllGroup;

    public List<CombatantOrderedParticipant> SelectedTargetsForAction(CombatantOrderedParticipant actor)
    {
        var chosen = targetSelection switch
        {
            MOBBestowEffectTargetSelection.Self => actor,
            MOBBestowEffectTargetSelection.Ally_MostDamagedInGroup => actor.combatGroup?.mostDamaged,
            MOBBestowEffectTargetSelection.Ally_MostDamagedInSide => actor.combatSide?.mostDamagedMember,
            MOBBestowEffectTargetSelection.RandomEnemyInSide => actor.otherSide?.randomMember(1, ANY_ROW),
            MOBBestowEffectTargetSelection.RandomEnemyInFront => actor.otherSide?.closestGroup(1)?.randomMember,
            MOBBestowEffectTargetSelection.RandomEnemyInBack => actor.otherSide?.farthestGroup(ANY_ROW)?.randomMember,
            _ => null,
        };
        if (IsWholeSide)
            return actor.combatSide?.liveMembers ?? [];
        return chosen is null ? [] : [chosen];
    }

    public override bool isActionPossible(CombatSession combatSession, CombatantOrderedParticipant actor)
    {
        if (SelectedTargetsForAction(actor) is not [var first, ..] targets)
            return false;

        foreach (var effect in effectsToBestow.Select(entry => entry.gameEffect))
        {
            if (targets.Exists(target => effect.IsProhibitedOn(target.combatant!, effect.receivingEffectCollection))
                || (mustNotHaveAnyOfTheSameEffects && first.HasActiveGameEffectByUID(effect.uid)))
            {
                return false;
            }
        }

        return !targetMustBeDamaged || targets.Exists(target => IsHurtEnough(target, minHealthAmount, minDamageAmount));
    }

    public override void ExecuteAction(
        CombatSession combatSession, CombatantOrderedParticipant attacker, MOBActionInstance mobActionInstance)
    {
        if (SelectedTargetsForAction(attacker) is not [var first, ..] targets)
            return;

        Narrate(attacker, first).LogTo(combatSession);
        foreach (var target in targets)
        {
            foreach (var effect in effectsToBestow.Select(entry => entry.gameEffect))
            {
                effect.ExecuteEffect(
                    combatSession, [target.combatant!], attacker.combatant, null, effect.receivingEffectCollection);
            }
        }
    }

    public override void Validate() => effectsToBestow.RemoveAll(entry => entry.gameEffect is null);

    private string WithQualities(string text) =>
        Tidy(text.Replace("%minQuality%", $"{minQuality}").Replace("%maxQuality%", $"{maxQuality}"));
}
