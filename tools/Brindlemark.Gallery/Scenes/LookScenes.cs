/*
 * Lays out the themed parts with fixed sample values, so that their looks can be compared in one
 * picture. Most scenes create a Sheet for the game and add captions, rows and grids to it from top
 * to bottom, so the order of calls is the order on the page. Window goes round the Sheet and
 * builds on the stage root, because it shows a whole screen with its frame. The private helpers
 * each add one captioned section to the Sheet that Parts passes them, except Button, which only
 * makes a button. Icons are written as text and turned into sprites by Sprites.Parse.
 */
namespace Brindlemark.Gallery;

/// <summary>Every themed part in its states, every icon with a role, and all the people.</summary>
public static class LookScenes
{
    /// <summary>
    /// The position in this array becomes the tile's quality in Parts, from 0 for the pottery to 7
    /// for the sword. Reordering the wares therefore changes which quality each one wears, and a
    /// ninth would start a second row in the grid of eight columns.
    /// </summary>
    private static readonly string[] Wares =
    [
        "broken-pottery", "mushroom", "boots", "round-shield", "visored-helm", "gem-necklace", "crystal-ball Sapphire",
        "two-handed-sword Gold",
    ];

    [Scene("look-parts")]
    public static void Parts(TestGame game)
    {
        var sheet = new Sheet(game);
        sheet.Caption("Buttons: plain, confirm, refuse, boost, chosen, off");
        // Each button comes from the helper with the same Grow of 1, so the four moods share the
        // row evenly and differ only in caption and colouring.
        sheet.Row(Button("Again", ButtonMood.Plain), Button("Craft!", ButtonMood.Confirm),
            Button("Cancel", ButtonMood.Refuse), Button("Watch", ButtonMood.Boost));
        // The last three are built in place because the Button helper sets neither a mark nor a
        // diameter. The two round ones share a diameter of 124, so only mark and mood tell them
        // apart.
        sheet.Row(
            Button("Page", ButtonMood.Chosen), Button("Learn", ButtonMood.Off),
            new ThemedButton { Caption = "2,500 gp", Mark = "two-coins", Mood = ButtonMood.Confirm },
            new RoundButton { Mark = "claw-hammer", Diameter = 124 },
            new RoundButton { Mark = "close", Mood = ButtonMood.Refuse, Diameter = 124 });
        sheet.Caption("Quality: colour and seal");
        // Select passes the index along with each ware, and that index is used as the quality: the
        // third ware, boots, gets Quality 2.
        sheet.Add(new Grid
        {
            Columns = 8, Gap = new(18),
            Children = [.. Wares.Select((ware, band) => new Tile { Icon = Sprites.Parse(ware), Quality = band })],
        });
        // These three append to the same sheet, so their sections land between the qualities above
        // and the skills below; moving a call moves its section.
        Slots(sheet);
        Persons(sheet);
        Controls(sheet);
        sheet.Caption("Skills: closed, to learn, held; dial, boost, emblem, tags");
        // The order follows the caption. The first disc sets no Standing and so shows the default
        // state, the second is Learnable, and the third is Held and is the only one with a level.
        sheet.Row(
            new SkillDisc { Icon = Sprites.Parse("shield-bash Cloth"), Width = 128, Height = 128 },
            new SkillDisc
            {
                Icon = Sprites.Parse("spinning-blades Steel"), Width = 128, Height = 128,
                Standing = SkillDiscState.Learnable,
            },
            new SkillDisc
            {
                Icon = Sprites.Parse("crossed-swords"), Width = 128, Height = 128, Standing = SkillDiscState.Held,
                Level = "3",
            },
            new Gauge { Share = .7f, Icon = Sprites.Parse("shaking-hands") },
            new Charm { Icon = Sprites.Parse("coins"), Share = .7f, Time = "12m" },
            new Emblem { Icon = Sprites.Parse("anvil") },
            new Column
            {
                Gap = 24, Align = Alignment.Centre, Grow = 1,
                Children = [new PriceTag { Text = "4m 10s" }, new PriceTag { Text = "Sold!", Colour = Tone.Leaf }],
            });
    }

