namespace Brindlemark.Game.Model.Items;

/// <summary>Orders choice rows by name, from A to Z.</summary>
public sealed class ChooseItemEntryDataSortByName : IComparer<ChooseItemEntryData>
{
    public int Compare(ChooseItemEntryData? x, ChooseItemEntryData? y) =>
        string.Compare(x?.itemName, y?.itemName, StringComparison.CurrentCulture);
}
