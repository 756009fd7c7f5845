namespace Brindlemark.Game.Model.Items;

/// <summary>A further test that an <see cref="ItemSelectionFilter"/> puts to an item.</summary>
public interface IItemSelectionFilterDetails
{
    bool EvaluateCondition(ItemInstance item);
}
