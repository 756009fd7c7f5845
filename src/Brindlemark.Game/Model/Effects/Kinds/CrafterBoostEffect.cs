/*
 * Boosts a crafter's work in two ways, depending on the action. An efficiency boost makes the
 * crafter recalculate when the effect fires and again when it wears off. Efficiency, price and
 * quality boosts also add the held record's magnitude to a crafting request, which remembers the
 * ids of the records it has counted.
 */
namespace Brindlemark.Game.Model.Effects;

/// <summary>Raises a crafter's efficiency, or the price or quality of the work, while it is held.</summary>
public sealed class CrafterBoostEffect : GameEffect
{
    /// <summary>Has no effect.</summary>
    public QualityProfile? effectQualityProfile;

    /// <summary>What it raises, by the effect's amount.</summary>
    public CrafterBoostAction crafterBoostAction;

    /// <summary>Has no effect.</summary>
    public VariableQualityProfile? createItemProfileOverride;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record) =>
        UpdateEfficiency(holder);

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
        // The record goes first, so that the recalculation runs on a holder that no longer has it.
        holder.RemoveEffect(record.uniqueEffectId);
        UpdateEfficiency(holder);
    }

    /// <summary>Adds the boost to the request, once however often the request is evaluated.</summary>
    public override void ApplyToCraftingRequest(CraftingRequest request, ActiveEffect record)
    {
        // A record with magnitude 10 adds 10 on the first evaluation and nothing on the second.
        // Two records of the same effect have their own ids, so both count.
        if (request.activeEffectsApplied.Contains(record.uniqueEffectId))
            return;
        switch (crafterBoostAction)
        {
            case CrafterBoostAction.BoostEfficiency:
                request.crafterEffectsCraftingTimeReductionBoostFactor += record.effectMagnitude;
                break;
            case CrafterBoostAction.BoostItemPrice:
                request.crafterEffectsItemPriceBoostFactor += record.effectMagnitude;
                break;
            case CrafterBoostAction.BoostItemQuality:
                request.crafterEffectsQualityBoostFactor += record.effectMagnitude;
                break;
            // Catches every action without a case above except OverrideQualityProfile, which
            // passes through silently and adds nothing. Either way the id is stored below, so the
            // error is logged once per request and record.
            case not CrafterBoostAction.OverrideQualityProfile:
                Log.Error("Unknown CrafterBoostEffect Action!");
                break;
        }
        request.activeEffectsApplied.Add(record.uniqueEffectId);
    }

    public QualityProfile? GetProfileForItem(string itemTemplateUID, int quality) =>
        createItemProfileOverride?.SelectProfile(itemTemplateUID, quality);

    private void UpdateEfficiency(IGameEffectTarget holder)
    {
        if (crafterBoostAction == CrafterBoostAction.BoostEfficiency && holder is CrafterData crafter)
            crafter.CalculateEfficiency();
    }
}
