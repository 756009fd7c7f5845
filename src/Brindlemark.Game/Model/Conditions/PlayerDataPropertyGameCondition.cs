namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of the live game.</summary>
public sealed class PlayerDataPropertyGameCondition : GameCondition, IAsksMemberByName
{
    /// <summary>A member of PlayerData, letter for letter: "gold", "heroMaxLevel", "numberOfTrades".</summary>
    public string playerDataProperty = "";

    /// <summary>Whether that is a field or a property.</summary>
    public AttributeType attributeType;
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public MemberQuestion Question =>
        new([typeof(PlayerData)], attributeType, playerDataProperty, comparison, comparisonValue);

    public override bool EvaluateCondition() => ConditionEvaluatorUtility.EvaluateCondition(
        PlayerData.instance, attributeType, playerDataProperty, comparison, comparisonValue);
}
