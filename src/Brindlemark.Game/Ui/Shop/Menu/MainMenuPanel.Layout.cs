/*
 * Builds the main menu's scene as one list of layers, from the back wall and door through the
 * keepers and counter to the signs and drawers on top. Nodes that the rest of the panel needs
 * later are stored in fields while the list is being built, so BuildTree has to run before they
 * are used. Touches go to the door, the keeper handler, the counter items or HandleDrawer.
 * CharmPlace is plain arithmetic: indexes 0 to 3 land at x 26, 170, 1130 and 1274, and each
 * further four lie 200 lower.
 */
using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Shop;

public sealed partial class MainMenuPanel
{
    /// <summary>
    /// Given to a keeper both as its Scale and as the RestingScale of its sketches, so the two stay
    /// equal.
    /// </summary>
    private const float KEEPER_SCALE = .88f;

    /// <summary>
    /// Created with the panel because Layers uses it twice: its method answers the click on the
    /// doorway, and DoorLeaf attaches it to the leaf it swings.
    /// </summary>
    private readonly DoorOpening door = new();
    private NPCPanelManager queue = null!;
    private Node boostContainer = null!;
    /// <summary>
    /// Its back button is given a lambda, so previousTip is read at each click and not when the
    /// menu is built.
    /// </summary>
    private KeeperSpeech speech = null!;
    private MenuDrawer shelves = null!;
    private MenuDrawer crafters = null!;
    private MenuDrawer heroes = null!;
    private MenuDrawer inventory = null!;
    private MenuDrawer missions = null!;

    private void BuildTree() => Add(new Node { Children = Layers() });

    /// <summary>
    /// Order matters: the counter follows both keepers so that it covers their lower edge, and the
    /// items follow the counter so that they stand on it. Both keepers are built, and each sets
    /// itself active only if its gender is the chosen one. Clicks on the keeper are taken by a
    /// separate node over the counter, whichever of the two is showing.
    /// </summary>
    private Node[] Layers() =>
    [
        new Drawing(nameof(ShopScenery.Back), ShopScenery.Back) { IsOpaque = true, BlocksPointer = true },
        new WindowSky(),
        new Node
        {
            Name = "ShopDoor", Place = Place.At(ShopScenery.Doorway), OnClick = door.OpenOrClose,
            Children = [DoorLeaf()],
        },
        boostContainer = new Node(),
        new Node
        {
            Name = "Shopkeeper", Place = Place.At(400, 700, 560, ShopScenery.COUNTER - 700),
            OnClick = HandleKeeper,
        },
        Keeper(ShopKeeper.MALE),
        Keeper(ShopKeeper.FEMALE),
        Atmosphere(),
        new Drawing(nameof(ShopScenery.Counter), ShopScenery.Counter)
        {
            Place = Place.Fill(0, ShopScenery.COUNTER, 0, 0), Overhang = 6,
        },
        new CounterItemTouched("CounterScales", Sprites.Parse("scales Gold"), "coinDrop", Place.At(30, 1376, 230, 230)),
        new CounterItemTouched("CounterBell", new CounterBellSprite(), "counterBell", Place.At(1010, 1478, 136, 136)),
        new CounterItemTouched(
            "CounterCat", Sprites.Parse("cat #E39A4C #F6E7C6"), "purr", Place.At(1190, 1412, 200, 200)),
        speech = new KeeperSpeech(() => SayTip(TipDatabase.instance.previousTip)),
        queue = new NPCPanelManager { Place = Place.At(0, 150, Painter.WIDTH, 390), ClipsChildren = true },
        new Drawing(nameof(ShopScenery.Awning), ShopScenery.Awning) { Place = Place.Top(270) },
        new Carving { Text = "Brindlemark", Align = Alignment.Centre, Place = Place.Top(148, 0, 490) },
        new GoldCounter(GoldCoinReceiver.TOP_PANEL_GOLD) { MaxWidth = 432, Place = Place.At(40, 24, Place.FIT, 100) },
        ReputationCounter(),
        Drawers(),
    ];

