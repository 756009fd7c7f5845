/*
 * Builds the controls of the quantity and price dialog and wires them to the handlers in the rest
 * of the class. BuildTree runs once, from Init, and fills the fields while the tree is put
 * together; the same controls then serve each deal. Item and quantity are shown for every deal,
 * while below them Open switches on either the haggling part or the shelf part. Handlers change
 * the offer, and DisplaySaleDetails writes the result back into these fields. It writes to both
 * parts whichever is visible, so neither may be left unbuilt.
 */
namespace Brindlemark.Game.Ui.Shop;

public sealed partial class SellItemQuantity
{
    private OverlayWindow window = null!;
    private Tile itemTile = null!;
    private ThemedText itemName = null!;
    private ThemedText itemQuality = null!;
    private Amount fairPrice = null!;
    private ThemedText quantityText = null!;
    private SellQuantitySlider quantityStrip = null!;
    /// <summary>
    /// Kept as lists so that DisplaySaleDetails can switch off both buttons of one direction
    /// together when the quantity is at that end.
    /// </summary>
    private List<RaisedButton> fewerButtons = [];
    private List<RaisedButton> moreButtons = [];
    /// <summary>
    /// Holds everything that needs a customer. Open shows it only while haggling, and shows
    /// sellingOnlyObjects otherwise.
    /// </summary>
    private Node hagglingObjects = null!;
    private Person face = null!;
    private Speech opinionBubble = null!;
    private Amount totalPrice = null!;
    private ThemedText priceRemark = null!;
    private ThemedSlider sliderHaggling = null!;
    /// <summary>
    /// Lies within hagglingObjects and is hidden by itself when the offer leaves no room to haggle;
    /// face, opinion and total then stay in view.
    /// </summary>
    private Node priceControls = null!;
    private ThemedButton haggleLower = null!;
    private ThemedButton haggleHigher = null!;
    private Node sellingOnlyObjects = null!;
    private Amount shelfTotal = null!;
    private ThemedText saleTime = null!;

    /// <summary>
    /// The order of the children is the order on the screen. The strip reports a share of the
    /// largest quantity, not a count, and SetRelativeQuantity turns it into one.
    /// </summary>
    private void BuildTree()
    {
        window = Add(new OverlayWindow
        {
            Content =
            [
                new Column
                {
                    Gap = 30,
                    Children =
                    [
                        ItemRow(),
                        new Heading { Text = "How many" },
                        QuantityRow(),
                        quantityStrip = new SellQuantitySlider
                        {
                            Name = "quantitySlider", OnUpdated = SetRelativeQuantity,
                        },
                        hagglingObjects = Haggling(),
                        sellingOnlyObjects = Shelving(),
                    ],
                },
            ],
        });
        window.Window.Place = Place.Middle(Place.FIT, -40, 60);
        window.Ribbon.Colour = Tone.Hex("B97A22");
    }

    private Row ItemRow() => new()
    {
        Gap = 44,
        Children =
        [
            new Pressable
            {
                // The tile sits in a pressable, so that a click on the item's picture opens its
                // quick view.
                Name = "SaleItem", Width = 280, Height = 280, OnClick = DoQuickView,
                Children = [itemTile = new Tile()],
            },
            new Column
            {
                Grow = 1, Gap = 12, Justify = Alignment.Centre,
                Children =
                [
                    itemName = new ThemedText { Style = TextStyle.Heading, Wraps = true, MaxLines = 2 },
                    itemQuality = new ThemedText { Style = TextStyle.Name },
                    fairPrice = new Amount(),
                ],
            },
        ],
    };

