namespace Brindlemark.Game.Model.Conditions;

/// <summary>A detail of an item filter that counts an item's effects; one that is carried twice counts twice.</summary>
[ContentFolder("missions/item-effect-conditions")]
public sealed class ItemInstanceHasEffectCondition : Asset, IItemSelectionFilterDetails
{
    public List<GameEffect> effectFilter = [];
    public EffectCheckLogic checkType;

    public bool EvaluateCondition(ItemInstance item)
    {
        ActiveEffect[] carried =
            [.. item.activeEffects, .. item.attackEffects, .. item.consumeEffects, .. item.equipEffects];
        var count = effectFilter.Sum(wanted => carried.Count(effect => effect.gameEffectUID == wanted.uid));
        return checkType switch
        {
            EffectCheckLogic.HasOnlyOneOf => count == 1,
            EffectCheckLogic.HasNoneOf => count == 0,
            EffectCheckLogic.HasAllOf => count == effectFilter.Count,
            _ => false,
        };
    }
}
