namespace Brindlemark.Game.Model.Conditions;

/// <summary>Lists the kinds of items that its flags admit; here a generic container also counts as generic.</summary>
[ContentFolder("missions/item-list-pickers")]
public class GameParameterItemTemplateList : Asset
{
    public bool allowContainers;
    public bool allowGeneric;
    public bool allowNonGeneric;
    public GameParameterValue? maxListSize;

    public virtual List<ItemTemplate> itemTemplateValues => DeriveList(_ => true);

    /// <summary>For authors: writes one list to the log.</summary>
    public void Test() => Picking.ReportSample(itemTemplateValues);

    protected List<ItemTemplate> DeriveList(Predicate<ItemTemplate> admits)
    {
        var result = ItemDatabase.instance.itemTemplates.FindAll(template =>
            ((allowContainers && template.isContainer) || (template.isGeneric ? allowGeneric : allowNonGeneric))
                && admits(template));
        if (result.Count == 0)
            Picking.ReportNothing($"{GetType().Name}(DeriveList)", this);
        return result;
    }
}
