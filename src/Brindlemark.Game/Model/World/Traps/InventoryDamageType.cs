namespace Brindlemark.Game.Model.World;

/// <summary>What an author says becomes of ruined stock; the impact always destroys it.</summary>
public enum InventoryDamageType { Destroyed, QualityDrop, PriceDrop, PriceAndQualityDrop }
