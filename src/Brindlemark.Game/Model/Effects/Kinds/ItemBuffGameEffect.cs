namespace Brindlemark.Game.Model.Effects;

/// <summary>The effect of a consumable that puts another effect on an item of the player's choice.</summary>
public sealed partial class ItemBuffGameEffect : GameEffect
{
    /// <summary>Stands in the list when nothing fits.</summary>
    public string noItemsAvailableMessage = "No items available";

    /// <summary>Has no effect.</summary>
    public bool showConsumptionImmediately;

    /// <summary>What the chosen item gets, for as long as this effect says.</summary>
    public GameEffect gameEffectToDeploy = null!;

    /// <summary>Which items may be chosen.</summary>
    public ItemSelectionFilter targetItemFilter = null!;

    /// <summary>Heads the list to choose from.</summary>
    public string ItemSelectionHeading = "Apply To Weapon";

    /// <summary>
    /// For callers that aim at exactly one item themselves; consuming goes through the player's choice.
    /// </summary>
    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        Log.Error("ItemBuffGameEffect - Should never call Execute Effect! Will be a TARGETTED CALL - right???");
        if (targets is not [var target])
            return null;
        if (target is not ItemInstance item)
        {
            ReportWrongHolder(target, "a ItemInstance");
            return null;
        }
        if (item.UnitContainsProhibitedStackingClass(receivingEffectCollection, gameEffectToDeploy.stackingClass))
            return null;
        return gameEffectToDeploy.ExecuteEffect(
            targets, application with { Collection = receivingEffectCollection, IsAnnouncementSuppressed = true });
    }

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record) =>
        ReportBeingHeld(nameof(CustomEffectLogic));

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => ReportBeingHeld(nameof(CustomEffectWearsOffLogic));

    public override string Validate()
    {
        if (base.Validate() is { Length: > 0 } fault)
            return fault;
        return receivingEffectCollection switch
        {
            ActiveEffectType.ConsumeEffect =>
                $"GameEffect '{name}' is misconfigured because ongoingEffectCollection is CONSUME EFFECT",
            ActiveEffectType.None when gameEffectToDeploy is { duration: > 0 } =>
                $"GameEffect '{name}' is misconfigured because duration>0 but ongoingEffectCollection is NONE",
            _ => "",
        };
    }

    private void ReportBeingHeld(string step) => Log.Error(
        $"{step}: OH DEAR! ItemBufGameEffect '{effectName}' has been deployed as an active effect which is inforrect!");
}
