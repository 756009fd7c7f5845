/*
 * Measures the shop and its counter, both as full redraws and as running frames. MainScreen gets
 * its shares of a core from ShareOfCore, which lets the game run for a stretch of its own time and
 * compares that with the real time spent.
 */
namespace Brindlemark.Bench;

/// <summary>The shop at its busiest and its counter, in software at 720 by 1280.</summary>
public static class ShopFigures
{
    private const float BUSY_FRAME = 1 / 60f;
    private const float DOZING_FRAME = 1 / 10f;

    [Figures]
    public static void MainScreen(Table table)
    {
        using var game = TestGame.Start();
        using var screen = new Screen(game.Stage);
        game.FillTheShop();
        game.StartJob(PlayerData.instance.crafters[0], "Small Healing Potion", 20);
        screen.Paint();

        table.Time("shop: full redraw with five customers and four boosts", screen.PaintAll, 101);
        // The next row goes on from where these 32 seconds leave the shop, so the two cannot be
        // swapped.
        table.Add("shop: share of a core while five customers wait and leave", ShareOfCore(game, screen, 32), "%");
        table.Add("shop: share of a core while a job and shelves run", ShareOfCore(game, screen, 90), "%");
    }

    [Figures]
    public static void Counter(Table table)
    {
        using var game = TestGame.Start();
        using var screen = new Screen(game.Stage);
        game.GiveItem("Small Healing Potion", 7, 45);
        game.OpenTrade(isBuying: true);
        table.Time("counter: full redraw", screen.PaintAll);

        game.Click("navForward");
        game.RunFor(1);
        var (slider, step) = ((Slider)game.Find("haggleSlider"), 0);
        table.Time("counter: a frame in which the price slider moves", () =>
        {
            // Steps through every whole price and starts over: from 50 to 150 there are 101
            // values, and then 50 comes again.
            slider.Change(slider.Min + step++ % (slider.Max - slider.Min + 1));
            game.RunFrame(BUSY_FRAME);
            screen.Paint();
        }, 101);
    }

    /// <summary>Paced as the window is: at full rate after a frame that drew, dozing after one that did not.</summary>
    private static double ShareOfCore(TestGame game, Screen screen, float seconds)
    {
        var milliseconds = Table.Milliseconds(() =>
        {
            for (float passed = 0, frame = BUSY_FRAME; passed < seconds; passed += frame)
            {
                game.RunFrame(frame);
                frame = screen.Paint() > 0 ? BUSY_FRAME : DOZING_FRAME;
            }
        });
        // Real milliseconds against those of the game: 640 ms of work for 32 seconds make 2%.
        return milliseconds / (seconds * 1000) * 100;
    }
}
