namespace Brindlemark.Game.Tests;

public class TimedWidgetTests
{
    private readonly BareStage bare = new();
    private int calls;

    [Theory]
    [InlineData(90, "XP  {0} / {1}", 1, .65f, "XP  65 / 100")]
    [InlineData(90, "XP  {0} / {1}", 3, .9f, "XP  90 / 100")]
    [InlineData(250, "{0} {4} {5}", 3, 1, "250 210 210")]
    [InlineData(90, "XP +{6:N0}", 3, .9f, "XP +12,500")]
    [InlineData(90, "", 1, .65f, "")]
    public void A_gain_fills_the_bar_and_counts_along(
        long end, string format, float seconds, float share, string caption)
    {
        var bar = bare.Show(new AnimatedProgressBar());
        bar.Setup(40, end, 100, format, 0, 0, 12500, 2, .5f, () => calls++);
        bare.Run(.5f + seconds);
        Assert.Equal((share, caption, seconds > 2 ? 1 : 0), (bar.Share, bar.Caption, calls));
    }

    [Theory]
    [InlineData(0, 2, 1)]
    [InlineData(10_000_000_000, 0, .5f)]
    public void A_bar_without_a_total_or_a_duration_still_ends_well(long total, float seconds, float share)
    {
        var bar = bare.Show(new AnimatedProgressBar());
        bar.Setup(0, 5_000_000_000, total, "{0}", 0, 0, 0, seconds, 0, () => calls++);
        bare.Run(3);
        Assert.Equal((share, "5000000000", 1), (bar.Share, bar.Caption, calls));
    }

    [Fact]
    public void A_bar_that_is_set_up_twice_fills_once()
    {
        var bar = bare.Show(new AnimatedProgressBar());
        foreach (var delay in new[] { 0, 2 })
            bar.Setup(40, 90, 100, "", 0, 0, 0, 1, delay, () => calls++);
        bare.Run(4);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_bar_hidden_during_its_delay_never_fills()
    {
        var bar = bare.Show(new AnimatedProgressBar());
        bar.Setup(40, 90, 100, "", 0, 0, 0, 1, 1, () => calls++);
        (bar.IsActive, bar.IsActive) = (false, true);
        bare.Run(3);
        Assert.Equal((.4f, 0), (bar.Share, calls));
    }

    [Fact]
    public void A_node_is_destroyed_only_after_its_time_has_passed()
    {
        var node = bare.Carry(new DestroyAfterDelay()).Node;
        bare.Run(3);
        Assert.False(node.IsDestroyed);
        bare.Run(.0625f);
        Assert.True(node.IsDestroyed);
    }

    [Theory]
    [InlineData(1 / 64f, 1)]
    [InlineData(1 / 16f, .5f)]
    public void A_slow_machine_fades_in_for_twice_as_long(float frame, float opacity)
    {
        bare.Run(frame, frame);
        var node = bare.Carry(new FadeInCanvasGroup()).Node;
        bare.Run(1, frame);
        Assert.Equal(opacity, node.Opacity);
    }

    [Fact]
    public void A_fade_calls_back_once_a_frame_after_it_has_arrived()
    {
        var fade = bare.Carry(new FadeOutCanvasGroup { isFadingIn = true, actionCompleteCallback = () => calls++ });
        fade.Node.Opacity = .9f;
        bare.Run(.1f, .1f);
        Assert.Equal((1, 0), (fade.Node.Opacity, calls));
        bare.Run(1);
        Assert.Equal(1, calls);
    }

    [Theory]
    [InlineData(SlideInType.Anchored, 100, 50, 0, 0)]
    [InlineData(SlideInType.AbsoluteSide, -200, 50, 100, 50)]
    [InlineData(SlideInType.AbsoluteVertical, 100, -100, 100, 50)]
    public void A_slide_waits_at_its_start_and_ends_at_its_place(
        SlideInType type, float fromX, float fromY, float toX, float toY)
    {
        var node = bare.Carry(new SlideInOnStart { slideInType = type }).Node;
        node.Shift = new(100, 50);
        bare.Run(1.5f);
        Assert.Equal(new(fromX, fromY), node.Shift);
        bare.Run(2);
        Assert.Equal(new(toX, toY), node.Shift);
    }

    [Fact]
    public void An_outline_flashes_for_a_second_after_each_pause()
    {
        var flash = bare.Carry(new FlashingOutline());
        foreach (var (seconds, isLit) in new[] { (4.75f, false), (.75f, true), (1, false), (4.25f, false), (1, true) })
        {
            bare.Run(seconds);
            Assert.Equal(isLit, ((Picture)flash.Node).Effects.Count > 0);
        }
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(2, 30)]
    [InlineData(4, -20)]
    public void A_sway_goes_there_and_back_in_four_seconds(float seconds, float degrees)
    {
        var node = bare.Carry(new PingPonger()).Node;
        bare.Run(seconds);
        Assert.Equal(degrees, node.Rotation);
    }

    [Theory]
    [InlineData(.5f, "matched", 100)]
    [InlineData(.6f, "matched", 200)]
    [InlineData(3, "default", 300)]
    public void A_grid_takes_the_first_entry_that_serves_its_shape(float ratio, string name, float cell)
    {
        var setting = new ScreenSizeGridSetting
        {
            ratioSizings = [new() { ratio = .5f, gridSize = new(100) }, new() { ratio = .75f, gridSize = new(200) },
                new() { ratio = 1, gridSize = new(300) }],
        };
        var found = setting.GetSettings(ratio)!;
        Assert.Equal((name, cell), (found.name, found.gridDimensions[0].gridSize.X));

        var grid = bare.Show(new Grid { Behaviours = [new GridSizer { gridSettings = setting }] });
        Assert.Equal(200, grid.CellSize.X);
    }
}
