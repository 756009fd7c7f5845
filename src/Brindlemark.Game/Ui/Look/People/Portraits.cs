/*
 * Composes a person back to front: shoulders, costume, waving arms, head, ears, blush, expression,
 * beard and headgear. Faces supplies the paths, Layer colours them by role, and the wardrobe
 * methods add the clothes in the same coordinates. Draw and Expression first map those coordinates
 * onto their target and restore the canvas on leaving, so the helpers rely on that mapping being
 * in place. No state is kept between portraits.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <summary>Draws people: a head from the art packages on shoulders dressed for the story.</summary>
public static partial class Portraits
{
    private const float OUTLINE = 13;

    /// <summary>
    /// Draws head and shoulders so that the head fills a box of the given size; the shoulders run out of its lower
    /// edge.
    /// </summary>
    public static void Draw(SKCanvas canvas, Appearance look, SKRect box)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        // The last call acts on a point first: it is shifted by 46, 96, then scaled, then moved to
        // the box. Width 430 gives a scale of .5, so x 391 lands 218.5 from the left edge. The
        // height of the box plays no part.
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / 860);
        canvas.Translate(46, 96);

        var (skin, hair, cloth, trim) = (look.Skin, look.Hair, look.Cloth, look.Trim);

        foreach (var layer in Faces.Shoulders())
            Layer(canvas, layer, skin, hair, cloth, false);
        DressShoulders(canvas, look.Costume, cloth, trim);
        if (look.Waves)
            Arms(canvas, skin, cloth, trim);
        // From here on the trim stands in for cloth, so "clothing" areas of a head contrast with
        // the shirt. The final true turns ink areas into hair, as for the beard; the expression
        // keeps its ink.
        foreach (var layer in Faces.Part("head", look.Head))
            Layer(canvas, layer, skin, hair, trim, true);
        if (look.PointedEars)
            Patch(canvas, "M292 372 C262 330 196 292 150 262 C150 330 176 420 236 446 C262 452 284 430 292 372Z", skin);
        // Blush precedes the expression so that it does not veil the lines of the face.
        Blush(canvas, 322, 420);
        Blush(canvas, 520, 424);
        foreach (var layer in Faces.Part("expression", look.Expression))
            Layer(canvas, layer, skin, hair, trim, false);
        if (look.Beard is { } beard)
            foreach (var layer in Faces.Part("facialHair", beard))
                Layer(canvas, layer, skin, hair, trim, true);
        DressHead(canvas, look.Headgear, cloth, trim);
    }

    /// <summary>Only eyes, nose and mouth, in the middle of a disc.</summary>
    public static void Expression(SKCanvas canvas, string expression, float x, float y, float radius)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        // Point 468, 384 of the face lands on x, y, and whatever lies 165 units from it lands on
        // the rim.
        canvas.Scale(radius / 165);
        canvas.Translate(-468, -384);
        // Default colours are fully transparent, so skin, clothing and hair areas vanish and ink
        // and fixed colours remain.
        foreach (var layer in Faces.Part("expression", expression))
            Layer(canvas, layer, default, default, default, false);
    }

    /// <summary>Long sleeves, one arm down and the other waving, in the same box as the head.</summary>
    private static void Arms(SKCanvas canvas, SKColor skin, SKColor cloth, SKColor trim)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = cloth };
        canvas.DrawPath(Svg($"M-38 890 L-70 1200 L130 1200 L128 880Z"), paint);
        // The sides are inked separately, which leaves the bottom of the sleeve without an
        // outline.
        Line(canvas, "M-40 880 Q-66 1000 -76 1200 M122 860 Q112 1000 118 1200", Tone.Ink, 12);

        Patch(canvas, @"M664 680 C640 630 604 590 600 556 C600 528 634 530 662 574 L650 452 C648 420 686 416 690 448
            L694 430 C694 398 734 398 734 432 L738 446 C742 416 778 420 776 454 L780 486 C786 460 818 466 812 500
            C806 580 790 640 756 676Z", skin);
        Line(canvas, "M690 448 L698 530 M736 440 L734 526 M778 480 L770 538", Tone.Ink, 10);
        // The sleeve is one thick stroke over the wrist; the cuff then covers the sleeve's rounded
        // end.
        Line(canvas, "M762 1120 Q754 900 708 690", cloth, 122);
        Line(canvas, "M652 680 L764 668", trim, 34);
    }

    /// <summary>Hair is drawn in the packages' ink; colouring it inside its own outline makes it hair.</summary>
    private static void Layer(SKCanvas canvas, FaceLayer layer, SKColor skin, SKColor hair, SKColor cloth, bool isHair)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Color = layer.Role switch
        {
            "skin" => skin,
            "clothing" => cloth,
            "headContrast" => hair,
            "ink" => Tone.Ink,
            _ => layer.Fixed == SKColors.Black ? Tone.Ink : layer.Fixed,
        };
        canvas.DrawPath(layer.Path, paint);
        // The clip keeps the gradient and the new outline inside the shape. Half of the 22-wide
        // stroke is cut off, leaving an inner ink border of 11, so strands up to 22 wide stay
        // wholly ink.
        if (layer.Role != "ink" || !isHair)
            return;

        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(layer.Path, SKClipOperation.Intersect, true);
        using var colour = new SKPaint();
        // Fixed end points, unlike the bounds used in Patch, let hair and beard share one fall of
        // light.
        colour.Shader = SKShader.CreateLinearGradient(new(200, 60), new(420, 640),
            [hair.Lighter(.16f), hair.Darker(.22f)], SKShaderTileMode.Clamp);
        canvas.DrawRect(layer.Path.Bounds, colour);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 22;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(layer.Path, paint);
    }

    private static void Blush(SKCanvas canvas, float x, float y)
    {
        using var paint = new SKPaint { IsAntialias = true };
        var colour = Tone.Hex("E4573D");
        // The colour fades out exactly at the circle's radius, so no edge shows.
        paint.Shader = SKShader.CreateRadialGradient(new(x, y), 42,
            [colour.Fade(.28f), colour.Fade(.2f), colour.Fade(0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, 42, paint);
    }
}
