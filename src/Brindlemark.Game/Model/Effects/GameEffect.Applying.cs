namespace Brindlemark.Game.Model.Effects;

public partial class GameEffect
{
    protected const string UNKNOWN_SOURCE = "UNKNOWN";

    /// <summary>Applies the effect to each holder. Whether it fires at all is the caller's roll.</summary>
    /// <returns>The last record made, even if it was merged or refused; null when every holder prohibits it.</returns>
    public ActiveEffect? ExecuteEffect(
        CombatSession? combatSession,
        List<IGameEffectTarget> targets,
        IGameUnit? causingUnit,
        ItemInstance? causingItem,
        ActiveEffectType collection,
        bool isEquipmentCaused = false,
        int overrideMagnitude = 0,
        int overrideDuration = 0,
        EquipmentSlotType heroEquipmentSlot = EquipmentSlotType.Armor,
        string overrideUniqueEffectId = "",
        bool suppressAnnouncement = false) => ExecuteEffect(
        targets,
        new EffectApplication(
            combatSession, causingUnit, causingItem, collection, isEquipmentCaused, overrideMagnitude, overrideDuration,
            heroEquipmentSlot, overrideUniqueEffectId, suppressAnnouncement));

    /// <summary>The form that kinds replace, to choose their own targets or to pass the application on.</summary>
    public virtual ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        ActiveEffect? last = null;
        foreach (var holder in targets)
        {
            if (EffectProhibitedOnUnit(application.Session, application.Collection, holder))
                continue;
            last = MakeRecord(holder, application);
            if (FindStacked(holder, application.Collection) is { } held)
                Stack(holder, held, last, application);
            else
                Bestow(holder, last, application);
        }
        return last;
    }

    /// <summary>Whether the holder has an effect that rules this one out; if so, the player is told.</summary>
    public virtual bool EffectProhibitedOnUnit(
        CombatSession? combatSession, ActiveEffectType collection, IGameEffectTarget holder, bool writeCombatLog = true)
    {
        if (!IsProhibitedOn(holder, collection))
            return false;
        holder.ReportCurrentEffects(collection);
        new EffectMessage(combatLogCannotStackMessage).Target(holder).Post(combatSession, spriteIcon.sprite);
        return true;
    }

    /// <summary>The same question for one who is only considering the effect, so without a word.</summary>
    public bool IsProhibitedOn(IGameEffectTarget holder, ActiveEffectType collection) =>
        prohibitedEffectStackingClasses.Exists(
            prohibited => holder.UnitContainsEffectOfStackingClass(collection, prohibited, effectDurationUnit));

    public virtual bool EffectTriggersStackingOnUnit(ActiveEffectType collection, IGameEffectTarget holder) =>
        stackingClass.Length > 0
        && holder.UnitContainsEffectOfStackingClass(collection, stackingClass, effectDurationUnit);

    /// <summary>Why taking this outside a fight would change nobody.</summary>
    /// <param name="holder">Who would take it.</param>
    /// <param name="dose">The effect as the item carries it.</param>
    public virtual Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose)
    {
        var isOfAnotherKind = FindStacked(holder, receivingEffectCollection) is { } held && held.gameEffect != this;
        return RefuseWhen(
            isOfAnotherKind
            || !WouldChange(holder, receivingEffectCollection, dose.effectMagnitude, dose.effectDuration),
            holder, combatLogCannotStackMessage);
    }

    /// <summary>False for a holder who may not have it, or whose own would get neither longer nor stronger.</summary>
    public bool WouldChange(IGameEffectTarget holder, ActiveEffectType collection, int magnitude, int lasts) =>
        !IsProhibitedOn(holder, collection)
        && (FindStacked(holder, collection) is not { } held
            || Merge(held, AmountOr(magnitude), DurationOr(lasts)) != (held.effectMagnitude, held.effectDuration));

    public ActiveEffect CreateActiveEffectFromItem(
        IGameUnit? causingUnit, ItemInstance causingItem, int overrideMagnitude = 0, int overrideDuration = 0) =>
        new(uid, effectName, 100, effectDurationUnit, DurationOr(overrideDuration), effectRepeatingUnit,
            AmountOr(overrideMagnitude), causingUnit?.uniqueId ?? "", causingItem.uniqueItemInstanceId,
            causingItem.itemQualityInt, causingItem.templateUID, causingItem.itemName);

    public ActiveEffect CreateActiveEffectFromUnit(
        IGameUnit? causingUnit, int overrideMagnitude = 0, int overrideDuration = 0) =>
        new(uid, effectName, 100, effectDurationUnit, DurationOr(overrideDuration), effectRepeatingUnit,
            AmountOr(overrideMagnitude), causingUnit?.uniqueId ?? "", causingUnit?.name ?? "");

    public ActiveEffect CreateActiveEffectForEquipment(HeroData hero, ItemInstance item, EquipmentSlotType slot)
    {
        var magnitude = Maths.FloorToInt(amountQualityCurve.Evaluate(item.itemQualityInt / 100f)) * effectAmount;
        var record = new ActiveEffect(
            uid, effectName, 100, EffectTimeUnit.unequipped, ActiveEffect.PERMANENT_DURATION, effectRepeatingUnit,
            magnitude, slot, item.uniqueItemInstanceId, item.itemQualityInt, item.templateUID, item.itemName,
            hero.heroName, hero.uniqueId);
        record.AssignToHeroFromEquipment(hero, item.uniqueItemInstanceId, slot);
        return record;
    }

    protected int AmountOr(int overriding) => overriding != 0 ? overriding : effectAmount;

    protected static Refusal? RefuseWhen(bool applies, IGameEffectTarget holder, string message) => Refusal.When(
        applies,
        new EffectMessage(message.Length > 0 ? message : "%target% would get nothing out of it.").Target(holder)
            .ToString());

    private int DurationOr(int overriding) => overriding != 0 ? overriding : duration;

    private ActiveEffect? FindStacked(IGameEffectTarget holder, ActiveEffectType collection) =>
        EffectTriggersStackingOnUnit(collection, holder)
            ? holder.GetStackingActiveEffect(collection, stackingClass, effectDurationUnit)
            : null;

    private ActiveEffect MakeRecord(IGameEffectTarget holder, EffectApplication application)
    {
        var (session, unit, item, _, isEquipmentCaused, magnitude, lasts, slot, id, _) = application;
        var record = item is null ? CreateActiveEffectFromUnit(unit, magnitude, lasts)
            : !isEquipmentCaused ? CreateActiveEffectFromItem(unit, item, magnitude, lasts)
            : new ActiveEffect(
                uid, effectName, 100, effectDurationUnit, DurationOr(lasts), effectRepeatingUnit, AmountOr(magnitude),
                slot, item.uniqueItemInstanceId, item.itemQualityInt, item.templateUID, item.itemName, item.itemName,
                holder.uniqueId);

        if (isEquipmentCaused && holder is HeroData hero)
            record.AssignToHeroFromEquipment(hero, item?.uniqueItemInstanceId ?? "", slot);
        else if (isEquipmentCaused && holder is MOBInstance)
            Log.Error("EQUIPMENT CAUSING AN EFFECT IN COMBAT FOR A MOB INSTANCE????");
        else
            record.AssignTo(holder);

        if (!string.IsNullOrEmpty(id))
            record.OverrideUniqueEffectId(id);
        if (session is not null)
            record.combatRoundCreated = session.roundCounter;
        if (effectDurationUnit == EffectTimeUnit.realWorldSeconds && holder is HeroData { expedition.isClaimed: false })
            record.WaitForHomecoming();
        return record;
    }

    private void Stack(IGameEffectTarget holder, ActiveEffect held, ActiveEffect fresh, EffectApplication application)
    {
        (held.effectMagnitude, held.effectDuration) = Merge(held, fresh.effectMagnitude, fresh.effectDuration);
        var merges = stackingPolicy != StackingPolicy.None && Enum.IsDefined(stackingPolicy);
        var message = merges ? combatLogDurationEffectBestowedMessage : combatLogCannotStackMessage;
        Describe(message, holder, fresh, application).Post(application.Session, spriteIcon.sprite);
    }

    private (int Magnitude, int Duration) Merge(ActiveEffect held, int magnitude, int lasts)
    {
        const StackingPolicy BOTH = StackingPolicy.TakesLargestMagnitudeAndDuration;
        var (heldMagnitude, heldDuration) = (held.effectMagnitude, held.effectDuration);
        return (
            stackingPolicy switch
            {
                StackingPolicy.IncreasesMagnitude => heldMagnitude + magnitude,
                StackingPolicy.TakesLargestMagnitude or BOTH => Math.Max(heldMagnitude, magnitude),
                _ => heldMagnitude,
            },
            stackingPolicy switch
            {
                _ when held.isPermanent || heldDuration == ActiveEffect.PERMANENT_DURATION => heldDuration,
                StackingPolicy.AddToDuration => heldDuration + lasts,
                StackingPolicy.TakesLargestDuration or BOTH => Math.Max(heldDuration, lasts),
                _ => heldDuration,
            });
    }

    private void Bestow(IGameEffectTarget holder, ActiveEffect record, EffectApplication application)
    {
        var isAnnounced = !application.IsAnnouncementSuppressed;
        var isRetained = duration is > 0 or ActiveEffect.PERMANENT_DURATION
            || record.effectSource == EffectSource.equipment;
        if (isRetained && application.Collection != ActiveEffectType.None)
        {
            holder.AddEffectToTarget(application.Collection, record);
            if (isAnnounced)
            {
                Describe(combatLogDurationEffectBestowedMessage, holder, record, application)
                    .Post(application.Session, spriteIcon.sprite);
            }
            RealtimeEffectManager.AddToTracking(record);
        }
        else if (!isRetained && isAnnounced && effectRepeatingUnit != EffectTimeUnit.instant)
        {
            Describe(combatLogEffectAppliedMessage, holder, record, application)
                .With("targetHP", $"({holder.effectTargetHP})").Damage(record.effectMagnitude)
                .LogTo(application.Session);
        }

        if (effectRepeatingUnit == EffectTimeUnit.instant)
            CustomEffectLogic(application.Session, holder, application.CausingUnit, record);
    }

    private static EffectMessage Describe(
        string message, IGameEffectTarget holder, ActiveEffect record, EffectApplication application) =>
        new EffectMessage(message).Target(holder).Amount(record.effectMagnitude)
            .Source(application.CausingUnit, UNKNOWN_SOURCE);
}
