/*
 * Checks the values written for an action and logs what is wrong with them. Validate first
 * replaces an unusable plan limit, then logs each text from FindFaults, which subclasses override
 * to add their own checks to the base's. They build these with Faults, which keeps the texts whose
 * condition holds, and can share FindMissingBasics and FindChoreFaults.
 */
namespace Brindlemark.Game.Model.Combat;

// The mistakes that an author can make in an action.
public partial class HeroAction
{
    /// <summary>Runs once at start-up. A faulty action is reported and used all the same.</summary>
    public virtual void Validate()
    {
        // A limit of 0 would bar the action from each plan, since a count of 0 already satisfies 0
        // >= 0 in reasonCannotAddToPlan.
        if (maxInstancesPerPlan <= 0)
            maxInstancesPerPlan = NO_INSTANCE_LIMIT;
        foreach (var fault in FindFaults())
            Log.Error(fault);
    }

    public virtual IEnumerable<string> FindFaults() => Faults(
        (targetingProfile is null, $"HeroAction {name} does not have a default targetingProfile value!"),
        (allowedTargetingProfiles.Count == 0, $"HeroAction {name} does not have any allowed targetingProfile values!"));

    /// <summary>
    /// Conditions and texts are arguments, so they are all worked out before the filter runs. An
    /// earlier null check therefore shields no later entry: each condition must bear a null by
    /// itself, as the pattern on selfTargeting does.
    /// </summary>
    protected static IEnumerable<string> Faults(params (bool IsPresent, string Text)[] faults) =>
        faults.Where(fault => fault.IsPresent).Select(fault => fault.Text);

    /// <summary>
    /// The verb starts as "swings", so its check catches only a verb that was set to the empty
    /// text.
    /// </summary>
    protected IEnumerable<string> FindMissingBasics() => Faults(
        (actionVerb == "", $"No action verb specified for for '{name}'"),
        (heroActionName == "", $"No Hero Action Name specified for for '{name}'"),
        (actionDescription == "", $"No action description specified for for '{name}'"),
        (actionPointCost <= 0, $"No action point cost specified for for '{name}'"),
        (targetingProfile is null, $"No targeting profile specified for for '{name}'"));

    /// <summary>For the kinds that work with the hero's own things outside the rounds.</summary>
    protected IEnumerable<string> FindChoreFaults(bool isAfterFight)
    {
        var kind = GetType().Name;
        return Faults(
            (allowedTargetingProfiles.Count != 1, $"{kind} does not have just 1 allowed targeting Profile"),
            (offersAnotherTarget, $"{kind} allowed targeting profile entry #1 is not SELF TARGETING"),
            (targetingProfile is null, $"{kind} has no default targeting profile"),
            (targetingProfile is { selfTargeting: false }, $"{kind} default targeting profile is not SELF TARGETING"),
            (isAfterFight && !isFinalizeOnlyAction, $"{kind} is not marked as a FINALIZE ONLY action"),
            (isAfterFight && isPreCombatAction, $"{kind} is wrongly configured as a PRE-COMBAT action"),
            (!isAfterFight && isFinalizeOnlyAction, $"{kind} is wrongly configured as a POST-COMBAT action"));
    }

    /// <summary>
    /// False for an empty list, as the pattern needs a first entry; the callers report that case by
    /// their check that the count is 1.
    /// </summary>
    protected bool offersAnotherTarget => allowedTargetingProfiles is [{ selfTargeting: false }, ..];

    protected bool offersAnotherDefault => allowedTargetingProfiles is [var first, ..] && first != targetingProfile;
}
