/*
 * Writes attribute values as text in three layouts: the values that are not 0, a full dump of a
 * holder, and the sheet of a hero class. The first two name members and labels by hand, so a new
 * attribute has to be added to both. The sheet fetches its values by member name through
 * AttributeAccessor and leaves the format of a line to AppendGameAttributes, which returns an
 * empty string where there is nothing to show. Nothing here changes a value.
 */
namespace Brindlemark.Game.Model.Attributes;

public partial class GameAttributes
{
    /// <summary>One line for each value that is not 0, as the combat log lists them.</summary>
    public string NonZeroGameAttributesToString
    {
        // Reads the block's own properties instead of going through AttributeAccessor, which lets
        // it list bonusBattlePlans, a value that IGameAttributes does not have. The order of the
        // array is the order of the lines.
        get
        {
            (string Label, float Value)[] values =
            [
                ("Accuracy", accuracy), ("Defense", defense), ("Armor", armor), ("Evade", evade), ("Damage", damage),
                ("Crit.Chance", criticalChance), ("Crit.Damage", criticalDamage), ("BonusAccuracy", bonusAccuracy),
                ("BonusDefense", bonusDefense), ("BonusArmor", bonusArmor), ("BonusEvade", bonusEvade),
                ("BonusDamage", bonusDamage), ("BonusLuck", bonusLuck), ("BonusGold", bonusGold),
                ("BonusCrit.Chance", bonusCriticalChance), ("BonusCrit.Damage", bonusCriticalDamage),
                ("BonusSpeed", bonusSpeed), ("BonusHP", bonusHP), ("BonusMP", bonusMP),
                ("BonusInitiative", bonusInitiative), ("BonusActionPoints", bonusActionPoints),
                ("BonusBattlePlan", bonusBattlePlans), ("BonusExperience", bonusExperience),
                ("BonusAttacks", bonusAttacks), ("BonusDefends", bonusDefends), ("BonusEvades", bonusEvades),
                ("BonusHealthPerHit", bonusHealthPerHit), ("BonusStealth", bonusStealth),
                ("BonusCommand", bonusCommand), ("Res.Fire", resistFire), ("Res.Frost", resistFrost),
                ("Res.Poison", resistPoison), ("Res.Shock", resistShock), ("Res.Breath", resistBreath),
            ];
            // Each entry brings its own line break, so the text starts with one and the commas
            // fall at the line ends. Accuracy 5 and armor -2 give "\r\n Accuracy:5,\r\n Armor:-2";
            // a block of zeros gives an empty string.
            return string.Join(",", values.Where(v => v.Value != 0).Select(v => $"\r\n {v.Label}:{v.Value}"));
        }
    }

    public string GameAttributesToString() => "Game Attributes\r\n" + ToString(this);

    /// <summary>
    /// The argument selects the static overload below, so this does not call itself.
    /// </summary>
    public override string ToString() => ToString(this);

    /// <summary>Every value of a holder, for diagnostics.</summary>
    public static string ToString(IGameAttributes gameAttributes)
    {
        var a = gameAttributes;
        // Reads through the interface, so a GameAttributesLimit can be dumped as well. Zeros are
        // written too, and bonusBattlePlans is left out because the interface lacks it.
        return $" accuracy:{a.accuracy},\r\n defense:{a.defense}\r\n armor:{a.armor}\r\n evade:{a.evade}\r\n"
            + $" damage:{a.damage}\r\n criticalChance:{a.criticalChance},\r\n criticalDamage:{a.criticalDamage}\r\n"
            + $" bonusAccuracy:{a.bonusAccuracy}\r\n bonusDamage:{a.bonusDamage},\r\n bonusDefense{a.bonusDefense}\r\n"
            + $" bonusArmor:{a.bonusArmor}\r\nbonusLuck:{a.bonusLuck}\r\n bonusGold:{a.bonusGold}\r\n"
            + $" bonusCriticalChance:{a.bonusCriticalChance},\r\n bonusCriticalDamage:{a.bonusCriticalDamage},\r\n"
            + $" bonusSpeed:{a.bonusSpeed}\r\n bonusHP:{a.bonusHP}\r\n bonusMP:{a.bonusMP}\r\n"
            + $" bonusActionPoints:{a.bonusActionPoints},\r\n bonusExperience:{a.bonusExperience},\r\n"
            + $" bonusAttacks:{a.bonusAttacks},\r\n bonusEvades:{a.bonusEvades},\r\n"
            + $" bonusDefends:{a.bonusDefends},\r\n bonusHealthPerHit:{a.bonusHealthPerHit}\r\n"
            + $" bonusEvade:{a.bonusEvade},\r\n bonusInitiative:{a.bonusInitiative},\r\n"
            + $" bonusStealth:{a.bonusStealth}\r\n,\r\n bonusCommand:{a.bonusCommand},\r\n"
            + $" Res.Fire:{a.resistFire},\r\n Res.Frost:{a.resistFrost},\r\n Res.Poison:{a.resistPoison}\r\n"
            + $" Res.Shock:{a.resistShock},\r\n Res.Breath:{a.resistBreath}";
    }

