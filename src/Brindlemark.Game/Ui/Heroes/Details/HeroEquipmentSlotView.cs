namespace Brindlemark.Game.Ui.Heroes;

/// <summary>One place of a hero: what is worn there, or a hollow that glows when the bags could fill it.</summary>
public sealed class HeroEquipmentSlotView : Pressable
{
    private const float CLOSED_OPACITY = .38f;

    private readonly Slot slotBackground;
    private readonly Tile imageSlotItem;

    public HeroEquipmentSlotView(EquipmentSlotType slotType, HeroDetailsView parentView)
    {
        this.slotType = slotType;
        slotBackground = Add(new Slot
        {
            MinWidth = 0, MinHeight = 0, Colour = GUITheme.instance.equipmentSlotBackgroundSpriteInfo.Colour,
        });
        imageSlotItem = Add(new Tile
        {
            MinWidth = 0, MinHeight = 0, Edge = GUITheme.instance.equipmentSlotFrameSpriteInfo.Colour,
        });
        OnClick = () => parentView.OnEquipmentSlotPointerDown(this);
    }

    public EquipmentSlotType slotType { get; }

    public bool IsGlowing => slotBackground is { IsActive: true, IsGlowing: true };

    /// <summary>
    /// A place that the hero lacks is faint, and so is a two-handed weapon in the left hand. A pocket that the hero may
    /// not use is nailed up.
    /// </summary>
    public void DisplaySlotForHero(HeroData hero)
    {
        var item = EquippingUtils.GetItemInSlot(hero, slotType);
        var isOpen = HeroOutfitting.IsOpen(hero, slotType);
        var isCovered = slotType == EquipmentSlotType.WeaponLeft && hero.hasTwoHandedWeapon;

        slotBackground.IsBoarded = HeroOutfitting.PocketRefusal(hero, slotType) is not null;
        IsInteractive = isOpen || slotBackground.IsBoarded;
        Opacity = IsInteractive && !isCovered ? 1 : CLOSED_OPACITY;
        (slotBackground.IsActive, imageSlotItem.IsActive) = (item is null, item is not null);
        item?.DisplayItem(imageSlotItem);
        slotBackground.Mark =
            isOpen && GUITheme.instance.DisplaySpriteForSlot(slotType) is { } look ? Sprites.IconOf(look) : "";
        slotBackground.IsGlowing =
            isOpen && item is null && BrindlemarkUtils.HeroCanEquipInventoryItemInSlot(hero, slotType);
    }
}
