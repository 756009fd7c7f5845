namespace Brindlemark.Game.Model.Crafting;

/// <summary>Notes that a skill has already split one ingredient of a derived recipe.</summary>
public sealed record AppliedIngredientSkill(string skillUID, string ingredientUID);
