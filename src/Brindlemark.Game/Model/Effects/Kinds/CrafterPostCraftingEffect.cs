namespace Brindlemark.Game.Model.Effects;

/// <summary>Raises one attribute of each single piece that its holder completes.</summary>
public sealed class CrafterPostCraftingEffect : GameEffect
{
    /// <summary>
    /// The attribute that rises by the effect's amount, such as "bonusLuck"; while it is empty, one is drawn as the
    /// next three say.
    /// </summary>
    public string attributeToBoost = "";

    /// <summary>Draws among those that the piece has.</summary>
    public bool randomAttributeNotAlreadyZero;

    /// <summary>Draws among all attributes.</summary>
    public bool randomAttribute;

    /// <summary>Draws among those that begin with "bonus".</summary>
    public bool randomBonusAttribute;

    /// <summary>Also raises goods that stack.</summary>
    public bool allowGenericItems;

    /// <summary>Raises only what can be worn.</summary>
    public bool restrictToEquippable;

    /// <summary>Who makes nothing that could be raised would hold it in vain.</summary>
    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) => RefuseWhen(
        holder is CrafterData crafter && !crafter.crafterTemplate.craftableItems.Exists(CanRaise),
        holder, combatLogResistedMessage) ?? base.TakingRefusal(holder, dose);

    /// <summary>Nothing happens until a piece is completed.</summary>
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => holder.RemoveEffect(record.uniqueEffectId);

    /// <summary>A piece that cannot be raised does not use the effect up.</summary>
    public override void OnCraftingCompleted(
        CrafterData crafter, ItemInstance createdItem, CraftingRequest request, ActiveEffect record)
    {
        if (createdItem.itemTemplate is not { } kind || !CanRaise(kind))
            return;
        if (AttributeAccessor.Find(ChooseAttribute(createdItem)) is not { } attribute)
            return;

        attribute.Set(createdItem, attribute.Get(createdItem) + record.effectMagnitude);
        var label = attribute.Name.TitleCase().InsertSpacesBeforeCapitals().Replace("H P", "HP").Replace("M P", "MP");
        EffectMessage.Float($"{record.gameEffectName}!\n{label} +{record.effectMagnitude}", keepOnTop: true);
        base.OnCraftingCompleted(crafter, createdItem, request, record);
    }

    private bool CanRaise(ItemTemplate kind) =>
        (kind.isEquippable || !restrictToEquippable) && (!kind.isGeneric || allowGenericItems);

    private string ChooseAttribute(ItemInstance item)
    {
        var chosen = attributeToBoost;
        if (chosen.Length == 0 && randomAttributeNotAlreadyZero)
            chosen = GameAttributes.GetRandomNonZeroAttribute(item);
        if (chosen.Length == 0 && randomBonusAttribute)
            chosen = GameAttributes.GetRandomBonusAttribute;
        if (chosen.Length == 0 && randomAttribute)
            chosen = GameAttributes.GetRandomAttribute;
        return chosen;
    }
}
