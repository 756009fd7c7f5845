/*
 * Lists the attributes of IGameAttributes as data, so that code can loop over them or pick one by
 * name without naming each member. All is the one table, and ByName indexes the same entries for
 * Find and Named. The extension methods that add, subtract, raise and replace attributes walk
 * through All and use each entry's Get and Set on whichever holders they are given. Find suits
 * names that may be unknown, since it answers null, while Named throws.
 */
using System.Collections.Frozen;
using System.Collections.Immutable;

namespace Brindlemark.Game.Model.Attributes;

/// <summary>One attribute value: its names, and the way to read and write it on any holder.</summary>
public sealed record AttributeAccessor(
    string Name,
    string DisplayName,
    string ShortName,
    Func<IGameAttributes, float> Get,
    Action<IGameAttributes, float> Set)
{
    /// <summary>
    /// In each entry the name, the getter and the setter must concern the same member; a mismatch
    /// would move one attribute's value into another when holders are added up. Name must equal the
    /// member's name letter for letter, because AddSigned and SetAsMinimumAttributes compare it
    /// with nameof to find the weapon and armour values. A new entry takes part in those loops at
    /// once, but the CSV export lists its columns by hand and has to be extended separately, in
    /// both values and header.
    /// </summary>
    [KeptAcrossRuns]
    public static readonly ImmutableArray<AttributeAccessor> All =
    [
        new("accuracy", "Accuracy", "Acc", h => h.accuracy, (h, v) => h.accuracy = v),
        new("damage", "Damage", "Dam", h => h.damage, (h, v) => h.damage = v),
        new("defense", "Defense", "Def", h => h.defense, (h, v) => h.defense = v),
        new("armor", "Armor", "Armor", h => h.armor, (h, v) => h.armor = v),
        new("evade", "Evade", "Evade", h => h.evade, (h, v) => h.evade = v),
        new("criticalDamage", "Critical Damage", "Crit.Dam", h => h.criticalDamage, (h, v) => h.criticalDamage = v),
        new("criticalChance", "Critical Chance", "Crit.Chnc", h => h.criticalChance, (h, v) => h.criticalChance = v),
        new("bonusAccuracy", "bonus Accuracy", "bon.Acc", h => h.bonusAccuracy, (h, v) => h.bonusAccuracy = v),
        new("bonusDamage", "bonus Damage", "bon.Dam", h => h.bonusDamage, (h, v) => h.bonusDamage = v),
        new("bonusDefense", "bonus Defense", "bon.Def", h => h.bonusDefense, (h, v) => h.bonusDefense = v),
        new("bonusArmor", "bonus Armor", "bon.Armor", h => h.bonusArmor, (h, v) => h.bonusArmor = v),
        new("bonusEvade", "bonus Evade", "bon.Evade", h => h.bonusEvade, (h, v) => h.bonusEvade = v),
        new("bonusLuck", "bonus Luck", "bon.Luck", h => h.bonusLuck, (h, v) => h.bonusLuck = v),
        new("bonusGold", "bonus Gold", "bon.Gold", h => h.bonusGold, (h, v) => h.bonusGold = v),
        new("bonusCriticalChance", "bonus Critical Chance", "bon.Crit.Chnc",
            h => h.bonusCriticalChance, (h, v) => h.bonusCriticalChance = v),
        new("bonusCriticalDamage", "bonus Critical Damage", "bon.Crit.Dam",
            h => h.bonusCriticalDamage, (h, v) => h.bonusCriticalDamage = v),
        new("bonusSpeed", "bonus Speed", "bon.Speed", h => h.bonusSpeed, (h, v) => h.bonusSpeed = v),
        new("bonusHP", "bonus Health", "bon.Health", h => h.bonusHP, (h, v) => h.bonusHP = v),
        new("bonusMP", "bonus MP", "bon.MP", h => h.bonusMP, (h, v) => h.bonusMP = v),
        new("bonusExperience", "bonus Experience", "bon.XP", h => h.bonusExperience, (h, v) => h.bonusExperience = v),
        new("bonusActionPoints", "bonus Action Points", "bon.AP",
            h => h.bonusActionPoints, (h, v) => h.bonusActionPoints = v),
        new("bonusInitiative", "bonus Initiative", "bon.Init", h => h.bonusInitiative, (h, v) => h.bonusInitiative = v),
        new("bonusAttacks", "bonus Attacks", "bon.Attacks", h => h.bonusAttacks, (h, v) => h.bonusAttacks = v),
        new("bonusEvades", "bonus Evades", "bon.Evades", h => h.bonusEvades, (h, v) => h.bonusEvades = v),
        new("bonusDefends", "bonus Defends", "bon.Defends", h => h.bonusDefends, (h, v) => h.bonusDefends = v),
        new("bonusHealthPerHit", "bonus Health Per Hit", "bon.HP.per.Hit",
            h => h.bonusHealthPerHit, (h, v) => h.bonusHealthPerHit = v),
        new("bonusStealth", "bonus Stealth", "bon.Stealth", h => h.bonusStealth, (h, v) => h.bonusStealth = v),
        new("bonusCommand", "bonus Command", "bon.Cmd", h => h.bonusCommand, (h, v) => h.bonusCommand = v),
        new("resistFire", "Resist Fire", "Res.Fire", h => h.resistFire, (h, v) => h.resistFire = v),
        new("resistFrost", "Resist Frost", "Res.Frost", h => h.resistFrost, (h, v) => h.resistFrost = v),
        new("resistPoison", "Resist Poison", "Res.Poison", h => h.resistPoison, (h, v) => h.resistPoison = v),
        new("resistShock", "Resist Shock", "Res.Shock", h => h.resistShock, (h, v) => h.resistShock = v),
        new("resistBreath", "Resist Breath", "Res.Breath", h => h.resistBreath, (h, v) => h.resistBreath = v),
    ];

    /// <summary>
    /// Must stay below All: static fields are initialised in the order they are written, and above
    /// it this would read an array that is not yet set. Names are the keys, so each may occur only
    /// once in the table. The comparison is exact, including case: Find("bonusLuck") gives the
    /// entry, Find("bonusluck") gives null, and Named("bonusluck") throws KeyNotFoundException.
    /// </summary>
    [KeptAcrossRuns]
    private static readonly FrozenDictionary<string, AttributeAccessor> ByName =
        All.ToFrozenDictionary(attribute => attribute.Name);

    /// <summary>The attribute with exactly this member name, such as "bonusLuck".</summary>
    public static AttributeAccessor? Find(string name) => ByName.GetValueOrDefault(name);

    /// <summary>For names that the code itself lists: an unknown one is a fault.</summary>
    public static AttributeAccessor Named(string name) => ByName[name];
}
