namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The plank below the grid that tells all about the selected stack.</summary>
public sealed class ItemDetailPanel : Plank
{
    private readonly Tile imageItem = new() { Width = 330, Height = 330 };
    private readonly ThemedText textItemName = new()
    {
        Name = "SelectedName", Style = TextStyle.Heading, SmallestScale = .65f,
    };
    private readonly ThemedText textItemQuality = new() { Name = "SelectedQuality", Colour = Tone.TextSoft };
    private readonly ItemBlurb textItemDescription = new(924, 220) { Name = "SelectedDescription" };

    private readonly Amount textItemPrice = new()
    {
        Name = "SelectedPrice", Style = TextStyle.Figure, Label = { SmallestScale = .65f },
    };
    private readonly Stat level = new() { Icon = Sprites.Parse("round-star"), Height = 104 };
    private readonly Stat sellTime = new()
    {
        Icon = Sprites.Parse("hourglass"), Width = 380, Label = { SmallestScale = .65f },
    };
    private readonly ThemedText hint = new()
    {
        Name = "SelectionHint", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
    };

    private readonly Row details;

    public ItemDetailPanel(Action onPicture, Action onPrice)
    {
        Add(hint);
        details = Add(new Row
        {
            Padding = (32, 24, 32, 28), Gap = 42, Align = Alignment.Stretch,
            Children =
            [
                new Column
                {
                    Width = 330, Padding = (0, 10, 0, 0),
                    Children =
                    [
                        new Pressable { Name = "SelectedPicture", OnClick = onPicture, Children = [imageItem] },
                        new Node { Grow = 1 },
                        level,
                        OpenButton,
                    ],
                },
                new Column
                {
                    Width = 0, Grow = 1, Gap = 6,
                    Children =
                    [
                        textItemName, textItemQuality,
                        new Column { Height = 0, Grow = 1, Children = [textItemDescription] },
                        new Row
                        {
                            Height = 104, Gap = 20, Align = Alignment.Stretch,
                            Children =
                            [
                                new Pressable
                                {
                                    Name = "PriceToggle", Width = 0, Grow = 1, OnClick = onPrice,
                                    Children = [textItemPrice],
                                },
                                sellTime,
                            ],
                        },
                    ],
                },
            ],
        });
    }

    public ThemedButton OpenButton { get; } =
        new() { Name = "openContainerButton", Caption = "Open", Mark = "key", Height = 116, IsActive = false };

    /// <summary>Shows a stack, or that none is selected.</summary>
    public void Show(ItemQuantity? stack, bool showIndividualPrice, bool isPageEmpty)
    {
        (details.IsActive, hint.IsActive) = (stack is not null, stack is null);
        hint.Text = isPageEmpty ? "Nothing here but a little dust." : "Pick something, and it is described here.";
        if (stack is not { itemDetails: var item }) return;

        item.DisplayItem(imageItem, textItemName);
        imageItem.Count = InventoryItemView.CountOf(stack);
        textItemQuality.Text = item.displayableItemTypeWithQuality;
        textItemDescription.Show(item.GetComparisonDisplayDetails(null), item.itemTemplate);
        level.Value = $"Level {item.itemLevel}";

        var count = showIndividualPrice ? 1 : stack.quantity;
        var reckoning = stack.quantity == 1 ? "" : showIndividualPrice ? " each" : " in all";
        textItemPrice.Text = $"{BrindlemarkUtils.AmountToLocalFormat((long)count * item.itemPrice)} gp{reckoning}";
        sellTime.Value = BrindlemarkUtils.SecondsToTimeString(count * (item.itemTemplate?.sellTimeSeconds ?? 0));
    }

    /// <summary>Puts the button that opens a container in place of the level, or takes it away.</summary>
    public void OfferOpening(ButtonMood? mood)
    {
        (OpenButton.IsActive, level.IsActive) = (mood is not null, mood is null);
        OpenButton.Mood = mood ?? OpenButton.Mood;
    }
}
