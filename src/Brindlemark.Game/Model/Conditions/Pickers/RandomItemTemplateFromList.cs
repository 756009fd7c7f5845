namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks among listed items; a single one is picked whatever its level.</summary>
public sealed class RandomItemTemplateFromList : GameParameterItemTemplate
{
    public List<ItemTemplate> possibleTemplates = [];
    public bool ignoreLevelLimis;
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;

    public override ItemTemplate? itemTemplateValue => possibleTemplates.Count <= 1 ? possibleTemplates.FirstOrDefault()
        : ignoreLevelLimis ? Picking.Draw(possibleTemplates)
        : Picking.Draw(possibleTemplates.FindAll(LevelWindow.DrawForItems(minLevel, maxLevel).Contains));
}
