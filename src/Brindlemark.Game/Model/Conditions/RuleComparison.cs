namespace Brindlemark.Game.Model.Conditions;

/// <summary>How a live value, on the left, is compared with an authored one.</summary>
public enum RuleComparison { Equal, LessThan, LessThanOrEqualTo, GreaterThan, GreaterThanOrEqualTo, NotEqualTo }
