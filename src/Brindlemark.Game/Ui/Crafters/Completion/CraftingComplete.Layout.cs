using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class CraftingComplete
{
    private const float TILE = 360;

    private OverlayWindow overlay = null!;
    private Tile itemTile = null!;
    private Particles sparks = null!;
    private ThemedText textItemName = null!;
    private ThemedText textQuality = null!;
    private ThemedText textExperience = null!;
    private AnimatedProgressBar experienceBar = null!;
    private LevelUpMark levelUpMark = null!;
    private Node boostPlace = null!;
    private RewardedAdBoostButton boostButton = null!;
    private ThemedButton repeatButton = null!;
    private ThemedButton doneButton = null!;

    private void BuildTree()
    {
        overlay = Add(new OverlayWindow
        {
            Title = "Crafting Complete",
            Ribbon = { Colour = Tone.Brick },
            Dim = { OnClick = HandleClosingPress },
            Window = { Place = Place.Middle(Place.FIT, -20, 130), Padding = (120, 200, 120, 86) },
            Content =
            [
                new Column
                {
                    Children =
                    [
                        BuildShowpiece(),
                        textItemName = Line("CraftedName", TextStyle.Heading, 100),
                        textQuality = Line("CraftedQuality", TextStyle.Name, 64),
                        textExperience = Line("CraftedXP", TextStyle.Figure with { Size = 84 }, 136),
                        new Node
                        {
                            Height = 128,
                            Children =
                            [
                                experienceBar =
                                    new AnimatedProgressBar { Name = "CraftedXPBar", Place = Place.Top(72) },
                                levelUpMark =
                                    new LevelUpMark { Place = Place.Anchored(Anchor.TopRight, 34, -24, 96, 104) },
                            ],
                        },
                        boostPlace = new Node
                        {
                            Name = "BoostPlace", Height = 190, Padding = (0, 0, 0, 40),
                            Children =
                            [
                                boostButton = new(AdPlacements.BOOST_GOLD)
                                {
                                    Caption = "Boost Item Value", boostMessage = "Value Boosted!",
                                },
                            ],
                        },
                        BuildButtons(),
                    ],
                },
            ],
        });
        (textExperience.Colour, textExperience.Outline) = (Tone.Hex("8FD3F0"), 5);
        overlay.Add(new Rays
        {
            Place = Place.Anchored(Anchor.Centre, 0, -380, 1800, 1800), Turns = false,
        }).SiblingIndex = 1;
    }

    private Node BuildShowpiece() => new()
    {
        Height = TILE + 40,
        Children =
        [
            new Rays
            {
                IgnoresLayout = true, Place = Place.Anchored(Anchor.Centre, 0, -20, 640, 640),
            },
            itemTile = new Tile
            {
                Name = "CraftedItem", Place = Place.Anchored(Anchor.Top, 0, 0, TILE, TILE), OnClick = HandleInspect,
            },
            sparks = new Particles
            {
                IgnoresLayout = true, Sprites = [new IconSprite("polar-star", Dye.Gold)], Speed = 1000, Gravity = 900,
            },
        ],
    };

    private Node BuildButtons() => new()
    {
        Height = 160,
        Children =
        [
            repeatButton = new ThemedButton
            {
                Name = "RepeatCrafting", Caption = "Again", Mark = "cycle", IsSilent = true, OnClick = RepeatCrafting,
                Place = Place.Fractions(0, 0, .48f, 1),
            },
            doneButton = new ThemedButton
            {
                Name = "CraftingDone", Caption = "Done", Mark = "check-mark", Mood = ButtonMood.Confirm,
                IsSilent = true, OnClick = HandleClosingPress, Place = Place.Fractions(.52f, 0, 1, 1),
            },
        ],
    };

    private static ThemedText Line(string name, TextStyle style, float height) =>
        new() { Name = name, Style = style, Height = height, Align = Alignment.Centre, SmallestScale = .6f };
}
