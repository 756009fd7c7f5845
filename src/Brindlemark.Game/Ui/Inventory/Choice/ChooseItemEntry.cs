/*
 * Shows one entry of the choice list and reports presses on it. The constructor builds the nodes
 * and keeps two callbacks; Setup fills the nodes from an entry and stores its position, which both
 * callbacks receive. Rows are used again for other entries, so Setup writes every value that
 * depends on the entry.
 */
namespace Brindlemark.Game.Ui.Inventory;

/// <summary>
/// One row of the item choice list: picture, name, a line from the caller, description and the button.
/// </summary>
public sealed class ChooseItemEntry : Node
{
    public const float WIDTH = 1360;
    public const float HEIGHT = 304;

    /// <summary>
    /// In a row of WIDTH, the side paddings of 28 and 24, two gaps of 36, the picture's 200 and
    /// this width leave 148 for the round button.
    /// </summary>
    private const float TEXT_WIDTH = 888;
    private const float HIGHEST_DETAIL = 160;

    /// <summary>The row's position in the list as it is shown.</summary>
    public int listIndex = -1;
    public string uniqueEntryId = "";

    private readonly Tile imageItem = new()
    {
        Width = 200, Height = 200, Paper = GUITheme.instance.inventorySlotBackground.Colour,
        Edge = GUITheme.instance.inventorySlotOverlay.Colour,
    };
    private readonly LevelShield textItemLevel = new()
    {
        Name = "Level", Place = Place.Anchored(Anchor.BottomRight, 24, 26, 74, 84),
    };

    private readonly ThemedText textItemName = new() { Name = "ItemName", Style = TextStyle.Name };
    private readonly Amount textPrice = new() { Name = "Price", Style = TextStyle.Label };
    private readonly ThemedText textItemNotAvailable = new()
    {
        Name = "Remark", Style = TextStyle.Small, Colour = Tone.TextSoft, Width = 0, Grow = 1,
    };
    private readonly ItemBlurb textItemDetail = new(TEXT_WIDTH, HIGHEST_DETAIL)
    {
        Name = "Detail", Style = TextStyle.Small,
    };

    private readonly RoundButton imageActionIcon = new();
    private readonly Action<int> onSelect;
    private readonly Action<int> onIcon;

    /// <summary>
    /// The first callback belongs to the action button, the second to the picture and the words
    /// alike.
    /// </summary>
    public ChooseItemEntry(Action<int> selectActionCallback, Action<int> leftIconCallback)
    {
        (onSelect, onIcon) = (selectActionCallback, leftIconCallback);
        imageItem.Add(textItemLevel);
        imageActionIcon.OnClick = CrafterActionClick;
        imageBackground = Add(new Plank());
        var words = new Column
        {
            Width = TEXT_WIDTH,
            Children =
            [
                textItemName, new Row { Gap = 16, Height = 52, Children = [textItemNotAvailable, textPrice] },
                textItemDetail,
            ],
        };
        Add(new Row
        {
            Padding = (28, 18, 24, 18), Gap = 36, Align = Alignment.Centre,
            Children =
            [
                new Pressable { Name = "Icon", OnClick = CrafterIconClick, Children = [imageItem] },
                new Pressable { Name = "Words", OnClick = CrafterIconClick, Children = [words] },
                imageActionIcon,
            ],
        });
    }

    public Plank imageBackground { get; }

    /// <summary>The mark on the action button.</summary>
    public string ActionMark { get => imageActionIcon.Mark; set => imageActionIcon.Mark = value; }

    /// <summary>
    /// Reads listIndex at the press, so it reports the entry of the latest Setup, or -1 before the
    /// first one.
    /// </summary>
    public void CrafterActionClick() => onSelect(listIndex);

    public void CrafterIconClick() => onIcon(listIndex);

    /// <summary>The row for what is chosen now shows neither level nor quantity in a list of quantities.</summary>
    public void HideLevel() => textItemLevel.IsActive = false;

    /// <summary>
    /// The position must be the one in the caller's list, header included, as it goes back through
    /// the callbacks and also sets the odd and even shading.
    /// </summary>
    public void Setup(ChooseItemEntryData entry, int position, bool leadWithQuality, bool showQuantityInsteadOfLevel)
    {
        // May be null for an unknown id. The row then shows no picture and an empty level, while
        // name, price and description still come from the entry.
        var kind = ItemDatabase.GetTemplateByUID(entry.itemTemplateUID);
        var band = QualitySystem.GetQuality(entry.quality);
        (listIndex, uniqueEntryId, imageBackground.IsOdd) = (position, entry.uniqueItemInstanceId, position % 2 == 1);
        (Name, imageActionIcon.Name) = ($"ChooseItem_{position}", $"Craft_{kind?.itemName}");

        // Cleared first, or an entry of unknown kind would keep the picture of the row's previous
        // entry.
        imageItem.Icon = null;
        kind?.DisplayItem(imageItem);

        // A recipe has no quality yet.
        var isMereKind = entry is { playerInventoryIndex: < 0, quality: 0, quantity: 0 };
        // Set after DisplayItem, so that this value and the count below win over whatever it put
        // on the tile. All three signs of a mere kind are needed: an entry with no inventory index
        // and quality 0 but a quantity of 1 still gets its frame.
        imageItem.Quality = isMereKind ? -1 : QualitySystem.GetBandIndex(entry.quality);
        // Quantity and level exclude each other: a quantity of 3 shows "x3" and hides the shield,
        // otherwise the count is blank and the shield shows.
        imageItem.Count = showQuantityInsteadOfLevel ? $"x{entry.quantity}" : "";
        (textItemLevel.Text, textItemLevel.IsActive) = ($"{kind?.itemLevel}", !showQuantityInsteadOfLevel);

        // Adds the mark for effects only where the name lacks it, so it is not shown twice.
        var lacksMark = entry.hasEffects && !entry.itemName.Contains(ItemTemplate.ASTERISK_SYMBOL);
        textItemName.Text = entry.itemName + (lacksMark ? " <i>*</i>" : "");
        textItemNotAvailable.Text = entry.itemNotAvailableReason;
        textPrice.Text = BrindlemarkUtils.AmountToLocalFormat(entry.price);

        // A band named "Fine" and a quality of 62 would read "Fine(62)" in the band's colour, on a
        // line of its own above the description.
        var lead = $"<color=#{band.ColorHTMLRGBA}>{band.qualityName}({entry.quality})</color>\r\n";
        textItemDetail.Show((leadWithQuality ? lead : "") + entry.vanillaDescription, kind);
    }
}
