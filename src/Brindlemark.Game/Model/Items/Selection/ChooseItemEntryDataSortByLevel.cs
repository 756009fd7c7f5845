namespace Brindlemark.Game.Model.Items;

/// <summary>Orders choice rows by level, lowest first.</summary>
public sealed class ChooseItemEntryDataSortByLevel : IComparer<ChooseItemEntryData>
{
    public int Compare(ChooseItemEntryData? x, ChooseItemEntryData? y) => Nullable.Compare(x?.level, y?.level);
}
