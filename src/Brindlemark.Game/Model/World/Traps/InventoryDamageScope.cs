namespace Brindlemark.Game.Model.World;

/// <summary>Whether a trap counts the stacks it ruins, or takes a percentage of them.</summary>
public enum InventoryDamageScope { FlatSlots, PercentageSlots }