    /// <summary>
    /// Fills both button lists before the row is made, since the row spreads them to the left and
    /// right of the number. The buttons are silent because StepQuantity plays either a click or a
    /// beep, depending on whether the offer took the number.
    /// </summary>
    private Row QuantityRow()
    {
        fewerButtons =
        [
            new ThemedButton
            {
                Name = "quantityMin", Caption = "Min", Width = 200, IsSilent = true, OnClick = SetMinQuantity,
            },
            new RoundButton
            {
                Name = "quantityLess", Mark = "minus", Diameter = 136, IsSilent = true, OnClick = ReduceQuantity,
            },
        ];
        moreButtons =
        [
            new RoundButton
            {
                Name = "quantityMore", Mark = "plus", Diameter = 136, IsSilent = true, OnClick = IncrementQuantity,
            },
            new ThemedButton
            {
                Name = "quantityMax", Caption = "Max", Width = 200, IsSilent = true, OnClick = SetMaxQuantity,
            },
        ];
        // Takes the width that the four buttons leave, which keeps them in place when the number
        // grows from, say, 1/5 to 100/250.
        quantityText = new ThemedText
        {
            Name = "SaleQuantity", Style = TextStyle.Figure with { Size = 104 }, Align = Alignment.Centre, Grow = 1,
        };
        return new Row { Gap = 26, Children = [.. fewerButtons, quantityText, .. moreButtons] };
    }

    /// <summary>
    /// The face is 270 wide and the bubble and price row both start at 344, which leaves 74 between
    /// them. The remark wraps because DescribeGain gives two lines when more than one piece is
    /// sold.
    /// </summary>
    private Column Haggling()
    {
        opinionBubble = new Speech { Name = "HaggleOpinion", Place = Place.Fill(344, 0, 0, 148) };
        opinionBubble.Label.Style = TextStyle.Name;
        return new Column
        {
            Gap = 30,
            Children =
            [
                new Heading { Text = "Your price" },
                new Node
                {
                    Height = 308,
                    Children =
                    [
                        face = new Person { Ground = Tone.Hex("E0A45A"), Place = Place.At(0, 0, 270, 308) },
                        opinionBubble,
                        new Row
                        {
                            Place = Place.Fill(344, 184, 0, 4), Gap = 16,
                            Children =
                            [
                                totalPrice = new Amount
                                {
                                    Name = "SaleTotal", Style = TextStyle.Figure with { Size = 88 },
                                },
                                priceRemark = new ThemedText
                                {
                                    Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.End,
                                    Wraps = true, Grow = 1,
                                },
                            ],
                        },
                    ],
                },
                priceControls = PriceControls(),
            ],
        };
    }

    /// <summary>
    /// The slider and the two step buttons all lead to HaggleSliderChanged, so price, opinion and
    /// sound are handled in one place. The slider moves in whole numbers, so the cast to long cuts
    /// off no fraction.
    /// </summary>
    private Column PriceControls() => new()
    {
        Gap = 30,
        Children =
        [
            sliderHaggling = new ThemedSlider
            {
                Name = "haggleSlider", IsWholeNumbers = true, Colour = Tone.Amber,
                OnChange = price => HaggleSliderChanged((long)price),
            },
            new Row
            {
                Gap = 44,
                Children =
                [
                    haggleLower = PriceStep("haggleLower", "-1", HaggleLower),
                    new ThemedButton
                    {
                        Name = "haggleReset", Caption = "Fair Price", Mark = "scales", Mood = ButtonMood.Chosen,
                        Grow = 1, OnClick = ResetHaggling,
                    },
                    haggleHigher = PriceStep("haggleHigher", "+1", HaggleHigher),
                ],
            },
        ],
    };

    /// <summary>
    /// A step changes the price of one piece by 1, not the total. It makes no click of its own
    /// because HaggleSliderChanged plays the slider sound.
    /// </summary>
    private static ThemedButton PriceStep(string name, string caption, Action step) =>
        new() { Name = name, Caption = caption, Width = 270, IsSilent = true, OnClick = step };

    /// <summary>
    /// Stands in place of the haggling part when there is no customer. Its total is written
    /// together with the haggling total and is the same figure; only the time that selling takes is
    /// special to this part.
    /// </summary>
    private Column Shelving() => new()
    {
        Gap = 20,
        Children =
        [
            new Heading { Text = "On the shelf" },
            shelfTotal = new Amount
            {
                Name = "ShelfTotal", Style = TextStyle.Figure with { Size = 96 }, Justify = Alignment.Centre,
            },
            saleTime = new ThemedText
            {
                Name = "SaleTime", Style = TextStyle.Name, Colour = Tone.TextSoft, Align = Alignment.Centre,
            },
        ],
    };
}
