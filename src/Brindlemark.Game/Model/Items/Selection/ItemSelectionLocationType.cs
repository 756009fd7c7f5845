namespace Brindlemark.Game.Model.Items;

/// <summary>Where a picked item is kept.</summary>
public enum ItemSelectionLocationType
{
    Inventory = 0,
    Equipment = 1,
}