    /// <summary>Describes what a hero class starts with and gains at each level.</summary>
    public static string GameAttributesStartingAndPerLevel(GameAttributes starting, GameAttributes perLevel)
    {
        // The order here is the order on the sheet. Lines without a value come back empty and
        // vanish in the joining, which is why each line after Health has to bring its own leading
        // break.
        return string.Concat(
            Line("  Health:", nameof(bonusHP), isFirst: true),
            Line("  Accuracy:", nameof(accuracy)),
            Line("  Defense:", nameof(defense)),
            Line("  Armor:", nameof(armor)),
            Line("  Evade:", nameof(evade)),
            Line("  Damage:", nameof(damage)),
            Line("  # Attacks:", nameof(bonusAttacks)),
            Line("  # Defends:", nameof(bonusDefends)),
            Line("  # Evades:", nameof(bonusEvades)),
            Line("  Initiative:", nameof(bonusInitiative)),
            Line("  Crit.Chance:", nameof(criticalChance), "%", "%"),
            Line("  Crit.Damage:", nameof(criticalDamage), "x"),
            Line("  Action Points:  ", nameof(bonusActionPoints)),
            Line("  Evade:", nameof(bonusEvade)),
            Line("  Stealth:", nameof(bonusStealth)),
            Line("  Luck:", nameof(bonusLuck)),
            Line("  Speed:", nameof(bonusSpeed)),
            Line("  Bonus Gold:", nameof(bonusGold)),
            Line("  Bonus XP:", nameof(bonusExperience)),
            Line("  Command:", nameof(bonusCommand)),
            Line("  Resist Fire:", nameof(resistFire)),
            Line("  Resist Frost:", nameof(resistFrost)),
            Line("  Resist Poison:", nameof(resistPoison)),
            Line("  Resist Shock:", nameof(resistShock)),
            Line("  Resist Breath:", nameof(resistBreath)));

        string Line(string label, string member, string unit = "", string perLevelUnit = "", bool isFirst = false)
        {
            // One lookup serves both blocks. The member comes from nameof, so renaming a property
            // also changes the name that is looked up.
            var valueOf = AttributeAccessor.Named(member).Get;
            return AppendGameAttributes(label, unit, valueOf(starting), perLevelUnit, valueOf(perLevel), !isFirst);
        }
    }

    public static string AppendGameAttributes(
        string name, string baseUnit, float baseAtt, string perLevelUnit, float perLevelAtt, bool leadingCRLF)
    {
        // A line is dropped when neither number is above 0. A negative start with a gain is still
        // shown: -5 and 2 give "-5" and "+2 per Level".
        if (baseAtt <= 0 && perLevelAtt <= 0)
            return "";
        // A number below 10 gets one more space, so that 5 and 15 end in the same column.
        var line = $"{(leadingCRLF ? "\n" : "")}{name}{(baseAtt < 10 ? "   " : "  ")}{baseAtt}{baseUnit}";
        // The gain is rounded to two decimals at most, while the start is written in full. A start
        // of 5 and a gain of 0.5, both with "%", give "5%", a tab and " +0.5% per Level".
        return perLevelAtt > 0 ? $"{line}\t +{perLevelAtt:0.##}{perLevelUnit} per Level" : line;
    }
}
