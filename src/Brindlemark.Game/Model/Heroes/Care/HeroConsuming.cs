using static Brindlemark.Game.Ui.Frame.DisplayErrorMessage;

namespace Brindlemark.Game.Model.Heroes;

/// <summary>Potions, suppers, tonics and books that a hero takes outside a fight. A refusal uses nothing.</summary>
public static class HeroConsuming
{
    public static Refusal? TakingRefusal(HeroData hero) => HeroReach.WhenOnTheRoadOrFallen(
        hero, CONSUME_WHILE_HERO_IS_QUESTING, CONSUME_WHILE_HERO_IS_UNCONSCIOUS, Refusal.LONG);

    /// <summary>Also turns down what could not take effect: a second roast, a book whose skill is known.</summary>
    public static Refusal? TakingRefusal(HeroData hero, ItemInstance item) =>
        TakingRefusal(hero) ?? item.TakingRefusal(hero);

    public static List<ChooseItemEntryData> Choices(HeroData hero) =>
        hero.accessableInventory.GetConsumeableInventoryItems(ItemConsumeTarget.Hero, hero.heroClassName, hero.skills);

    /// <summary>The treatment that an oil or a poison gives to another item, which the player has to choose.</summary>
    public static ItemBuffGameEffect? TreatmentOf(ItemInstance item) =>
        item.consumeEffects.FirstOrDefault()?.gameEffect as ItemBuffGameEffect;

    /// <summary>Uses up one item from the bags that the hero can reach. Not for treatments.</summary>
    /// <param name="hero">Who takes it.</param>
    /// <param name="inventoryIndex">Its position in <see cref="HeroData.accessableInventory"/>.</param>
    public static Refusal? Consume(HeroData hero, int inventoryIndex)
    {
        if (TakingRefusal(hero) is { } unable)
            return unable;

        // Looked up before anything takes effect: a hero whom the item puts to sleep reaches other bags, or none.
        var supplies = hero.accessableInventory;
        var item = supplies[inventoryIndex].itemDetails;
        if (TakingRefusal(hero, item) is { } refusal)
            return refusal;

        SoundManager.instance.PlaySoundEffect(item.itemTemplate?.consumeAudioClip);
        foreach (var effect in item.consumeEffects.ToArray())
        {
            if (effect.gameEffect is not { } asset)
                continue;
            asset.PlayShow(effect.effectMagnitude);
            asset.ExecuteEffect(null, [hero], hero, item, asset.receivingEffectCollection,
                overrideMagnitude: effect.effectMagnitude, overrideDuration: effect.effectDuration);
        }

        supplies.RemoveItemFromInventory(inventoryIndex, 1);
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: true);
        return null;
    }
}
