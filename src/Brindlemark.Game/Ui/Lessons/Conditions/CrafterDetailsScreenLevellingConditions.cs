using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks whether the crafter on the details screen has a level to claim.</summary>
public sealed class CrafterDetailsScreenLevellingConditions : GameCondition
{
    public CrafterLevellingStatus crafterStatusCheck;

    public override bool EvaluateCondition() => (crafterStatusCheck, CrafterDetails.instance?.currentCrafter)
        is (CrafterLevellingStatus.ANY, _)
        or (CrafterLevellingStatus.HasLevelled, { hasLevelledUp: true })
        or (CrafterLevellingStatus.HasNotLevelled, { hasLevelledUp: false });
}