    [Scene("look-texts")]
    public static void Texts(TestGame game)
    {
        // One sample of markup and unusual signs, used twice below: in a speech bubble and on a
        // board. Any tag added here is thus tried on both grounds.
        const string COLOURS = "<color=white>white</color> <color=yellow>yellow</color> <color=green>green</color> "
            + "<color=cyan>cyan</color> <color=grey>grey</color> <color=red>red</color> <color=orange>orange</color> "
            + "<color=#2020C0>free</color> <b>bold</b> <i>slanted</i> ⇄ ⮉ ☁";
        var sheet = new Sheet(game);
        sheet.Add(new ErrorStrip { Text = "You do not have enough gold!" });
        sheet.Add(new ParchmentBand { Text = "Welcome back to Ruzizu!" });
        sheet.Add(new Banner { Text = "Level 12!", Height = 380 });
        sheet.Row(
            new Toast { Icon = Sprites.Parse("round-star"), Text = "XP +340" },
            new Toast { Icon = Sprites.Parse("swap-bag Gold"), Text = "+45 gold" },
            new Purse { Text = "12,480" });
        // The empty Node is only a spacer of 30 between the person and the bubble, and the bubble
        // alone grows to take up the rest of the row.
        sheet.Row(new Person { Portrait = PortraitSprite.Of(61) }, new Node { Width = 30 },
            new Speech { Text = COLOURS, Grow = 1 });
        // Add returns the element it was given, so the chain puts a Column inside a Board and rows
        // ends up as the Column. The lines that follow land on the board, not directly on the
        // sheet.
        var rows = sheet.Add(new Board { Padding = 48 }).Add(new Column { Gap = 14 });
        rows.Add(new Heading { Text = "Recipe 1 of 2" });
        rows.Add(new ThemedText { Text = COLOURS, Wraps = true });
        // Only the first of the two lines is striped, so the pair shows how neighbouring lines
        // look in a list.
        rows.Add(new StatLine
        {
            Icon = Sprites.Parse("bullseye"), Left = "Accuracy  62", Right = "Base: 20 + 2.8 per Lvl", IsStriped = true,
        });
        rows.Add(new StatLine
        {
            Icon = Sprites.Parse("hearts"), Left = "Max Health  143", Right = "Base: 38 + 7 per Lvl",
        });
        // Time has a caption and the gain has none, at the same height of 116, so both layouts of
        // Stat can be compared side by side.
        rows.Add(new Row
        {
            Gap = 18,
            Children =
            [
                new Stat
                {
                    Icon = Sprites.Parse("hourglass"), Caption = "Time", Value = "6m 30s", Grow = 1, Height = 116,
                },
                new Stat
                {
                    Icon = Sprites.Parse("cash Leaf"), Value = "+ 2,140 gp", Colour = Tone.Gain, Grow = 1, Height = 116,
                },
                new Amount { Text = "8 gp each", Grow = 1 },
            ],
        });
        rows.Add(new ThemedTextField { Text = "Wilma Thornbush" });
        sheet.Add(new OpenPlace
        {
            Height = 150,
            Children = [new ThemedText { Text = "Hire New Crafter", Style = TextStyle.Name, Padding = 40 }],
        });
        sheet.Add(new ShelfBoard
        {
            Height = 250,
            Children = [new Tile { Icon = Sprites.Parse("bread"), Quality = 2, Place = Place.At(60, 30, 180, 180) }],
        });
    }

    [Scene("look-window")]
    [Scene("look-window-wide", Width = 1600, Height = 900)]
    public static void Window(TestGame game)
    {
        // Built ahead of the screen because it goes into the overlay as a single piece of Content,
        // a column that centres its children.
        var facts = new Column
        {
            Gap = 40, Align = Alignment.Centre,
            Children =
            [
                new Node
                {
                    // Rays and tile share this one square of 360, so they lie over each other,
                    // while the heading and button follow below as further children of the column.
                    Width = 360, Height = 360,
                    Children =
                    [
                        new Rays { Place = Place.Fill(-150) },
                        new Tile { Icon = Sprites.Parse("health-potion #C8433A"), Quality = 4, Count = "x5" },
                    ],
                },
                new ThemedText { Text = "Small Healing Potion", Style = TextStyle.Heading },
                new ThemedButton
                {
                    Caption = "Done", Mark = "check", Mood = ButtonMood.Confirm, Width = 450, Height = 160,
                },
            ],
        };
        // Placed in the middle at the fixed size of Painter.WIDTH by Painter.HEIGHT, so a wider
        // window leaves room at the sides instead of stretching the screen. The children are
        // listed from the room to the window over it and the bar.
        game.Stage.Root.Add(new Node
        {
            Place = Place.Centre(Painter.WIDTH, Painter.HEIGHT),
            Children =
            [
                new Room(RoomLook.Crafters, "Crafters"),
                new OverlayWindow { Title = "Crafting Complete", Content = [facts] },
                new FootBar
                {
                    Children = [new Carving { Text = "Brindlemark", Align = Alignment.End, Padding = (60, 0) }],
                },
            ],
        });
        // Added to the root and not to the centred node, so the frames are not confined to its
        // fixed size.
        game.Stage.Root.Add(new SideFrames());
    }

    [Scene("look-icons")]
    public static void RoleIcons(TestGame game)
    {
        // The chain ends in the Column, so page is what the groups are added to, while the Scroll
        // around it copes with more icons than fit the window.
        var page = new Sheet(game).Add(new Scroll { Padding = 20, Grow = 1 }).Add(new Column());
        foreach (var (group, roles) in Roles.All)
        {
            page.Add(new ThemedText
            {
                Text = group, Style = TextStyle.Heading with { Size = 40 }, Colour = Tone.Brick,
            });
            // A fresh grid for each group keeps its icons under its own heading. The cell height
            // of 108 holds the picture's 78 at the top and the name's 28 at the bottom, which
            // leaves 2 between them; a larger icon or label needs a taller cell.
            var grid = page.Add(new Grid { Columns = 14, CellSize = new(0, 108) });
            foreach (var (role, icon, dye) in roles)
            {
                // The with expression makes a copy of the small style at size 21, so the shared
                // style stays as it is. The remaining properties are set afterwards because
                // Centred, not an initializer, creates the text.
                var name = ThemedText.Centred(TextStyle.Small with { Size = 21 });
                (name.Text, name.OnParchment, name.Place) = (role, true, Place.Bottom(28));
                grid.Add(new Node
                {
                    Children = [new Picture { Sprite = new IconSprite(icon, dye), Place = Place.Top(78) }, name],
                });
            }
        }
    }

