namespace Brindlemark.Game.Model.Combat;

/// <summary>A monster puts effects on friends or foes, without a blow and without a roll.</summary>
public sealed class MOBBestowEffectActionTemplate : MOBActionTemplate
{
    private const int ANY_ROW = 99;

    /// <summary>Stands under the name on its card. May hold %minQuality% and %maxQuality%, as may the next.</summary>
    public string qualityDetails = "";

    /// <summary>Its line on the monster's card.</summary>
    public string descriptionDetails = "";

    /// <summary>Only for these texts, like the next one.</summary>
    public int minQuality;
    public int maxQuality = 100;

    /// <summary>What it brings; all of them, always.</summary>
    public List<EffectBestowingChance> effectsToBestow = [];

    /// <summary>Waits until somebody is hurt as much as the next two say.</summary>
    public bool targetMustBeDamaged;

    /// <summary>Points of health lost at least, where no share is given.</summary>
    public int minDamageAmount = -1;

    /// <summary>The share of health left at most, from 0 to 1.</summary>
    public float minHealthAmount;

    /// <summary>Not on somebody who has one of them already.</summary>
    public bool mustNotHaveAnyOfTheSameEffects;

    /// <summary>Whom it chooses.</summary>
    public MOBBestowEffectTargetSelection targetSelection;

    /// <summary>Everybody on the monster's own side, whatever the selection.</summary>
    public bool targetAllSide;

    /// <summary>Takes that back; it never reaches just a row.</summary>
    public bool targetAllGroup;

    /// <summary>Has no effect.</summary>
    public int maxTargetsToEffect = 1;

    /// <summary>Has no effect.</summary>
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
