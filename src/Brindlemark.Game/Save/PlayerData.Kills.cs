/*
 * Counts defeated monsters by kind in mobTemplateHistory, with a dictionary by uid built on first
 * use over the same objects. RecordMOBTemplateKill also keeps the overall number and the highest
 * level up to date, and CountKills works both out again from the list.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    private Dictionary<string, MOBTemplateHistory>? _mobTemplateHistoryDictionary;

    /// <summary>
    /// Each count is widened to long first, because a sum of ints throws when it overflows.
    /// </summary>
    public long numberOfMOBsKilled => mobTemplateHistory.Sum(history => (long)history.killCount);

    private Dictionary<string, MOBTemplateHistory> killsByMonster =>
        _mobTemplateHistoryDictionary ??= IndexBy(mobTemplateHistory, history => history.mobUID);

    /// <summary>True when these are the first kills of that kind of monster.</summary>
    public bool RecordMOBTemplateKill(string mobTemplateUID, int number)
    {
        numberDefeatedMOBS += number;
        if (killsByMonster.TryGetValue(mobTemplateUID, out var history))
        {
            history.killCount += number;
            return false;
        }
        history = new MOBTemplateHistory { mobUID = mobTemplateUID, killCount = number };
        mobTemplateHistory.Add(killsByMonster[mobTemplateUID] = history);
        // Needed only for a new kind: the level comes from the monster's template, so further
        // kills of it cannot raise the maximum.
        NoteDefeatedLevel(history);
        return true;
    }

    public int countMOBTemplateKills(string mobTemplateUID) =>
        killsByMonster.GetValueOrDefault(mobTemplateUID)?.killCount ?? 0;

    private void CountKills()
    {
        // A sum beyond the int range stops at its limit: 3,000,000,000 becomes 2,147,483,647.
        numberDefeatedMOBS = int.CreateSaturating(numberOfMOBsKilled);
        // Starts again from 1, which is also the result without any kills.
        highestDefeatedMOBLevel = 1;
        mobTemplateHistory.ForEach(NoteDefeatedLevel);
    }

    /// <summary>
    /// A history whose template is null counts as level 0 and leaves the maximum as it was.
    /// </summary>
    private void NoteDefeatedLevel(MOBTemplateHistory history) =>
        highestDefeatedMOBLevel = Math.Max(highestDefeatedMOBLevel, history.mobTemplate?.level ?? 0);
}
