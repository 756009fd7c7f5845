namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a hero's member that content names is a field or a property.</summary>
public enum HeroDataPropertyType { Field, Property }
