namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks among the items of some types within a drawn band of levels.</summary>
public class RandomItemTemplateFromTypeList : GameParameterItemTemplate
{
    public List<ItemType> itemTypes = [];
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;

    public override ItemTemplate? itemTemplateValue => Picking.Draw(DrawLevelledCandidates());

    protected override bool Admits(ItemTemplate template) => Picking.IsOfType(template, itemTypes);

    protected List<ItemTemplate> DrawLevelledCandidates() =>
        candidates.FindAll(LevelWindow.DrawForItems(minLevel, maxLevel).Contains);
}
