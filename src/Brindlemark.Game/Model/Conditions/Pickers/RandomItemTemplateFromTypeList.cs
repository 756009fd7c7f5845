namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks among the items of some types within a drawn band of levels.</summary>
public class RandomItemTemplateFromTypeList : GameParameterItemTemplate
{
    /// <summary>Picks among these types; with none, among all.</summary>
    public List<ItemType> itemTypes = [];

    /// <summary>The items' level is between this and the next.</summary>
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;

    public override ItemTemplate? itemTemplateValue => Picking.Draw(DrawLevelledCandidates());

    protected override bool Admits(ItemTemplate template) => Picking.IsOfType(template, itemTypes);

    protected List<ItemTemplate> DrawLevelledCandidates() =>
        candidates.FindAll(LevelWindow.DrawForItems(minLevel, maxLevel).Contains);
}
