/*
 * Drives a TestGame into one state of the game's frame at a time, so that the state can be looked
 * at. A Scene attribute names the method and may set a window size and a settle time, and one
 * method can carry several. Methods build on one another by plain calls: the night screen runs the
 * day scene first, and German sorting starts from the German menu. Messages are mostly raised
 * through nullable delegates called with "!", so the part of the interface that assigns them must
 * exist before the scene runs, or the call throws.
 */
namespace Brindlemark.Gallery;

/// <summary>The loading screen, the bar and every kind of message.</summary>
public static class FrameScenes
{
    [Scene("loading", ShowsLoadingScreen = true, Settle = 1.5f)]
    [Scene("loading-wide", ShowsLoadingScreen = true, Settle = 1.5f, Width = 1920, Height = 1080)]
    public static void Loading(TestGame game) => game.RunFrame();

    /// <summary>
    /// One restart lies between two loads, so the picture is of the second loading screen.
    /// </summary>
    [Scene("loading-day", ShowsLoadingScreen = true, Settle = 1.5f)]
    public static void LoadingByDay(TestGame game)
    {
        Loading(game);
        game.Restart(settles: false);
        Loading(game);
    }

    /// <summary>
    /// Builds on the day scene and restarts once more, which makes this the third load in a row. A
    /// change to the number of restarts in LoadingByDay moves this scene along too.
    /// </summary>
    [Scene("loading-night", ShowsLoadingScreen = true, Settle = 1.5f)]
    public static void LoadingByNight(TestGame game)
    {
        LoadingByDay(game);
        game.Restart(settles: false);
        Loading(game);
    }

    [Scene("loading-door", ShowsLoadingScreen = true, Settle = .38f)]
    public static void Entering(TestGame game)
    {
        Loading(game);
        // The pattern is false while instance is still null, so the wait can begin before the
        // GameManager exists.
        game.RunUntil(() => GameManager.instance is { hasStarted: true });
    }

    [Scene("loading-failed", ShowsLoadingScreen = true, Settle = 4)]
    public static void Failed(TestGame game)
    {
        Loading(game);
        // The running LoadScene has to go before its replacement is added, or two would stand in
        // the tree. Find needs the frame that Loading ran, and the "!" relies on it. The new scene
        // gets a task that has already failed, so the error shows without any real file being
        // unreadable.
        game.Stage.Root.Find<LoadScene>()!.Destroy();
        game.Stage.Root.Add(new LoadScene(Task.FromException(new IOException("The content cannot be read."))));
    }

    [Scene("frame-german-menu")]
    public static void German(TestGame game)
    {
        // GermanOptions leaves the options open in German, and Escape then leads back to the menu.
        // GermanSorting needs that menu for its first click.
        GermanOptions(game);
        game.PressKey(Key.Escape);
    }

    [Scene("frame-german-options")]
    public static void GermanOptions(TestGame game)
    {
        game.Click("menuOptions");
        game.Click("Language: Deutsch");
    }

    [Scene("frame-german-sorting")]
    public static void GermanSorting(TestGame game)
    {
        German(game);
        game.Click("menuCrafters");
        game.Click("CrafterSortOrder");
    }

    [Scene("frame-welcome")]
    public static void Welcome(TestGame game) => GameManager.instance.DoWelcomeMessage();

    [Scene("frame-announcement")]
    public static void Announcement(TestGame game) => GameManager.instance.AnnounceUpgradeNotes();

    [Scene("frame-announcement-long", Width = 360, Height = 640)]
    public static void LongAnnouncement(TestGame game)
    {
        // No frame is run between the five calls, so the announcements are all raised before the
        // game can show or close one.
        for (var i = 0; i < 5; i++)
            GameManager.instance.AnnounceUpgradeNotes();
    }

    [Scene("frame-quit")]
    [Scene("frame-quit-wide", Width = 1920, Height = 1080)]
    public static void Quit(TestGame game) => game.PressKey(Key.Escape);

    [Scene("frame-dialog")]
    public static void Dialog(TestGame game)
    {
        game.Click("menuCrafters");
        PlayerData.instance.gold = 1234567;
        // The error below is raised by hand and does not come from a purchase: 1,234,567 gold
        // would cover the 2,500 on the button. Pressing that button only closes the dialog, since
        // its callback is RequestCloseDialog and nobody is hired.
        DialogBox.RequestShowDialog!(
            "Hire Crafter",
            "Hire <color=yellow>Wilma Thornbush</color>, Provisioner?\n<color=grey>She brings her own goat.</color>",
            DialogBox.HIRECRAFTER_SPRITE,
            new() { caption = "Cancel", buttonColor = DialogBox.BUTTON_COLOR_RED },
            new()
            {
                caption = "2,500 gp", spriteId = DialogBox.COINICON_SPRITE, buttonColor = DialogBox.BUTTON_COLOR_GREEN,
                isForwardNavigation = true, buttonCallback = DialogBox.RequestCloseDialog,
            });
        DisplayErrorMessage.RequestShowError!(DisplayErrorMessage.NOT_ENOUGH_GOLD, 30);
    }

