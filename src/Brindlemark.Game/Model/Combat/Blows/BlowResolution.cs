namespace Brindlemark.Game.Model.Combat;

/// <summary>
/// One blow on its way: hit or miss, then the target's evasion and defence, then the damage and what follows from it.
/// Every draw is made whether or not it can matter, so that a fight's draws keep their order.
/// </summary>
internal sealed partial class BlowResolution(
    CombatSession session, CombatantOrderedParticipant attacker, CombatantOrderedParticipant target, Blow blow)
{
    public const float LEAST_CRITICAL_MULTIPLE = 1.5f;

    private readonly ICombatUnit striker = attacker.combatant!;
    private readonly ICombatUnit victim = target.combatant!;
    private readonly CombatOpponentTypeBonus bonus =
        attacker.combatant!.GetOpponentTypeBonus(target.combatant!.opponentType);

    private int MinDamage => Math.Max(blow.MinDamage, 0);
    private int MaxDamage => Math.Max(blow.MaxDamage, MinDamage);
    private int DamageBonus => Maths.RoundToInt(bonus.damageBonus);

    /// <returns>False for a miss only.</returns>
    public bool Resolve()
    {
        TraceOpening();
        attacker.attackCount++;
        attacker.attackCountThisRound++;
        if (!Hits())
        {
            attacker.missCount++;
            Tell("but misses");
            CombatTrace.Write($"{striker.name} missed {victim.name}!");
            return false;
        }

        if (target.isMobile)
            attacker.hitCount++;
        else
            attacker.hitImmobileCount++;
        if (IsEvaded())
            return true;

        var damage = Chance.Range(MinDamage, MaxDamage + 1) + DamageBonus;
        if (IsDefended(damage))
            return true;

        var isCritical = IsCritical() && !blow.DisallowsCriticals;
        Land(isCritical ? CountCritical() : damage, isCritical);
        return true;
    }

    private static int Percentile() => Chance.Range(0, 101);

    private static float LuckOf(ICombatUnit unit) => Chance.Range(0, unit.bonusLuck + 1);

    // From the second round on, whoever has hit less often than the accuracy promises hits for sure.
    private bool Hits()
    {
        var roll = Percentile();
        var aim = Math.Max(LuckOf(striker) + blow.Accuracy + bonus.accuracyBonus, 0);
        return aim >= roll || blow.IsGuaranteedHit || !target.isMobile
            || (session.roundCounter > 1 && 100f * attacker.hitCount / attacker.attackCount < blow.Accuracy);
    }

    // Only an evasion that succeeds uses up one of the round's tries.
    private bool IsEvaded()
    {
        var skill = victim.evade + victim.bonusEvade;
        var succeeds = skill + LuckOf(victim) - LuckOf(striker) >= Percentile() && skill > 0;
        if (blow.IsGuaranteedHit || !target.canEvadeThisRound)
            return false;

        target.evadeAttempt++;
        if (!succeeds)
            return false;

        target.evadeCountThisRound++;
        target.evadeCount++;
        if (IsTold)
            TellEscape(Chance.Range(0, 100) >= 50 ? "dodge" : "evade");
        return true;
    }

    // Every defence uses up a try, and one that fails counts as two attempts.
    private bool IsDefended(int damage)
    {
        var skill = victim.GetOpponentTypeBonus(striker.opponentType).defenseBonus
            + victim.defense + victim.bonusDefense;
        var succeeds = skill + LuckOf(victim) - LuckOf(striker) >= Percentile();
        if (blow.IsGuaranteedHit || !target.canDefendThisRound)
            return false;

        target.defendCountThisRound++;
        target.defendAttempt += succeeds ? 1 : 2;
        if (!succeeds)
            return false;

        target.defendCount++;
        TellEscape("defend");
        ParryingItem()?.lastDamageAverted = damage;
        return true;
    }

    // The hands take turns, the left one first.
    private ItemInstance? ParryingItem()
    {
        var (left, right) = (WornAt(EquipmentSlotType.WeaponLeft), WornAt(EquipmentSlotType.WeaponRight));
        return target.defendCountThisRound % 2 == 1 ? left ?? right : right ?? left;
    }

    private ItemInstance? WornAt(EquipmentSlotType slot) => target.heroData?.ItemIn(slot);

    private bool IsCritical() =>
        IsCriticalOverdue() || blow.IsGuaranteedCritical || Percentile() <= blow.CriticalChance;

    // Once a fight has lasted long enough to expect a critical, whoever is behind on them is owed one.
    private bool IsCriticalOverdue()
    {
        var expected = striker.criticalChance + striker.bonusCriticalChance;
        var rate = attacker.hitCount >= 2 ? 100f * attacker.criticalCount / attacker.hitCount : 0;
        if (rate + bonus.criticalChanceBonus >= expected || 100 / expected - 1 > session.roundCounter)
            return false;

        CombatTrace.Write($"<color=yellow>FORCED CRITICAL HIT!</color> Criticals:{attacker.criticalCount}, "
            + $"Hits:{attacker.hitCount}, Expected:{expected}, CurrentRate:{rate}");
        return true;
    }

    /// <returns>The damage of the critical hit.</returns>
    private int CountCritical()
    {
        attacker.criticalCount++;
        var multiple = Math.Max(blow.CriticalDamage, LEAST_CRITICAL_MULTIPLE) + bonus.criticalDamageBonus;
        var damage = Maths.RoundToInt(multiple * MaxDamage) + DamageBonus;
        CombatTrace.Write(
            $"<color=red>CRITICAL HIT</color> : Max Damage={MaxDamage},Critical={multiple},damageDealt={damage}");
        return damage;
    }
}
