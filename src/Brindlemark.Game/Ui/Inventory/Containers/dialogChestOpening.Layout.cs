/*
 * Builds the window that shows an opened container and fills it with what was found. BuildTree
 * runs once from Init and makes a fixed set of find tiles, kept in rewardItems. ShowContents fills
 * as many as there are finds and hides the rest, and RevealFinds then fades the visible ones in.
 * ShowContents must run before RevealFinds, which picks its tiles by their active state.
 */
namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class dialogChestOpening
{
    private const int MOST_TILES = 4;   // further finds are packed into an inner container

    /// <summary>
    /// One entry per tile, in the order in which they stand; ShowContents matches them with the
    /// finds by index.
    /// </summary>
    private readonly List<(Column Place, GameItemDisplay Tile, ThemedText Name)> rewardItems = [];
    private OverlayWindow window = null!;
    private Tile imageContainer = null!;
    private ThemedText textContainerName = null!;
    private ThemedText textContainerQuality = null!;
    private ThemedText objectEmptyContainer = null!;
    private ThemedText textExperience = null!;
    private AnimatedProgressBar animatedProgressBar = null!;
    private ThemedButton objectButtonDone = null!;

    private void BuildTree()
    {
        var finds = new Row { Gap = 8, Justify = Alignment.Centre, Align = Alignment.Start };
        // BuildFind also enters each tile in rewardItems, so tree and list stay in step.
        for (var i = 0; i < MOST_TILES; i++)
            finds.Add(BuildFind());

        // The finds and the notice of an empty container share one node of fixed height, so the
        // window keeps its size whichever is shown.
        window = Add(new OverlayWindow
        {
            Content =
            [
                new Column
                {
                    Gap = 14,
                    Children =
                    [
                        new Node
                        {
                            Height = 400,
                            Children =
                            [
                                new Rays { Place = Place.Centre(640, 640), IgnoresLayout = true },
                                imageContainer = new Tile { Name = "Container", Place = Place.Centre(330, 330) },
                            ],
                        },
                        textContainerName = new ThemedText
                        {
                            Name = "ContainerName", Style = TextStyle.Heading, Align = Alignment.Centre,
                        },
                        textContainerQuality = new ThemedText { Style = TextStyle.Name, Align = Alignment.Centre },
                        new Heading { Text = "Inside" },
                        new Node
                        {
                            Height = 362,
                            Children =
                            [
                                finds,
                                objectEmptyContainer = new ThemedText
                                {
                                    Name = "EmptyContainer", Text = "Nothing but a smell of having been shut.",
                                    Style = TextStyle.Aside with { Size = 52 }, Colour = Tone.TextSoft,
                                    Align = Alignment.Centre,
                                },
                            ],
                        },
                        textExperience = new ThemedText { Name = "Experience", Align = Alignment.Centre, Height = 80 },
                        animatedProgressBar = new AnimatedProgressBar(),
                        new Node
                        {
                            Height = 160,
                            Children =
                            [
                                objectButtonDone = new ThemedButton
                                {
                                    Name = "ContainerDone", Caption = "Done", Mark = "check", Mood = ButtonMood.Confirm,
                                    Place = Place.Bottom(136, 0, 260), IsSilent = true, OnClick = Hide,
                                },
                            ],
                        },
                    ],
                },
            ],
        });
        window.Ribbon.Colour = Tone.Leaf;
        // A tap beside the window or on it closes it, just like the Done button. All three go
        // through Hide, which ignores them until closing is enabled.
        window.Dim.OnClick = window.Window.OnClick = Hide;
    }

    /// <summary>
    /// The name has a fixed width and height, so names of one line or several leave the tiles level
    /// with each other.
    /// </summary>
    private Column BuildFind()
    {
        var tile = new GameItemDisplay { Width = 196, Height = 196 };
        var name = new ThemedText
        {
            Style = TextStyle.Small, Align = Alignment.Centre, VerticalAlign = Alignment.Start, Wraps = true,
            Width = 264, Height = 152, SmallestScale = 1,
        };
        var place = new Column { Align = Alignment.Centre, Gap = 14, Children = [tile, name] };
        rewardItems.Add((place, tile, name));
        return place;
    }

    /// <summary>
    /// Finds past the last tile are not drawn, since the loop runs over the tiles and not over the
    /// contents.
    /// </summary>
    private void ShowContents(ItemInstance container, List<ItemQuantity> contents)
    {
        container.DisplayItem(imageContainer);
        // Kept aside because drawing the open state may change the tile's quality; the frame
        // should stay that of the container. A template that is no ItemTemplateContainer keeps its
        // ordinary picture.
        var band = imageContainer.Quality;
        (container.itemTemplate as ItemTemplateContainer)?.DisplayOpenStateItem(imageContainer);
        imageContainer.Quality = band;
        textContainerName.Text = container.itemTemplateName;
        textContainerQuality.Text = container.qualityLevel.QualityDisplay(container.itemQualityInt);
        // Both come back by timer: the notice through ShowEmptyText, only for an empty container,
        // and the button through EnableAfterDelay.
        objectEmptyContainer.IsActive = objectButtonDone.IsActive = false;
        foreach (var (index, (place, tile, name)) in rewardItems.Index())
        {
            // With two finds, tiles 0 and 1 show and 2 and 3 are switched off. A hidden tile keeps
            // its old item, which is replaced when the tile is next used.
            place.IsActive = index < contents.Count;
            if (place.IsActive)
                (tile.item, name.Text) = (contents[index], contents[index].itemDetails.itemName);
        }
    }

    // The finds come out one after the other.
    private IEnumerable<Wait> RevealFinds()
    {
        // Read into a list at once, so the same tiles are hidden and then revealed even though the
        // routine is spread over time.
        var shown = rewardItems.Select(find => find.Place).Where(place => place.IsActive).ToList();
        // All are made transparent before the first wait, or the later finds would be seen before
        // their turn.
        shown.ForEach(place => place.Opacity = 0);
        foreach (var place in shown)
        {
            // The first find appears after .22 seconds and a fourth after about .88. Each fade
            // takes .12, so one ends before the next begins, and all are out before closing is
            // enabled at 1.5 seconds.
            yield return Wait.Seconds(.22f);
            place.FadeTo(1, .12f);
            place.Pop(1.3f);
        }
    }
}
