namespace Brindlemark.Game.Model.Effects;

/// <summary>Advances a running job by its magnitude in craft points, or completes it.</summary>
public sealed class RushCraftingGameEffect : GameEffect
{
    /// <summary>Hurries everybody at work, not just the crafter who takes it.</summary>
    public bool applyToAllCrafters;

    /// <summary>Finishes the job, whatever the effect's amount.</summary>
    public bool instantlyComplete;

    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        if (applyToAllCrafters)
        {
            targets.Clear();
            targets.AddRange(PlayerData.instance.crafters.Where(crafter => crafter.isCrafting));
        }
        return base.ExecuteEffect(targets, application);
    }

    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) =>
        PlayerData.instance.crafters.Exists(crafter =>
            (applyToAllCrafters || crafter == holder) && crafter is { isCrafting: true, isCraftingComplete: false })
            ? base.TakingRefusal(holder, dose)
            : new("There is no job to hurry.");

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (holder is CrafterData { isCrafting: true, currentCraftingRequest: { } job } crafter)
            crafter.IncrementCrafting(instantlyComplete ? job.totalCraftPointsNeeded : record.effectMagnitude, 1);
    }

    /// <summary>A craft point is a second of plain work.</summary>
    protected override string DescribeAmount(int magnitude) => BrindlemarkUtils.SecondsToTimeString(magnitude);

    /// <summary>A rush is over when it has fired; it is never held.</summary>
    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
    }
}