    /// <summary>
    /// The numbers run from 0 to People.COUNT - 1, and each picks both the portrait and its ground,
    /// so the two stay matched. Raising the count adds people here without a change to this scene.
    /// </summary>
    [Scene("look-people")]
    public static void Cast(TestGame game) => new Sheet(game).Add(new Grid
    {
        Columns = 10, CellSize = new(0, 146), Gap = new(22),
        Children =
        [
            .. Enumerable.Range(0, People.COUNT).Select(number =>
                new Person { Portrait = PortraitSprite.Of(number), Ground = People.GroundOf(number) }),
        ],
    });

    private static ThemedButton Button(string caption, ButtonMood mood) =>
        new() { Caption = caption, Mood = mood, Grow = 1 };

    private static void Slots(Sheet sheet)
    {
        sheet.Caption("Slots: full, chosen, empty, fits, locked, not on offer, for sale");
        // Seven children for seven columns, in the order of the caption's words, so a new state
        // needs both a word and a column. The locked slot and the one for sale share the padlock
        // and differ only in the price.
        sheet.Add(new Grid
        {
            Columns = 7, Gap = new(28),
            Children =
            [
                new Tile { Icon = Sprites.Parse("round-potion"), Quality = 4, Count = "x14" },
                new Tile { Icon = Sprites.Parse("round-potion"), Quality = 4, IsSelected = true },
                new Slot { Mark = "gauntlet" },
                new Slot { Mark = "belt", IsGlowing = true },
                new Slot { Mark = "padlock" },
                new Slot { IsBoarded = true },
                new Slot { Mark = "padlock", Price = "750 gp" },
            ],
        });
    }

    private static void Persons(Sheet sheet)
    {
        sheet.Caption("People: level to claim, points to spend, taken; feelings");
        // The moods are spread into the row from FaceSprite.Moods, so a new one appears by itself
        // and shares the space with the others. Row returns the row it made, which is how the gap
        // can be set at the end.
        sheet.Row(
        [
            new Person { Portrait = PortraitSprite.Of(18), Level = "15", HasLevelUp = true },
            new Person { Portrait = PortraitSprite.Of(3), Level = "12", HasPoints = true },
            new Person { Portrait = PortraitSprite.Of(4), IsGrey = true },
            .. FaceSprite.Moods.Select(face => new Picture { Sprite = face, Grow = 1 }),
        ]).Gap = 34;
    }

    private static void Controls(Sheet sheet)
    {
        sheet.Caption("Bars, slider, toggles, drop-down, tabs");
        // The fill comes from Share and the words from Caption, and neither is worked out from the
        // other here. For the experience bar they agree as 72 / 3,600 = .02, which shows a nearly
        // empty bar; the last one shows a full bar at 1.
        sheet.Row(
            new Bar { Kind = BarKind.Health, Share = .72f, Caption = "126/143", Grow = 1 },
            new Bar { Kind = BarKind.Experience, Share = .02f, Caption = "72 / 3,600", Grow = 1 },
            new Bar { Share = 1, Caption = "Complete", Colour = Tone.Leaf, Grow = 1 });
        // The second toggle sets nothing, so it shows the default state next to the one that is
        // on.
        sheet.Row(
            new ThemedSlider { Value = .55f, Grow = 1 }, new ThemedToggle { IsOn = true }, new ThemedToggle(),
            new ThemedDropDown { Options = ["Name, A to Z", "Level, high first", "Time left"], Width = 460 },
                new Badge());
        var tabs = new Tabs(Tone.Plum, new("Plan", "Plan", "tied-scroll"), new("Skills", "Skills", "muscle-up Copper"),
            new("Past", "Past", "laurels Leaf"))
        {
            activeTabIndex = 1, Padding = (34, 6, 34, 0),
        };
        var row = new Row
        {
            Padding = 18, Gap = 36,
            Children =
            [
                new Tile { Icon = Sprites.Parse("metal-bar"), Quality = 3, Width = 124, Height = 124 },
                new ThemedText { Text = "Iron Bar x6", Style = TextStyle.Name, Grow = 1 },
                new RoundButton { Mark = "cycle", Diameter = 112 },
            ],
        };
        // Tabs and board are the only children of a column that sets no gap, so they are laid out
        // as one piece. The row prepared above sits on a plank inside that board.
        sheet.Add(new Column
        {
            Children = [tabs, new Board { Padding = 56, Children = [new Plank { Children = [row] }] }],
        });
    }
}
