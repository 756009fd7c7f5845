/*
 * Holds what a hero gains against one monster template: five figures, plus the type and uid of
 * what granted them. CopyForTemplate stamps a bonus out for a given template and source, IsFrom
 * recognises it by that source, and Summarize adds up the entries for one template. When nothing
 * matches, Summarize returns the shared none object instead of null, so its result can be read
 * without a null check but must not be written to.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>What a hero gains against one kind of monster, and from where.</summary>
public sealed class CombatOpponentTypeBonus
{
    private const string NOBODY = "None";

    /// <summary>The one object that stands for "no bonus"; compare with it by identity.</summary>
    public static readonly CombatOpponentTypeBonus none = new(NOBODY, NOBODY, NOBODY);

    /// <summary>Needs no writing, like the next two: the skill fills them in.</summary>
    public string mobTemplateUID = "";
    public string sourceType = "";
    public string sourceUID = "";
    public float accuracyBonus;
    public float damageBonus;
    public float defenseBonus;
    public float criticalChanceBonus;
    public float criticalDamageBonus;

    public CombatOpponentTypeBonus()
    {
    }

    public CombatOpponentTypeBonus(string templateUID, string source, string sourceID)
    {
        // An empty uid is logged and let through; a null one is logged and then throws, so the
        // logging has to come first.
        if (string.IsNullOrEmpty(templateUID))
            Log.Error(templateUID is null ? "Null template UID!" : "Empty template UID!");
        ArgumentNullException.ThrowIfNull(templateUID);
        (mobTemplateUID, sourceType, sourceUID) = (templateUID, source, sourceID);
    }

    /// <summary>The uid itself for a monster that has left the catalogue.</summary>
    public string templateName => mobTemplateUID == NOBODY
        ? "Dummy Template"
        : MOBDatabase.GetTemplateByUID(mobTemplateUID)?.MOBName ?? mobTemplateUID;

    public static CombatOpponentTypeBonus Summarize(string mobTemplateUID, List<CombatOpponentTypeBonus> bonuses)
    {
        // Even a single match is summed into a new object, so the entries stay as they are.
        // Accuracy bonuses of 5 and 3 for the same uid give 8.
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
        // The fields are numbers and strings, so a shallow copy is independent of its model; the
        // five figures carry over and only the three identifying strings are replaced.
        var copy = (CombatOpponentTypeBonus)MemberwiseClone();
        (copy.mobTemplateUID, copy.sourceType, copy.sourceUID) = (templateUID, type, uid);
        return copy;
    }

    public override string ToString()
    {
        if (mobTemplateUID == NOBODY)
            return "(No Combat Bonus)";

        (string Label, float Value)[] parts =
        [
            ("Acc", accuracyBonus), ("Dam", damageBonus), ("Def", defenseBonus), ("Crit%", criticalChanceBonus),
            ("CritDam", criticalDamageBonus),
        ];
        // A damage bonus of 5 alone gives " Dam:+5"; figures at zero are left out.
        var gains = string.Concat(parts.Where(part => part.Value > 0).Select(part => $" {part.Label}:+{part.Value}"));
        return parts.All(part => part.Value == 0)
            ? $"ZERO Bonus for {templateName}"
            : $"[Bonus.v.{templateName}:{gains}]";
    }
}
