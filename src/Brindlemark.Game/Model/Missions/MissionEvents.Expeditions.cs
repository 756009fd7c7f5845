namespace Brindlemark.Game.Model.Missions;

// A fight is worked out when the party leaves; the trip counts when the party is welcomed home.
public static partial class MissionEvents
{
    public static void HandleCombatComplete(CombatSession combat, ExpeditionData expedition, HeroData? leadHero)
    {
        foreach (var mission in Game.activeMissions.Where(mission => IsUnderWayAt(mission, expedition)))
        {
            if (mission.missionType == MissionType.ItemRecovery)
                TurnUpLostItem(mission, expedition, LeaderFirst(combat, expedition));
        }
    }

    public static void HandleExplorationComplete(ExpeditionData expedition, bool isCancelled)
    {
        if (isCancelled || expedition.combatSession is not { } combat)
            return;
        foreach (var mission in Game.activeMissions.FindAll(mission =>
            mission.isUnderWay && mission.goal.IsHelpedBy(mission, expedition, combat.isHeroVictory)))
        {
            mission.AddPartyMembers(LeaderFirst(combat, expedition));
            if (mission.missionType == MissionType.MissingPerson)
                Search(mission);
        }
        MissionBoard.Assess();
    }

    /// <summary>A fight lists its heroes as they act, but a reward for the lead hero goes to the first named.</summary>
    private static List<HeroData> LeaderFirst(CombatSession combat, ExpeditionData expedition) =>
        [.. combat.heroes.OrderBy(hero => hero != expedition.expeditionLeader)];

    private static bool IsUnderWayAt(ActiveMission mission, ExpeditionData expedition) =>
        mission.isUnderWay && mission.worldLocationUID == expedition.worldLocationUID;

    /// <summary>It turns up at every visit until somebody gets it home, but never twice at once.</summary>
    private static void TurnUpLostItem(ActiveMission mission, ExpeditionData expedition, List<HeroData> party)
    {
        var lostItem = IsInHand(mission.missionUID, expedition) ? null : mission.missionTargetItem;
        if (lostItem?.itemTemplate is not null)
            expedition.lootItems.Add(new ItemQuantity(lostItem, mission.quantity));
        if (lostItem is not null || mission.missionStatus == MissionStatus.In_Progress)
            mission.AddPartyMembers(party);
        mission.missionStatus = MissionStatus.Updated;
    }

    private static bool IsInHand(string questId, ExpeditionData expedition) =>
        Game.IsQuestItemInInventory(questId, checkStorage: true)
        || expedition.expeditionInventoryItems.isQuestItemInInventory(questId)
        || expedition.lootItems.isQuestItemInInventory(questId)
        || Game.openingContainers.Exists(chest => chest.containerContents.isQuestItemInInventory(questId));

    /// <summary>The trail leads on to another place of the region, until the searches or the places run out.</summary>
    private static void Search(ActiveMission mission)
    {
        if (++mission.searchRedirectCounter < mission.progressCountAtAcceptance)
        {
            mission.excludedLocationsUIDs.Add(mission.worldLocationUID);
            if (MissionDefinition.DeriveRandomWorldLocation(mission.excludedLocationsUIDs, mission.worldLocationUID,
                    1, MissionDefinition.HIGHEST_TARGET_LEVEL) is { } next)
            {
                mission.worldLocationUID = next.uid;
                return;
            }
            mission.searchRedirectCounter = (int)mission.progressCountAtAcceptance;
        }
        mission.missionStatus = MissionStatus.Complete;
        FloatingIconText.ShowFloatingIconText(
            mission.missingPerson?.npcPortrait, $"You found {mission.missingPersonName}!");
        SoundManager.instance.DoHeroLevelUp();
    }
}
