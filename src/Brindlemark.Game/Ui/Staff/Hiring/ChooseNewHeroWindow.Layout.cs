/*
 * Builds the hiring window's node tree once, as a column of four bands: callings, the person with
 * name and pronouns, the perk, and the faces. The nodes that change later are stored in fields
 * from within the initializers, and Show and Refresh fill them from the current recruit. Calling
 * and face tiles come from pools, which stay empty until DisplayClasses and DisplayAvatars run.
 */
namespace Brindlemark.Game.Ui.Staff;

public sealed partial class ChooseNewHeroWindow
{
    /// <summary>
    /// Attached to the sign once; Show only changes which glossary entry it points to.
    /// </summary>
    private readonly FixedGlossaryLink fixedGlossaryLink = new();
    /// <summary>
    /// Stands in the perk's place while the recruit has none, and also for a perk without a sprite.
    /// </summary>
    private readonly Sprite? spriteDefaultNoPerk = Sprites.Parse("help Gold");
    /// <summary>
    /// This and the other fields set to null! get their nodes in BuildTree, so nothing may touch
    /// them before Init has called it.
    /// </summary>
    private Room room = null!;
    private Pool<ClickableImageWithBackground> contentClasses = null!;
    private Pool<ClickableImageWithBackground> contentAvatars = null!;
    /// <summary>
    /// Kept so that Show can scroll to the top and then bring the selected face into view.
    /// </summary>
    private ThemedScrollView avatarView = null!;
    private ThemedText textHeroClass = null!;
    private ThemedText textClassDescription = null!;
    private Amount price = null!;
    private Person imageNewAvatar = null!;
    private ThemedTextField inputTextField = null!;
    private ThemedText textNameHint = null!;
    private ThemedText textError = null!;
    private Stat textPronouns = null!;
    private Emblem imageSilhouette = null!;
    private Emblem imageChosenPerk = null!;
    private ThemedText textPerkName = null!;
    private ThemedText textPerkSummary = null!;
    private RoundButton perkButton = null!;

    private void BuildTree()
    {
        // Look and title hold only until the first opening, because Show sets both for a hero or a
        // crafter each time.
        room = Add(new Room(RoomLook.Crafters, CRAFTER_TITLE));
        room.Sign.Attach(fixedGlossaryLink);
        Add(new Column
        {
            Place = Room.WideContent, Gap = 22,
            Children = [BuildCallings(), BuildPerson(), BuildPerk(), BuildFaces()],
        });
        // Must follow the column above: BuildPerson assigns imageNewAvatar while the children are
        // being built, and before that the field is null.
        imageNewAvatar.Attach(new HeroPortraitSelectionClickHandler());
    }

    /// <summary>
    /// The row of tiles is made first because the pool needs it as the parent of the tiles it
    /// creates.
    /// </summary>
    private Board BuildCallings()
    {
        var tiles = new Row { Gap = 15, Justify = Alignment.Centre };
        contentClasses = new(tiles, () => new ClickableImageWithBackground { Width = 128, Height = 128 });
        var about = new Column
        {
            Grow = 1,
            Children =
            [
                new Row
                {
                    // The calling's name grows and so takes the width that the price leaves over.
                    Gap = 24,
                    Children =
                    [
                        textHeroClass = new ThemedText { Name = "ClassName", Style = TextStyle.Heading, Grow = 1 },
                        price = new Amount { Name = "Price", Style = TextStyle.Name },
                    ],
                },
                textClassDescription = new ThemedText
                {
                    Name = "ClassDescription", Style = TextStyle.Aside, Colour = Tone.TextSoft, Wraps = true,
                    MaxLines = 2, Height = 112, SmallestScale = .92f, TightestLine = .95f,
                },
            ],
        };
        // Opens the same card as a second tap on the calling already selected.
        var info = new RoundButton
        {
            Name = "ClassInfo", Mark = "secret-book", Diameter = 120, OnClick = DoQuickViewForCurrentClass,
        };
        return new Board
        {
            Children =
            [
                new Column
                {
                    Padding = (60, 62, 60, 44), Gap = 22,
                    Children = [tiles, new Row { Gap = 32, Children = [about, info] }],
                },
            ],
        };
    }

