namespace Brindlemark.Game.Ui.Options;

public sealed partial class SetupOptions
{
    private const float TABS_HEIGHT = 112;
    private const float BOARD_HEIGHT = 1700;

    private readonly List<SetupPanelTabs> tabs = [];
    private readonly List<SliderUserPreference> sliders = [];
    private readonly Dictionary<string, ThemedButton> languageButtons = [];
    private readonly LocalizedPanel captions = new();
    private Tabs tabStrip = null!;
    private Column transformOptionToggles = null!;
    private Column saveGameListTransform = null!;
    private ThemedText textFPS = null!;
    private ThemedText textVersion = null!;
    private ThemedText textMasterVolumeCaption = null!;
    private ThemedText textLoginStatus = null!;
    private ThemedButton toggleMaleShopKeeper = null!;
    private ThemedButton toggleFemaleShopKeeper = null!;
    private ThemedButton loginButton = null!;
    private ThemedButton loadCloudGameButton = null!;
    private Row loginRow = null!;
    private Row serviceButtons = null!;
    private ThemedButton resetButton = null!;
    private Purse purse = null!;

    private void BuildTree()
    {
        transformOptionToggles = new Column { Padding = (16, 0, 16, 30), Gap = 6 };
        var figures = new Column { Padding = (16, 0, 16, 30), Children = [new OptionsDetailsPanel(), new Credits()] };
        tabs.AddRange(
            new(new("tabOptions", "Options", "gears Gold"), Scrolled(transformOptionToggles)),
            new(new("tabSound", "Sound", "lyre Gold"), BuildSoundPanel()),
            new(new("tabShopkeeper", "Shopkeeper", "shop Awning"), BuildShopkeeperPanel()),
            new(new("tabSavedGames", "Saved games", "locked-chest"), BuildGamesPanel()),
            new(new("tabStatistics", "Statistics", "histogram Paper"), Scrolled(figures)));
        var room = new Room(RoomLook.Options, "Options");
        Node[] parts =
        [
            room,
            tabStrip = new Tabs(RoomLook.Options.Paint, [.. tabs.Select(tab => tab.tabOutline)])
            {
                Place = Place.Top(TABS_HEIGHT, Room.CONTENT_TOP, 52), OnChange = ShowTab,
            },
            new Board
            {
                Place = Place.Top(BOARD_HEIGHT, Room.CONTENT_TOP + TABS_HEIGHT, 24), Padding = Board.FRAME,
                Children = [.. tabs.Select(tab => tab.panelObject)],
            },
            BuildFooter(),
            new FootBar
            {
                Children =
                [
                    new Row
                    {
                        Padding = (46, 0, 56, 0), Gap = 32,
                        Children =
                        [
                            new RoundButton { Name = "CloseOptions", Mark = "back", OnClick = Close },
                            purse = new Purse(),
                            new Node { Grow = 1 },
                            new Carving { Text = "Brindlemark" },
                        ],
                    },
                ],
            },
        ];
        Array.ForEach(parts, part => Add(part));
        Attach(captions).localizedTextFields.AddRange(
        [
            new(room.Sign.Text, "Options_Heading"),
            .. tabs.Select((tab, i) =>
                new StaticLocalizedTextField(tabStrip.textTabTitles[i], $"Options_{tab.tabOutline.Name}")),
        ]);
    }

    private Row BuildFooter() => new()
    {
        Place = Place.Top(156, 2124, 40), Gap = 30,
        Children =
        [
            serviceButtons = new Row
            {
                Gap = 30,
                Children =
                [
                    new RoundButton
                    {
                        Name = "Leaderboards", Mark = "trophy-cup", Diameter = 136, OnClick = ShowLeaderboards,
                    },
                    new RoundButton
                    {
                        Name = "Achievements", Mark = "laurels", Diameter = 136, OnClick = ShowAchievements,
                    },
                ],
            },
            resetButton = new ThemedButton
            {
                Name = "ResetGame", Caption = "Reset Game", Mood = ButtonMood.Refuse, Width = 480,
                OnClick = RequestResetPlayer,
            },
            new NoNetworkIndicator(),
            new Column
            {
                Grow = 1,
                Children =
                [
                    textVersion = new ThemedText
                    {
                        Name = "Version", Style = TextStyle.Small, Align = Alignment.End, Outline = 3,
                    },
                    textFPS = new ThemedText
                    {
                        Name = "FPS", Text = "FPS: 0", Style = TextStyle.Small, Align = Alignment.End, Outline = 3,
                    },
                ],
            },
        ],
    };
}
