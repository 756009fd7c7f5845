namespace Brindlemark.Game.Model.World;

/// <summary>Whether a party wears what a place asks for, and what it is told if not.</summary>
public sealed record RequirementCheck(LocationEquipmentRequirement Rule, bool IsMet, string FailureMessage)
{
    /// <summary>Where everybody needs the item, the message names the last hero who lacks it.</summary>
    public static RequirementCheck Of(LocationEquipmentRequirement rule, List<HeroData> party, HeroData? leader)
    {
        var item = rule.requiredEquipment;
        var lacking = party.FindAll(hero => !EquippingUtils.IsItemEquippedByTemplateUID(hero, item?.uid ?? ""));
        var equipped = party.Count - lacking.Count;
        var blamed = rule.everyHeroMustHave ? lacking.LastOrDefault() ?? leader : leader;
        var message = rule.missingEquipmentMessage
            .Replace("%itemname%", item?.name)
            .Replace("%quantity_equipped%", $"{equipped}")
            .Replace("%target%", Markup.Literal(blamed?.name ?? ""));
        var isMet = rule.everyHeroMustHave ? lacking.Count == 0 : equipped >= rule.minCountOfItemsInParty;
        return new(rule, isMet, message);
    }
}
