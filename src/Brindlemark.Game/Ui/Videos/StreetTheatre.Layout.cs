namespace Brindlemark.Game.Ui.Videos;

public sealed partial class StreetTheatre
{
    private const float CURTAIN_TRAVEL = 450;
    private const int FOLDS = 7;

    private ThemedText sponsor = null!;
    private Picture wares = null!;
    private Person crier = null!;
    private Speech speech = null!;
    private Bar progress = null!;
    private Node leftCurtain = null!;
    private Node rightCurtain = null!;
    private ThemedButton skipButton = null!;

    private void BuildTree()
    {
        var window = Add(new OverlayWindow
        {
            Name = "StreetTheatre", Title = "A Word from the Street",
            Content =
            [
                new Column
                {
                    Gap = 36,
                    Children =
                    [
                        BuildStage(),
                        new Row
                        {
                            Gap = 56, Height = 280,
                            Children =
                            [
                                crier = new Person { Width = 240, Height = 270 },
                                speech = new Speech { Name = "Patter", Grow = 1, Height = 220 },
                            ],
                        },
                        new Row
                        {
                            Gap = 40,
                            Children =
                            [
                                progress = new Bar { Grow = 1, Height = 58, Caption = "Your reward follows" },
                                skipButton = new ThemedButton { Name = "SkipVideo", Caption = "Skip", Width = 300 },
                            ],
                        },
                    ],
                },
            ],
        });
        window.Ribbon.Colour = Tone.Plum;
        window.Dim.Colour = Tone.Night.Fade(.88f);
        speech.Label.Style = TextStyle.Body with { Size = 50 };
    }

    private Node BuildStage() => new()
    {
        Height = 900, ClipsChildren = true,
        Children =
        [
            new Drawing("theatre-backdrop", PaintBackdrop),
            new Rays { Place = Place.Anchored(Anchor.Centre, 0, 40, 760, 760) },
            wares = new Picture { Place = Place.Anchored(Anchor.Centre, 0, 60, 400, 400) },
            leftCurtain = new Drawing("theatre-curtain", PaintCurtain) { Place = Place.Fractions(0, 0, .5f, .88f) },
            rightCurtain = new Drawing("theatre-curtain", PaintCurtain) { Place = Place.Fractions(.5f, 0, 1, .88f) },
            new Drawing("theatre-front", PaintFront),
            sponsor = new ThemedText
            {
                Place = Place.Bottom(112, 4, 40), Style = TextStyle.Heading, Outline = 5, Align = Alignment.Centre,
            },
        ],
    };

    private static void PaintBackdrop(Painter painter, SKRect box) =>
        painter.Town(box with { Bottom = box.Bottom - 110 });

    private static void PaintCurtain(Painter painter, SKRect box)
    {
        var (cloth, width) = (Tone.Hex("A8322C"), box.Width / FOLDS);
        for (var i = 0; i < FOLDS; i++)
        {
            var fold = Shapes.Box(i * width, -40, width, box.Height + 40);
            using var path = Shapes.Round(fold, 30);
            painter.Gradient(
                path, [cloth.Darker(.35f), cloth.Lighter(.12f), cloth.Darker(.2f)], new(fold.Left, 0),
                new(fold.Right, 0));
            painter.Stroke(path, Tone.Ink, 5);
        }
    }

    private static void PaintFront(Painter painter, SKRect box)
    {
        painter.Awning(Shapes.Box(-20, -10, box.Width + 40, 150), 10);
        painter.Plank(Shapes.Box(-30, box.Bottom - 124, box.Width + 60, 150), Tone.Wood);
        painter.Stroke(Shapes.Inset(box, 3), 4, Tone.Ink);
    }
}
