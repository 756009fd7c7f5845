namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of the live game.</summary>
public sealed class PlayerDataPropertyGameCondition : GameCondition, IAsksMemberByName
{
    public string playerDataProperty = "";
    public AttributeType attributeType;
    public RuleComparison comparison;
    public string comparisonValue = "";

    public MemberQuestion Question =>
        new([typeof(PlayerData)], attributeType, playerDataProperty, comparison, comparisonValue);

    public override bool EvaluateCondition() => ConditionEvaluatorUtility.EvaluateCondition(
        PlayerData.instance, attributeType, playerDataProperty, comparison, comparisonValue);
}
