using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public class FeedbackTests
{
    [Fact]
    public void A_second_error_takes_the_line_for_its_own_time_and_a_press_clears_it()
    {
        using var game = TestGame.Start();
        DisplayErrorMessage.RequestShowError!("First", 1);
        game.RunFor(.9f);
        DisplayErrorMessage.RequestShowError("Second", 2);
        game.RunFor(1.9f);
        Assert.Equal("Second", game.Text("ErrorLine"));
        game.RunFor(.2f);
        Assert.False(game.IsShown("ErrorLine"));

        DisplayErrorMessage.RequestShowError("Third", 30);
        game.Click("ErrorLine");
        Assert.False(game.IsShown("ErrorLine"));
    }

    [Fact]
    public void Only_a_message_that_ran_to_its_end_calls_back()
    {
        using var game = TestGame.Start();
        List<string> ended = [];
        Message.ShowMessage!("Stays", 0, true, () => ended.Add("stays"));
        game.RunFor(20);
        Assert.True(game.IsShown("MessageBand"));
        Message.ShowMessage("Goes", 1, false, () => ended.Add("goes"));
        game.RunFor(2.8f);
        Assert.Empty(ended);
        game.RunFor(5);
        Assert.Equal(["goes"], ended);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_message_goes_as_soon_as_another_screen_opens_but_calls_back_in_its_time(bool isRoom)
    {
        using var game = TestGame.Start();
        var hasEnded = false;
        Message.ShowMessage!("Welcome", 1.5f, true, () => hasEnded = true);
        game.RunFor(.5f);
        Assert.True(game.IsShown("MessageBand"));

        game.Click(isRoom ? "menuCrafters" : "menuCodex");
        game.RunFrame();
        Assert.False(game.IsShown("MessageBand"));
        game.PressKey(Key.Escape);
        game.RunFor(2.8f);
        Assert.False(game.IsShown("MessageBand") || hasEnded);
        game.RunUntil(() => hasEnded, .5f);
    }

    [Fact]
    public void Announcements_gather_until_they_are_closed()
    {
        using var game = TestGame.Start();
        SystemAnnouncement.RequestMakeAnnouncement!("One {0}", "Announcements");
        SystemAnnouncement.RequestMakeAnnouncement("Two", "System Warning");
        Assert.Equal("One {0}\n\nTwo", game.Text("Announcement"));
        Assert.True(game.Shows("System Warning"));

        game.PressKey(Key.Escape);
        Assert.False(GameManager.instance.isShowingAnnouncements || DialogBox.isShowingDialog);
        SystemAnnouncement.RequestMakeAnnouncement("Three", "Announcements");
        Assert.Equal("Three", game.Text("Announcement"));
    }

    [Theory]
    [InlineData("Exactly twenty-five chars", "Exactly twenty-five chars")]
    [InlineData("The quick brown fox jumps over the lazy dog again",
        "The quick brown fox\njumps over the lazy dog\nagain")]
    [InlineData("Abcdefghijklmnopqrstuvwxyzabcd is long", "Abcdefghijklmnopqrstuvwxyzabcd\nis long")]
    [InlineData("Short\nlines are left just alone", "Short\nlines are left just alone")]
    [InlineData("You got <color=yellow>five</color> potions", "You got <color=yellow>five</color> potions")]
    public void Toasts_wrap_at_blanks(string message, string wrapped) =>
        Assert.Equal(wrapped, FloatingIconText.Wrap(message));

    [Fact]
    public void Toasts_stack_without_touching_and_some_go_with_the_screen()
    {
        using var game = TestGame.Start();
        for (var i = 0; i < 6; i++)
            FloatingIconText.ShowFloatingIconText(i, i == 2 ? "Two%CRLF%lines" : "One", hideIfStateChanged: i < 2);
        game.RunFor(1);
        var boxes = Showing<FloatingIconText>(game).Select(toast => toast.WorldRect).OrderBy(box => box.Top).ToList();
        Assert.Equal(6, boxes.Count);
        Assert.All(boxes.Zip(boxes.Skip(1)), pair => Assert.Equal(24, pair.Second.Top - pair.First.Bottom, 0.1));

        game.Click("menuCrafters");
        Assert.Equal(4, Showing<FloatingIconText>(game).Count);
        game.RunFor(5.1f);
        Assert.Empty(Showing<FloatingIconText>(game));
    }

    [Theory]
    [InlineData(false, "CardTitle")]
    [InlineData(true, "Title")]
    public void Toasts_keep_off_the_title_of_a_window_and_keep_their_time(bool isDialog, string title)
    {
        using var game = TestGame.Start();
        Say("Before");
        game.RunFor(2.5f);
        Say("Just before");
        if (isDialog)
            DialogBox.RequestShowDialog!("Sure", "Well?", DialogBox.COIN_SPRITE);
        else
            QuickView.instance.Show(game.MakeItem("Small Healing Potion"));
        Say("After");

        for (var seconds = 0f; seconds < 3.4f; seconds += .1f)
        {
            game.RunFor(.1f);
            var toasts = Showing<FloatingIconText>(game).OrderBy(toast => toast.WorldRect.Top).ToList();
            Assert.Equal(3, toasts.Count);
            Assert.All(toasts, toast => Assert.False(toast.WorldRect.IntersectsWith(game.Find(title).WorldRect)));
            Assert.All(toasts.Zip(toasts.Skip(1)), pair =>
                Assert.InRange(pair.Second.WorldRect.Top - pair.First.WorldRect.Bottom, 23.9f, 200));
        }
        game.RunFor(2.7f);
        Assert.Empty(Showing<FloatingIconText>(game));

        static void Say(string text) => FloatingIconText.ShowFloatingIconText(text);
    }

    [Fact]
    public void Floating_texts_make_way_for_each_other_and_each_calls_back()
    {
        using var game = TestGame.Start();
        var ended = 0;
        for (var i = 0; i < 4; i++)
            FloatingTextManager.RequestShowText!($"Line {i}", () => ended++);
        game.RunFor(1);
        var boxes = Showing<FloatingImage>(game).Select(text => text.WorldRect).OrderBy(box => box.Top).ToList();
        Assert.All(boxes.Zip(boxes.Skip(1)), pair => Assert.True(pair.Second.Top >= pair.First.Bottom));
        game.RunFor(2.1f);
        Assert.Equal(4, ended);
    }

    [Fact]
    public void A_celebration_ends_by_itself_or_with_the_screen()
    {
        using var game = TestGame.Start();
        TextCelebrator.RequestCelebrator!("Hooray!");
        game.RunFor(1.9f);
        Assert.Equal("Hooray!", game.Text("Celebration"));
        game.RunUntil(() => !game.IsShown("Celebration"), .2f);
        TextCelebrator.RequestCelebrator("Again!");
        game.Click("menuCrafters");
        Assert.False(game.IsShown("Celebration"));
    }

    [Fact]
    public void A_show_waits_speaks_sounds_shakes_and_leaves_all_as_it_was()
    {
        using var game = TestGame.Start();
        var column = game.Find("MainColumn");
        BrindlemarkVFXManager.ShowVFXByType!(HeroVFXType.heal, 15);
        BrindlemarkVFXManager.ShowVFXByType(HeroVFXType.shockTrap, 3);
        game.RunFor(.2f);
        Assert.Empty(Showing<SparkShower>(game));

        game.RunFor(.2f);
        Assert.True(game.Shows("+15") && game.Shows("Shocked!"));
        Assert.Contains(Audio.Voices, voice => voice.Clip == SoundLibrary.Find("shockTrap"));
        Assert.NotEqual(default, column.Shift);

        game.RunFor(2);
        Assert.Equal(default, column.Shift);
        Assert.Empty(Showing<SparkShower>(game));
    }

    [Fact]
    public void A_rising_figure_keeps_clear_of_the_notices()
    {
        using var game = TestGame.Start();
        FloatingIconText.ShowFloatingIconText("Hilda sits down.");
        game.RunFor(2);
        FloatingIconText.ShowFloatingIconText("Hilda takes a good swallow and gains 15 health.");
        BrindlemarkVFXManager.ShowVFXByType!(HeroVFXType.heal, 15);
        game.RunUntil(() => game.Shows("+15"), 1);
        while (Showing<FloatingText>(game).Find(text => text.IsShown) is { } figure)
        {
            Assert.All(Showing<FloatingIconText>(game).Where(toast => toast.IsShown),
                toast => Assert.True(figure.WorldRect.Bottom <= toast.WorldRect.Top));
            game.RunFrame();
        }
    }

    private static List<T> Showing<T>(TestGame game) => [.. game.Stage.Root.Branch().OfType<T>()];
}
