/*
 * Builds the card text of an item from its description, its consume, attack and equip effects, and
 * its figures, in that order. Describe joins the parts, and FiguresOf walks the Figures table,
 * reading the same attribute from the item and from the one it is compared with. Values are
 * rounded by ItemAttributeLines.Shown before they are compared, so both sides are judged as they
 * are displayed.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>Writes the card text of an item: what it is, what it does, and how it compares with another.</summary>
[KeptAcrossRuns]
internal static class ItemComparison
{
    /// <summary>The value to compare with when there is nothing to compare with.</summary>
    private const int NO_OTHER = -1;

    /// <summary>
    /// The order here is the order on the card. The first flag asks for a sign and the second for a
    /// percent sign, so Critical Chance names its flag to stay unsigned.
    /// </summary>
    private static readonly Figure[] Figures =
    [
        new("Accuracy:", a => a.accuracy), new("Defense:", a => a.defense), new("Armor:", a => a.armor),
        new("Damage:", a => a.damage), new("Evade:", a => a.evade),
        new("Critical Chance:", a => a.criticalChance, IsPercent: true), new("Critical Damage:", a => a.criticalDamage),
        new("Bon.Accuracy:", a => a.bonusAccuracy, true), new("Bon.Defense:", a => a.bonusDefense, true),
        new("Bon.Armor:", a => a.bonusArmor, true), new("Bon.Damage:", a => a.bonusDamage, true),
        new("Bon.Evade:", a => a.bonusEvade, true), new("Bon.Crit.Chance:", a => a.bonusCriticalChance, true, true),
        new("Bon.Crit.Dam:", a => a.bonusCriticalDamage, true), new("Initiative:", a => a.bonusInitiative, true),
        new("Speed:", a => a.bonusSpeed, true), new("XP:", a => a.bonusExperience, true, true),
        new("Gold:", a => a.bonusGold, true, true), new("Luck:", a => a.bonusLuck, true),
        new("Evades:", a => a.bonusEvades, true), new("Attacks:", a => a.bonusAttacks, true),
        new("Stealth:", a => a.bonusStealth, true), new("Health:", a => a.bonusHP, true),
        new("Life Steal:", a => a.bonusHealthPerHit), new("Action Points:", a => a.bonusActionPoints, true),
        new("Res.Fire:", a => a.resistFire), new("Res.Frost:", a => a.resistFrost),
        new("Res.Poison:", a => a.resistPoison), new("Res.Shock:", a => a.resistShock),
        new("Res.Breath:", a => a.resistBreath),
    ];

    public static string Describe(ItemInstance item, ItemInstance? other, bool isShort, string separator)
    {
        var figures = string.Concat(FiguresOf(item, other).Select(figure => figure + separator));
        if (isShort)
        {
            // Only the figures are shortened, before the description is joined to them, so its
            // wording stays whole. "Critical Damage:" becomes "Critical Dmg:" and then
            // "Crit.Dmg:".
            figures = figures.Replace("Accuracy", "Acc").Replace("Defense", "Def").Replace("Initiative", "Init")
                .Replace("Damage", "Dmg").Replace("Critical ", "Crit.");
        }

        return (isShort ? item.shortDescription : item.description + "\n")
            .AppendWithCRLF(ConsumeLine(item.consumeEffects)).AppendWithCRLF(AttackLine(item.attackEffects))
            .AppendWithCRLF(EquipLine(item)).AppendWithCRLF(figures);
    }

    private static IEnumerable<string> FiguresOf(ItemInstance item, ItemInstance? other)
    {
        foreach (var (label, read, isSigned, isPercent) in Figures)
        {
            // The item's own value decides whether a line appears: armor that only the other item
            // has is not listed.
            if (read(item) == 0) continue;

            // Another item that lacks the attribute gives 0, which is compared, and not NO_OTHER.
            var otherValue = other is null ? NO_OTHER : ItemAttributeLines.Shown(read(other));
            var value =
                BrindlemarkUtils.ColorComparisonString(ItemAttributeLines.Shown(read(item)), otherValue, isSigned);
            // Trimming lets the percent sign follow the value without a gap.
            yield return label + (isPercent ? value.Trim() + "%" : value);
        }

        // Pockets belong to the kind and are no attribute, so they cannot be a row of the table.
        // Another item without a kind counts as nothing to compare with, but one whose kind has no
        // pockets counts as 0.
        if (item.itemTemplate is { beltSlotsProvided: not 0 and var pockets })
        {
            var otherPockets = other?.itemTemplate?.beltSlotsProvided ?? NO_OTHER;
            yield return "Slots:" + BrindlemarkUtils.ColorComparisonString(pockets, otherPockets, false);
        }
    }

    private static string ConsumeLine(List<ActiveEffect> effects) => effects is [var first, ..]
        ? $"<color=white>{ItemInstance.CONSUME_VERB}</color> {first.effectDisplayName}{MoreMark(effects)}"
        : "";

    private static string AttackLine(List<ActiveEffect> effects)
    {
        if (effects is not [var first, ..]) return "";

        // A chance of 25 reads "25% Chance ", while 100 is left out because the effect then needs
        // no such note.
        var chance = first.effectFiringChance > 99 ? "" : $"{first.effectFiringChance}% Chance ";
        var name = first.effectDurationUnit is EffectTimeUnit.usage or EffectTimeUnit.attacks
            ? first.usageBasedDisplayName
            : first.effectDisplayName;
        return $"<color=white>{ItemInstance.ATTACK_VERB}</color> {chance}{name}{MoreMark(effects)}";
    }

    /// <summary>
    /// Effects of an item that cannot be worn are listed without the label, and an item without
    /// effects gives an empty text.
    /// </summary>
    private static string EquipLine(ItemInstance item) =>
        item.equipEffects.Count > 0 && item.itemTemplate is { equippableLocations.Count: > 0 }
            ? $"<color=white>Bestows:</color> {item.equipEffectsDescription}"
            : item.equipEffectsDescription;

    /// <summary>
    /// Only the first effect is named on the consume and attack lines; one star stands for the
    /// rest, however many.
    /// </summary>
    private static string MoreMark(List<ActiveEffect> effects) => effects.Count > 1 ? "*" : "";

    /// <summary>
    /// FiguresOf takes this apart by position, so swapping the two flags would compile and silently
    /// change the formats.
    /// </summary>
    private sealed record Figure(
        string Label, Func<IGameAttributes, float> Read, bool IsSigned = false, bool IsPercent = false);
}
