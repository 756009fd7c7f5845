namespace Brindlemark.Game.Save;

/// <summary>
/// One walk over a game that is about to be played. It drops what refers to things the catalogues no longer have,
/// completes what was half done when the game was saved, and starts heroes, fights and crafters.
/// </summary>
/// <param name="errors">Receives what the player should be told.</param>
internal sealed partial class GameRepair(PlayerData game, List<string> errors)
{
    public void Run()
    {
        Action[] steps =
        [
            RepairBasics, game.RemoveRepeatedItemHistories, Upgrade, game.HireStartingCrafters, RepairCrafters,
            RecoverOpeningContainers, PrepareHeroes, RepairExpeditions, RepairInventory, RepairShelves, RepairHeroes,
            StartUnits, DropUnknownLocations, RaiseEquipmentPrices, TidyInventory, RepairCustomers,
            DropOrphanedMissions, RepairStorage, DropOrphanedContents, RepairContents, RaiseItemCounters,
            RenewEffects,
        ];
        foreach (var step in steps)
        {
            if (ValidationManager.showDebug)
                Log.Info($"ValidationManager(ValidateCurrentPlayerDataSetup): {step.Method.Name}");
            step();
        }
    }

    private void RepairBasics()
    {
        game.VariableInit();
        game.shopOwnedSlots = Math.Max(game.shopOwnedSlots, GameManager.instance.initialShopSlots);
        game.PadShopInventoryToSize(game.shopOwnedSlots);
        if (game.gold < 0)
            game.gold = 0;
        game.storyLocationOverrides.RemoveAll(story => string.IsNullOrEmpty(story.locationUID)
            || story.location is null);
        // Older releases closed a story's place after a defeat, too. What is won is no longer in the list.
        game.storyLocationOverrides.ForEach(story => story.isCleared = false);
    }

    private void Upgrade() =>
        UpgradeHandler.HandleUpgrades(game, GameManager.instance.latestVersion, GameManager.instance.bundleVersionCode);

    private void RepairExpeditions()
    {
        // The monsters that wait at the places, with their wounds, are left over from the game played before.
        WorldDatabase.instance.worlds.ForEach(world => world.ResetAllLocations());
        foreach (var expedition in Enumerable.Reverse(game.activeExpeditions).ToList())
        {
            expedition.lootItems.ForEach(slot => RepairSlot(slot, "Expedition Loot"));
            expedition.expeditionInventoryItems.ForEach(slot => RepairSlot(slot, "Expedition Loot"));
            foreach (var combatant in expedition.combatSession?.combatants ?? [])
                combatant.activeEfects?.RemoveAll(effect =>
                    GameEffectDatabase.GetGameEffect(effect.gameEffectName) is null);
            if (expedition is { worldLocation: null } or { hasReturned: true } or { isClaimed: true, isDungeon: false }
                or { isClaimed: true, combatSession: { isCombatFinalized: true, isHeroVictory: false } })
                End(expedition);
        }
    }

    /// <summary>Does what closing its result would have done.</summary>
    private void End(ExpeditionData expedition)
    {
        if (!expedition.hasReturned)
            game.ClearExpedition(expedition, expedition.combatSession is { isHeroVictory: true });
        foreach (var hero in game.heroes.Where(hero => hero.expeditionId == expedition.expeditionId))
            hero.ClearExpeditionData(expedition.expeditionId, false);
        game.activeExpeditions.Remove(expedition);
    }

    private void DropUnknownLocations() => game.locationsExplored.RemoveAll(record =>
        string.IsNullOrEmpty(record.locationUID) || WorldDatabase.GetWorldLocationByUID(record.locationUID) is null);

    private void RepairCustomers()
    {
        NPCDatabase.ValidateNPCs(game);
        if (game.npcDatabaseVersion != NPCDatabase.instance.databaseVersion)
            NPCDatabase.UpgradeExistingNPCs(game);
        for (var i = game.npcs.Count - 1; i >= 0; i--)
        {
            var template = game.npcs[i].template;
            if (game.countOfNPCTemplate(game.npcs[i].templateUID) <= MostCustomersOf(template))
                continue;
            Log.Info("ValidationManager(ValidateCurrentPlayerDataSetup): Removing " +
                $"{(template is { isGeneric: true } ? "Generic" : "duplicate")} NPC #{i}:{template?.name}");
            game.npcs.RemoveAt(i);
        }
    }

    private static int MostCustomersOf(NPCTemplate? template) => template switch
    {
        null => 0,
        { isGeneric: false } => 1,
        { maxInstancesOfType: > 0 } => template.maxInstancesOfType,
        _ => int.MaxValue,
    };

    private void DropOrphanedMissions() => game.activeMissions
        .FindAll(mission => IsStranger(mission.giverNPCUID) || IsStranger(mission.locateNPCUID))
        .ForEach(MissionBoard.Remove);

    private bool IsStranger(string npcUID) => !string.IsNullOrEmpty(npcUID) && !game.isNPCKnown(npcUID);
}