    /// <summary>
    /// The name hint and the name error share one node of fixed height, so switching them in
    /// CheckComplete does not shift the pronouns and silhouettes below. Typing goes to
    /// HandleNameTyped, which may write a capital back into the field.
    /// </summary>
    private Node BuildPerson() => InPlank(new Row
    {
        Padding = (36, 32), Gap = 44,
        Children =
        [
            imageNewAvatar = new Person { Name = "NewAvatar", Width = 300, Height = 340 },
            new Column
            {
                Grow = 1, Gap = 12,
                Children =
                [
                    inputTextField = new ThemedTextField
                    {
                        Name = "NameField", MaxLength = Recruit.LONGEST_NAME, OnChange = HandleNameTyped,
                    },
                    new Node
                    {
                        Height = 60,
                        Children =
                        [
                            textNameHint = new ThemedText
                            {
                                Text = "Write a name on the contract.", Style = TextStyle.Aside,
                                Colour = Tone.BrassLight,
                            },
                            textError = new ThemedText
                            {
                                Name = "NameTaken", Text = "A hero already has that name.", Colour = Tone.Loss,
                            },
                        ],
                    },
                    new Row
                    {
                        Gap = 12,
                        Children =
                        [
                            new Pressable
                            {
                                // The whole strip is the button, and the text in it shows the demo
                                // of the current pronouns. The arrows beside it pass -1 and 1 to
                                // ChangeSilhouette.
                                Name = "Pronouns", Grow = 1, Height = 104, OnClick = ChangePronouns,
                                Children = [textPronouns = new Stat { Icon = Sprites.Parse("mark-swap #EDB84A") }],
                            },
                            new Node { Width = 12 },
                            new RoundButton
                            {
                                Name = "PreviousSilhouette", Mark = "back", Diameter = 100,
                                OnClick = () => ChangeSilhouette(-1),
                            },
                            imageSilhouette = new Emblem { Name = "Silhouette" },
                            new RoundButton
                            {
                                Name = "NextSilhouette", Mark = "next", Diameter = 100,
                                OnClick = () => ChangeSilhouette(1),
                            },
                        ],
                    },
                ],
            },
        ],
    });

    /// <summary>
    /// The two buttons differ once a perk is chosen: the picture then opens that perk's card, while
    /// the round button still opens the chooser. Without a perk both lead to the chooser. The round
    /// button gets no mark or mood here, since Refresh sets a plus or a swap to suit.
    /// </summary>
    private Node BuildPerk() => InPlank(new Row
    {
        Padding = (36, 20, 28, 24), Gap = 36,
        Children =
        [
            new Pressable
            {
                Name = "ChosenPerk", Width = 140, Height = 140, OnClick = DisplayPerk,
                Children = [imageChosenPerk = new Emblem()],
            },
            new Column
            {
                Grow = 1,
                Children =
                [
                    textPerkName = new ThemedText { Name = "PerkName", Style = TextStyle.Caption },
                    textPerkSummary = new ThemedText { Name = "PerkSummary" },
                ],
            },
            perkButton = new RoundButton { Name = "ChoosePerk", Diameter = 136, OnClick = ChoosePerk },
        ],
    });

    /// <summary>
    /// The board starts from height 0 and grows into what the three bands above leave, so the faces
    /// scroll inside it instead of stretching the window.
    /// </summary>
    private Board BuildFaces()
    {
        // Six cells of 188 with five gaps of 28 take 1128 + 140 = 1268 units across, so a change
        // to one of these numbers has to be weighed against the board's width.
        var faces = new Grid
        {
            Columns = 6, CellSize = new(188, 212), Gap = new(28, 30), Padding = (20, 34), Align = Alignment.Centre,
        };
        // Unlike the calling tiles these set no size, as the grid's CellSize governs them.
        contentAvatars = new(faces, () => new ClickableImageWithBackground());
        return new Board
        {
            Grow = 1, Height = 0, Padding = Board.FRAME,
            Children = [avatarView = new ThemedScrollView { Children = [faces] }],
        };
    }

    // Planks are a little narrower than framed boards.
    private static Node InPlank(Node content) => new()
    {
        Padding = (16, 0), Children = [new Plank { Children = [content] }],
    };
}
