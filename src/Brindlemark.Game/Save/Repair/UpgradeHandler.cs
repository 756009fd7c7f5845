/*
 * Brings a saved game into line with the running build when its version stamp differs or an
 * upgrade is forced. HandleUpgrades runs the hero, crafter and item steps in turn, and each sets
 * its static flag only on reaching its end. The stamp is written when the three flags are set, so
 * an incomplete upgrade is tried again at the next call. ValidationManager and GameRepair both
 * call in here, and once a game is stamped the later call returns early unless forced. The first
 * entry of the release notes decides whether missions, expeditions and crafting are wiped.
 */
namespace Brindlemark.Game.Save;

/// <summary>Brings a game of an older build up to the running one.</summary>
/// <remarks>
/// Formats of the saved game (each has a small game under tests/Brindlemark.Game.Tests/Save/Games):
/// 1, the first.
/// </remarks>
public static class UpgradeHandler
{
    /// <summary>
    /// Counted in characters: "ab12" is replaced by a new id, "ab123" is kept.
    /// </summary>
    private const int SHORTEST_ID = 5;

    // Which steps of the upgrade under way have run through.
    public static bool processedItems;
    public static bool processedHeroes;
    public static bool processedCrafters;

    /// <summary>
    /// Only entry 0 is consulted, however many builds the game is behind. An empty list would throw
    /// here.
    /// </summary>
    private static ReleaseNotes Release => BuildReleaseHistory.instance.releaseNotes[0];

    /// <summary>True when an upgrade ran. The game gets the build's stamp only if every step went through.</summary>
    public static bool HandleUpgrades(PlayerData? game, string latestVersion, int bundleVersionCode)
    {
        if (game is null)
        {
            Log.Error("******\n\n PLAYERDATA IS NULL - ABORTING! \n\n*******");
            return false;
        }
        // Comes before the version check, so that a game whose stamp already matches gets a uid as
        // well.
        if (string.IsNullOrEmpty(game.uid))
            game.uid = Guid.NewGuid().ToString();
        if (game.latestVersion == latestVersion && game.bundleVersionCode == bundleVersionCode
            && !GameManager.instance.bForceUpgrade)
            return false;

        // The flags are static and may still be true from an earlier upgrade. Without this reset,
        // a step that gave up would count as done and the game would be stamped.
        processedHeroes = processedCrafters = processedItems = false;
        if (Release.resetMissions)
            game.activeMissions.Clear();
        HandleHeroUpgrades(game);
        HandleCrafterUpgrades(game);
        HandleItemTemplateUpgrades(game);
        // HandleHeroUpgrades tests the same flag to release the heroes, so the heroes and this
        // list are cleared together.
        if (Release.resetExpeditions)
        {
            game.activeExpeditions.Clear();
            game.storyLocationOverrides.Clear();
        }
        // Without an ItemDatabase processedItems stays false, so the old stamp remains and the
        // next call repeats all the steps.
        if (processedHeroes && processedCrafters && processedItems)
        {
            (game.latestVersion, game.bundleVersionCode) = (latestVersion, bundleVersionCode);
            game.secondsPlayed++; // so that this copy wins over its older self in the cloud
        }
        game.itemTemplateHistory.ForEach(history => history.ClearFoundLocations());
        return true;
    }

    public static void HandleHeroUpgrades(PlayerData game)
    {
        foreach (var hero in game.heroes)
        {
            hero.uniqueUnitId = SoundId(hero.uniqueUnitId);
            // A skill goes when its uid is empty or no longer resolves to a heroSkill. This
            // precedes ValidateHero, which then meets only skills that resolve.
            hero.skills.RemoveAll(skill => string.IsNullOrEmpty(skill.skillUID) || skill.heroSkill is null);
            if (Release.resetExpeditions)
                hero.ClearExpeditionData(hero.expeditionId, true);
            hero.ValidateHero();
        }
        processedHeroes = true;
    }

    public static void HandleCrafterUpgrades(PlayerData game)
    {
        foreach (var crafter in game.crafters)
        {
            crafter.crafterId = SoundId(crafter.crafterId);
            if (Release.resetCrafting)
                crafter.ResetCrafting();
            // An empty uid is dropped silently; one that is set but finds no skill is logged by
            // IsLost first.
            crafter.skills.RemoveAll(skill => string.IsNullOrEmpty(skill.skillUID) || IsLost(crafter, skill));
        }
        processedCrafters = true;
    }

    public static void HandleItemTemplateUpgrades(PlayerData game)
    {
        // Leaves before any item is judged, since no template could be looked up, and leaves
        // processedItems false.
        if (ItemDatabase.instance is null)
        {
            Log.Warning("UpgradeHandler(HandleItemTemplateUpgrades): " +
                "WARNING - CANNOT DO UPGRADE - ItemDatabase not initialized!");
            return;
        }
        // Unknown templates go first, so that Validate runs only on histories whose template
        // exists.
        game.itemTemplateHistory.RemoveAll(history => !IsTemplate(history.itemTemplateUID));
        game.itemTemplateHistory.ForEach(history => history.Validate());
        // The slots stay in their lists and only their contents go, so the slot counts do not
        // change.
        foreach (var slot in game.inventory.Concat(game.shopInventory).Where(slot => IsObsolete(slot.itemDetails)))
            slot.Empty();
        foreach (var slot in game.heroes.SelectMany(hero => hero.equipmentSlots).Where(slot => IsObsolete(slot.item)))
            slot.item?.ResetToEmpty();
        // IsTemplate is false for null, so a crafter without a request is reset too, not only one
        // whose recipe is gone.
        foreach (var crafter in game.crafters.Where(crafter =>
            !IsTemplate(crafter.currentCraftingRequest?.itemTemplateUID)))
            crafter.ResetCrafting();
        processedItems = true;
    }

    /// <summary>
    /// The id must not be null. A replacement is a 36-character Guid, long enough to be kept by the
    /// next upgrade.
    /// </summary>
    private static string SoundId(string id) => id.Length >= SHORTEST_ID ? id : Guid.NewGuid().ToString();

    private static bool IsLost(CrafterData crafter, SkillAcquiredDetails skill)
    {
        if (skill.crafterSkill is not null)
            return false;
        Log.Warning($"UpgradeHandler(HandleCrafterUpgrades): Crafter '{crafter.crafterName}' - " +
            $"Unable to locate skill #{crafter.skills.IndexOf(skill)}-'{skill.skillUID}'");
        return true;
    }

    private static bool IsTemplate(string? uid) =>
        !string.IsNullOrEmpty(uid) && ItemDatabase.GetTemplateByUID(uid) is not null;

    /// <summary>
    /// A missing or empty item is not obsolete. The lookup goes by template name, whereas
    /// IsTemplate goes by uid.
    /// </summary>
    private static bool IsObsolete(ItemInstance? item) =>
        item is { isEmpty: false } && ItemDatabase.isObsoleteTemplate(item.itemTemplateName);
}
