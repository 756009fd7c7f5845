namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks among listed items; a single one is picked whatever its level.</summary>
public sealed class RandomItemTemplateFromList : GameParameterItemTemplate
{
    public List<ItemTemplate> possibleTemplates = [];

    /// <summary>Picks among all of them, whatever their level.</summary>
    public bool ignoreLevelLimis;

    /// <summary>The items' level is between this and the next.</summary>
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;

    public override ItemTemplate? itemTemplateValue => possibleTemplates.Count <= 1 ? possibleTemplates.FirstOrDefault()
        : ignoreLevelLimis ? Picking.Draw(possibleTemplates)
        : Picking.Draw(possibleTemplates.FindAll(LevelWindow.DrawForItems(minLevel, maxLevel).Contains));
}
