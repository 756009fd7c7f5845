/*
 * Checks that repainting only what changed saves work without leaving stale pixels. Stage.Paint
 * returns the areas it painted, which lets a test measure the work as well as compare the
 * pictures. The bitmaps are 360 by 640 for a canvas of 1440 by 2560, so one pixel covers four
 * units.
 */
namespace Brindlemark.Toolkit.Tests;

public sealed class PaintingTests : StageTest
{
    [Fact]
    public void Painting_only_what_changed_gives_the_same_picture_as_painting_everything()
    {
        // The fixed seed repeats the same changes on each run, so a reported step can be reached
        // again.
        var random = new Generator(3);
        List<Node> nodes = [Show(new Node())];
        // Parents come from the first eight nodes at most, which makes the washes nest and
        // overlap.
        for (var i = 0; i < 30; i++)
            nodes.Add(nodes[random.Range(0, Math.Min(nodes.Count, 8))].Add(
                new Wash { Colour = AnyColour(), Place = AnyPlace() }));
        using var kept = new SKBitmap(360, 640);
        using var whole = new SKBitmap(360, 640);
        using SKCanvas keptCanvas = new(kept), wholeCanvas = new(whole);

        for (var step = 0; step < 400; step++)
        {
            Change((Wash)nodes[random.Range(1, nodes.Count)]);
            Change((Wash)nodes[random.Range(1, nodes.Count)]);
            // This canvas still holds the picture of the step before, so an area wrongly left out
            // shows up as a difference.
            Stage.Paint(keptCanvas);
            // Without this the second canvas would get no more than the changes, and those have
            // just been painted.
            Stage.RedrawAll();
            Stage.Paint(wholeCanvas);
            Assert.True(kept.GetPixelSpan().SequenceEqual(whole.GetPixelSpan()), $"Stale pixels after step {step}.");
        }

        SKColor AnyColour() => new((uint)random.Range(0, 1 << 24) | 0xFF000000);

        // Whole pixels, so that smoothed edges cannot differ by the way they are cut.
        float Units(int most) => 4 * random.Range(0, most / 4);

        Place AnyPlace() => Place.At(Units(500), Units(900), Units(900), Units(1200));

        void Change(Wash node)
        {
            switch (random.Range(0, 9))
            {
                // A hidden node is always shown again, while a shown one is hidden half the time,
                // so the scene does not empty out.
                case 0: node.IsActive = !node.IsActive || random.Value < .5f; break;
                case 1: node.Colour = AnyColour(); break;
                case 2: node.Place = AnyPlace(); break;
                case 3: node.Shift = new(Units(200), Units(200)); break;
                // Yields 0, 0.5, 1, 1.5 or 2, so values above full opacity are covered too.
                case 4: node.Opacity = random.Range(0, 5) / 2f; break;
                case 5: node.MoveToFront(); break;
                case 6: node.ClipsChildren = !node.ClipsChildren; break;
                case 7: node.IsOpaque = !node.IsOpaque; break;
                // The root is never itself changed, as the picks start at index 1, so moving a
                // node under it cannot form a loop.
                default: nodes[0].Add(node); break;
            }
        }
    }

    [Fact]
    public void A_small_change_paints_a_small_area_and_an_equal_value_nothing()
    {
        var dot = Show(new Wash { Colour = SKColors.Red, Place = Place.At(400, 400, 40, 40) });
        using var surface = SKSurface.Create(new SKImageInfo(360, 640));
        Stage.Paint(surface.Canvas);
        dot.Colour = SKColors.Red;
        Run(5);
        Assert.Empty(Stage.Paint(surface.Canvas));
        dot.Colour = SKColors.Blue;
        // The dot is 40 / 4 = 10 pixels wide; the bound leaves up to 6 more for a margin around
        // it.
        Assert.InRange(Assert.Single(Stage.Paint(surface.Canvas)).Width, 10, 16);
    }

    [Fact]
    public void A_kept_drawing_is_made_once_for_each_key_and_size()
    {
        var key = new object();
        foreach (var side in new[] { 100, 100, 200 })
            Show(new Sketch
            {
                Key = key, Place = Place.At(0, 0, side, side), Painting = (_, box) => Heard.Add($"{box.Width}"),
            });
        Stage.Snapshot().Dispose();
        Stage.Snapshot().Dispose();
        // The second sketch of side 100 and the whole second snapshot reuse what was drawn; only
        // the new size calls Painting again.
        Assert.Equal(["100", "200"], Heard);
    }
}
