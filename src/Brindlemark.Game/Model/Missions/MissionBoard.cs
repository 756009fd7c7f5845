namespace Brindlemark.Game.Model.Missions;

/// <summary>
/// What the player may do with a mission. Each step answers whether it was taken, and takes none for a mission that
/// is no longer on the board.
/// </summary>
public static class MissionBoard
{
    private static PlayerData Game => PlayerData.instance;

    /// <summary>Nobody brings missions to a shop without a crafter and a hero who can go out.</summary>
    public static bool IsOpen => PlayerData.instance is { crafterCount: > 0, heroLiveCount: > 0 };

    /// <summary>
    /// Assesses every mission, and takes down those with nothing left to gain. Whatever changes what a mission counts
    /// calls this once the books have been kept.
    /// </summary>
    public static void Assess()
    {
        Game.activeMissions.ForEach(mission => mission.AssessProgress());
        Game.activeMissions.RemoveAll(mission => mission.isPointless);
    }

    /// <summary>Assesses every mission and puts the finished ones first and the offers last.</summary>
    public static void Tidy()
    {
        Assess();
        var missions = Game.activeMissions;
        var sorted = missions.OrderByDescending(mission => mission.missionStatus).ToList();
        missions.Clear();
        missions.AddRange(sorted);
    }

    public static bool Accept(ActiveMission mission)
    {
        if (!IsPinned(mission) || !mission.isOffered || mission.isPointless)
            return false;
        mission.AcceptMission();
        return true;
    }

    /// <summary>Pays a complete mission and takes it down; it stays when its items find no room.</summary>
    public static bool Claim(ActiveMission mission)
    {
        var origin = mission.worldLocationUID.Length > 0
            ? mission.worldLocationUID
            : CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD;
        if (!IsPinned(mission) || !mission.isComplete
            || mission.reward?.CollectReward(mission.missionUID, origin) == false)
            return false;
        Game.missionsCompleted++;
        Remove(mission);
        return true;
    }

    /// <summary>Declines an offer, which is free, or abandons a mission under way, which costs reputation.</summary>
    public static bool Reject(ActiveMission mission)
    {
        if (!IsPinned(mission) || mission.isComplete)
            return false;
        if (mission.isUnderWay)
        {
            Game.missionsAbandoned++;
            LoseReputation(mission.reputationLoss);
        }
        Remove(mission);
        return true;
    }

    /// <summary>Takes down the missions whose definitions have left the catalogue.</summary>
    public static void RemoveUndefined()
    {
        foreach (var (index, mission) in Game.activeMissions.Index().Reverse())
        {
            if (MissionDatabase.missionDictionary.ContainsKey(mission.missionDefinitionUID))
                continue;
            Log.Warning($"Mission Validation : Removing #{index}-{mission.missionName} "
                + "because definition can no longer be found.");
            Remove(mission);
        }
    }

    private static bool IsPinned(ActiveMission mission) => Game.activeMissions.Contains(mission);

    private static void LoseReputation(int loss)
    {
        if (loss == 0)
            return;
        Game.generalReputation -= loss;
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.REPUTATION_SPRITE, $"<color=red>Reputation -{loss}</color>", true);
        SoundManager.instance.DoReputationLoss();
    }

    /// <summary>A lost thing can be neither sold nor thrown away, so it goes too, wherever it is.</summary>
    public static void Remove(ActiveMission mission)
    {
        Game.activeMissions.Remove(mission);
        if (mission.missionUID is not { Length: > 0 } questId)
            return;
        Game.RemoveQuestItemFromInventory(questId, false);
        Game.allContainedItems.RemoveAll(stack => stack.itemDetails.questId == questId);
        foreach (var expedition in Game.activeExpeditions)
        {
            expedition.lootItems.RemoveAll(stack => stack.itemDetails.questId == questId);
            expedition.expeditionInventoryItems.RemoveQuestItemFromInventory(questId, false);
        }
    }
}
