namespace Brindlemark.Game.Model.Crafting;

/// <summary>A stack in the inventory that could serve as an ingredient.</summary>
public readonly record struct InventoryIngredientItemReference(int inventoryOrdinal, int quality);
