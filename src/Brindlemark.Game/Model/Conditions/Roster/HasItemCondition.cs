/*
 * Takes a snapshot of the filled inventory slots and lets each rule search it, stopping at the
 * first rule that fails.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Holds when the inventory meets every one of its rules.</summary>
public sealed class HasItemCondition : GameCondition
{
    public List<HasItemTemplateRule> hasItemConditions = [];

    /// <summary>
    /// The index is taken before empty slots are filtered out, so with slot 0 empty the stack in
    /// slot 1 keeps ordinal 1.
    /// </summary>
    public static List<InventoryAssessor> CreateShadowInventory() =>
    [
        .. PlayerData.instance.inventory.Index()
            .Where(slot => slot.Item is { quantity: > 0, itemDetails.isEmpty: false })
            .Select(slot => new InventoryAssessor(slot.Item.itemDetails.itemTemplateName, slot.Item.quantity,
                slot.Item.itemDetails.itemQualityInt, slot.Index)),
    ];

    public override bool EvaluateCondition()
    {
        // The rules share this list and take nothing from it, so one stack may satisfy several of
        // them; with no rules the answer is true.
        var shadowInventory = CreateShadowInventory();
        return hasItemConditions.TrueForAll(rule => rule.AssessRule(this, shadowInventory));
    }

    public IEnumerable<string> Validate() => hasItemConditions
        .Where(rule => !ItemDatabase.instance.itemTemplates.Exists(template => template.itemName == rule.templateName))
        .Select(rule =>
            $"Invalid HasItemCondition configuration for rule '{name}'. Template reference is '{rule.templateName}'");
}
