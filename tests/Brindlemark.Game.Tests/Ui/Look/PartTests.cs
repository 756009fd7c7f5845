/*
 * Tries the themed controls on a bare stage, without a game behind them. The first test changes a
 * whole set of parts and compares the picture painted over the old one with a fresh snapshot. The
 * others press a drop-down, tabs and a window's button, then read what was reported through the
 * callbacks and how the control looks afterwards. The stage is a field, and the test framework
 * makes a new instance of the class for each test, so nothing shown in one reaches the next.
 */
namespace Brindlemark.Game.Tests;

public class PartTests
{
    private readonly BareStage bare = new();

    [Fact]
    public void Parts_that_changed_leave_the_same_picture_as_parts_drawn_afresh()
    {
        var (tile, slot, bar, person) = (new Tile(), new Slot(), new Bar { Width = 500 }, new Person());
        var (button, heading, toggle) = (new ThemedButton(), new Heading(), new ThemedToggle());
        bare.Show(new Room(RoomLook.Shop));
        bare.Show(new Column
        {
            Padding = 100, Gap = 90,
            Children = [new Row { Gap = 60, Children = [tile, slot, bar, person] }, button, heading, toggle],
        });
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280));
        // The last round returns to the empty state, so anything that the filled state leaves
        // behind would show.
        foreach (var isOn in new[] { false, true, false })
        {
            (tile.Quality, tile.Count, tile.IsSelected, tile.Icon) = isOn
                ? (3, "x12", true, new IconSprite("ore")) : (-1, "", false, null);
            (slot.Price, slot.IsGlowing, bar.Share, heading.Text) = isOn
                ? ("750 gp", true, .8f, "A long heading") : ("", false, .1f, "Short");
            (person.Level, person.HasLevelUp, person.Portrait) = isOn
                ? ("9", true, PortraitSprite.Of(2)) : ("", false, null);
            (button.IsEnabled, button.Caption, toggle.IsOn) = (isOn, isOn ? "Craft!" : "", isOn);
            // Sixteen frames pass before painting, so that changes which take time can settle.
            bare.Run(1);
            bare.Stage.Paint(surface.Canvas);

            using var kept = surface.Snapshot();
            using var fresh = bare.Stage.Snapshot();
            // The surface lives through all rounds and the snapshot is drawn anew. The bytes must
            // match exactly, with no tolerance for smoothed edges.
            Assert.True(kept.PeekPixels().GetPixelSpan().SequenceEqual(fresh.PeekPixels().GetPixelSpan()));
            bare.Stage.Paint(surface.Canvas);
        }
    }

    [Fact]
    public void A_drop_down_reports_the_entry_that_is_clicked_and_closes()
    {
        var chosen = -1;
        var dropDown = bare.Show(new ThemedDropDown
        {
            Place = Place.At(40, 300, 600, 100), Options = ["Name", "Level"], OnChange = index => chosen = index,
        });

        bare.Press(dropDown.WorldCentre);
        // Entries are named from zero, so Option1 is "Level". No frame runs between the presses,
        // so the list must be there as soon as the first one is released.
        bare.Press(bare.Stage.Root.Find("Option1")!.WorldCentre);

        Assert.Equal((1, false, "Level"), (chosen, dropDown.IsOpen, dropDown.Find<Label>()!.Text));
    }

    [Fact]
    public void Tabs_report_a_new_choice_only_and_paint_just_the_chosen_one()
    {
        var reports = new List<int>();
        var tabs = bare.Show(new Tabs(Tone.Plum, new("One", "One", "ore"),
            new("Two", "Two", "ore")) { Place = Place.Top(112), OnChange = reports.Add });

        // The first tab is already chosen, so this press adds nothing to the reports.
        bare.Press(tabs.Find("One")!.WorldCentre);
        bare.Press(tabs.Find("Two")!.WorldCentre);

        Assert.Equal([1], reports);
        Assert.Equal([tabs.inactiveTabBackground, tabs.activeTabBackground],
            tabs.imageTabBackgrounds.Select(ground => ground.Sprite));
    }

    [Fact]
    public void A_closing_window_takes_no_second_press_and_opens_whole_again()
    {
        var presses = 0;
        var done = new ThemedButton();
        var window = bare.Show(new OverlayWindow { Content = [done] });
        done.OnClick = () =>
        {
            presses++;
            window.Close(() => window.IsActive = false);
        };

        bare.Press(done.WorldCentre);
        // No frame has run since the first press, so the window is still closing and must ignore
        // this one. Its callback hides it within the half second that follows.
        bare.Press(done.WorldCentre);
        bare.Run(.5f);
        Assert.Equal((1, false), (presses, window.IsActive));

        window.IsActive = true;
        Assert.Equal((1, true), (window.Opacity, window.Window.IsInteractive));
    }
}
