/*
 * Draws clothes and headgear as layered SVG shapes in the coordinate box of the face parts, which
 * Draw has already fitted to the canvas. DressShoulders and DressHead choose shapes by enum value
 * and pass them to Patch for filled areas, Line for strokes and Disc for round ornaments, which
 * add ink edges. Nothing is kept between calls, so the order of calls is the stacking order:
 * moving one changes what covers what.
 */
namespace Brindlemark.Game.Ui.Look;

/// <content>What people wear.</content>
public static partial class Portraits
{
    /// <summary>
    /// Runs after the plain shoulders are drawn and before arms and head, which may cover it.
    /// Apron, robe and fur are coloured from the trim alone, so the cloth colour shows in the shirt
    /// around them. A costume without a case would leave the plain shirt.
    /// </summary>
    private static void DressShoulders(SKCanvas canvas, Costume costume, SKColor cloth, SKColor trim)
    {
        switch (costume)
        {
            case Costume.Tunic:
                Line(canvas, "M236 606 Q256 716 391 716 Q516 716 532 606", trim, 30);
                // The dark opening goes down before the laces that cross it; at width 9 these get
                // no ink edge from Line.
                Patch(canvas, "M362 728 L391 850 L420 728 Z", cloth.Darker(.5f));
                Line(canvas, "M352 744 L414 782 M430 744 L368 782 M368 790 L408 824 M414 790 L376 824",
                    trim.Lighter(.4f), 9);
                break;
            case Costume.Apron:
                Line(canvas, "M250 620 L300 800 M520 620 L488 800", trim.Darker(.15f), 34);
                // The bib follows the straps so that it covers their lower ends: they stop at y
                // 800, while its top edge starts at 790.
                Patch(canvas, "M282 790 Q391 812 506 790 L560 1200 L220 1200 Z", trim);
                Line(canvas, "M302 816 Q391 834 488 816", trim.Lighter(.45f), 7, dashed: true);
                break;
            case Costume.Cloak:
                // The halves run to y 1200, far below the head, so that no hem shows. Both meet at
                // 391, 760, where the clasp drawn last hides the join.
                Patch(canvas, @"M246 590 C150 610 -20 700 -90 1000 L-90 1200 L250 1200 C270 1000 330 830 391 760
                    C330 730 262 690 246 590Z", cloth.Darker(.12f));
                Patch(canvas, @"M524 590 C600 610 740 690 800 960 L800 1200 L560 1200 C540 1000 470 830 391 760
                    C460 730 516 680 524 590Z", cloth);
                Disc(canvas, 391, 762, 34, Tone.Brass);
                // The inner disc brings its own ink ring of radius 22, which leaves 12 units of
                // brass visible inside the outer radius of 34.
                Disc(canvas, 391, 762, 14, trim);
                break;
            case Costume.Plate:
                Patch(canvas, "M226 610 Q250 740 391 744 Q530 740 544 606 L572 640 Q560 806 391 812 Q218 806 196 640Z",
                    Tone.Hex("B9C3CC"));
                Patch(canvas, "M-70 900 C-60 720 60 640 170 668 C210 740 190 860 130 930 C60 900 0 890 -70 900Z",
                    Tone.Hex("A9B5C0"));
                Patch(canvas, "M610 668 C700 640 800 720 800 900 C740 880 690 900 650 930 C600 860 590 740 610 668Z",
                    Tone.Hex("C9D2DA"));
                // Width 13 is just above Line's limit of 12, so this trim gets an ink edge; at 12
                // it would be a bare stroke.
                Line(canvas, "M-30 850 C10 760 70 716 140 716 M640 712 C700 706 750 760 764 850", trim, 13);
                break;
            case Costume.Robe:
                Patch(
                    canvas,
                    @"M232 596 C190 620 176 640 170 660 L380 900 L391 1000 L520 760 L580 640 C566 620 540 600 528 596
                    C520 690 470 770 391 850 C300 770 250 690 232 596Z",
                    trim);
                Line(canvas, "M208 650 L384 868 M552 640 L404 868", trim.Lighter(.5f), 8);
                break;
            case Costume.Fur:
                Patch(
                    canvas,
                    @"M240 584 Q190 580 180 626 Q126 636 140 690 Q110 730 160 762 Q170 820 228 806 Q262 856 312 822
                    Q352 868 396 828 Q446 866 480 820 Q534 846 556 796 Q616 800 614 744 Q660 712 622 672
                    Q630 620 576 616 Q570 576 524 586 Q512 700 391 706 Q262 700 240 584Z",
                    trim);
                // A lower-case l is relative to the point before it: "M214 670 l12 30" is a tuft
                // from 214, 670 to 226, 700.
                Line(canvas, @"M214 670 l12 30 M270 740 l16 26 M350 770 l6 30 M440 766 l-4 28 M520 730 l-16 24 M570 660
                    l-16 22", trim.Darker(.4f), 9);
                break;
        }
    }

    /// <summary>
    /// Comes last in a portrait, so that headgear covers hair, ears and brows. None has no case and
    /// draws nothing.
    /// </summary>
    private static void DressHead(SKCanvas canvas, Headgear headgear, SKColor cloth, SKColor trim)
    {
        var steel = Tone.Hex("B9C3CC");
        switch (headgear)
        {
            case Headgear.Helmet:
                Patch(canvas, "M190 330 C160 160 280 66 400 68 C520 70 606 160 596 290 Q400 226 190 330Z", steel);
                Line(canvas, "M392 76 C440 120 462 180 466 250", steel.Lighter(.6f), 16);
                // The band covers the lower edge of the dome, and the strip drawn after it hangs
                // from the band over the face.
                Patch(canvas, "M180 344 Q176 300 190 292 Q400 196 600 256 Q612 276 604 306 Q400 246 180 344Z", trim);
                Patch(canvas, "M506 262 L548 268 L540 384 Q522 396 512 380Z", steel.Darker(.1f));
                break;
            case Headgear.Circlet:
                Line(canvas, "M214 300 Q390 196 572 262", Tone.Brass, 26);
                Disc(canvas, 476, 234, 26, trim);
                break;
            case Headgear.PointedHat:
                Patch(canvas, "M236 232 C250 80 200 -10 96 -66 C250 -96 420 -20 548 196 Q390 130 236 232Z", cloth);
                Patch(canvas, "M232 240 Q236 190 246 178 Q400 96 536 150 Q552 176 556 206 Q400 140 232 240Z", trim);
                // The brim has to follow cone and band, whose lower edges it hides.
                Patch(
                    canvas, @"M110 320 C120 220 330 130 470 146 C600 160 680 200 690 246 C600 216 500 206 400 222
                        C280 242 180 280 110 320Z",
                    cloth.Darker(.1f));
                break;
            case Headgear.FeatherCap:
                // The feather comes first so that the cap covers its root.
                Patch(canvas, "M250 196 C200 60 110 20 40 30 C90 90 120 200 230 250Z", trim.Lighter(.2f));
                Patch(canvas, "M196 300 C190 130 330 60 440 90 C540 110 620 180 690 262 Q420 200 196 300Z", cloth);
                Patch(canvas, "M170 330 C190 250 330 190 450 196 C560 200 640 230 700 264 C560 262 330 262 170 330Z",
                    cloth.Darker(.22f));
                break;
            case Headgear.Kerchief:
                Patch(canvas, "M210 330 C180 170 280 92 400 96 C520 100 580 170 582 262 Q390 206 210 330Z", trim);
                Patch(
                    canvas, @"M216 300 C160 300 110 340 90 410 C140 400 176 396 206 366 C190 420 200 450 214 480
                        C250 430 256 360 240 316Z",
                    trim.Darker(.12f));
                Disc(canvas, 330, 180, 12, trim.Lighter(.6f));
                Disc(canvas, 440, 160, 12, trim.Lighter(.6f));
                Disc(canvas, 390, 218, 12, trim.Lighter(.6f));
                Disc(canvas, 270, 246, 12, trim.Lighter(.6f));
                Disc(canvas, 510, 206, 12, trim.Lighter(.6f));
                break;
        }
    }

    private static void Patch(SKCanvas canvas, string data, SKColor colour)
    {
        using var path = SKPath.ParseSvgPathData(data);
        Patch(canvas, path, colour);
    }

    /// <summary>
    /// The path remains the caller's to dispose; the overload for text disposes the one it parses.
    /// </summary>
    private static void Patch(SKCanvas canvas, SKPath path, SKColor colour)
    {
        // Bounds include the control points of curves, so the gradient can begin or end a little
        // outside the visible shape. It runs from light at the top left to dark at the bottom
        // right.
        var bounds = path.Bounds;
        using var fill = new SKPaint { IsAntialias = true };
        fill.Shader = SKShader.CreateLinearGradient(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom),
            [colour.Lighter(.12f), colour.Darker(.14f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, fill);
        // The stroke is centred on the edge, half of it inside. Drawn before the fill, that inner
        // half would be lost.
        using var outline = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = OUTLINE,
            StrokeJoin = SKStrokeJoin.Round, Color = Tone.Ink,
        };
        canvas.DrawPath(path, outline);
    }

    /// <summary>
    /// A plain stroke wider than 12 is drawn twice, first in ink and then narrower in its colour.
    /// Width 30 gets ink of 30 + 13 * 1.6 = 50.8, which leaves 10.4 showing on either side. Thin
    /// and dashed strokes get no ink.
    /// </summary>
    private static void Line(SKCanvas canvas, string data, SKColor colour, float width, bool dashed = false)
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        if (dashed)
            paint.PathEffect = SKPathEffect.CreateDash([18, 16], 0);
        else if (width > 12)
        {
            paint.Color = Tone.Ink;
            paint.StrokeWidth = width + OUTLINE * 1.6f;
            canvas.DrawPath(path, paint);
        }
        paint.Color = colour;
        paint.StrokeWidth = width;
        canvas.DrawPath(path, paint);
    }

    private static void Disc(SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Tone.Ink };
        canvas.DrawCircle(x, y, radius + 8, paint);
        paint.Color = colour;
        canvas.DrawCircle(x, y, radius, paint);
        // The highlight sits up and to the left, and stays inside the disc: its centre is about
        // .46 of the radius away and its own radius is .28.
        paint.Color = SKColors.White.Fade(.5f);
        canvas.DrawCircle(x - radius * .3f, y - radius * .35f, radius * .28f, paint);
    }
}
