namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that strikes a round's blows; a plan needs one to be able to fight.</summary>
public partial class HeroAttackAction : HeroAction
{
    private const int FIST_REACH = 1;

    /// <summary>Goes on to somebody else when the target falls before the last blow.</summary>
    public bool allowTargetReselectionWithinRoundIfKilled;

    /// <summary>The same between the right hand's blow and the left's.</summary>
    public bool allowTargetReselectionWithinFlurryIfKilled;

    /// <summary>Multiplies the weapon's damage once, and the hero's own twice.</summary>
    public float attackDamageMultiple = 1;
    public bool guaranteedHit;
    public bool guaranteedCritical;

    /// <summary>Ends the round's blows with the first miss.</summary>
    public bool stopFurtherAttacksIfMisses;

    /// <summary>Ends the round's blows with the first hit.</summary>
    public bool stopFurtherAttacksIfHits;

    /// <summary>The share of the damage that heals the hero: 0.5 is half.</summary>
    public float absorbHealthFromAttackDamagePercent;

    /// <summary>What its damage is weakened by. Only physical damage meets armour; with none, nothing helps.</summary>
    public ResistanceType resistanceType;

    /// <summary>What resisted damage is multiplied by.</summary>
    public float resistedMultiple = 0.5f;

    /// <summary>Rows more than the weapon reaches, or fewer.</summary>
    public int attackRangeModifier;

    /// <summary>What the hero gains or loses until the round ends.</summary>
    public GameAttributes alteredAttributes = new();

    /// <summary>Where its blows land, which decides whose armour counts; without any, mostly on the body.</summary>
    public List<AttackedPositionChance> attackedPositions = [];

    /// <summary>Where a blow lands; drawn anew at every reading.</summary>
    public EquipmentSlotType attackedLocation => attackedPositions.DrawLocation();

    /// <summary>Whether it serves round after round: it needs no rest, no initiative and no target of a kind.</summary>
    public bool isSteady => fallbackActionToTry != "" || (actionCoolDownRounds == 0 && !onlyIfInititativeFirst
        && !onlyIfInititativeSideIsFirst && targetingProfile.targetConditions.Count == 0);

    /// <summary>The reach in rows: that of the shorter weapon, when both hands strike.</summary>
    public int maxAttackRangeForAction(HeroData hero)
    {
        var reach = useRightHand ? ReachOf(RightHandOf(hero)) : FIST_REACH;
        if (useLeftHand && !hero.hasTwoHandedWeapon && LeftHandOf(hero) is { } second)
            reach = Math.Min(reach, ReachOf(second));
        return reach + attackRangeModifier;
    }

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction)
    {
        if (combatSession.MOBSide.liveMemberCount == 0
            || !base.AreActionConditionsMet(hero, combatSession, target, heroInstruction)
            || SeatOf(hero, combatSession) is not { } seat)
            return false;

        var quickest = combatSession.combatants[0];
        if (onlyUseInFirstRound && combatSession.roundCounter > 1)
            return Refuse("is for the first round only");
        if ((onlyIfInititativeFirst && quickest != seat) || (onlyIfInititativeSideIsFirst && !quickest.isHero))
            return Refuse("lacks the initiative");
        return CanStrike(hero, target!.rangeToOtherCombatant(seat)) || Refuse("has no hand that reaches its target");
    }

    public override void Validate()
    {
        base.Validate();
        attackedPositions.Prepare();
    }

    private static int ReachOf(ItemInstance? weapon) => weapon?.itemTemplate?.attackRange ?? FIST_REACH;

    private bool CanStrike(HeroData hero, int distance)
    {
        if (requireTwoHandedWeapon && !(useRightHand && useLeftHand && hero.hasTwoHandedWeapon))
            return false;
        return (useRightHand && CanStrikeWith(RightHandOf(hero), hero, distance))
            || (useLeftHand && CanStrikeWith(LeftHandOf(hero), hero, distance));
    }

    private bool CanStrikeWith(ItemInstance? weapon, HeroData hero, int distance)
    {
        var isAllowed = weapon?.itemTemplate is { } kind
            ? !(forbidTwoHandedWeapon && hero.hasTwoHandedWeapon) && !prohibitedWeapons.Contains(kind)
            : allowEmptyHand && !requireTwoHandedWeapon;
        return isAllowed && ReachOf(weapon) + attackRangeModifier >= distance;
    }
}
