/*
 * Decides whether an action may join a hero's plan, and answers with the reason against it or with
 * the empty text. canAddToHeroPlan asks reasonCannotAddToPlan, which looks at the plan first and
 * then leaves the weapon to isAllowedByEquipmentReason; the first rule that fails supplies the
 * text. The belt methods refuse nothing and name no slot or item, so a kind that draws on the belt
 * has to override them.
 */
namespace Brindlemark.Game.Model.Combat;

// Whether the action may join a plan, and what it would draw on.
public partial class HeroAction
{
    public const string INSTANCES_IN_PLAN_LIMIT = "Only {0} actions are allowed in the plan";
    public const string INCOMPATABLE_ACTIONS = "Action not allowed with {0}";
    public const string REASON_WEAPON_REQUIRED = "A weapon must be equipped";
    public const string REASON_NOT_BAREHANDED = "Must be bare-handed";
    public const string REASON_NOT_USING = "Not using the correct weapon";
    public const string REASON_NOT_WITH_WEAPON = "Not possible when using a {0}";
    public const string REASON_NOT_WITH_TWOHANDEDWEAPON = "Not possible with a Two-Handed weapon";
    public const string REASON_REQUIRES_TWOHANDEDWEAPON = "Action requires a Two-Handed weapon";

    public virtual List<ItemInstance> UsedBeltItems(HeroData hero, int limit) => [];

    public virtual bool canAddToHeroPlan(HeroData currentHero, BattlePlan planToWorkWith) =>
        reasonCannotAddToPlan(planToWorkWith, currentHero) == "";

    /// <summary>The empty text when it may join.</summary>
    public virtual string reasonCannotAddToPlan(BattlePlan planToWorkWith, HeroData hero)
    {
        // The count is of entries already in the plan, so with a limit of 2 the second still joins
        // (1 >= 2 is false) and the third is refused.
        if (BrindlemarkUtils.CountHeroActionInstancesInPlan(planToWorkWith, uid) >= maxInstancesPerPlan)
            return string.Format(INSTANCES_IN_PLAN_LIMIT, maxInstancesPerPlan);
        // Reads this action's own list only, so two actions that shut each other out in either
        // order must each name the other.
        if (incompatableActionsInPlan.Find(other => planToWorkWith.BattlePlanContainsActionUID(other.uid)) is { } rival)
            return string.Format(INCOMPATABLE_ACTIONS, rival.heroActionName);
        return isAllowedByEquipmentReason(hero);
    }

    /// <summary>Whether the belt holds what the action needs, beside the slots that earlier entries claim.</summary>
    public virtual bool isViable(HeroData hero, List<EquipmentSlotType> excludedSlotIds) => true;

    public virtual List<EquipmentSlotType> GetViableSlot(HeroData hero, List<EquipmentSlotType> excludedSlotIds) => [];

    public virtual List<EquipmentSlotItem> GetUsedSlotsForHero(
        HeroData hero, List<EquipmentSlotType> excludedSlotIds) => [];

    public virtual bool isAllowedByEquipment(HeroData hero) => isAllowedByEquipmentReason(hero) == "";

    public virtual string isAllowedByEquipmentReason(HeroData hero)
    {
        // Looks at one hand: the right whenever useRightHand is set, even if the left strikes too.
        // An item without a template counts as an empty hand, and an empty hand is settled here,
        // before any of the weapon rules below.
        if ((useRightHand ? RightHandOf(hero) : LeftHandOf(hero))?.itemTemplate is not { } held)
            return allowEmptyHand || requireEmptyHand ? "" : REASON_WEAPON_REQUIRED;
        if (requireEmptyHand)
            return REASON_NOT_BAREHANDED;
        if (requireTwoHandedWeapon && held.slotsRequired != 2)
            return REASON_REQUIRES_TWOHANDEDWEAPON;
        if (forbidTwoHandedWeapon && held.slotsRequired == 2)
            return REASON_NOT_WITH_TWOHANDEDWEAPON;
        if (requiredWeapon.Count > 0 && !requiredWeapon.Contains(held))
            return REASON_NOT_USING;
        return prohibitedWeapons.Contains(held) ? string.Format(REASON_NOT_WITH_WEAPON, held.itemName) : "";
    }

    public virtual string isValidInstruction(HeroActionInstruction containingInstruction) =>
        $"HeroAction {name} did not override isValidInstruction method!";
}
