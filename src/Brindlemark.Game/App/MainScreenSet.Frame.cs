/*
 * Builds the screens into a tree of layers, registers them with the game manager and then drives
 * that manager frame by frame. The same node instances go into the tree and into the manager's
 * lists, but in different orders: the tree is ordered by depth, the lists by who must be ready
 * first. Opening starts the services, builds the set, lets the manager create itself and only then
 * puts the screens on the stage.
 */
namespace Brindlemark.Game.App;

public sealed partial class MainScreenSet : Node
{
    private readonly GameManager manager = new();

    private MainScreenSet()
    {
        Node[] notices =
        [
            new Message(), new BrindlemarkVFXManager(), new TextCelebrator(), new ToastStack(),
            new FloatingTextManager(), new LatePresses(),
        ];
        Node[] frame = [new DialogBox(), new NavigationPanel()];
        Node announcement = new SystemAnnouncement(), errorLine = new DisplayErrorMessage();
        Node[] rooms = Rooms(), windows = Windows(), cards = Cards(), aboveBar = AboveBar();
        Add(new Node
        {
            Name = "MainColumn", Place = Place.Centre(Painter.WIDTH, Painter.HEIGHT), Behaviours = [new CameraShaker()],
            Children =
            [
                Layer("Rooms", rooms), Layer("Windows", windows), Layer("Cards", [.. cards, announcement]),
                Layer("Frame", frame), Layer("AboveBar", aboveBar), Layer("Notices", notices), errorLine,
            ],
        });
        Add(new SideFrames());

        // The frame registers first, so that any screen may call on it while it registers itself.
        Node[] all = [errorLine, announcement, .. notices, .. frame, .. rooms, .. windows, .. cards, .. aboveBar];
        manager.gamePanels = [.. all.OfType<GamePanel>()];
        // A panel only wraps its screen, so its first child is registered in its place: HeroesList
        // instead of its GamePanel, while QuickView stands for itself. OfType drops nodes that
        // have no Init to call.
        manager.initalizeables =
            [.. all.Select(node => node is GamePanel panel ? panel.Children[0] : node)
                .OfType<InitializeableComponent>()];
    }

    /// <summary>Builds all screens, loads the live game and puts them on the stage, behind whatever is there.</summary>
    public static void OpenOn(Stage stage)
    {
        Clock.MarkScreenSetLoaded();
        new LocalizationManager().Start();
        new SoundManager().Start();
        new GenericCloudSaveSystem().Create();
        new AchievementManager().Create();
        new GooglePlayGamesManager().Start();
        var screens = new MainScreenSet();
        // Runs after the constructor, which fills the manager's two lists.
        screens.manager.Create();
        stage.Root.Add(screens).MoveToBack();
    }

    protected override void HandleFrame()
    {
        SoundManager.instance.StepFrame();
        manager.StepFrame();
    }

    private static Node Layer(string name, Node[] screens) => new() { Name = name, Children = screens };
}
