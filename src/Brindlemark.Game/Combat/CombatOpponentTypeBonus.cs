/*
 * Adds up the bonuses that apply to one monster template, and copies a bonus under another
 * template and source. Summarize may hand back the shared none, whose fields can be written, so a
 * caller must not alter a result without first ruling that object out.
 */
namespace Brindlemark.Game.Combat;

/// <summary>What a hero gains against one kind of monster, and from where.</summary>
public sealed class CombatOpponentTypeBonus
{
    /// <summary>The one object that stands for "no bonus"; compare with it by identity.</summary>
    public static readonly CombatOpponentTypeBonus none = new()
    {
        mobTemplateUID = "None", sourceType = "None", sourceUID = "None",
    };

    public string mobTemplateUID = "";
    public string sourceType = "";
    public string sourceUID = "";
    public float accuracyBonus;
    public float damageBonus;
    public float defenseBonus;
    public float criticalChanceBonus;
    public float criticalDamageBonus;

    /// <summary>
    /// Uids must match exactly. Two matches with accuracyBonus 2 and 3 give 5; without a match the
    /// caller gets none itself rather than a new record of zeros, which keeps the identity test
    /// working.
    /// </summary>
    public static CombatOpponentTypeBonus Summarize(string mobTemplateUID, List<CombatOpponentTypeBonus> bonuses)
    {
        var matching = bonuses.FindAll(bonus => bonus.mobTemplateUID == mobTemplateUID);
        return matching.Count == 0 ? none : new()
        {
            mobTemplateUID = mobTemplateUID,
            sourceType = "Summary",
            sourceUID = "Summary",
            accuracyBonus = matching.Sum(bonus => bonus.accuracyBonus),
            damageBonus = matching.Sum(bonus => bonus.damageBonus),
            defenseBonus = matching.Sum(bonus => bonus.defenseBonus),
            criticalChanceBonus = matching.Sum(bonus => bonus.criticalChanceBonus),
            criticalDamageBonus = matching.Sum(bonus => bonus.criticalDamageBonus),
        };
    }

    public bool IsFrom(string type, string uid) => sourceType == type && sourceUID == uid;

    public CombatOpponentTypeBonus CopyForTemplate(string templateUID, string type, string uid)
    {
        // A shallow clone is enough because the fields are strings and floats. Even a copy of none
        // is a new object.
        var copy = (CombatOpponentTypeBonus)MemberwiseClone();
        (copy.mobTemplateUID, copy.sourceType, copy.sourceUID) = (templateUID, type, uid);
        return copy;
    }
}
