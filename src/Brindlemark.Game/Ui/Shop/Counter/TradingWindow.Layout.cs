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
    private ThemedText itemDetails = null!;
    private Amount itemPrice = null!;
    private ThemedText note = null!;
    private RuzizuDropDown sortOrder = null!;
    private Particles coinShower = null!;
    private RisingReactionText sumText = null!;

    private void BuildTree()
    {
        Node[] parts =
        [
            room = new Room(RoomLook.Trade, SELLING_ITEMS),
            customerPanel = new CustomerPanel { Place = Place.At(40, 286, 1360, 520) },
            new Board { Place = Place.At(24, 832, 1020, 1018), Children = [offers = new Node()] },
            moodFace = new MoodFaceWidget
            {
                Place = Place.At(1068, 832, 332, 496), OnClick = () => QuickView.instance.Show(npc.moodRange),
            },
            relationship = new RelationshipWidget
            {
                Place = Place.At(1068, 1354, 332, 496), OnClick = () => QuickView.instance.Show(npc.goodwillRange),
            },
            ItemPlank(),
            coinShower = new Particles
            {
                Place = Place.Around(534, 1640, 200, 60), Scatter = 1, ParticleSize = 104,
                Speed = 1500, Spread = 32, Gravity = 2300, Seconds = 1.3f,
            },
            sumText = new RisingReactionText
            {
                Name = "DealSum", Style = TextStyle.Figure with { Size = 110 }, duration = 2,
            },
        ];
        Add(new Node { Children = parts });
        for (var i = 0; i < PAGE_SIZE; i++)
        {
            var place = i;
            inventorySlots.Add(offers.Add(new TradingSlot
            {
                Name = $"TradeSlot_{i}", OnClick = () => HandleTap(place),
            }));
        }
    }

    /// <summary>
    /// The smallest square that holds the customer's places, so that a few wares lie large on the counter.
    /// </summary>
    private void ArrangeSlots(int places)
    {
        const float margin = 54, side = 912;
        var columns = Math.Max(3, Maths.CeilToInt(Math.Sqrt(places)));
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
        Place = Place.At(40, 1880, 1360, 410),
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
                    itemName = new ThemedText
                    {
                        Name = "TradeItemName", Style = TextStyle.Heading, Place = Place.At(412, 18, 910, 92),
                    },
                    itemType = new ThemedText { Colour = Tone.TextSoft, Place = Place.At(412, 106, 910, 58) },
                    itemDetails = new ThemedText
                    {
                        Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true, SmallestScale = 1,
                        VerticalAlign = Alignment.Start, Place = Place.At(412, 168, 910, 108),
                    },
                    itemPrice = new Amount
                    {
                        Name = "TradeItemPrice", Style = TextStyle.Figure with { Size = 66 },
                        Place = Place.At(408, 284, 400, 100),
                    },
                ],
            },
            note = new ThemedText
            {
                Name = "TradeNote", Style = TextStyle.Aside with { Size = 56 }, Colour = Tone.TextSoft,
                Align = Alignment.Centre,
                Wraps = true, Place = Place.Fill(60),
            },
            sortOrder = new RuzizuDropDown
            {
                Name = "TradeSort", OptionKeys = RuzizuDropDown.ItemOrders,
                OptionSelectedActions = DisplaySortedList,
                Place = Place.At(820, 284, 500, 100),
            },
        ],
    };
}
