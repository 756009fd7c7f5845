using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>Wood and icons.</content>
public sealed partial class Painter
{
    /// <summary>A shape cut from wood: shade, grain, ink outline and a lit upper edge.</summary>
    public void Wood(SKPath path, SKColor colour, float grain = 1, bool shade = true, SKColor? edge = null)
    {
        if (shade)
            Shade(path);
        Gradient(path, [colour.Lighter(.08f), colour, colour.Darker(.14f)]);
        Clipped(path, () =>
        {
            Grain(path.Bounds, colour, grain);
            using var lit = new SKPath(path);
            lit.Offset(0, INK_WIDTH);
            Stroke(lit, colour.Lighter(.45f).Fade(.55f), 5);
        });
        Stroke(path, edge ?? Tone.Ink);
    }

    private void Grain(SKRect bounds, SKColor colour, float strength)
    {
        var random = new Generator((int)(bounds.Left * 7 + bounds.Top * 13 + bounds.Width));
        for (var y = bounds.Top + 10; y < bounds.Bottom; y += 15 + random.Range(0, 20))
        {
            using var line = Build(path =>
            {
                var x = bounds.Left - random.Range(0, 200);
                path.MoveTo(x, y);
                while (x < bounds.Right)
                {
                    var step = 140 + random.Range(0, 260);
                    path.RQuadTo(step / 2f, random.Range(-9, 10), step, random.Range(-4, 5));
                    x += step;
                }
            });
            var tone = random.Range(0, 3) == 0
                ? colour.Lighter(.4f).Fade(.16f * strength) : colour.Darker(.6f).Fade(.22f * strength);
            Stroke(line, tone, 2 + random.Range(0, 3));
        }
    }

    /// <summary>
    /// Draws an icon as an inked, two-coloured picture: <paramref name="dye"/> on the shapes, its accent in their gaps.
    /// </summary>
    public void Icon(string name, SKRect box, Dye dye, float rotation = 0, float opacity = 1)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        if (opacity < 1)
        {
            using var layer = new SKPaint { Color = SKColors.White.Fade(opacity) };
            canvas.SaveLayer(layer);
        }
        canvas.Translate(box.MidX, box.MidY);
        canvas.RotateDegrees(rotation);
        canvas.Scale(Math.Min(box.Width, box.Height) / 512);
        canvas.Translate(-256, -256);

        var path = Icons.Path(name);
        Stroke(path, Tone.Ink, 34);
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Color = dye.Accent };
        foreach (var contour in Icons.Silhouette(name))
            canvas.DrawPath(contour, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 10;
        paint.Color = Tone.Ink;
        canvas.DrawPath(path, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Shader = SKShader.CreateLinearGradient(new(110, 20), new(400, 500),
            [dye.Main.Lighter(.32f), dye.Main, dye.Main.Darker(.24f)], [0, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
    }

    /// <summary>An icon in one flat colour, for marks on buttons and for far-away scenery.</summary>
    public void Mark(string name, SKRect box, SKColor colour, float rotation = 0)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(box.MidX, box.MidY);
        canvas.RotateDegrees(rotation);
        canvas.Scale(Math.Min(box.Width, box.Height) / 512);
        canvas.Translate(-256, -256);
        // The package's tick is too thin to be read on a button.
        Fill(Icons.Path(name == "check-mark" ? "check" : name), colour);
    }
}
