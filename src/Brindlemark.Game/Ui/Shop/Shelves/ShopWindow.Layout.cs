/*
 * Lays out the shelf room: boards with five places each, the rising texts for takings, and the
 * timer shown during a hold. BuildTree fills the fields declared here, so it must run before
 * anything else uses them. Each view is tied to the window's handlers as it is made. TimerPlaceFor
 * later works out where the timer goes from the view that is held.
 */
namespace Brindlemark.Game.Ui.Shop;

public sealed partial class ShopWindow
{
    private const int PLACES_ON_A_BOARD = 5;
    private const float FIRST_BOARD = 566;
    private const float BOARD_SPACING = 326;

    /// <summary>
    /// In order of creation, so a view's position in the list equals its Ordinal.
    /// </summary>
    private readonly List<ShopItemView> views = [];
    private readonly List<RisingReactionText> takingsTexts = [];
    private Node sellingTimer = null!;
    private Bar sellingTimerFiller = null!;
    private ThemedText heldName = null!;
    private Amount heldPrice = null!;

    private void BuildTree()
    {
        Add(new Room(RoomLook.Shop) { TitleKey = "Shelves_Heading" });
        for (var i = 0; i < slotsToDisplay; i++)
        {
            // Whole-number division picks the board and the remainder the column: place 7 is on
            // board 1 at 566 + 326 = 892, in column 2 at 73 + 542 = 615.
            var board = FIRST_BOARD + i / PLACES_ON_A_BOARD * BOARD_SPACING;
            // The first place of each five brings the board for its row, added ahead of the goods
            // on it.
            if (i % PLACES_ON_A_BOARD == 0)
                Add(new ShelfBoard { Place = Place.At(24, board - 240, 1392, 240 + ShelfBoard.THICKNESS) });
            views.Add(Add(new ShopItemView(i)
            {
                Place = Place.At(73 + i % PLACES_ON_A_BOARD * 271, board - 206, 210, 206),
                CallbackOnClickWhenSelling = OnItemSelectedWhileSelling, CallbackOnClickWhenSold = Collect,
                CallbackOnClickWhenEmpty = HandleEmptyPlace,
            }));
        }
        while (takingsTexts.Count < PLACES_ON_A_BOARD)
            takingsTexts.Add(Add(new RisingReactionText()));
        // Inactive until a hold needs it; the name, price and bar are caught in fields while the
        // tree is written.
        sellingTimer = Add(new Plank
        {
            Name = "SellingTimer", IsActive = false, Padding = (36, 26, 36, 34),
            Children =
            [
                new Column
                {
                    Gap = 16,
                    Children =
                    [
                        new Row
                        {
                            Gap = 24,
                            Children =
                            [
                                heldName = new ThemedText { Style = TextStyle.Heading, SmallestScale = .6f, Grow = 1 },
                                heldPrice = new Amount(),
                            ],
                        },
                        sellingTimerFiller = new Bar { Height = 70 },
                    ],
                },
            ],
        });
    }

    /// <summary>Clear of the finger: above the shelf, or below one of the top board.</summary>
    private static Place TimerPlaceFor(ShopItemView view) =>
        Place.Top(Place.FIT, view.Ordinal < PLACES_ON_A_BOARD ? view.Rect.Bottom + 100 : view.Rect.Top - 280, 120);
}
