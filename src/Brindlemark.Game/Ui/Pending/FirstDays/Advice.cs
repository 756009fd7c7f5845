namespace Brindlemark.Game.Ui.Pending;

/// <summary>What the keeper suggests, and the name of the control to press for it; empty for none.</summary>
public sealed record Advice(string Words, string Control = "");
