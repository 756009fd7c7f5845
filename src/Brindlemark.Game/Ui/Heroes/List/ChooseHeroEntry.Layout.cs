namespace Brindlemark.Game.Ui.Heroes;

public sealed partial class ChooseHeroEntry
{
    public const float WIDTH = 1360;
    public const float HEIGHT = 264;

    private Pressable heroBackground = null!;
    private Pressable middleBackground = null!;
    private HeroPortrait portrait = null!;
    private ThemedText textName = null!;
    private Pool<Emblem> toolIcons = null!;
    private Emblem imageClass = null!;
    private ThemedText textDetail = null!;
    private ThemedText textPlace = null!;
    private Emblem imageExpedition = null!;
    private Bar bar = null!;
    private Bar experienceBar = null!;
    private RoundButton actionButton = null!;
    private Badge textOverflow = null!;

    private void BuildTree()
    {
        Height = HEIGHT;
        Add(new Node
        {
            Name = "Face", Place = Place.Fill(4), ClipsChildren = true,
            Children =
            [
                heroBackground = new Pressable
                {
                    Place = Place.At(20, 14, 192, 212), OnClick = HeroSpriteClick, IsSilent = true,
                    Children = [portrait = new HeroPortrait()],
                },
            ],
        });
        middleBackground = Add(new Pressable
        {
            Place = Place.Fill(258, 0, 204, 0), OnClick = HandleMiddleClick, IsSilent = true,
            Children =
            [
                BuildNameLine(),
                BuildDetailLine(),
                bar = new Bar { Name = "StateBar", Place = Place.Top(58, 158) },
                experienceBar = new Bar
                {
                    Name = "XPBar", Kind = BarKind.Experience, MinHeight = 0, Place = Place.Top(20, 224),
                },
            ],
        });
        actionButton = Add(new RoundButton
        {
            Place = Place.Anchored(Anchor.Right, -28, 0, 148, 158), OnClick = HeroActionClick,
        });
        textOverflow = Add(new Badge
        {
            Name = "Overflow", IsActive = false, Place = Place.Anchored(Anchor.TopRight, -8, 18),
        });
    }

    private static Emblem SmallEmblem() => new() { Width = 60, Height = 60, MinWidth = 0, MinHeight = 0 };

    private Row BuildNameLine()
    {
        var tools = new Row { Name = "Tools", Gap = 6 };
        toolIcons = new(tools, SmallEmblem);
        textName = new ThemedText { Name = "HeroName", Style = TextStyle.Name, Width = 0, Grow = 1 };
        return new Row { Place = Place.Top(68, 18), Gap = 12, Children = [textName, tools] };
    }

    private Row BuildDetailLine() => new()
    {
        Place = Place.Top(62, 86), Gap = 14,
        Children =
        [
            imageClass = SmallEmblem(),
            textDetail = new ThemedText
            {
                Name = "Detail", Style = TextStyle.Small, Colour = Tone.TextSoft, Width = 0, Grow = 1,
            },
            textPlace = new ThemedText
            {
                Name = "Whereabouts", Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft,
                Align = Alignment.End, Width = 0,
            },
            imageExpedition = SmallEmblem(),
        ],
    };
}
