/*
 * Matches the wanted status and the current crafter as one pair; without a crafter only ANY holds.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks what the crafter on the details screen is doing.</summary>
public sealed class CrafterDetailsScreenConditions : GameCondition
{
    public CrafterStatus crafterStatusCheck;

    /// <summary>
    /// Work still under way, isCrafting without isCraftingComplete, matches only ANY.
    /// </summary>
    public override bool EvaluateCondition() => (crafterStatusCheck, CrafterDetails.instance?.currentCrafter)
        is (CrafterStatus.ANY, _)
        or (CrafterStatus.Idle or CrafterStatus.Dead, { isCrafting: false, isCraftingComplete: false })
        or (CrafterStatus.Crafting, { isCrafting: true, isCraftingComplete: true });
}
