namespace Brindlemark.Game.App;

public sealed partial class LoadScene
{
    private IntroCamera camera = null!;
    private Node? progress;
    private ThemedText? textProgress;
    private Bar? imageFillerBar;
    private Bar? imageFillerBar2;

    private void BuildScenery()
    {
        BlocksPointer = true;
        var sky = LoadScreenBackgroundSetter.Next();
        var door = new DoorOpening { timeToSwing = .4f, openRotation = 80 };
        var doorLeaf = new Drawing("shop door", (painter, _) => ShopFront.PaintDoor(painter))
        {
            Place = Place.At(ShopFront.Doorway), Overhang = 8, Pivot = Anchor.Left, Behaviours = [door],
        };
        camera = new IntroCamera { doors = [door], LookAtTargetFinal = doorLeaf, OnRemoved = Destroy };
        Add(new Drawing(sky, (painter, box) => new ShopFront(painter, sky).Paint(box))
        {
            IsOpaque = true,
            Children = [new Node { Place = Place.Centre(Painter.WIDTH, Painter.HEIGHT), Children = [doorLeaf] }],
            Behaviours = [camera],
        });
    }

    /// <summary>Waits for the content, from which it takes its look, its tips and the version.</summary>
    private void BuildProgress()
    {
        var tips = new ThemedText
        {
            Name = "Tip", Wraps = true, MaxLines = 3, Height = 164, VerticalAlign = Alignment.Start,
        };
        progress = Add(new Node
        {
            Opacity = 0,
            Children =
            [
                new Plank
                {
                    Place = Place.Anchored(Anchor.Bottom, 0, -100, 1300), Padding = (48, 26, 48, 20),
                    Behaviours = [new TipShower { textTips = tips, tipDatabase = TipDatabase.instance }],
                    Children =
                    [
                        new Column
                        {
                            Gap = 16,
                            Children =
                            [
                                new Row
                                {
                                    Children =
                                    [
                                        new ThemedText
                                        {
                                            Name = "LoadingAction", Text = "Loading ...", Style = TextStyle.Caption,
                                            Colour = Tone.BrassLight, Grow = 1,
                                        },
                                        textProgress = new ThemedText
                                        {
                                            Name = "LoadingProgress", Style = TextStyle.Figure, Width = 220,
                                            Align = Alignment.End,
                                        },
                                    ],
                                },
                                imageFillerBar = new Bar { Height = 62 },
                                tips,
                            ],
                        },
                    ],
                },
                new ThemedText
                {
                    Name = "Version", Style = TextStyle.Small, Place = Place.Anchored(Anchor.BottomRight, -40, -34),
                    Behaviours = [new VersionShower()],
                },
                imageFillerBar2 = new Bar { Place = Place.Bottom(24) },
            ],
        });
        progress.FadeTo(1, .2f);
    }

    private void SetProgress(float share)
    {
        imageFillerBar?.Share = share;
        imageFillerBar2?.Share = share;
        textProgress?.Text = $"{Maths.Clamp01(share) * 100:0}%";
    }
}