    private Node Drawers()
    {
        shelves = new("menuShelves", "Menu_Shelves", RoomLook.Shop, GameState.Store);
        crafters = new("menuCrafters", "Menu_Crafters", RoomLook.Crafters, GameState.Crafting);
        heroes = new("menuHeroes", "Menu_Heroes", RoomLook.Heroes, GameState.Heroes);
        inventory = new("menuInventory", "Menu_Inventory", RoomLook.Inventory, GameState.Inventory);
        missions = new("menuMissions", "Menu_Missions", RoomLook.Missions, GameState.Missions);
        // The position in this array decides the place on screen. The last three drawers are
        // reached only through it, so they have no field, and the codex drawer is the one without
        // a game state.
        MenuDrawer[] drawers =
        [
            shelves, crafters, heroes, inventory, missions,
            new("menuJournal", "Menu_Journal", RoomLook.Journal, GameState.Journal),
            new("menuCodex", "Menu_Codex", RoomLook.Codex, null),
            new("menuOptions", "Menu_Options", RoomLook.Options, GameState.GameOptions),
        ];
        foreach (var (i, drawer) in drawers.Index())
        {
            // Four drawers to a row, 346 apart, which leaves gaps of 24 between widths of 322.
            // Index 5 is the second in the lower row: x 386, y 2150, height 340.
            drawer.Place = Place.At(40 + i % 4 * 346, i < 4 ? 1680 : 2150, 322, i < 4 ? 440 : 340);
            // The loop variable is new in each round, so each handler keeps its own drawer.
            drawer.OnClick = () => HandleDrawer(drawer);
        }
        return new Node { Children = drawers };
    }

    private Drawing DoorLeaf()
    {
        // The pivot on the right edge is the hinge: DoorOpening narrows the leaf, to about 0.31 of
        // its width at 72 degrees, and that edge stays in place.
        var leaf = new Drawing(nameof(ShopScenery.DoorLeaf), ShopScenery.DoorLeaf)
        {
            Pivot = new(1, .5f), Overhang = 8,
        };
        leaf.Attach(door);
        return leaf;
    }

    private static Node Atmosphere()
    {
        // Held in a variable because the same instance is both the child and the node its enabler
        // works on.
        var dust = new SunlitDust { Name = "SunlitDust" };
        return new Node
        {
            Place = Place.Top(ShopScenery.COUNTER - 640, 640), Children = [dust],
            Behaviours = [new AtmosphericEffectsEnabler(dust)],
        };
    }

    /// <summary>
    /// The top is worked out from the counter, so the figure's lower edge lies 4 units below the
    /// counter's upper edge. Scaling about that lower edge keeps it there at any KEEPER_SCALE.
    /// </summary>
    private static ShopKeeper Keeper(int gender) => new(gender)
    {
        Place = Place.At(130, ShopScenery.COUNTER + 4 - ShopkeeperFigure.HEIGHT, ShopkeeperFigure.WIDTH,
            ShopkeeperFigure.HEIGHT),
        Pivot = new(.5f, 1), Scale = KEEPER_SCALE, animator = { RestingScale = KEEPER_SCALE },
    };

    private static Purse ReputationCounter()
    {
        var purse = new Purse
        {
            Name = "topPanelReputation", Icon = GUITheme.instance?.rewardReputation,
            Place = Place.Anchored(Anchor.TopRight, -40, 24, Place.FIT, 100),
        };
        // Attached to the purse's Figure and not to the purse, so the observer works on the
        // number's own node.
        purse.Figure.Attach(new PlayerReputationObserver());
        return purse;
    }

    /// <summary>Two charms hang to the left of the lanterns and two to the right.</summary>
    private static Place CharmPlace(int index) =>
        Place.At(index % 4 / 2 * 1104 + index % 2 * 144 + 26, 586 + index / 4 * 200, 140, 198);
}
