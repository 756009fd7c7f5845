/*
 * Turns the attributes of an item into text, driven by tables that pair a label with a reader.
 * Describe builds the full lines, and Abbreviate or Highlight may then rework that text by plain,
 * case-sensitive replacement. The labels are therefore shared between the tables: renaming one in
 * Basics or Bonuses means checking Abbreviations and Links, and the "Crit." test in Describe.
 */
using Reader = System.Func<Brindlemark.Game.Model.Attributes.IGameAttributes, float>;

namespace Brindlemark.Game.Model.Items;

/// <summary>Writes an item's attributes as lines of text.</summary>
[KeptAcrossRuns]
internal static class ItemAttributeLines
{
    /// <summary>
    /// These labels have no colon because Describe adds it, while those in Bonuses bring their own.
    /// </summary>
    private static readonly (string Label, Reader Read)[] Basics =
    [
        ("Accuracy", a => a.accuracy), ("Damage", a => a.damage), ("Defense", a => a.defense), ("Armor", a => a.armor),
        ("Evade", a => a.evade),
    ];

    private static readonly (string Label, Reader Read)[] Bonuses =
    [
        ("Crit.Chance:", a => a.criticalChance), ("Crit.Damage:", a => a.criticalDamage),
        ("bonus Accuracy:", a => a.bonusAccuracy), ("bonus Damage:", a => a.bonusDamage),
        ("bonus Defense:", a => a.bonusDefense), ("bonus Armor:", a => a.bonusArmor),
        ("bonus Evade:", a => a.bonusEvade), ("bonus Crit.Chance:", a => a.bonusCriticalChance),
        ("bonus Crit.Damage:", a => a.bonusCriticalDamage), ("bonus XP:", a => a.bonusExperience),
        ("bonus Gold:", a => a.bonusGold), ("Initiative:", a => a.bonusInitiative), ("Luck:", a => a.bonusLuck),
        ("bonus Health:", a => a.bonusHP), ("Action Points:", a => a.bonusActionPoints),
        ("Attacks:", a => a.bonusAttacks), ("Evades:", a => a.bonusEvades), ("Stealth:", a => a.bonusStealth),
        ("Life Steal:", a => a.bonusHealthPerHit), ("Speed:", a => a.bonusSpeed), ("Res.Fire:", a => a.resistFire),
        ("Res.Frost:", a => a.resistFrost), ("Res.Poison:", a => a.resistPoison), ("Res.Shock:", a => a.resistShock),
        ("Res.Breath:", a => a.resistBreath),
    ];

    /// <summary>
    /// Pairs are applied in turn, each to the result of the last. The space in "bonus " is part of
    /// the match, so "bonus Accuracy:" ends as "bon.Acc:".
    /// </summary>
    private static readonly (string Word, string Short)[] Abbreviations =
    [
        ("Accuracy", "Acc"), ("Damage", "Dam"), ("Defense", "Def"), ("Armor", "Arm"), ("bonus ", "bon."),
        ("Evade", "Evd"), ("Chance", "Chc"), ("Initiative", "Init"), ("Action Points", "AP"),
    ];

    /// <summary>
    /// The labels that have a codex entry, each with that entry's name; longer ones before their tails.
    /// </summary>
    private static readonly (string Label, string Entry)[] Links =
    [
        ("bonus Accuracy", "Bonus Accuracy"), ("bonus Damage", "Bonus Damage"), ("bonus Defense", "Bonus Defense"),
        ("bonus Armor", "Bonus Armor"), ("bonus Crit.Chance", "Bonus Crit.Chance"), ("bonus Evade", "Bonus Evade"),
        ("bonus XP", "Bonus XP"), ("bonus Health", "Bonus Health"), ("bonus Gold", "Bonus Gold"), ("Evades", "Evade"),
        .. new[]
        {
            "Initiative", "Crit.Chance", "Crit.Damage", "Accuracy", "Defense", "Evade", "Action Points", "Speed",
            "Luck", "Stealth", "Armor", "Attacks", "Res.Poison", "Res.Fire", "Res.Breath", "Res.Frost", "Res.Shock",
            "Damage",
        }.Select(label => (label, label)),
    ];

    /// <summary>Values are shown to two decimals, so that sums of reals do not read "2.8000002".</summary>
    public static float Shown(float value) => MathF.Round(value, 2);

    public static string Describe(ItemInstance item, bool compareToTemplate)
    {
        var kind = compareToTemplate ? item.itemTemplate : null;
        var fromQuality = kind?.qualityProfile?.GetAttributesForQuality(item.itemQualityInt) ?? new GameAttributes();

        // What remains after the kind's own value and the quality's share: an item with 12 damage,
        // 8 from its kind and 3 from quality, shows 1. Rounding comes before the cast because the
        // cast cuts off decimals, so 1.9999998 counts as 2 and not 1, while 0.75 still becomes 0.
        string Difference(Reader read) => kind is null ? "" : " " + BrindlemarkUtils.ColoredIntegerInBracketsOrEmpty(
            (int)Shown(read(item) - read(kind) - read(fromQuality)), false);

        var basics = Basics.Where(line => line.Read(item) != 0)
            .Select(line => $"{line.Label}: {Shown(line.Read(item))}{Difference(line.Read)}\r\n");
        // The label picks the format: the four with "Crit." are written as percentages, the others
        // as signed numbers. Zero values are not filtered here but passed on to the formatters.
        var bonuses = Bonuses.Select(line => line.Label.Contains("Crit.")
            ? BrindlemarkUtils.ColoredAttributePercentWithSignOrEmpty(line.Label, Shown(line.Read(item)), true)
            : BrindlemarkUtils.ColoredAttributeIntegerWithSignOrEmpty(line.Label, Shown(line.Read(item)), true));
        return string.Concat(basics.Concat(bonuses));
    }

    public static string Abbreviate(string lines) =>
        Abbreviations.Aggregate(lines, (text, pair) => text.Replace(pair.Word, pair.Short));

    /// <summary>
    /// The closing tag lands between name and colon, so a label already replaced no longer matches
    /// a shorter one: after "bonus Armor:" is done, "Armor:" does not wrap it again. "bonus
    /// Crit.Damage:" has no entry of its own, so only its "Crit.Damage" part is highlighted.
    /// </summary>
    public static string Highlight(string lines) =>
        Links.Aggregate(lines, (text, link) => text.Replace($"{link.Label}:", $"<color=white>{link.Entry}</color>:"));
}
