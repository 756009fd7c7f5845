using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Shop;

public sealed partial class TradingWindow
{
    private readonly List<TradingSlot> inventorySlots = [];
    private Room room = null!;
    private CustomerPanel customerPanel = null!;
    private Node offers = null!;
    private MoodFaceWidget moodFace = null!;
    private RelationshipWidget relationship = null!;
    private Node itemPanel = null!;
    private Tile itemTile = null!;
    private ThemedText itemName = null!;
    private ThemedText itemType = null!;
    private ItemBlurb itemDetails = null!;
    private ThemedText itemsOwned = null!;
    private Amount itemPrice = null!;
    private ThemedText note = null!;
    private RuzizuDropDown sortOrder = null!;
    private Particles shower = null!;
    private RisingReactionText sumText = null!;
    private RisingReactionText hagglingText = null!;

    private void BuildTree()
    {
        Node[] parts =
        [
            room = new Room(RoomLook.Trade, SELLING_ITEMS),
            customerPanel = new CustomerPanel { Place = Place.At(40, 286, 1360, 520) },
            new Board { Place = Place.At(24, 832, 950, 950), Children = [offers = new Node()] },
            moodFace = new MoodFaceWidget { Place = Place.At(998, 832, 402, 462), OnClick = ShowNPCmoodQuickView },
            relationship = new RelationshipWidget
            {
                Place = Place.At(998, 1320, 402, 462), OnClick = ShowNPCGoodwillQuickView,
            },
            ItemPlank(),
            shower = new Particles
            {
                Place = Place.Around(499, 1440, 200, 60), Scatter = 1, ParticleSize = 104,
                Speed = 1400, Spread = 32, Gravity = 2300, Seconds = 1.3f,
            },
            sumText = new RisingReactionText
            {
                Name = "DealSum", Style = TextStyle.Figure with { Size = 104 }, duration = 2.6f, width = 800,
                risingSpeed = new(0, -50), growSpeed = .04f,
            },
            hagglingText = new RisingReactionText
            {
                Name = "DealVerdict", Style = TextStyle.Figure with { Size = 66 }, duration = 2.6f, width = 800,
                risingSpeed = new(0, -50), growSpeed = .04f,
            },
        ];
        Add(new Node { Children = parts });
        for (var i = 0; i < PAGE_SIZE; i++)
        {
            var place = i;
            inventorySlots.Add(offers.Add(new TradingSlot
            {
                Name = $"TradeSlot_{i}", OnClick = () => OnItemSelectedCallback(place),
            }));
        }
    }

    /// <summary>
    /// The smallest square that holds the customer's places, so that a few wares lie large on the counter.
    /// </summary>
    private void ArrangeSlots()
    {
        const float margin = 54, side = 842;
        var columns = Math.Max(3, Maths.CeilToInt(Math.Sqrt(maxNumberSlotsUsed)));
        var gap = 120f / columns;
        var step = (side + gap) / columns;
        foreach (var (i, slot) in inventorySlots.Index())
        {
            slot.IsActive = i < columns * columns;
            slot.Place = Place.At(margin + i % columns * step, margin + i / columns * step, step - gap, step - gap);
        }
    }

    private Plank ItemPlank() => new()
    {
        Place = Place.At(40, 1812, 1360, 478),
        Children =
        [
            itemPanel = new Node
            {
                Children =
                [
                    new Pressable
                    {
                        Name = "TradeItem", Place = Place.At(34, 36, 336, 336), OnClick = ShowQuickViewCurrentItem,
                        Children = [itemTile = new Tile()],
                    },
                    itemsOwned = new ThemedText
                    {
                        Name = "TradeItemsOwned", Style = TextStyle.Strong, Colour = Tone.TextSoft,
                        Align = Alignment.Centre, Place = Place.At(34, 388, 336, 60),
                    },
                    itemName = new ThemedText
                    {
                        Name = "TradeItemName", Style = TextStyle.Heading, SmallestScale = .6f,
                        Place = Place.At(412, 24, 910, 92),
                    },
                    itemType = new ThemedText { Colour = Tone.TextSoft, Place = Place.At(412, 114, 910, 58) },
                    itemDetails = new ItemBlurb(910, 168) { Place = Place.At(412, 176, 910) },
                    itemPrice = new Amount
                    {
                        Name = "TradeItemPrice", Style = TextStyle.Figure with { Size = 66 },
                        Place = Place.At(408, 352, 400, 100),
                    },
                    sortOrder = new RuzizuDropDown
                    {
                        Name = "TradeSort", OptionKeys = RuzizuDropDown.ItemOrders,
                        OptionSelectedActions = DisplaySortedList, Place = Place.At(820, 352, 500, 100),
                    },
                ],
            },
            note = new ThemedText
            {
                Name = "TradeNote", Style = TextStyle.Body with { Size = 56 }, Colour = Tone.TextSoft,
                Align = Alignment.Centre, Wraps = true, Place = Place.Fill(40),
            },
        ],
    };
}
