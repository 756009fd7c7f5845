/*
 * Plays one hero's turn and turns a hero's attack into a blow. DoHeroturn makes an immobile hero
 * sit out; otherwise it has the hero pick an action and executes it. HeroAttackEnemy joins the
 * figures of the striking slot with those of the action and passes the blow to
 * ExecutePhysicalAttackOnEnemy. Effects meant for a hit are drawn beforehand and travel inside the
 * blow, while those meant for a failure are drawn only after a miss. The static fallbackAction is
 * overwritten on each turn of a mobile hero.
 */
namespace Brindlemark.Game.Model.Combat;

// A hero's turn, and the blow that hero, hand and move make together.
public static partial class CombatSystem
{
    /// <summary>In this turn, the action that stands in for an entry of the plan; none if an entry is used.</summary>
    public static HeroAction? fallbackAction;

    public static void DoHeroturn(CombatSession combatSession, int combatRound, HeroData hero)
    {
        if (!hero.isMobile)
        {
            SitOut(combatSession, hero);
            return;
        }

        var instruction = hero.FindNextViableHeroAction(combatSession, out fallbackAction);
        if (hero.currentHeroAction is not { } action)
        {
            CombatTrace.Write($"Hero '{hero.heroName}' cannot perform any actions!");
            return;
        }

        // No instruction does not end the turn: the current action is then the fallback, and
        // ExecuteAction receives the null.
        if (instruction is null)
            CombatTrace.Write($"Hero '{hero.heroName}' will perform fallback action");
        CombatTrace.Write($"<color=cyan>Round #{combatRound} - Hero '{hero.heroName}' {hero.effectTargetHP}hp "
            + $"performs action '{action.heroActionName}'</color>");
        action.ExecuteAction(hero, combatSession, hero.heroActionTarget(combatSession), instruction);
    }

    /// <param name="slotType">The hand that strikes, or the pocket of a thing that is thrown.</param>
    /// <returns>False for a miss.</returns>
    public static bool HeroAttackEnemy(CombatSession combatSession, ICombatUnit attackingUnit,
        HeroAttackAction heroAction, ICombatUnit target, EquipmentSlotType slotType)
    {
        // Both units must be in this session and the attacker must be a hero. Otherwise nothing is
        // struck and no failure effect fires, though the caller gets the same false as for a miss.
        if (combatSession.GetCombatantById(attackingUnit.uniqueId) is not { heroData: { } hero } attacker
            || combatSession.GetCombatantById(target.uniqueId) is not { } victim)
        {
            return false;
        }

        var blow = BlowOf(hero, heroAction, slotType, out var weapon);
        if (debugCombat)
        {
            combatSession.AddCombatLogEntry($"<b><color=white>Hero '{Markup.Literal(hero.name)}' attacking with "
                + $"{weapon} =>Accuracy:{blow.Accuracy}, Damage:{blow.MaxDamage}, Crit%:{blow.CriticalChance}, "
                + $"CritDam:{blow.CriticalDamage} {hero.GetOpponentTypeBonus(target.opponentType)}</color></b>");
        }

        if (ExecutePhysicalAttackOnEnemy(combatSession, attacker, victim, blow))
            return true;

        // Only a miss gets here, since an evaded or defended blow counts as a hit. With no blow to
        // carry them, these effects are executed directly on the target.
        foreach (var effect in DrawPayloads(heroAction, onlyIfFail: true))
            effect.ExecuteEffect(combatSession, [target], hero, null, effect.receivingEffectCollection);
        return false;
    }

    // The log repeats what keeps the hero from moving, but not in the round in which that began and was told.
    private static void SitOut(CombatSession session, HeroData hero)
    {
        CombatTrace.Write($"<color=#448733>Hero is IMMOBILIZED!</color>");
        // An effect that began in round 3 is passed over in round 3 and found from round 4 on; a
        // negative creation round never matches.
        var hold = hero.activeEffects.Find(effect => effect.gameEffect is { targetIsImmobilized: true }
            && effect.combatRoundCreated >= 0 && effect.combatRoundCreated < session.roundCounter);
        hold?.gameEffect!.CustomEffectLogic(session, hero, null, hold);
    }

    private static Blow BlowOf(HeroData hero, HeroAttackAction action, EquipmentSlotType slot, out string weapon)
    {
        // A multiple of zero or less counts as 1, or the damage would come out as 0. With hero
        // damage 10, weapon damage 5 and a multiple of 2, the result is (10 × 2 + 5) × 2 = 50.
        var (item, accuracy, damage, criticalChance, criticalDamage) =
            HandFigures.Of(hero, slot, action.attackDamageMultiple > 0 ? action.attackDamageMultiple : 1);
        weapon = item is null ? "Fist" : $"{item.itemName}({slot})";
        return new()
        {
            Item = item,
            Description = $"{action.heroActionName}-{weapon}",
            Verb = action.actionVerb,
            MinDamage = damage,
            MaxDamage = damage,
            Accuracy = accuracy,
            CriticalChance = criticalChance,
            CriticalDamage = criticalDamage,
            ResistedDamageModifier = action.resistedMultiple,
            LifeSteal = action.absorbHealthFromAttackDamagePercent,
            Resistance = action.resistanceType,
            Effects =
                [.. DrawPayloads(action, onlyIfFail: false).Select(effect => effect.CreateActiveEffectFromUnit(hero))],
            Location = action.attackedLocation,
            IsGuaranteedHit = action.guaranteedHit,
            IsGuaranteedCritical = action.guaranteedCritical,
        };
    }

    /// <summary>
    /// Each payload gets its own draw, and all its effects come or stay away together; a chance of
    /// 30 passes on draws from 0 to 30. The query is lazy, so going through the result twice would
    /// draw again.
    /// </summary>
    private static IEnumerable<GameEffect> DrawPayloads(HeroAction action, bool onlyIfFail) =>
        action.bestowEffectChancePayloads
            .Where(payload => payload.onlyIfFail == onlyIfFail && payload.chance >= Chance.Range(0, 101))
            .SelectMany(payload => payload.gameEffects);
}
