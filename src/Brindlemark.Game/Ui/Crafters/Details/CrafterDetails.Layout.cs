/*
 * Builds the controls of the crafter screen once, when Init calls BuildTree: the room, the header
 * plank, the tabs and a board that holds all three pages. The builders store the controls that
 * change in fields as they create them, and the display methods later write only into those
 * fields. BuildTree must therefore run before a crafter is shown. No crafter is read while
 * building, so one tree serves whichever crafter is current.
 */
namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class CrafterDetails
{
    /// <summary>
    /// These fields start as null despite their types, because Init and not a constructor fills
    /// them through BuildTree. Whatever touches them earlier fails on null.
    /// </summary>
    private Room room = null!;
    private Person imagePortrait = null!;
    private ThemedText textCrafterClass = null!;
    private ThemedText textRank = null!;
    private ThemedText textLevel = null!;
    private Bar imageXPBarFiller = null!;
    private ThemedText textLPAvailable = null!;
    private Tabs genericTabPanel = null!;
    private ThemedTextField crafterRenameField = null!;
    /// <summary>
    /// The scroll view is the whole page, which DisplayPage switches on and off. The column below
    /// is only its changing part, emptied and refilled by DisplayCrafterStats.
    /// </summary>
    private ThemedScrollView tabCrafterStatsObject = null!;
    private Column tabCrafterStatsContainer = null!;
    private ThemedList<CrafterCraftableItemDetails> tabKnownItems = null!;

    private void BuildTree()
    {
        room = Add(new Room(RoomLook.Crafters, "Crafter"));
        Add(BuildHeader());
        // The order of the entries must match SUMMARY_PAGE, SKILLS_PAGE and ITEMS_PAGE (0, 1, 2),
        // because DisplayPage uses one number both as tab index and as page. Putting Items second,
        // for example, would light that tab while the skill trees are drawn.
        Add(genericTabPanel = new Tabs(RoomLook.Crafters.Paint,
            new TabEntry("tabStats", "Summary", "scroll-quill"),
            new TabEntry("tabSkills", "Skills", "enlightenment"),
            new TabEntry("tabKnownItems", "Items", "claw-hammer"))
        {
            Place = Place.Top(112, 594, 52), OnChange = DisplayPage,
        });
        // All three pages are children of this one board, and DisplayPage leaves just one of them
        // active. A new page needs a line there as well, or it would stay visible with the others.
        Add(new Board
        {
            Place = Place.Fill(24, 706, 24, Painter.HEIGHT - Room.CONTENT_BOTTOM), Padding = Board.FRAME,
            Children =
            [
                BuildSummary(),
                treeScenery,
                tabKnownItems = new ThemedList<CrafterCraftableItemDetails>
                {
                    Name = "KnownItems", Padding = (22, 22, 26, 30), Gap = 18,
                    RowHeight = CrafterCraftableItemDetails.HEIGHT, MakeRow = () => new CrafterCraftableItemDetails(),
                    FillRow = FillKnownItem, OnScroll = SetLastKnowItemsPosition,
                },
            ],
        });
    }

    /// <summary>
    /// Each call makes new controls and points the header fields at them, so a second call would
    /// leave the first header on screen without updates.
    /// </summary>
    private Plank BuildHeader() => new()
    {
        Place = Place.Top(286, Room.CONTENT_TOP, 40),
        Children =
        [
            new Row
            {
                Padding = (30, 0, 24, 6), Gap = 48,
                Children =
                [
                    new Pressable
                    {
                        // The portrait doubles as a button: CrafterPortraitClicked claims an
                        // earned level, or opens the profession's card when there is none.
                        Name = "CrafterPortrait", Width = 204, Height = 230, OnClick = CrafterPortraitClicked,
                        Children =
                        [
                            imagePortrait = new Person { Ground = GUITheme.instance.avatarPictureBackground.Colour },
                        ],
                    },
                    new Column
                    {
                        Grow = 1, Gap = 8,
                        Children =
                        [
                            textCrafterClass = new ThemedText { Name = "Profession", Style = TextStyle.Heading },
                            new Row
                            {
                                Gap = 20,
                                Children =
                                [
                                    textRank = new ThemedText { Name = "Rank", Colour = Tone.TextSoft, Grow = 1 },
                                    textLevel = new ThemedText { Name = "CrafterLevel", Colour = Tone.TextSoft },
                                ],
                            },
                            imageXPBarFiller = new Bar { Name = "XPBar", Kind = BarKind.Experience, Height = 58 },
                        ],
                    },
                    new Pressable
                    {
                        Name = "LearningPoints", Width = 260, Height = 220, OnClick = () => DisplayPage(SKILLS_PAGE),
                        Children =
                        [
                            textLPAvailable = new ThemedText
                            {
                                Style = TextStyle.Figure with { Size = 112 }, Align = Alignment.Centre, Outline = 5,
                                Place = Place.Top(136, 8),
                            },
                            new ThemedText
                            {
                                Text = "LP Available", Style = TextStyle.Label, Colour = Tone.TextSoft,
                                Align = Alignment.Centre, Place = Place.Bottom(56, 14),
                            },
                        ],
                    },
                ],
            },
        ],
    };

    private ThemedScrollView BuildSummary()
    {
        // The tools stay outside tabCrafterStatsContainer, which is cleared at each refresh.
        // Inside it, the rename field would be thrown away while the player is typing.
        var tools = new Row
        {
            Padding = (14, 6, 0, 10), Gap = 8,
            Children =
            [
                crafterRenameField = new ThemedTextField
                {
                    Name = "RenameField", Grow = 1, MaxLength = Recruit.LONGEST_NAME, OnEndEdit = ApplyNewCrafterName,
                },
                new Node { Width = 16 },
                Tool("ClassInfo", "Class", "secret-book", ButtonMood.Plain, ShowQuickViewForClass),
                Tool("ResetSkills", "Unlearn", "swap", ButtonMood.Plain, RequestResetSkills),
                Tool("Dismiss", "Dismiss", "walking-boot", ButtonMood.Refuse, RequestDismiss),
            ],
        };
        // Left empty here, since the rows depend on the crafter.
        tabCrafterStatsContainer = new Column();
        return tabCrafterStatsObject = new ThemedScrollView
        {
            Name = "Summary",
            Children = [new Column { Padding = (22, 22, 26, 36), Children = [tools, tabCrafterStatsContainer] }],
        };
    }

    /// <summary>
    /// The action is a method that looks up the current crafter when pressed, so the button need
    /// not be rebuilt for another one. The column is wider than the button (176 against 116) to
    /// give the caption room.
    /// </summary>
    private static Column Tool(string name, string caption, string mark, ButtonMood mood, Action action) => new()
    {
        Width = 176, Align = Alignment.Centre, Gap = 4,
        Children =
        [
            new RoundButton { Name = name, Mark = mark, Mood = mood, Diameter = 116, OnClick = action },
            new ThemedText { Text = caption, Style = TextStyle.Small, Colour = Tone.TextSoft },
        ],
    };
}
