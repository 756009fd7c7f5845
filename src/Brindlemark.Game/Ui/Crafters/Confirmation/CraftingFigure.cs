namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One figure of a job, such as "Time: 30s", and the coloured notes of the boosts that went into it.</summary>
public readonly record struct CraftingFigure(string Text, string Boosts = "");
