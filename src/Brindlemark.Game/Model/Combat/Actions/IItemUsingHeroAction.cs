namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that spends what hangs on the belt.</summary>
public interface IItemUsingHeroAction
{
    /// <summary>The first is used first.</summary>
    List<ItemTemplate> usableItemTemplates { get; }
}
