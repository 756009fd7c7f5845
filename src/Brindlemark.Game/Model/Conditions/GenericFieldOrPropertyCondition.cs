namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of whatever it is given; item filters use it for their details.</summary>
[ContentFolder("missions/member-conditions")]
public sealed class GenericFieldOrPropertyCondition : Asset, IItemSelectionFilterDetails, IAsksMemberByName
{
    /// <summary>The member, letter for letter.</summary>
    public string targetAttribute = "";

    /// <summary>Whether that is a field or a property.</summary>
    public AttributeType attributeType;
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public MemberQuestion Question => new(
        [typeof(ItemInstance), typeof(HeroData), typeof(PlayerData), typeof(CrafterData), typeof(MOBInstance),
            typeof(WorldLocation)],
        attributeType, targetAttribute, comparison, comparisonValue);

    public bool EvaluateCondition(ItemInstance item) => EvaluateCondition((object)item);

    public bool EvaluateCondition(HeroData? heroData) =>
        ConditionEvaluatorUtility.EvaluateCondition(
            heroData, attributeType, targetAttribute, comparison, comparisonValue);

    public bool EvaluateCondition(PlayerData? playerData) =>
        ConditionEvaluatorUtility.EvaluateCondition(
            playerData, attributeType, targetAttribute, comparison, comparisonValue);

    /// <summary>For a crafter, a monster, a location or any other object.</summary>
    public bool EvaluateCondition(object? systemObject) =>
        ConditionEvaluatorUtility.EvaluateCondition(
            systemObject, attributeType, targetAttribute, comparison, comparisonValue);
}
