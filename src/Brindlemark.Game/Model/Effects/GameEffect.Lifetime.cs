namespace Brindlemark.Game.Model.Effects;

public partial class GameEffect
{
    /// <summary>What the kind does each time it fires.</summary>
    public virtual void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record) =>
        Log.Error($"CustomEffectLogic has not been overriden in child effect class for '{name}'!");

    /// <summary>How the kind ends; every way of ending an effect comes through here.</summary>
    public virtual void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
        Log.Error($"GameEffect(CustomEffectWearsOffLogic) has not been overriden in child effect class for '{name}'!");
        EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive);
    }

    /// <summary>Told of each single piece that the holding crafter completes.</summary>
    public virtual void OnCraftingCompleted(
        CrafterData crafter, ItemInstance createdItem, CraftingRequest request, ActiveEffect record) =>
        HandleTimeBasedEvent(null, crafter, EffectTimeUnit.craftingCompletions, record, false);

    /// <summary>Lets a kind change a crafting request of its holder.</summary>
    public virtual void ApplyToCraftingRequest(CraftingRequest request, ActiveEffect record)
    {
    }

    /// <summary>Fires the record, counts it down and wears it off, as far as this event concerns it.</summary>
    public virtual void HandleTimeBasedEvent(
        CombatSession? combatSession, IGameEffectTarget holder, EffectTimeUnit timeUnit, ActiveEffect record,
        bool fireRepeats)
    {
        var wasWarmedUp = record.isWarmedUp;
        var isWornOut = false;
        if (fireRepeats && record.effectRepeatingUnit == timeUnit)
        {
            if (wasWarmedUp)
            {
                var source = combatSession?.GetCombatantById(record.sourceUnitId)?.combatant;
                CustomEffectLogic(combatSession, holder, source, record);
                isWornOut = record.effectDurationUnit == EffectTimeUnit.EffectExecutions && --record.effectDuration < 1;
            }
            record.IncrementRepeatCycleCount(combatSession);
        }

        if (record.effectDurationUnit == timeUnit)
        {
            if (wasWarmedUp || !durationCountdownPausedUntilWarmedUp)
                record.effectDuration--;
            isWornOut |= record.effectDuration <= 0 && !record.isPermanent;
        }

        if (isWornOut)
            CustomEffectWearsOffLogic(combatSession, holder, null, record, false);
    }

    /// <summary>The common end: says so, unless the holder is down or being revived, and removes the record.</summary>
    public void EffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
        var unit = holder as ICombatUnit;
        if (combatLogEffectWearsOffMessage.Length > 0 && !forcedByRevive && unit is not { currentHealth: <= 0 })
        {
            new EffectMessage(unit is null ? combatLogEffectWearsOffMessage : combatLogEffectWearsOffUnitMessage)
                .Target(holder).Source(source).Health(unit?.currentHealth ?? 0, unit?.maxHealth ?? 0)
                .Post(combatSession, spriteIcon.sprite);
        }
        holder.RemoveEffect(record.uniqueEffectId);
    }

    /// <summary>The sparks and sounds for somebody who takes it outside a fight.</summary>
    public virtual void PlayShow(int magnitude)
    {
        foreach (var type in heroVFXTypes)
            BrindlemarkVFXManager.ShowVFXByType?.Invoke(type, magnitude);
        PlayApplySound();
    }

    public void PlayApplySound()
    {
        if (applySoundEffect is not null)
            SoundManager.instance?.PlaySoundEffect(applySoundEffect, applySoundEffectPitch, 1);
    }

    /// <summary>A percentage roll. The draw is 0 to 100, so even a chance of 0 succeeds once in 101.</summary>
    protected static bool Rolls(int percent) => Chance.Range(0, 101) <= percent;

    /// <summary>The holder as a fighter; any other holder is a fault of the content, which is logged.</summary>
    protected ICombatUnit? AsCombatUnit(IGameEffectTarget holder)
    {
        if (holder is not ICombatUnit)
            ReportWrongHolder(holder, "a ICombatUnit");
        return holder as ICombatUnit;
    }

    protected void ReportWrongHolder(IGameEffectTarget holder, string expected) => Log.Error(
        $"Error in configuring the effects being applied to '{holder.effectTargetName}' which is not {expected}! "
        + $"Effect '{name}'");

    /// <summary>The end of kinds that speak only in the combat log, and only of a unit that still stands.</summary>
    protected void WearOffInCombatLog(
        CombatSession? combatSession, IGameEffectTarget holder, ActiveEffect record, bool usesCombatLogName)
    {
        if (AsCombatUnit(holder) is not { } unit)
            return;
        var message = new EffectMessage(combatLogEffectWearsOffMessage).Target(unit).Health(unit);
        if (unit.currentHealth > 0)
            (usesCombatLogName ? message.With("target", unit.combatLogName) : message).LogTo(combatSession);
        holder.RemoveEffect(record.uniqueEffectId);
    }

    /// <summary>How many records of this effect the holder has.</summary>
    protected int CountOn(IGameEffectTarget holder) =>
        holder.GetActiveEffects().Count(record => record.gameEffectUID == uid);
}
