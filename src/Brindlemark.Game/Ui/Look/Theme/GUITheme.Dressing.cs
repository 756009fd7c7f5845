/*
 * Puts the loaded theme on the nodes of a window and makes the dots of map paths. HandleLoaded
 * publishes the asset as instance, which is null until then and which Skin also reads. ApplyTheme
 * copies values into the elements once, so a window has to be dressed again to show a later
 * change.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Look;

/// <content>Putting the theme on nodes.</content>
public sealed partial class GUITheme
{
    public static GUITheme instance = null!;

    public void ApplyTheme(ThemedWindowElements elements)
    {
        ApplyIcon(iconJournal, elements.imageJournal);
        ApplyIcon(iconOptions, elements.imageOptions);
        ApplyIcon(iconHelp, elements.imageHelp);
        // Comes after iconOptions on the same picture, so its sprite, tint and placement win;
        // without a sprite it hides the picture.
        displaySpriteOptions.ApplyToImage(elements.imageOptions);

        Array.ForEach(elements.imageBackground, windowBackground.ApplyToImage);
        Array.ForEach(elements.imageBorder, windowBorder.ApplyToImage);
        Array.ForEach(elements.windowHeaders, windowHeader.ApplyToInstance);
        dialogHeader.ApplyToElements(elements.dialogHeaderBackground.image, elements.dialogHeaderBorder.image,
            elements.dialogHeaderText.text);
        dialogBackground.ApplyToImage(elements.dialogBackground.image);
        dialogBorder.ApplyToImage(elements.dialogBorder.image);

        elements.imageXPBar.ForEach(XPBar.ApplyToImage);
        Array.ForEach(elements.imageHPBar, HealthBar.ApplyToImage);
        foreach (var bar in elements.imageCraftingBar)
            (bar.Sprite, bar.Colour) = (spriteCraftingBar, colorCraftingBar);
        ApplyType(elements.textCraftingBar, colorCraftingBarText, fontCraftingBarText);
        ApplyType(elements.textCraftingItemHeader, colorCraftingItemText, fontCraftingItemText);
    }

    public DisplaySprite? DisplaySpriteForSlot(EquipmentSlotType slotType) =>
        GetSlotIconSpecificationForSlot(slotType)?.backgroundDisplaySprite;

    /// <summary>
    /// The first entry for a slot wins.
    /// </summary>
    public InventorySlotIconSpecification? GetSlotIconSpecificationForSlot(EquipmentSlotType slotType) =>
        slotIconSpecification.Find(entry => entry.slotType == slotType);

    /// <summary>
    /// A dot of a path at a point given in fractions of the parent from below; a type other than 0 is a junction.
    /// </summary>
    public Picture CreateDot(Node parent, Vector2 position, int type, bool discovered)
    {
        var size = (type == 0 ? pathDotTemplate : pathJunctionTemplate).size;
        // Anchors count from the top, so a point at height 0.75 gets the anchor 0.25. Both anchors
        // coincide, which leaves the size to the offsets: 14 units become -7 to 7 around the
        // point.
        var (anchor, half) = (position with { Y = 1 - position.Y }, new Vector2(size / 2));
        return parent.Add(new Picture
        {
            Sprite = discovered ? pathDiscovered : pathUndiscovered, Place = new(anchor, anchor, -half, half),
        });
    }

    protected internal override void HandleLoaded() => instance = this;

    private static void ApplyIcon(ColoredSprite icon, Picture? image)
    {
        // An icon left empty in the theme must not wipe the sprite that the picture already has.
        if (icon.sprite is not null)
            icon.ApplyToImage(image);
    }

    private static void ApplyType(ThemedText[] texts, SKColor colour, Typeface? font)
    {
        // Only the face is replaced, so each text keeps its own cut and size.
        foreach (var text in texts)
            (text.Colour, text.Style) = (colour, text.Style with { Face = font ?? Typeface.Book });
    }
}
