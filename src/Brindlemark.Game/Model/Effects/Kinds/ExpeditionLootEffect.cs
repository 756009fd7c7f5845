namespace Brindlemark.Game.Model.Effects;

/// <summary>Improves the loot of the expeditions that its holder survives.</summary>
public sealed class ExpeditionLootEffect : GameEffect
{
    private const int TOP_QUALITY = 100;

    /// <summary>The finds that it improves; its amount is the chance in percent for each pile.</summary>
    public List<ItemTemplate> itemsEffected = [];

    /// <summary>
    /// Pieces more in each pile, times the trips that a fresh effect lasts: 1 over four trips brings four more on each.
    /// </summary>
    public int additionalQuantityFactor;

    /// <summary>Points of quality more, times the trips that a fresh effect lasts.</summary>
    public int additionalQualityFactor;

    /// <summary>Raises the gold found by its amount in percent.</summary>
    public bool isGoldFoundMultiplier;

    /// <summary>Brings home at least what the trip cost, and its amount in percent on top.</summary>
    public bool isExpeditionCostProfitMargin;

    /// <summary>Works only when the packing of the loot calls it, which passes no holder.</summary>
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget? holder, IGameUnit? source, ActiveEffect record)
    {
        if (holder is not null || combatSession is null)
            return;
        var expedition = PlayerData.instance.GetExpeditionById(combatSession.expeditionId, false);
        if (expedition is not { isClaimed: false })
            return;

        var amount = QualityBasedEffectAmount(record.sourceItemQuality);
        ImproveGold(expedition, (amount + 100) / 100f);
        if (additionalQualityFactor < 1 && additionalQuantityFactor < 1)
            return;
        foreach (var slot in expedition.lootItems)
        {
            if (Improves(slot.itemDetails) && Rolls(amount))
                ImproveItem(expedition, slot, source, QualityBasedDuration(record.sourceItemQuality));
        }
    }

    /// <summary>Trips are counted by <see cref="CountTrip"/>, once it is known what was found.</summary>
    public override void HandleTimeBasedEvent(
        CombatSession? combatSession, IGameEffectTarget holder, EffectTimeUnit timeUnit, ActiveEffect record,
        bool fireRepeats)
    {
        if (timeUnit != EffectTimeUnit.expedition)
            base.HandleTimeBasedEvent(combatSession, holder, timeUnit, record, fireRepeats);
    }

    /// <summary>A trip on which nothing was found that could be improved does not count.</summary>
    public void CountTrip(CombatSession combatSession, HeroData holder, ActiveEffect record, ExpeditionData expedition)
    {
        var hasFinds = expedition.lootItems.Exists(slot => Improves(slot.itemDetails))
            || (expedition.lootGold > 0 && (isGoldFoundMultiplier || isExpeditionCostProfitMargin));
        if (hasFinds && record.effectDurationUnit == EffectTimeUnit.expedition && --record.effectDuration <= 0)
            record.ExpireEffectOn(holder, combatSession);
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => WearOffInCombatLog(combatSession, holder, record, usesCombatLogName: true);

    private bool Improves(ItemInstance find) => find.itemTemplate is { } kind && itemsEffected.Contains(kind);

    private void ImproveGold(ExpeditionData expedition, float multiple)
    {
        if (isGoldFoundMultiplier)
            expedition.lootGoldMultiple = Math.Max(expedition.lootGoldMultiple, multiple);
        if (!isExpeditionCostProfitMargin)
            return;
        var leastGold = Maths.RoundToInt(multiple * (expedition.worldLocation?.questCost ?? 0));
        expedition.lootGoldboost = Math.Max(expedition.lootGoldboost, leastGold);
        if (leastGold >= expedition.lootGold)
            expedition.lootGold = leastGold + Chance.Range(0, 10);
    }

    // Within a stacking class the largest bonus wins: each effect adds only what exceeds the ones before it.
    private void ImproveItem(ExpeditionData expedition, ItemQuantity slot, IGameUnit? finder, int strength)
    {
        var item = slot.itemDetails;
        var added = expedition.GetLootEffectExecutionForItem(item.uniqueItemInstanceId, stackingClass);
        var (quantity, quality) = (additionalQuantityFactor * strength, additionalQualityFactor * strength);
        if (quantity > added.quantity)
        {
            slot.quantity += quantity - added.quantity;
            added.quantity = quantity;
            Describe(quantity);
        }
        if (quality > added.quality)
        {
            item.itemQualityInt = Math.Min(item.itemQualityInt + quality - added.quality, TOP_QUALITY);
            added.quality = quality;
            Describe(quality);
        }

        void Describe(int bonus)
        {
            if (combatLogEffectAppliedMessage.Length == 0)
                return;
            var finderName = Markup.Literal(finder?.name ?? "");
            added.logDescription = new EffectMessage(combatLogEffectAppliedMessage)
                .With("source", $"<color={CombatSession.COMBATLOG_HeroColor}>{finderName}</color>")
                .With("DURATION", bonus).With("ITEM_NAME", item.itemTemplateName).ToString();
        }
    }
}
