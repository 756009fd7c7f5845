/*
 * Rebuilds the attributes from scratch instead of adjusting them, so a change of skills or perks
 * is followed by a call to RecalculateHeroDetails. That resets the hero to the class's values for
 * the level, lets CheckPointHeroStats turn them into base values, and then adds each further
 * source on top. It also prunes plans and perks that no longer resolve, and may lower the level.
 */
namespace Brindlemark.Game.Model.Heroes;

// The rebuild of a hero's attributes from class, skills, perks, effects and equipment.
public sealed partial class HeroData
{
    public void RecalculateHeroDetails(CombatSession? session, bool expireTimeEffects, bool returnExtraBeltItems)
    {
        if (heroClass is not { } definition)
            return;

        // Read before anything expires or is reset, and put back below under the new maximum: 80
        // health becomes 70 if the maximum falls to 70, but stays 80 if it rises to 120.
        var healthBefore = _currentHealth;
        CheckExpiredEffects(session, expireTimeEffects);
        this.ReplaceAttributes(definition.LeveledGameAttributes(level));
        CheckPointHeroStats();
        ForgetUnknownActions();
        ApplySkills();
        ApplyPerks();
        foreach (var effect in activeEffects.ToArray())
        {
            if (effect.gameEffect is GameAttributeBoostEffect boost)
                boost.CustomEffectLogic(null, this, null, effect);
        }

        // An item listed under several slots counts once.
        foreach (var item in wornItems.DistinctBy(item => item.uniqueItemInstanceId))
            this.AddAttributes(item, false, false);
        // The reset above wiped these too; to end a round's boost, clear roundBoosts before
        // rebuilding.
        roundBoosts.ForEach(boost => this.AddAttributes(boost));
        currentHealth = Math.Min(_maxHealth, healthBefore);

        LowerLevelToExperience(definition);
        if (returnExtraBeltItems)
            EquippingUtils.ReturnExtraBeltItems(this);
        DeriveWeaponAttributes();
    }

    /// <summary>
    /// A class carries a hero's base values in its bonus fields: this moves them to where they count.
    /// </summary>
    public void CheckPointHeroStats()
    {
        _maxHealth = Maths.RoundToInt(bonusHP);
        _actionPoints = Maths.RoundToInt(bonusActionPoints);
        accuracy = Maths.RoundToInt(bonusAccuracy);
        defense = Maths.RoundToInt(bonusDefense);
        evade = Maths.RoundToInt(bonusEvade);
        damage = Maths.RoundToInt(bonusDamage);
        criticalChance = Maths.RoundToInt(bonusCriticalChance);
        criticalDamage = Maths.RoundToInt(bonusCriticalDamage);
        _initiative = Maths.RoundToInt(bonusInitiative);
        // These three keep their fractions, as the per-round properties floor base and bonus
        // separately: 1.5 and 0.5 make 1 attack, not 2.
        _attacksPerRound = bonusAttacks;
        _defendsPerRound = bonusDefends;
        _evadesPerRound = bonusEvades;
        _command = Maths.FloorToInt(bonusCommand);

        // Left in place, the moved values would count twice, as base and as bonus. A second call
        // without a fresh reset would therefore zero the base values.
        bonusHP = bonusActionPoints = bonusAccuracy = bonusDefense = bonusEvade = bonusDamage = 0;
        bonusCriticalChance = bonusCriticalDamage = bonusInitiative = 0;
        bonusAttacks = bonusDefends = bonusEvades = bonusCommand = 0;
    }

    private void ForgetUnknownActions()
    {
        var known = BrindlemarkUtils.HeroKnownActions(this, enforceRequiredSkills: true);
        foreach (var plan in battlePlans.FindAll(plan => plan.heroActions?.Exists(IsForgotten) == true))
        {
            plan.KeepAnAttack(this);
            plan.heroActions.RemoveAll(IsForgotten);
            plan.AdoptStandIn();   // what it stands in for may be gone for good
        }

        bool IsForgotten(HeroActionInstruction entry) =>
            !known.Contains(entry.heroActionUID) || entry.heroAction is null;
    }

    private void ApplySkills()
    {
        // Opponent bonuses are granted anew in the loop below and would pile up with each rebuild
        // if the old ones stayed.
        _heroMOBBonuses.RemoveAll(bonus =>
            string.IsNullOrEmpty(bonus.sourceUID)
                || bonus.sourceType == OpponentTypeBonusSkill.OPPONENT_BONUS_TYPE_SOURCE);

        foreach (var record in _skills)
        {
            switch (SkillOf(record))
            {
                case WeaponSpecializationGameAttributeBoostHeroSkill:
                    break;   // counts for the hand that holds the weapon, not for the hero
                case GameAttributeBoostHeroSkill boost:
                    // An edited saved game may hold a level far below 0, and counting up from there takes minutes. The
                    // same goes for perks.
                    boost.ApplyBoostIfConditionsMet(this, Math.Max(record.levelAcquired, 0), this, false, false);
                    break;
                case OpponentTypeBonusSkill bonus:
                    bonus.OnSkillAcquired(this, -1);
                    break;
            }
        }
    }

    private void ApplyPerks()
    {
        // Dropping a record also returns its cost, since HeroTraining.PerkPoints sums the records
        // held.
        heroPerks.RemoveAll(record => record.perk is null);
        foreach (var record in heroPerks)
        {
            if (record.perk is not HeroPerk perk)
                continue;
            // A perk taken at level 3 gives a hero of level 5 its base boost once and its
            // per-level boost twice; one dated above the hero's level gives nothing.
            var first = Math.Max(record.levelAcquired, 0);
            for (var at = first; at <= level; at++)
                this.AddAttributes(at == first ? perk.baseAttributeBoost : perk.perLevelAttributeBoost, true, true);
        }
    }

    private void LowerLevelToExperience(HeroClassDefinition definition)
    {
        var needed = definition.GetXPForLevel(level);
        if (experience >= needed)
            return;

        // Counts the table entries that the experience covers: with 250 needed for level 2, a hero
        // with 200 drops to level 1.
        var earned = definition.GetLevelForXP(experience);
        Log.Warning($"<color=red>Hero '{heroName}' has XP={experience}/{needed} but level={level} " +
            $"so resetting level to {earned}</color>");
        _level = earned;
    }
}
