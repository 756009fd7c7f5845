namespace Brindlemark.Game.Model.Items;

/// <summary>The orders of an item list; the numbers are stored in the preferences.</summary>
public enum ChooseItemSortBy
{
    nameASC = 0,
    nameDESC = 1,
    levelASC = 2,
    levelDESC = 3,
    priceASC = 4,
    priceDESC = 5,
    qualityASC = 6,
    qualityDESC = 7,
}
