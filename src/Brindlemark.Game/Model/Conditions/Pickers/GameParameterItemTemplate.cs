namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks a kind of item by chance, anew at every reading.</summary>
[ContentFolder("missions/item-pickers")]
public class GameParameterItemTemplate : Asset
{
    /// <summary>Picks among containers, too.</summary>
    public bool allowContainers;

    /// <summary>Picks among what stacks, too; containers do not count as that.</summary>
    public bool allowGeneric;

    /// <summary>Picks among single pieces, too.</summary>
    public bool allowNonGeneric;

    private List<ItemTemplate>? optimized;

    public virtual ItemTemplate? itemTemplateValue =>
        Picking.Draw(candidates.FindAll(new LevelWindow(1, ItemDatabase.maxItemLevel).Contains));

    /// <summary>The templates that the picker's fixed settings admit; found once in a run.</summary>
    protected List<ItemTemplate> candidates => optimized ??= OptimizeList();

    /// <summary>For authors: writes a hundred picks to the log.</summary>
    public void Test() => Picking.ReportSample(Enumerable.Range(0, 100).Select(_ => itemTemplateValue));

    protected virtual bool Admits(ItemTemplate template) => true;

    private List<ItemTemplate> OptimizeList()
    {
        List<string> uids =
        [
            .. allowContainers ? ItemDatabase.containerTemplateUIDs : [],
            .. allowGeneric ? ItemDatabase.genericTemplateUIDs : [],
            .. allowNonGeneric ? ItemDatabase.nonGenericTemplateUIDs : [],
        ];
        var admitted = uids.Select(ItemDatabase.GetTemplateByUID).OfType<ItemTemplate>().Where(Admits).ToList();
        if (admitted.Count == 0)
            Picking.ReportNothing($"{GetType().Name}(OptimizeList)", this);
        return admitted;
    }
}
