using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Heroes;

// The two lists that the page opens: what fits a slot, and what can be consumed.
public sealed partial class HeroDetailsView
{
    public const string NO_ITEMS_EQUIPPABLE = "Nothing can be equipped";
    public const string NOTHING_CAN_BE_CONSUMED = "You have no consumable items";

    /// <summary>What is worn stands above the list of what could replace it.</summary>
    public bool existingSelectionDisplayedFirst = true;

    public static string GetSlotDisplayName(EquipmentSlotType slotType) => slotType switch
    {
        EquipmentSlotType.WeaponRight => "Right Hand",
        EquipmentSlotType.WeaponLeft => "Left Hand",
        EquipmentSlotType.RingLeft => "Left Ring",
        EquipmentSlotType.RingRight => "Right Ring",
        _ when BrindlemarkUtils.IsBeltSlot(slotType) => $"Belt Slot {slotType - EquipmentSlotType.BeltSlot1 + 1}",
        _ => Enum.GetName(slotType) ?? "Not found!",
    };

    public HeroEquipmentSlotView? GetSlotByType(EquipmentSlotType slotType) =>
        equipmentSlots.Find(view => view.slotType == slotType);

    public void OnEquipmentSlotPointerDown(HeroEquipmentSlotView view)
    {
        var (shown, slot) = (hero.shown, view.slotType);
        if (HeroOutfitting.PocketRefusal(shown, slot) is { } refusal)
        {
            refusal.Show();
            return;
        }

        var worn = EquippingUtils.GetItemInSlot(shown, slot);
        var entries = HeroOutfitting.Choices(shown, slot, existingSelectionDisplayedFirst);

        ChooseItem.OnRequestDisplayItems?.Invoke(GameState.ChooseItemToEquip, GetSlotDisplayName(slot), entries,
            choice => EndChoice(HeroOutfitting.Equip(hero, slot, entries[choice].playerInventoryIndex), view),
            choice => QuickView.instance.Show(
                entries[choice].playerInventoryIndex == HeroOutfitting.WORN ? worn! : ItemOf(shown, entries[choice])),
            firstIsCurrent: worn is not null && existingSelectionDisplayedFirst, allowNoSelection: true,
            onNoSelection: () => EndChoice(HeroOutfitting.TakeOff(hero, slot), view), comparisonItem: worn,
            emptyText: NO_ITEMS_EQUIPPABLE, showQuantity: BrindlemarkUtils.IsBeltSlot(slot));
    }

    public void SelectItemToConsume()
    {
        if (HeroConsuming.TakingRefusal(hero) is { } refusal)
        {
            refusal.Show();
            return;
        }

        var entries = HeroConsuming.Choices(hero);
        ChooseItem.OnRequestDisplayItems?.Invoke(GameState.ChooseItemToConsume, "Consume Item", entries,
            choice => ConsumeSelectedItem(entries[choice]),
            choice => QuickView.instance.Show(ItemOf(hero, entries[choice])),
            emptyText: NOTHING_CAN_BE_CONSUMED, showQuantity: true);
    }

    /// <summary>A refusal leaves the list open.</summary>
    private static void EndChoice(Refusal? refusal, HeroEquipmentSlotView view)
    {
        if (refusal is not null)
        {
            refusal.Show();
            return;
        }

        GameManager.instance.Leave(GameState.ChooseItemToEquip);
        view.Pop(1.2f);
    }

    private void ConsumeSelectedItem(ChooseItemEntryData entry)
    {
        var item = ItemOf(hero, entry);
        if (item.consumeEffects.Count == 0)
            return;

        if (HeroConsuming.TakingRefusal(hero, item) is { } refusal)
        {
            refusal.Show();
        }
        else if (HeroConsuming.TreatmentOf(item) is { } treatment)
        {
            treatment.SelectItemTargetForActorConsumingItem(hero, entry.playerInventoryIndex);
        }
        else
        {
            // The list closes first: a book may bring a level, whose window stands on this page.
            GameManager.instance.Leave(GameState.ChooseItemToConsume);
            HeroConsuming.Consume(hero, entry.playerInventoryIndex);
        }
    }

    // The accessable inventory won't do: it is empty once the hero has fallen, as can happen in a dungeon meanwhile.
    private static ItemInstance ItemOf(HeroData chooser, ChooseItemEntryData entry) =>
        chooser.currentInventory[entry.playerInventoryIndex].itemDetails;
}
