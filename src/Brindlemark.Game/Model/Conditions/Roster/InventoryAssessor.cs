namespace Brindlemark.Game.Model.Conditions;

/// <summary>What a rule about the inventory needs to know of one stack.</summary>
public sealed record InventoryAssessor(string templateName, int quantity, int quality, int inventoryOrdinal);
