namespace Brindlemark.Game.Model.Combat;

/// <summary>One swing of a hero or a monster, before any die is rolled. Chances are in percent.</summary>
public readonly record struct Blow()
{
    /// <summary>What is struck with, if anything; its own attack effects fire too.</summary>
    public ItemInstance? Item { get; init; }

    /// <summary>A hero who falls keeps it as the cause.</summary>
    public string Description { get; init; } = "";

    /// <summary>May hold "%used_item%". Without a verb the blow writes no line.</summary>
    public string Verb { get; init; } = "";

    public int MinDamage { get; init; }
    public int MaxDamage { get; init; }
    public float Accuracy { get; init; }
    public float CriticalChance { get; init; }

    /// <summary>The multiple of the greatest damage that a critical deals.</summary>
    public float CriticalDamage { get; init; }

    public float ResistedDamageModifier { get; init; }

    /// <summary>The share of the damage done that heals the attacker, 0 to 1.</summary>
    public float LifeSteal { get; init; }

    public ResistanceType Resistance { get; init; }
    public List<ActiveEffect>? Effects { get; init; }

    /// <summary>Where it lands; only the armour worn there counts.</summary>
    public EquipmentSlotType Location { get; init; } = EquipmentSlotType.Armor;

    /// <summary>It cannot miss, and can be neither evaded nor defended.</summary>
    public bool IsGuaranteedHit { get; init; }

    public bool IsGuaranteedCritical { get; init; }
    public bool DisallowsCriticals { get; init; }
}
