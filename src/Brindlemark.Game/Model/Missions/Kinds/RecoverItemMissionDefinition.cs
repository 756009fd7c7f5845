/*
 * Offers the search for a lost item that is created together with its mission. CreateMission
 * settles template, place and owner in that order, logs the first that is missing, and makes the
 * item once all three are known. The item's questId doubles as the mission's missionUID, and by
 * that shared id the event and board code matches the two later.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>A customer has left something somewhere. There is only ever one such mission.</summary>
public sealed class RecoverItemMissionDefinition : WorldMissionDefinition
{
    private const string SOURCE = "RecoverItemMissionDefinition(CreateMission):";

    /// <summary>Picks what was left.</summary>
    public GameParameterItemTemplate? itemTemplateParameter;

    /// <summary>Who can have left it.</summary>
    public List<SocialStatusEnum> npcGiverClass = [];

    public override void CreateMission()
    {
        if (PlayerData.instance is not { heroCount: > 0 } || CountMissionsOfType(missionType) > 0)
            return;
        if (itemTemplateParameter?.itemTemplateValue is not { } kind)
            Log.Warning($"{SOURCE} Unable to locate a template with '{itemTemplateParameter}'");
        else if (randomWorldLocation?.worldLocation is not { } place)
            Abort("no locations could be found within the limits");
        else if (DrawCustomer(npcGiverClass) is not { } owner)
            Abort($"no NPC found to request recovering of '{kind.itemName}' - Level {kind.itemLevel}");
        else
            Offer(MakeLostItem(kind, place), place, owner);
    }

    private static ItemInstance MakeLostItem(ItemTemplate kind, WorldLocation place)
    {
        // Quality grows with the template's level up to the limit: level 10 draws from 10 to 39
        // before the cap, since Chance.Range leaves out its upper bound.
        var quality = Math.Min(Chance.Range(kind.itemLevel, 4 * kind.itemLevel), QualitySystem.QUALITY_UPPER_LIMIT);
        var item = CraftingAndLootSystem.CreateLootItem(place.uid, "Recover Mission", kind, true, quality, quality);
        // A fresh id for each item keeps MissionBoard.Remove from clearing away another mission's
        // quest item.
        item.questId = Guid.NewGuid().ToString();
        return item;
    }

    private void Abort(string reason) => Log.Info($"{SOURCE} Aborted for mission definition '{name}' because {reason}");

    /// <summary>
    /// The item's questId must be set before this runs, as MakeLostItem does; the finished mission
    /// then goes to the inherited Offer.
    /// </summary>
    private void Offer(ItemInstance item, WorldLocation place, NPC owner) => Offer(new ActiveMission
    {
        missionUID = item.questId,
        missionType = MissionType.ItemRecovery, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_WORLDLOCATION,
        missionName = $"Recover the {item.itemName}",
        description = $"Recover the {item.itemName} from the {place.displayName}",
        quantity = 1, missionLevel = item.itemLevel, worldLocationUID = place.uid, giverNPCUID = owner.UID,
        missionTargetItem = item, itemInstanceUID = item.uniqueItemInstanceId, itemTemplateUID = item.templateUID,
    });
}
