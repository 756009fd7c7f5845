/*
 * Pays a mission's reward to the player and to those who earned a share. CollectReward first makes
 * the items and tries to stow them, the one step that can refuse; on refusal it returns false with
 * the mission still on the board. Otherwise it removes the mission, gives out experience,
 * prestige, reputation and gold, and leaves the item events and messages for last.
 */
using static Brindlemark.Game.Ui.Frame.FloatingIconText;

namespace Brindlemark.Game.Model.Missions;

public sealed partial class MissionReward
{
    private static PlayerData game => PlayerData.instance;

    /// <summary>Pays the whole reward; or nothing, when its items find no room in the inventory.</summary>
    public bool CollectReward(string missionUID, string lootLocation)
    {
        Log.Info($"QuestReward(CollectReward): Reward for mission:'{missionUID}'");
        var mission = game.GetMissionByID(missionUID);
        // A missing mission is only logged. Items, reputation and gold are still paid, but scopes
        // that need the mission's actors then reach nobody.
        if (mission is null)
            Log.Error($"Unable to get the mission details for missionUID={missionUID}");

        var stacks = MakeItems(missionUID, lootLocation);
        if (!Stow(stacks))
            return false;
        if (mission is not null)
            MissionBoard.Remove(mission); // before anybody hears of it, so that whatever they do, nothing is paid twice
        TeachReceivers(mission?.missionActorDetails ?? []);
        PayReputation();
        PayGold();
        if (rewardExperience > 0)
            Chime(SoundManager.instance.gainXP);
        stacks.ForEach(stack => GameEventManager.RaiseItemAddedToInventoryEvent(stack.itemDetails, stack.quantity));
        // Called as a static method because List has its own Reverse, which works in place and
        // returns nothing.
        foreach (var stack in Enumerable.Reverse(stacks))
        {
            var kind = stack.itemDetails.itemTemplate!;
            ShowFloatingIconText(kind.displaySprite, $"Received {kind.displayNameForQuantity(stack.quantity)}", true);
        }
        return true;
    }

    /// <summary>Puts all the items into the inventory, or none when one finds no room.</summary>
    private static bool Stow(List<ItemQuantity> stacks)
    {
        // TakeWhile adds while it tests and stops at the first refusal; ToList makes it run just
        // once. If the second of three stacks is refused, stowed holds one, so that one is taken
        // out again and the third is never tried.
        var stowed = stacks
            .TakeWhile(stack => game.inventory.AddToInventory(stack.itemDetails, stack.quantity, isReversible: true))
            .ToList();
        if (stowed.Count == stacks.Count)
            return true;
        stowed.ForEach(stack => game.inventory.RemoveItemFromInventory(stack.itemDetails, stack.quantity));
        // Covers the refused stacks too: MakeItems asks for containers that are not empty, so
        // these may have contents under their instance id.
        stacks.ForEach(stack => game.RemoveAllFromContainer(stack.itemDetails.uniqueItemInstanceId));
        return false;
    }

    private static void Chime(SoundClip? clip) =>
        SoundManager.instance.PlaySoundEffect(clip, Chance.Range(.96f, 1.03f));

    /// <summary>Kinds that the catalogue no longer has are passed over.</summary>
    private List<ItemQuantity> MakeItems(string missionUID, string lootLocation)
    {
        const string ORIGIN = CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD;
        List<ItemQuantity> stacks = [];
        foreach (var entry in rewardItems)
        {
            if (entry.itemTemplate is not { } kind)
                continue;
            var item = CraftingAndLootSystem.CreateLootItem(
                lootLocation, $"Mission_{missionUID}", kind, false, entry.quality, entry.quality);
            item.itemProvenance = new ItemProvenance(ORIGIN, ORIGIN, item.itemQualityInt);
            stacks.Add(new ItemQuantity(item, entry.quantity));
        }
        return stacks;
    }

    private void PayReputation()
    {
        // Only 0 is skipped. A negative amount lowers the total and is shown with its sign, as -5.
        if (rewardReputation == 0)
            return;
        game.generalReputation += rewardReputation;
        ShowFloatingIconText(REPUTATION_SPRITE, $"Reputation {rewardReputation:+0;-0}", true);
        SoundManager.instance.DoReputationGain();
    }

    private void PayGold()
    {
        if (rewardGold <= 0)
            return;
        Chime(SoundManager.instance.shopItemCollect);
        game.gold += rewardGold;
        ShowFloatingIconText(
            GOLDBAG_SPRITE, $"You received {BrindlemarkUtils.AmountToLocalFormat(rewardGold)}gp!", true);
    }
}
