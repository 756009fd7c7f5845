/*
 * Shows one equipped item as a picture with a caption whose form the caller chooses. Setup
 * replaces picture, caption and tap handler together, so a pooled display can be used for another
 * slot.
 */
using Brindlemark.Game.Ui.Inspector;
using static Brindlemark.Game.Model.Combat.BattlePlanTargetItemDisplayOptions;

namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>The item in one of a hero's slots; a tap opens its card.</summary>
public sealed class BeltItemDisplay : Pressable
{
    private readonly Tile imageItem = new() { Width = 100, Height = 100 };
    private readonly ThemedText textItem = new() { Style = TextStyle.Small, Grow = 1 };

    public BeltItemDisplay() => Add(new Row { Gap = 20, Children = [imageItem, textItem] });

    public void Setup(EquipmentSlotItem slot, BattlePlanTargetItemDisplayOptions option)
    {
        // The slot must hold an item; callers leave out empty ones.
        var item = slot.item!;
        item.DisplayItem(imageItem);
        (Name, OnClick) = ($"Uses_{slot.slotType}", () => QuickView.instance.Show(item));
        // The two weapon forms use the item's own name, not its template's. Damage includes the
        // bonus: 12 and 3 show as 15. An option not listed gives an empty caption.
        textItem.Text = option switch
        {
            DisplayNameOnly => item.itemTemplateName,
            DisplaySlotOnly => $"{slot.slotType}",
            DisplayItemNameAndSlot => $"<color=grey>{slot.slotType}</color>\n{item.itemTemplateName}",
            DisplayPrimaryWeaponNameOrFists => item.itemName,
            DisplayPrimaryWeaponNameOrFistsAndDamage => $"{item.itemName}\n{item.damage + item.bonusDamage}",
            _ => "",
        };
    }
}