    [Scene("frame-dialog-watch")]
    public static void Watch(TestGame game)
    {
        game.Click("menuCrafters");
        // The null leaves the second button out, and the offer to watch goes in as the third,
        // known by its ad placement instead of a caption.
        DialogBox.RequestShowDialog!(
            "Hasten Crafting", "Watch the players and the brew is done at once.", DialogBox.HOURGLASS_SPRITE,
            new() { caption = "Cancel", buttonColor = DialogBox.BUTTON_COLOR_RED }, null,
            new() { adPlacementId = AdPlacements.RUSH_CRAFTING, buttonColor = DialogBox.BUTTON_COLOR_PURPLE });
        DisplayErrorMessage.RequestShowError!("Error loading game!\n\nRecovered from Backup", 30, borderToShow: true);
    }

    [Scene("frame-toasts")]
    public static void Toasts(TestGame game)
    {
        // No frame runs between these calls, so the messages of both systems, with and without an
        // icon, compete for the screen at once.
        FloatingIconText.ShowFloatingIconText(FloatingIconText.XP_SPRITE, "<color=cyan>XP +340</color>");
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.STORAGE_SPRITE, "Your bags are full, so 3 Tana Leaves went to storage.");
        FloatingIconText.ShowFloatingIconText("Game Loaded!");
        FloatingTextManager.RequestShowText!("Hasten not available");
        FloatingTextManager.RequestShowText("A new version of Brindlemark is available.\nPlease upgrade!");
    }

    [Scene("frame-message")]
    public static void ShortMessage(TestGame game) => Message.ShowMessage!("Closing time", 3, false, null);

    [Scene("frame-celebration")]
    public static void Celebration(TestGame game)
    {
        game.Click("menuCrafters");
        NavigationPanel.ShowForwardButton!(false, NavigationPanel.FORWARDCAPTION_EquipNothing);
        TextCelebrator.RequestCelebrator!("Brewing Complete!");
    }

    [Scene("frame-show-heal", Settle = .75f)]
    public static void Heal(TestGame game)
    {
        // One point of health leaves the potion something to heal. The bag is emptied before the
        // potion goes in, so the potion is what it holds when Consume is called with 0. The page
        // is opened first so that the effect plays on a visible hero.
        var hero = game.Enlist(level: 10);
        hero.currentHealth = 1;
        game.EmptyInventory(1);
        game.GiveItem("Healing Potion");
        game.ShowDetails(hero);
        HeroConsuming.Consume(hero, 0);
    }

    [Scene("frame-show-shock", Settle = .75f)]
    public static void Shock(TestGame game) => BrindlemarkVFXManager.ShowVFXByType!(HeroVFXType.shockTrap, 8);

    /// <summary>
    /// Two labels from the German file, a plank that leads to the workshop, and one that Escape presses.
    /// </summary>
    [Scene("frame-small-parts")]
    public static void SmallParts(TestGame game)
    {
        // The language is chosen before the labels are built, so they are filled from the German
        // texts from the start.
        LocalizationManager.instance.SelectLanguage(LocalizationManager.GERMAN);
        GameManager.instance.SetGameState(GameState.Journal);
        var heading = ThemedText.Centred(TextStyle.Heading);
        var greeting = ThemedText.Centred(TextStyle.Heading);
        var close = new MouseClickHandler();
        var room = game.Find("Rooms").Add(new Room(RoomLook.Journal, "Small Parts"));
        // Destroying the room is the whole effect of closing. The handler is made before the room
        // because the plank below and its Escape behaviour both need the same instance.
        close.OnClickHandler += room.Destroy;
        // The two labels get their text by different routes. The heading is filled from outside by
        // the LocalizedPanel on the column, which holds a reference to it, while the greeting
        // relies on a LocalizedText on its own plank. The last plank carries the close handler and
        // a BackButtonAsMouseClick wrapped round it, so a click and Escape end in the same call.
        room.Add(new Column
        {
            Place = Room.Content, Gap = 20,
            Behaviours =
                [new LocalizedPanel { localizedTextFields = [new(heading, LocalizationManager.HEADING_NO_NETWORK)] }],
            Children =
            [
                PlankOf(heading),
                PlankOf(greeting, new LocalizedText(LocalizationManager.KEY_WELCOME_MESSAGE)),
                PlankOf(Words("A press leads to the crafters"), new MouseDownGameStateChanger
                {
                    targetGameState = GameState.Crafting,
                }),
                PlankOf(Words("A click or Escape closes this"), close, new BackButtonAsMouseClick(close)),
            ],
        });

        static ThemedText Words(string text) => new() { Text = text, Style = TextStyle.Name, Align = Alignment.Centre };
        // Called with no behaviours, params passes an empty array, which gives a plain plank.
        static Plank PlankOf(Node text, params Behaviour[] behaviours) =>
            new() { Height = 160, Children = [text], Behaviours = behaviours };
    }
}
