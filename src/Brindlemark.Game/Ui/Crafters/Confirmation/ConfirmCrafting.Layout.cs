using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class ConfirmCrafting
{
    private const float GAP = 17;
    private const float CHIP_HEIGHT = 116;

    private Tile itemTile = null!;
    private LevelShield itemLevel = null!;
    private ThemedText textItemName = null!;
    private ThemedText textQuality = null!;
    private ThemedText textRankLimit = null!;
    private ItemBlurb textDescription = null!;
    private Node costFigures = null!;
    private Grid returnFigures = null!;
    private ErrorStrip errorLine = null!;
    private Stat statTime = null!;
    private Stat statLabour = null!;
    private Stat statExperience = null!;
    private Stat statWorth = null!;
    private Stat statProfit = null!;
    private Node quantityControls = null!;
    private ThemedText textQuantity = null!;
    private ThemedSlider quantitySlider = null!;
    private Heading recipeHeader = null!;
    private RoundButton previousRecipeButton = null!;
    private RoundButton nextRecipeButton = null!;
    private ThemedScrollView ingredientsView = null!;
    private Pool<IngredientItem> displayedIngredients = null!;
    private CrafterAtBench crafterAtBench = null!;
    private CraftingSkillsDisplay skillsDisplay = null!;
    private CraftingPerksDisplay perksDisplay = null!;
    private CraftingEffectsDisplay effectsDisplay = null!;

    private void BuildTree()
    {
        var ingredients = new Column { Gap = 20 };
        displayedIngredients = new(ingredients, () => new IngredientItem(CheckMaxCraftable));
        Add(new Room(RoomLook.Crafters, "Craft Item"));
        Add(new Column
        {
            Place = Place.Fill(0, 290, 0, 274),
            Children =
            [
                new Column
                {
                    Padding = (40, 0), Gap = GAP,
                    Children =
                    [
                        BuildPreview(),
                        BuildCosts(),
                        BuildReturns(),
                        quantitySlider =
                            new ThemedSlider { Name = "CraftQuantitySlider", OnChange = SetRelativeQuantity },
                        BuildRecipeChooser(),
                    ],
                },
                ingredientsView = new ThemedScrollView
                {
                    Grow = 1, Padding = (40, 16, 40, 16),
                    Children = [new Column
                    {
                        Children = [ingredients, crafterAtBench = new CrafterAtBench { Grow = 1 }],
                    }],
                },
                new Row
                {
                    Height = 284, Padding = (40, 8, 40, 0), Gap = GAP, Align = Alignment.Stretch,
                    Children = [skillsDisplay = new(), perksDisplay = new(), effectsDisplay = new()],
                },
            ],
        });
    }

    private Pressable BuildPreview() => new()
    {
        Name = "CraftPreview", OnClick = ShowQuickViewForCurrentPreviewItem, Padding = (0, 0, 0, 10),
        Children =
        [
            new Plank { IgnoresLayout = true, Place = Place.Fill(0, 0, 0, 10) },
            itemTile = new Tile { Name = "CraftItemIcon", Place = Place.At(32, 32, 306, 306) },
            new Column
            {
                Padding = (380, 20, 30, 26), MinHeight = 372,
                Children =
                [
                    textItemName =
                        new ThemedText
                        {
                            Name = "CraftItemName", Style = TextStyle.Heading, SmallestScale = .6f,
                            Padding = (0, 0, 100, 0),
                        },
                    textQuality = new ThemedText { Name = "CraftQuality", Colour = Tone.TextSoft, Height = 62 },
                    textRankLimit = new ThemedText
                    {
                        Name = "CraftRankLimit", Text = CRAFTINGLIMIT_RANK, Style = TextStyle.Label, Colour = Tone.Loss,
                    },
                    textDescription = new ItemBlurb(950, 280) { Name = "CraftDescription", Padding = (0, 6, 0, 0) },
                ],
            },
            itemLevel = new LevelShield { Place = Place.Anchored(Anchor.TopRight, -28, 22, 84, 98) },
        ],
    };

    private Node BuildCosts() => new()
    {
        Height = CHIP_HEIGHT,
        Children =
        [
            costFigures = Chips(
                statTime = Chip("CraftTime", "hourglass", Dye.Timber),
                statLabour = Chip("CraftLabor", "two-coins", Dye.Gold),
                statExperience = Chip("CraftXP", "round-star", Dye.Sapphire)),
            errorLine = new ErrorStrip { Name = "CraftError", Place = Place.Fill() },
        ],
    };

    private Grid BuildReturns() => returnFigures = Chips(
        statWorth = Chip("CraftWorth", "scales", Dye.Gold),
        statProfit = Chip("CraftProfit", "cash", Dye.Leaf),
        quantityControls = new Row
        {
            Gap = 12,
            Children =
            [
                Stepper("CraftFewer", "minus", DecreaseQuantity),
                textQuantity = new ThemedText
                {
                    Name = "CraftQuantity", Style = TextStyle.Figure, Outline = 3, Align = Alignment.Centre, Grow = 1,
                },
                Stepper("CraftMore", "plus", IncreaseQuantity),
            ],
        });

    private Row BuildRecipeChooser() => new()
    {
        Gap = 70, Height = 120,
        Children =
        [
            previousRecipeButton = Stepper("PreviousRecipe", "back", DecrementRecipe),
            recipeHeader = new Heading { Name = "RecipeHeader", Grow = 1, Label = { Outline = 3 } },
            nextRecipeButton = Stepper("NextRecipe", "next", IncrementRecipe),
        ],
    };

    private static Grid Chips(params Node[] chips) =>
        new() { Columns = 3, CellSize = new(0, CHIP_HEIGHT), Gap = new(GAP), Children = chips };

    private static Stat Chip(string name, string icon, Dye dye) =>
        new() { Name = name, Icon = new IconSprite(icon, dye), Label = { SmallestScale = .65f } };

    private static RoundButton Stepper(string name, string mark, Action step) =>
        new() { Name = name, Mark = mark, Diameter = 108, IsSilent = true, OnClick = step };
}
