/*
 * Keeps a hero's health between blows, healing, death and revival. Changes go through the
 * currentHealth setter, which stops at zero, runs the idle check on death and refreshes the hero.
 * TakeDamage works out what armour or resistance takes off and calls RecordDeath when a blow
 * kills.
 */
namespace Brindlemark.Game.Model.Heroes;

// Health, damage, death and revival.
public sealed partial class HeroData
{
    public int currentHealth
    {
        get => _currentHealth;
        set
        {
            // There is no upper cap here; callers such as HealUnit apply _maxHealth themselves.
            _currentHealth = Math.Max(value, 0);
            if (_currentHealth == 0)
                CheckIdleStatus();
            Refresh();
        }
    }

    public int maxHealth => _maxHealth;
    public int damageTaken => _damageTaken;
    public bool isMobile => _currentHealth > 0 && !activeEffects.Immobilizes();
    public bool hasAccessToInventory => isMobile;
    public float healthFiller => (float)shownHealth / _maxHealth;
    public float healthFillerIgnoreExpedition => (float)_currentHealth / _maxHealth;
    public string healthDetails => $"{shownHealth:N0} / {_maxHealth:N0}";
    public string effectTargetHP => $"{_currentHealth}/{_maxHealth}";
    public string healthStatus => activeEffects.HealthStatusText();
    public int expeditionHPDiff => _currentHealth - preExpeditionHealth;

    public string expeditionHPDiffString => expeditionHPDiff switch
    {
        > 0 and var gain => $"HP +{gain} ",
        < 0 and var loss => $"HP {loss}",
        _ => "HP -0",
    };

    // A fight is computed long before the party is back: outside dungeons the screens must not give it away.
    private int shownHealth =>
        expedition is { worldLocation: not null, isInsideDungeon: false } ? preExpeditionHealth : _currentHealth;

    public void HealthBoost(int amount)
    {
        _maxHealth += amount;
        // A higher maximum does not heal, but a lower one pulls health down: 50 of 50 with -10
        // becomes 40 of 40.
        if (amount < 0 && _maxHealth < _currentHealth)
            currentHealth = _maxHealth;
    }

    /// <returns>Whether armour or a resistance took anything off the blow.</returns>
    public bool TakeDamage(EquipmentSlotType targetDamageLocation, ICombatUnit? attacker, string attackDescription,
        int amount, ResistanceType damageType, out int armorResistAmount, out int otherResistAmount,
        float resistedDamageModifier)
    {
        amount = Math.Max(amount, 0);
        armorResistAmount = otherResistAmount = 0;
        // Armour and resistance exclude each other. A physical blow to a bare slot goes to the
        // resistance check instead. There, 40 with a modifier of 0.25 leaves 10 and reports 30
        // resisted.
        if (damageType == ResistanceType.physical && ItemIn(targetDamageLocation) is { } worn)
            armorResistAmount = Maths.FloorToInt(worn.armor + bonusArmor);
        else if (CombatSystem.CheckResist(this, damageType))
            otherResistAmount = amount - Maths.RoundToInt(amount * resistedDamageModifier);

        // Armour may exceed the blow, hence the floor of 0. The cap at current health keeps
        // overkill out of _damageTaken.
        var dealt = Math.Clamp(amount - armorResistAmount - otherResistAmount, 0, _currentHealth);
        _damageTaken += dealt;
        currentHealth -= dealt;
        // Requiring dealt damage means that hitting a hero already at zero records no second
        // death.
        if (dealt > 0 && _currentHealth == 0)
            RecordDeath(attackDescription);
        return armorResistAmount > 0 || otherResistAmount > 0;
    }

    public void HealUnit(CombatSession? session, ICombatUnit? healer, string healingItemTemplateUID,
        string healingSkillUID, int amount) => currentHealth = Math.Min(_currentHealth + amount, _maxHealth);

    public void Revive(CombatSession? session)
    {
        currentHealth = _maxHealth;
        foreach (var effect in activeEffects.LastToFirst())
        {
            if (effect.gameEffect is { removeWhenRevived: true })
                effect.ExpireEffectOn(this, session, true);
        }

        // Idle time depends on isMobile, which the effects ended above may have blocked when
        // health was restored.
        CheckIdleStatus();
    }

    public void CheckStatus() => CheckIdleStatus();

    private void RecordDeath(string cause)
    {
        causeOfDeath = cause;
        // The setter stops at zero points, and the prestige level stays.
        prestigePoints -= DEATH_PRESTIGE_LOSS;
        killedLocationUID = expedition?.worldLocationUID ?? "";
        // Comes last so that cause and place of death are already set on the hero it receives.
        AnalyticsUtils.RecordHeroDeath(this);
    }
}
