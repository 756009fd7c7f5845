namespace Brindlemark.Game.Model.Effects;

/// <summary>Adds a block of attributes to a fighter or an item when it fires, and takes it back at its end.</summary>
public class GameAttributeBoostEffect : GameEffect
{
    /// <summary>The boost at the effect's full amount.</summary>
    public GameAttributes effectAttributes = new();

    /// <summary>Has no effect.</summary>
    public QualityProfile? effectQualityProfile;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (holder is not IGameAttributes boosted)
        {
            ReportWrongHolder(holder, "an ICombatUnit or ItemInstance");
            return;
        }
        if (effectAmount == 0)
            Log.Error($"GameAttributeBoostEffect(CustomEffectLogic): Errors with effectAmount=0 for {name}");
        boosted.AddAttributes(ScaledTo(record.effectMagnitude));

        if (holder is ItemInstance && combatSession is null)
        {
            var message = new EffectMessage(combatLogEffectAppliedMessage).Target(holder).Source(source);
            EffectMessage.Float($"{message.Amount(record.effectMagnitude)}", keepOnTop: false);
        }
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
        (holder as IGameAttributes)?.SubtractAttributes(ScaledTo(record.effectMagnitude));
        EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive: false);
        holder.ReportCurrentEffects(ActiveEffectType.OngoingEffect);

        // A hero's attributes include those of what is worn.
        if (holder is ItemInstance item)
            WearerOf(item)?.RecalculateHeroDetails(combatSession, false, false);
    }

    /// <summary>The block at a magnitude. Without an amount it is empty, lest infinities reach a saved game.</summary>
    public GameAttributes ScaledTo(int magnitude) =>
        effectAttributes.Multiple(effectAmount == 0 ? 0 : (float)magnitude / effectAmount);

    public override string Validate() =>
        effectAmount <= 0 ? $"GameAttributeBoostEffect '{name}' has effect amount of Zero or below!" : base.Validate();

    private static HeroData? WearerOf(ItemInstance item) =>
        PlayerData.instance?.heroes.Find(hero => hero.equipmentSlots.Exists(slot => slot.item == item));
}
