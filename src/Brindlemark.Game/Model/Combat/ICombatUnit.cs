namespace Brindlemark.Game.Model.Combat;

/// <summary>A hero or a monster, as a fight sees it.</summary>
public interface ICombatUnit : IGameAttributes, ICombatUnitStickyTargetter, IGameEffectTarget, IGameUnit
{
    Sprite? sprite { get; }
    string combatLogName { get; }
    string combatLogNamePossessive { get; }
    new string uniqueId { get; set; }
    Pronouns pronouns { get; }
    int column { get; set; }

    /// <summary>1 is the front.</summary>
    int row { get; set; }

    int attacksPerRound { get; }
    float rawAttacksPerRound { get; }
    int defendsPerRound { get; }
    float rawDefendsPerRound { get; }
    int evadesPerRound { get; }
    float rawEvadesPerRound { get; }
    int currentHealth { get; }
    int maxHealth { get; }
    int actionPoints { get; }
    int initiative { get; }
    long experience { get; }
    bool isPlayer { get; }
    int expeditionsFailed { get; set; }
    int expeditionsCompleted { get; set; }
    int enemiesKilled { get; }
    int damageDone { get; set; }

    /// <summary>For a hero the total of a lifetime, for a monster that of the last hit.</summary>
    int damageTaken { get; }

    /// <summary>Names the bonuses that a hero may have against this unit.</summary>
    string opponentType { get; }

    /// <returns>Whether armour or a resistance took anything off the blow.</returns>
    bool TakeDamage(EquipmentSlotType targetDamageLocation, ICombatUnit? attacker, string attackDescription, int amount,
        ResistanceType damageType, out int armorResistAmount, out int otherResistAmount, float resistedDamageModifier);

    void HealUnit(
        CombatSession? session, ICombatUnit? healer, string healingItemTemplateUID, string healingSkillUID, int amount);

    void RecordMOBKill(string templateName);
    void InitForCombat(string expeditionId, int roundCounter);
    CombatOpponentTypeBonus GetOpponentTypeBonus(string opponentType);
    void EndOfCombatRound(CombatSession session);
    void OnEndOfCombatEvent(CombatSession session, ICombatUnit unit);
}
