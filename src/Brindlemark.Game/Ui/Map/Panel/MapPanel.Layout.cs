/*
 * Builds the panel's node tree and connects its input. Three pages lie in scrollContainer, which
 * lies in heldPaper, and the paging code moves these two nodes rather than rebuilding anything.
 * Buttons and drags lead to the scroll and swipe methods, and the dungeon controls to the bag and
 * the exit.
 */
using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Ui.Map;

public sealed partial class MapPanel
{
    /// <summary>
    /// The list keeps its order; paging changes only the left, focus and right indices into it, so
    /// three pages serve any number of worlds.
    /// </summary>
    public readonly List<WorldMap> worldMaps = [new(), new(), new()];

    /// <summary>
    /// BuildTree fills these fields, so it must run before any paging or dungeon method touches
    /// them.
    /// </summary>
    private Node heldPaper = null!;
    private Node scrollContainer = null!;
    private Sign imageNamePlate = null!;
    private RoundButton imageLeftScrollButton = null!;
    private RoundButton imageRightScrollButton = null!;
    private Node dungeonControls = null!;
    private DungeonClearedAnnouncer dungeonClearedAnnouncer = null!;
    private ExpeditionSummary expeditionSummary = null!;

    private void BuildTree()
    {
        // The pages go in first, and the beam, name plate and buttons follow as later siblings
        // over them.
        Add(BuildPages());
        Add(new Drawing("map beam", PaintBeam) { Place = Place.Top(80) });
        imageNamePlate = Add(new Sign { Name = "MapNamePlate" });
        imageLeftScrollButton = Add(ScrollButton("MapScrollLeft", "back", Anchor.TopLeft, 24, ScrollLeft));
        imageRightScrollButton = Add(ScrollButton("MapScrollRight", "next", Anchor.TopRight, -24, ScrollRight));
        dungeonControls = Add(BuildDungeonControls());
        dungeonClearedAnnouncer = Add(new DungeonClearedAnnouncer());
        expeditionSummary = Add(new ExpeditionSummary());
    }

    private Node BuildPages()
    {
        // The shifts of the two nested nodes add up. A drag moves heldPaper; on release EndSwipe
        // hands that distance to scrollContainer, from where the slide carries on without a jump.
        heldPaper = new Node { Children = [scrollContainer = new Node { Children = worldMaps }] };
        heldPaper.Attach(new PaperSlideEffect { monitorTransform = heldPaper });
        // Neighbouring pages wait a full width to either side, and clipping keeps them out of
        // view.
        return new Node
        {
            Name = "MapPages", ClipsChildren = true, IsOpaque = true,
            Pointer =
            {
                OnDragStart = drag => BeginSwipe(drag.PressPosition),
                OnDrag = HandleSwipe,
                OnDragEnd = EndSwipe,
            },
            Children = [heldPaper],
        };
    }

    private Node BuildDungeonControls() => new()
    {
        Place = Place.Top(140, 2156, 40),
        Children =
        [
            new ThemedButton
            {
                Name = "ExpeditionInventoryButton", Caption = "Party's Bag", Mark = "knapsack",
                Place = Place.At(0, 0, 540, 140), OnClick = OpenExpeditionInventory,
                Children = [new ExpeditionInventoryOverflowIndicator()],
            },
            new ThemedButton
            {
                Name = "ExitDungeonButton", Caption = "Exit", Mark = "wooden-door", Mood = ButtonMood.Refuse,
                Place = Place.Anchored(Anchor.TopRight, 0, 0, 380, 140), OnClick = ExitDungeon,
            },
        ],
    };

    /// <summary>
    /// Reaches 40 units past both sides and 30 above the top, so that its ends stay out of sight.
    /// </summary>
    private static void PaintBeam(Painter painter, SKRect box) =>
        painter.Beam(Shapes.Box(-40, -30, box.Width + 80, 70));

    /// <summary>
    /// x counts from the given corner, so the right button needs a negative one. The button is
    /// silent because Scroll plays its own click, or a beep while a slide is running.
    /// </summary>
    private static RoundButton ScrollButton(string name, string mark, Vector2 corner, float x, Action scroll) => new()
    {
        Name = name, Mark = mark, Diameter = 124, Place = Place.Anchored(corner, x, 96), OnClick = scroll,
        IsSilent = true,
    };
}
