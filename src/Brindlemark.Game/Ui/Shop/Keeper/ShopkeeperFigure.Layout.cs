/*
 * Builds the figure's node tree and paints its three sketches: body, eyelids and arm. BuildTree
 * runs once from the constructor, and the animation code then moves, turns and hides the nodes it
 * stored. Refresh gives each sketch a key made from the looks and the expression, while the
 * painting methods read those same values again when they draw. Looks come from the male or the
 * female source according to Gender, so nothing about the appearance is stored here.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Shop;

public sealed partial class ShopkeeperFigure
{
    public const float WIDTH = 1100;
    public const float HEIGHT = 1040;

    /// <summary>The expression whose eyes are open, show their colour and blink.</summary>
    private const string OPEN_EYES = "smile";

    /// <summary>
    /// Both hand outlines start at (100, 236) and end at (200, 236), so one cuff and forearm fit
    /// either of them.
    /// </summary>
    private const string FIST =
        @"M100 236 C70 200 66 150 86 132 C96 108 124 112 128 126 C138 106 164 110 166 126 C178 110 200 116 202 134
        C222 126 236 146 230 170 C226 196 216 216 200 236Z";

    private const string OPEN_HAND =
        @"M100 236 C84 206 52 176 30 140 C20 118 46 104 62 122 L88 152 L76 52 C74 26 108 22 112 48 L122 110 L124 30
        C126 4 160 4 162 30 L164 108 L178 44 C184 20 216 26 212 52 L204 122 L222 84 C234 62 260 76 252 98 C236
        150 226 200 200 236Z";

    /// <summary>At this size a unit of the portrait is one of ours.</summary>
    private static readonly SKRect HeadBox = Shapes.Box(110, 8, 860, 860);
    /// <summary>
    /// Moves the arm from y 480 to 1320, which is below HEIGHT, where the clipping in BuildTree
    /// hides the sleeve.
    /// </summary>
    private static readonly Vector2 ArmDown = new(0, 840);
    /// <summary>
    /// Centres in the figure's own coordinates; PaintEyelids has to convert them to its smaller
    /// box.
    /// </summary>
    private static readonly SKPoint[] Eyes = [new(562, 456), new(677, 446)];

    /// <summary>
    /// This and the nodes below are filled by BuildTree in the constructor, before an object
    /// initializer can set Gender and so call Refresh.
    /// </summary>
    private Node whole = null!;
    private Sketch body = null!;
    private Sketch eyelids = null!;
    private Node arm = null!;
    private Sketch sleeve = null!;

    /// <inheritdoc cref="Sketch.RestingScale"/>
    public float RestingScale { set => body.RestingScale = eyelids.RestingScale = sleeve.RestingScale = value; }

    private Appearance Looks => LooksOf(Gender);

    /// <summary>
    /// The sleeve is a child of the arm too and must be left out, or the hand would close with no
    /// prop in it.
    /// </summary>
    private bool IsHolding => arm.Children.Any(prop => prop != sleeve && prop.IsActive);

    /// <summary>
    /// Null for him, which makes PaintBody leave the eyes as the portrait draws them.
    /// </summary>
    private SKColor? EyeColour => Gender == ShopKeeper.MALE ? null : FemaleShopkeeperFigure.EyeColour;

    public static Appearance LooksOf(int gender) =>
        gender == ShopKeeper.MALE ? MaleShopkeepController.Looks : FemaleShopkeeperFigure.Looks;

    private void BuildTree()
    {
        (Place, ClipsChildren) = (Place.Anchored(Anchor.Bottom, 0, 0, WIDTH, HEIGHT), true);
        // Turns about the middle of the lower edge. A dance swing of 4 degrees lifts a point 550
        // units from the middle by about 38, which the extra 50 units of body height cover.
        whole = Add(new Node
        {
            Pivot = new(.5f, 1),
            Children =
            [
                body = new Sketch { Place = Place.At(0, 0, WIDTH, HEIGHT + 50), Painting = PaintBody },
                eyelids = new Sketch { Place = Place.At(530, 410, 180, 84), Painting = PaintEyelids },
                arm = new Node
                {
                    Place = Place.At(770, 480, 300, 720), Pivot = new(.55f, .9f),
                    Children =
                    [
                        Prop(BROOM, "broom Timber", Place.At(-84, -250, 480, 480), turn: 196),
                        Prop(TEA, "coffee-cup Paper", Place.At(40, -80, 230, 230)),
                        Prop(COIN, "crown-coin Gold", Place.At(76, 6, 150, 150)),
                        sleeve = new Sketch { Painting = PaintArm },
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// Props start inactive, and ShowProps later finds them by this name.
    /// </summary>
    private static Picture Prop(string name, string sprite, Place place, float turn = 0) =>
        new() { Name = name, Sprite = Sprites.Parse(sprite), Place = place, Rotation = turn, IsActive = false };

    private void Refresh()
    {
        var looks = Looks;
        // Each key holds what the matching painting method reads, so a painter that comes to
        // depend on something new needs it added here. The names keep the eyelid and sleeve keys
        // apart.
        body.Key = (looks, EyeColour, Expression);
        eyelids.Key = (nameof(eyelids), looks.Skin);
        sleeve.Key = (nameof(sleeve), looks, IsHolding);
        // Can only switch the lids off, for when the expression changes in the middle of a blink;
        // Idle alone switches them on.
        eyelids.IsActive &= Expression == OPEN_EYES;
    }

    private void PaintBody(SKCanvas canvas, SKRect box)
    {
        Portraits.Draw(canvas, Looks with { Expression = Expression }, HeadBox);
        if (EyeColour is not { } colour || Expression != OPEN_EYES)
            return;
        var pen = new Painter(canvas);
        foreach (var eye in Eyes)
        {
            using var iris = Oval(Shapes.Box(eye.X - 15, eye.Y - 22, 30, 44));
            pen.Fill(iris, colour);
            pen.Stroke(iris, Tone.Ink, 6);
            pen.Fill(Shapes.Box(eye.X - 5, eye.Y - 9, 12, 19), 8, Tone.Ink);
            pen.Fill(Shapes.Box(eye.X + 1, eye.Y - 13, 8, 8), 4, Tone.Text);
        }
    }

    private void PaintEyelids(SKCanvas canvas, SKRect box)
    {
        var pen = new Painter(canvas);
        // Subtracts the corner of the eyelids' Place, so the first eye moves from (562, 456) to
        // (32, 46). Moving that Place means changing these numbers too.
        foreach (var eye in Eyes.Select(eye => eye - new SKPoint(530, 410)))
        {
            using var lid = Oval(Shapes.Box(eye.X - 22, eye.Y - 29, 44, 58));
            using var lashes = Svg($"M{eye.X - 18} {eye.Y + 2} q18 16 36 0");
            pen.Fill(lid, Looks.Skin);
            pen.Stroke(lashes, Tone.Ink, 9);
        }
    }

    private void PaintArm(SKCanvas canvas, SKRect box)
    {
        var (pen, looks) = (new Painter(canvas), Looks);
        using var hand = SKPath.ParseSvgPathData(IsHolding ? FIST : OPEN_HAND);
        using var forearm = Svg($"M90 244 L212 240 Q236 470 244 716 L84 716 Q80 470 90 244Z");
        using var cuff = Round(Shapes.Box(76, 220, 150, 52), 22);
        // The cuff comes last, and its span from y 220 to 272 covers the joint where the hand ends
        // at 236 and the forearm begins near 240.
        foreach (var (shape, colour) in new[] { (hand, looks.Skin), (forearm, looks.Cloth), (cuff, looks.Trim) })
        {
            pen.Fill(shape, colour);
            pen.Stroke(shape, Tone.Ink, 13);
        }
    }
}
