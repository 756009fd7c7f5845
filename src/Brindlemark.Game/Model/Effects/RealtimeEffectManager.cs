namespace Brindlemark.Game.Model.Effects;

/// <summary>Keeps the effects that the clock ends, soonest first, and ends them when they are due.</summary>
public static class RealtimeEffectManager
{
    private static readonly List<ActiveEffect> timeDurationEffects = [];

    /// <summary>Raised when a new record ends first of all; <see cref="GameManager"/> then checks sooner.</summary>
    public static Action? OnFirstExpiryMovedUp;

    public static bool IsTrackingAny => timeDurationEffects.Count > 0;

    /// <summary>-1 when nothing is tracked.</summary>
    public static int SecondsUntilFirstEffectExpires =>
        IsTrackingAny ? timeDurationEffects[0].secondsUntilExpired : -1;

    /// <summary>Collects the live game's records. What ran out on crafters and items meanwhile ends at once.</summary>
    public static void InitRealWorldTracking()
    {
        timeDurationEffects.Clear();
        var game = PlayerData.instance;
        foreach (var hero in game.heroes)
        {
            Collect(hero, hero.GetActiveEffects(), endsOverdue: false);
            foreach (var item in hero.equipmentSlots.Select(slot => slot.item).OfType<ItemInstance>())
                Collect(item);
        }
        foreach (var crafter in game.crafters)
            Collect(crafter, crafter.GetActiveEffects(), endsOverdue: true);
        foreach (var slot in game.inventory.Where(slot => slot.quantity > 0))
            Collect(slot.itemDetails);
    }

    /// <summary>Tracks a record that knows its holder, if the clock is what ends it and counts by now.</summary>
    public static void AddToTracking(ActiveEffect record)
    {
        if (record is not { effectDurationUnit: EffectTimeUnit.realWorldSeconds, waitsForHomecoming: false }
            || timeDurationEffects.Contains(record))
            return;
        timeDurationEffects.Add(record);
        SortTimeDurationEffects();
        if (timeDurationEffects[0] == record)
            OnFirstExpiryMovedUp?.Invoke();
    }

    public static void SortTimeDurationEffects() =>
        timeDurationEffects.Sort(static (one, other) => one.expiryTime.CompareTo(other.expiryTime));

    public static void CheckTimeDurationEffects()
    {
        // An effect that was renewed ends later than when it was sorted in.
        SortTimeDurationEffects();
        while (timeDurationEffects is [{ secondsUntilExpired: <= 0 } due, ..])
        {
            timeDurationEffects.RemoveAt(0);

            // An effect that was cured meanwhile has already taken back what it gave, and must not do so twice.
            if (due.activeEffectOwner is { } holder && !HasLeft(holder)
                && holder.GetEffectType(due.uniqueEffectId) != ActiveEffectType.None)
                due.ExpireEffectOn(holder);
        }
    }

    /// <summary>
    /// Whether the holder was dismissed, or is an item's old copy: putting an item on or moving it makes a new one,
    /// whose effects are tracked as well.
    /// </summary>
    private static bool HasLeft(IGameEffectTarget holder) => holder switch
    {
        HeroData hero => !PlayerData.instance.heroes.Contains(hero),
        CrafterData crafter => !PlayerData.instance.crafters.Contains(crafter),
        ItemInstance { isGeneric: false } item =>
            PlayerData.instance.GetItemByUID(item.uniqueItemInstanceId) is { } kept && !ReferenceEquals(kept, item),
        _ => false,
    };

    private static void Collect(ItemInstance item)
    {
        Collect(item, item.activeEffects, endsOverdue: true);
        Collect(item, item.attackEffects, endsOverdue: true);
    }

    private static void Collect(IGameEffectTarget holder, List<ActiveEffect> records, bool endsOverdue)
    {
        foreach (var record in records.LastToFirst())
        {
            if (record.effectDurationUnit != EffectTimeUnit.realWorldSeconds)
                continue;
            record.AssignTo(holder);
            if (endsOverdue && record.isTimeExpired)
                record.ExpireEffectOn(holder);
            else
                AddToTracking(record);
        }
    }
}
