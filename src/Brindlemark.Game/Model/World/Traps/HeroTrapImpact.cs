namespace Brindlemark.Game.Model.World;

/// <summary>What a trap does to a party.</summary>
public sealed class HeroTrapImpact : TrapImpact
{
    /// <summary>How many it hits, with the opener, between this and the next.</summary>
    public int minHeroesImpacted;
    public int maxHeroesImpacted;

    /// <summary>Health that it takes, between this and the next; 0 in both for none.</summary>
    public int minDamage;
    public int maxDamage;   // 0: no damage

    /// <summary>Draws the damage once for everybody.</summary>
    public bool applySameDamageToAll;

    /// <summary>What its damage is weakened by.</summary>
    public ResistanceType damageType;

    /// <summary>What resisted damage is multiplied by.</summary>
    public float resistanceModifier = 0.5f;

    /// <summary>Where it hits; without any, the body.</summary>
    public List<AttackedPositionChance> damageLocations = [];

    public void ApplyImpact(CombatSession session, HeroData mainActor, ItemInstance container)
    {
        var standing = session.heroes.FindAll(hero => hero.currentHealth > 0);
        var victims = DrawVictims(mainActor, standing, minHeroesImpacted, maxHeroesImpacted);
        var damage = DrawDamage();
        foreach (var victim in victims)
        {
            var location = DrawLocation();
            if (damage > 0)
                victim.TakeDamage(
                    location, victim, trapDamageDescription, damage, damageType, out _, out _, resistanceModifier);
            if (!applySameDamageToAll)
                damage = DrawDamage();
        }

        ApplyEffects(session, [.. victims], mainActor, container);
    }

    private int DrawDamage() => maxDamage == 0 ? 0 : Chance.Range(minDamage, maxDamage + 1);

    private EquipmentSlotType DrawLocation()
    {
        var roll = Chance.Range(0, 101);
        var row = damageLocations.Find(row => row.cumulative >= roll) ?? damageLocations.LastOrDefault();
        return row?.attackedLocation ?? EquipmentSlotType.Armor;
    }
}
