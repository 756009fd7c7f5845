/*
 * Stores a hero's bonuses against particular monsters, each tied to the source that granted it.
 * Adding checks HasOpponentBonus first, removing works by monster and source, and
 * GetOpponentTypeBonus has Summarize build one result from the list.
 */
namespace Brindlemark.Game.Model.Heroes;

// Bonuses against kinds of monsters.
public sealed partial class HeroData
{
    /// <summary>An empty source type together with an empty source uid matches any source.</summary>
    public bool HasOpponentBonus(string mobTemplateUID, string sourceType, string sourceUID) =>
        _heroMOBBonuses.Exists(bonus =>
            !string.IsNullOrEmpty(bonus.mobTemplateUID) && bonus.mobTemplateUID == mobTemplateUID
            && ((sourceType == "" && sourceUID == "") || bonus.IsFrom(sourceType, sourceUID)));

    public void AddOpponentTypeBonus(CombatOpponentTypeBonus bonus)
    {
        // A second bonus from the same source against the same monster is dropped, even if its
        // values differ.
        if (!HasOpponentBonus(bonus.mobTemplateUID, bonus.sourceType, bonus.sourceUID))
            _heroMOBBonuses.Add(bonus);
    }

    /// <summary>
    /// Entries that name no monster are cleared out along the way, whatever the arguments.
    /// </summary>
    public void RemoveOpponentTypeBonus(string mobTemplateUID, string sourceType, string sourceUID) =>
        _heroMOBBonuses.RemoveAll(bonus => string.IsNullOrEmpty(bonus.mobTemplateUID)
            || (bonus.mobTemplateUID == mobTemplateUID && bonus.IsFrom(sourceType, sourceUID)));

    public CombatOpponentTypeBonus GetOpponentTypeBonus(string mobTemplateUID)
    {
        if (string.IsNullOrEmpty(mobTemplateUID))
        {
            // The error is logged but does not stop the call; null goes on as an empty uid.
            Log.Error("HeroData(GetOpponentTypeBonus): Requested template with "
                + (mobTemplateUID is null ? "NULL UID" : "Empty UID"));
        }

        return CombatOpponentTypeBonus.Summarize(mobTemplateUID ?? "", _heroMOBBonuses);
    }
}
