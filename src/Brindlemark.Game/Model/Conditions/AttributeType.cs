namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a member that content names is a field or a property.</summary>
public enum AttributeType { Field, Property }
