using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Holds while the expedition being set up shows certain warnings and asks for certain items.</summary>
public sealed class BeginExpeditionCondition : GameCondition
{
    /// <summary>Names of warnings, as the set-up screen's icons have them.</summary>
    public List<string> locationWarningName = [];

    /// <summary>What the place asks a party to wear.</summary>
    public List<ItemTemplate> itemsRequired = [];

    public override bool EvaluateCondition() => Traced(
        locationWarningName.TrueForAll(IsWarnedOf)
        && itemsRequired.TrueForAll(IsAskedFor));

    private static bool IsAskedFor(ItemTemplate item) =>
        BeginExpeditionPanel.instance?.worldLocation?.requireEquipment.Exists(rule => rule.requiredEquipment == item)
        ?? false;

    private static bool IsWarnedOf(string warning) =>
        BeginExpeditionPanel.instance?.warningDisplays.Exists(sign => sign.IsActive && sign.Name == warning) ?? false;
}
