/*
 * Looks up the player's customers and their missions, and keeps the running figures of trade with
 * them. Customers come from npcs and missions from activeMissions; the two are tied only by uid,
 * with giverNPCUID for who gave a mission and locateNPCUID for who is to be found. A customer
 * counts as on the road only when an escort mission is under way and an expedition to the same
 * location still has time to run.
 */
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    public int NPCCount => npcs.Count;

    public int totalNPCLevels => npcs.Sum(npc => npc.level);

    /// <summary>
    /// The need of the first customer at the lowest level, not the smallest need of all.
    /// </summary>
    public long lowestNPCLevelUpXP => npcs.MinBy(npc => npc.level)?.levelXPNeeded ?? 0;

    /// <summary>
    /// Whole-number division drops the rest, so needs of 10 and 15 average 12; the test for 0 keeps
    /// an empty list from dividing by zero.
    /// </summary>
    public long averageNPCLevelUpXP => npcs.Count == 0 ? 0 : npcs.Sum(npc => npc.levelXPNeeded) / npcs.Count;

    /// <summary>
    /// The customers that are searched for, being escorted or standing in the shop, repeats included.
    /// </summary>
    public List<string> busyNPCUIDs =>
    [
        .. activeMissions
            .Where(mission => mission.missionType is MissionType.MissingPerson or MissionType.EscortMission)
            .Select(mission => mission.missionType == MissionType.MissingPerson
                ? mission.locateNPCUID
                : mission.giverNPCUID),
        .. NPCPanelManager.activeNPCUIDs ?? [],
    ];

    public int availableMissions =>
        activeMissions.Count(mission => mission.missionStatus == MissionStatus.Not_Accepted);

    /// <summary>
    /// Whatever is not Not_Accepted counts, whichever other status it has.
    /// </summary>
    public int acceptedMissions => activeMissions.Count - availableMissions;

    public List<string> activeMissionItemTemplateUIDs =>
        [.. activeMissions.Select(mission => mission.itemTemplateUID).Where(uid => !string.IsNullOrEmpty(uid))];

    public void RecordNPCTransaction(float haggleScore, long reputationChange)
    {
        // Rebuilds the old sum from the average, so numberOfTrades may rise only afterwards: an
        // average of 0.5 over 3 trades and a score of 0.9 give (1.5 + 0.9) / 4 = 0.6.
        averageHaggleScore = (averageHaggleScore * numberOfTrades + haggleScore) / (numberOfTrades + 1);
        numberOfTrades++;
        tradingReputation += reputationChange;
    }

    public int countOfNPCTemplate(string templateUID) => npcs.CountOfTemplateInstances(templateUID);

    public bool isNPCKnown(string npcUID) => GetNPCByUID(npcUID) is not null;

    public NPC? GetNPCByUID(string npcUID) => npcs.Find(npc => npc.UID == npcUID);

    public bool isNPCMissingMission(string npcUID) => activeMissions.Exists(mission => mission.locateNPCUID == npcUID);

    /// <summary>Whether a party is taking the customer somewhere just now.</summary>
    public bool isNPCOnTheRoad(string npcUID) => activeMissions.Exists(mission =>
        mission is { missionType: MissionType.EscortMission, isUnderWay: true }
        && mission.giverNPCUID == npcUID
        && activeExpeditions.Exists(trip => trip.worldLocationUID == mission.worldLocationUID && !trip.isTimeComplete));

    /// <summary>
    /// Recent visitors, roughly: each later customer displaces the first kept one who came before it.
    /// </summary>
    public List<NPC> lastXNPCs(int x)
    {
        // With fewer than x customers all are kept, and the loop below has nothing to do.
        List<NPC> kept = [.. npcs.Take(x)];
        foreach (var npc in npcs.Skip(kept.Count))
        {
            // With x = 2 and visits at 5, 1, 3 and 9, the kept pair goes from 5, 1 to 5, 3 and
            // then to 9, 3: the 9 pushes out the first earlier one, not the earliest.
            var earlier = kept.FindIndex(other => other.lastVisitTime < npc.lastVisitTime);
            if (earlier >= 0)
                kept[earlier] = npc;
        }
        return kept;
    }

    /// <summary>
    /// Compares the object itself, so another NPC object with the same UID does not count.
    /// </summary>
    public bool isInLastXNPCs(NPC npc, int x) => lastXNPCs(x).Exists(other => ReferenceEquals(other, npc));

    public ActiveMission? GetMissionByID(string missionUID) =>
        activeMissions.Find(mission => mission.missionUID == missionUID);
}
