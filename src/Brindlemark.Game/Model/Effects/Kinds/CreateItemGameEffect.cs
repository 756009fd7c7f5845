namespace Brindlemark.Game.Model.Effects;

/// <summary>
/// Gives items to the unit that caused it: every row whose chance covers one draw, and always the last.
/// </summary>
public sealed class CreateItemGameEffect : GameEffect
{
    /// <summary>
    /// The rows that one draw goes through, from the least chance up: each whose chance covers it gives its item, and
    /// the last always does.
    /// </summary>
    public List<ItemCreationChance> creationChances = [];

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        var draw = Chance.Range(0, 101);
        foreach (var row in creationChances.Where(row => row.percentChance >= draw || row == creationChances[^1]))
            Create(row, source, record);
    }

    private void Create(ItemCreationChance row, IGameUnit? receiver, ActiveEffect record)
    {
        var drawnQuantity = row.matchEffectAmount
            ? QualityBasedEffectAmount(record.sourceItemQuality)
            : Chance.Range(row.minQuantity, row.maxQuantity + 1);
        var quality = row.matchEffectQuality
            ? QualityBasedDuration(record.sourceItemQuality)
            : Chance.Range(row.minQuality, row.maxQuality + 1);
        var template = row.itemTemplate;
        var quantity = template.isGeneric ? drawnQuantity : 1;
        if (quantity < 1)
            return;

        // The row is part of the id, since one draw can create from several.
        var id = $"{name}_{receiver?.name}_{record.uniqueEffectId}_{creationChances.IndexOf(row)}";
        var item = CraftingAndLootSystem.CreateGift(template, quality, id, record.sourceDisplayName);
        var inventory = (receiver as HeroData)?.accessableInventory ?? PlayerData.instance.inventory;
        if (!inventory.AddOrPutInStorage(item, quantity))
            return;
        var noun = template.NameFor(quantity);
        var colour = QualitySystem.GetQuality(quality).ColorHTMLRGBA;
        EffectMessage.Float(
            $"Added {quantity} {noun} <color=#{colour}>({quality})</color> to Inventory", keepOnTop: true);
    }
}
