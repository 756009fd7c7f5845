/*
 * Builds the window's tree and wires its controls to the handlers in the rest of the class. The
 * plan page and the palette fill the same place below the header, so the handlers must show one
 * and hide the other. The settings of a move are a further overlay, which starts hidden like the
 * palette. Init calls BuildTree before it subscribes to requests, since the fields here are null
 * until then.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

public sealed partial class BattlePlanWindow
{
    private const float HEADER_HEIGHT = 250;
    private const float ADD_HEIGHT = 140;

    private Room room = null!;
    private PlanHeader header = null!;
    private Node planPage = null!;
    private ThemedScrollView scrollViewBattlePlan = null!;
    private Plank warningMessage = null!;
    private PhaseSections<PlanRow> planRows = null!;
    private BattlePlanPalette battlePlanPalette = null!;
    private ConfigureHeroAction configureHeroAction = null!;

    private void BuildTree()
    {
        room = Add(new Room(RoomLook.Heroes, TITLE));
        room.Sign.Icon = new IconSprite("scroll-quill", Dye.Paper);
        // Rows are made on demand by the factory, and each hands its own entry to these three
        // handlers.
        planRows = new PhaseSections<PlanRow>(
            () => new PlanRow(RequestConfigureAction, RequestReplaceExistingAction, RequestRemoveExistingAction),
            "One a turn, top to bottom, round and round, skipping any not due.\n" +
            "<color=yellow>Tap one to say when, and at whom.</color>");
        // The list stops 180 above the foot of the page: 140 for the Add Action place and 40 of
        // space, so the last row is not covered by it.
        scrollViewBattlePlan = new ThemedScrollView
        {
            Name = "PlanList", Place = Place.Fill(0, 0, 0, ADD_HEIGHT + 40), Padding = (40, 14, 32, 20),
            Children = [new Column { Gap = 20, Children = [BuildWarning(), planRows] }],
        };
        // The page starts 260 below the content's top, which is the header's 250 and a gap of 10,
        // and ends above the bar at the foot of the screen.
        var page = Place.Fill(0, Room.CONTENT_TOP + HEADER_HEIGHT + 10, 8, Painter.HEIGHT - Painter.BAR_TOP);
        planPage = Add(new Node { Place = page, Children = [scrollViewBattlePlan, BuildAddPlace()] });
        battlePlanPalette = Add(new BattlePlanPalette(HandleChosen) { Place = page, IsActive = false });
        header = Add(new PlanHeader(SetCurrentPlanForHero) { Place = Place.Top(HEADER_HEIGHT, Room.CONTENT_TOP, 40) });
        // DisplayPlan is the callback here, so leaving the settings closes the overlay and fills
        // the rows anew.
        configureHeroAction = Add(new ConfigureHeroAction(DisplayPlan) { IsActive = false });
    }

    /// <summary>
    /// Sits inside the scrolled column above the rows, so it moves with them; DisplayPlan switches
    /// it on when the plan is not valid.
    /// </summary>
    private Plank BuildWarning() => warningMessage = new Plank
    {
        Name = "PlanWarning", Colour = BattleActionEntry.Troubled,
        Children =
        [
            new Row
            {
                Padding = (32, 22), Gap = 32,
                Children =
                [
                    new Picture { Sprite = new IconSprite("broken-shield", Dye.Steel), Width = 110, Height = 110 },
                    new ThemedText
                    {
                        Text = "This plan wins no fight. It needs an attack that can be made in any round.",
                        Style = TextStyle.Strong, Wraps = true, Grow = 1,
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// The whole strip and its round button share one handler, so a tap on either opens the palette
    /// for adding.
    /// </summary>
    private Pressable BuildAddPlace() => new()
    {
        Name = "AddAction", Place = Place.Bottom(ADD_HEIGHT, 24, 36), OnClick = RequestAddNewAction,
        Children =
        [
            new OpenPlace(),
            new Row
            {
                Padding = (68, 0, 30, 0), Gap = 58,
                Children =
                [
                    new Picture { Sprite = new IconSprite("scroll-quill", Dye.Paper), Width = 92, Height = 92 },
                    new ThemedText { Text = "Add Action", Style = TextStyle.Caption, Grow = 1 },
                    new RoundButton
                    {
                        Mark = "plus", Mood = ButtonMood.Confirm, Diameter = 116, OnClick = RequestAddNewAction,
                    },
                ],
            },
        ],
    };
}
