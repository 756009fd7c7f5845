/*
 * Builds the picture and the progress display of the loading screen and changes them as the load
 * goes on. The constructor calls BuildScenery and BuildProgress, which fill the fields below; the
 * other half of the class then drives them from its routine. SetProgressTextAndFiller runs frame
 * by frame, ShowTipsAndVersion once the content task has ended, and ShowFailure when the screens
 * cannot be opened.
 */
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.App;

public sealed partial class LoadScene
{
    private IntroCamera camera = null!;
    private Node gameObjectLoadingBar = null!;
    private ThemedText textLoadingAction = null!;
    private ThemedText textProgress = null!;
    private ThemedText textTips = null!;
    private ThemedText textVersion = null!;
    private Bar imageFillerBar = null!;
    private Bar imageFillerBar2 = null!;

    private void BuildScenery()
    {
        // Holds presses back from the screens opened underneath, until Enter makes this node
        // non-interactive.
        BlocksPointer = true;
        // Next moves the stored index on, so it is called once here and not in the painting code,
        // which would change the sky at each repaint.
        var (sky, keeper) = (LoadScreenBackgroundSetter.Next(), ShopkeeperFigure.LooksOf(ShopKeeper.ChosenGender));
        // Enter starts door and camera together; at 0.4 seconds the door is open before the
        // camera's walk of 0.6 seconds ends.
        var door = new DoorOpening { timeToSwing = .4f, openRotation = 80 };
        var doorLeaf = new Drawing("shop door", (painter, _) => ShopFront.PaintDoor(painter))
        {
            Place = Place.At(ShopFront.Doorway), Overhang = 8, Pivot = Anchor.Left, Behaviours = [door],
        };
        // The camera turns towards the door leaf, and its RemoveIntro, called after the fade,
        // destroys this whole scene.
        camera = new IntroCamera { doors = [door], LookAtTargetFinal = doorLeaf, OnRemoved = Destroy };
        Add(new Drawing((sky, keeper), (painter, box) => new ShopFront(painter, sky, keeper).Paint(box))
        {
            IsOpaque = true,
            Children = [new Node { Place = Place.Centre(Painter.WIDTH, Painter.HEIGHT), Children = [doorLeaf] }],
            Behaviours = [camera],
        });
    }

    private void BuildProgress() => gameObjectLoadingBar = Add(new Node
    {
        Children =
        [
            new Plank
            {
                Place = Place.Anchored(Anchor.Bottom, 0, -100, 1300), Padding = (48, 26, 48, 26),
                Children = [new Column { Gap = 16, Children = ProgressLines() }],
            },
            textVersion = new ThemedText
            {
                Name = "Version", Style = TextStyle.Small, Place = Place.Anchored(Anchor.BottomRight, -40, -34),
            },
            imageFillerBar2 = new Bar { Place = Place.Bottom(24) },
        ],
    });

    /// <summary>
    /// Sets three text fields and the main bar while it builds the rows, so they are null until
    /// BuildProgress has run.
    /// </summary>
    private Node[] ProgressLines() =>
    [
        new Row
        {
            Children =
            [
                textLoadingAction = new ThemedText
                {
                    Name = "LoadingAction", Text = "Loading ...", Style = TextStyle.Caption, Colour = Tone.BrassLight,
                    Grow = 1,
                },
                textProgress = new ThemedText
                {
                    Name = "LoadingProgress", Style = TextStyle.Figure, Width = 220, Align = Alignment.End,
                },
            ],
        },
        imageFillerBar = new Bar { Height = 62 },
        textTips = new ThemedText { Name = "Tip", Wraps = true, MinHeight = 116, VerticalAlign = Alignment.Start },
    ];

    private void ShowTipsAndVersion()
    {
        // Until now the parts had to do without the theme.
        Stage!.RedrawAll();
        textTips.Attach(new TipShower { tipDatabase = TipDatabase.instance });
        textVersion.Attach(new VersionShower());
    }

    private void SetProgressTextAndFiller(float share)
    {
        imageFillerBar.Share = imageFillerBar2.Share = share;
        // Reads the share back from the bar, so that text and bar agree. The argument can pass 1
        // when a load outlasts the estimate: 25 seconds of an expected 20 give 1.25.
        textProgress.Text = $"{imageFillerBar.Share * 100:0}%";
    }

    private void ShowFailure(string what, string advice)
    {
        (textLoadingAction.Text, textLoadingAction.Colour) = (what, Tone.Loss);
        // The tip is hidden but stays in its column, whose next line then takes the advice.
        textTips.IsActive = textProgress.IsActive = imageFillerBar.IsActive = imageFillerBar2.IsActive = false;
        textTips.Parent!.Add(new ThemedText { Text = advice, Wraps = true });
    }
}
