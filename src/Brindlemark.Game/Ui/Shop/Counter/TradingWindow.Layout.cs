namespace Brindlemark.Game.Ui.Shop;

public sealed partial class TradingWindow
{
    private static readonly string[] SortOrders =
    [
        "Name, A to Z", "Name, Z to A", "Level, low first", "Level, high first",
        "Price, low first", "Price, high first", "Quality, low first", "Quality, high first",
    ];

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
    private ThemedDropDown sortOrder = null!;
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
                Place = Place.Around(534, 1640, 200, 60), Sprites = [GameCoin.Face], Scatter = 1, ParticleSize = 84,
                Speed = 1500, Spread = 32, Gravity = 2300, Seconds = 1.3f,
            },
            sumText = new RisingReactionText { Name = "DealSum", Style = TextStyle.Figure with { Size = 110 }, duration = 2 },
        ];
        Add(new Node { Children = parts });
        for (var i = 0; i < PAGE_SIZE; i++)
        {
            var place = i;
            inventorySlots.Add(offers.Add(new TradingSlot
            {
                Name = $"TradeSlot_{i}", Place = Place.At(44 + i % 5 * 189, 44 + i / 5 * 189, 176, 174), OnClick = () => HandleTap(place),
            }));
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
                    itemName = new ThemedText { Name = "TradeItemName", Style = TextStyle.Heading, Place = Place.At(412, 26, 910, 96) },
                    itemType = new ThemedText { Colour = Tone.TextSoft, Place = Place.At(412, 120, 910, 60) },
                    itemDetails = new ThemedText { Colour = Tone.TextSoft, MaxLines = 1, Place = Place.At(412, 184, 910, 60) },
                    itemPrice = new Amount
                    {
                        Name = "TradeItemPrice", Style = TextStyle.Figure with { Size = 76 }, Place = Place.At(408, 266, 400, 100),
                    },
                ],
            },
            note = new ThemedText
            {
                Name = "TradeNote", Style = TextStyle.Aside with { Size = 56 }, Colour = Tone.TextSoft, Align = Alignment.Centre,
                Wraps = true, Place = Place.Fill(60),
            },
            sortOrder = new ThemedDropDown
            {
                Name = "TradeSort", Options = SortOrders, OnChange = DisplaySortedList, Place = Place.At(820, 266, 500, 100),
            },
        ],
    };
}
