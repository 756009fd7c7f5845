/*
 * Applies and lists the limits held by the other half of the class. The table Limited decides
 * which attributes take part and in what order they are listed; both loops walk it and reach the
 * values by member name through AttributeAccessor. An attribute without a row there can hold a
 * limit that is neither listed nor applied, as with the resistances.
 */
namespace Brindlemark.Game.Model.Attributes;

public sealed partial class GameAttributesLimit
{
    // Resistances are never limited.
    [KeptAcrossRuns]
    private static readonly (string Name, string Label)[] Limited =
    [
        (nameof(accuracy), "Accuracy"),
        (nameof(defense), "Defense"),
        (nameof(armor), "Armor"),
        (nameof(evade), "Evade"),
        (nameof(damage), "Damage"),
        (nameof(criticalDamage), "Critical Damage"),
        (nameof(criticalChance), "Critical Chance"),
        (nameof(bonusAccuracy), "Bonus Accuracy"),
        (nameof(bonusDefense), "Bonus Defense"),
        (nameof(bonusArmor), "Bonus Armor"),
        (nameof(bonusActionPoints), "Bonus Action Points"),
        (nameof(bonusAttacks), "Bonus Attacks"),
        (nameof(bonusDefends), "Bonus Defends"),
        (nameof(bonusEvades), "Bonus Evades"),
        (nameof(bonusCriticalDamage), "Bonus Critical Damage"),
        (nameof(bonusCriticalChance), "Bonus Critical Chance"),
        (nameof(bonusDamage), "Bonus Damage"),
        (nameof(bonusEvade), "Bonus Evade"),
        (nameof(bonusStealth), "Bonus Stealth"),
        (nameof(bonusExperience), "Bonus XP"),
        (nameof(bonusInitiative), "Initiative"),
        (nameof(bonusGold), "Bonus Gold"),
        (nameof(bonusHealthPerHit), "Bonus Health per Hit"),
        (nameof(bonusHP), "Bonus HP"),
        (nameof(bonusLuck), "Bonus Luck"),
        (nameof(bonusMP), "Bonus MP"),
        (nameof(bonusSpeed), "Bonus Speed"),
        (nameof(bonusCommand), "Bonus Command"),
    ];

    /// <summary>
    /// Compares the resistances too, but not beltSlotLimit, which IGameAttributes does not have.
    /// </summary>
    public bool EqualAttributes(IGameAttributes other) => GameAttributes.HasEqualAttributes(this, other);

    /// <summary>Lists the limits in force.</summary>
    public string GameAttributesToString()
    {
        var text = "";
        foreach (var (member, label) in Limited)
        {
            var limit = AttributeAccessor.Named(member).Get(this);
            // A limit of NO_LIMIT or more counts as none and is skipped; 0 and negative limits are
            // listed. With no limit in force the text stays empty.
            if (limit < NO_LIMIT)
                text = AppendString(text, label, limit);
        }
        return text;
    }

    /// <summary>
    /// Returns a new string, so the caller must keep the result. The comma depends on earlier text:
    /// "Accuracy: 50", then "Accuracy: 50,Evade: 0".
    /// </summary>
    public static string AppendString(string result, string att, float amount) =>
        $"{result}{(result.Length > 0 ? "," : "")}{att}: {amount}";

    /// <summary>Lowers the hero's values to the limits and tells whether any was above.</summary>
    public bool ApplyLimit(HeroData target)
    {
        var isChanged = false;
        foreach (var (member, _) in Limited)
        {
            var attribute = AttributeAccessor.Named(member);
            // Values are lowered but not raised: with a limit of 50, 80 becomes 50 and 30 stays.
            // NO_LIMIT has no special case here, so 1200 would become 999.
            if (attribute.Get(target) <= attribute.Get(this))
                continue;
            // The higher value is overwritten and not remembered here.
            attribute.Set(target, attribute.Get(this));
            isChanged = true;
        }
        return isChanged;
    }
}
