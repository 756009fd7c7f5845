/*
 * Plays pointer gestures and keys on a stage and checks what its nodes make of them. A test shows
 * its nodes, acts on them, and lets frames run where time matters, as for a long press or a
 * coasting view. Callbacks write to the inherited Heard in the order they come, so comparing that
 * list also shows what was not heard. Of two nodes shown in turn, the later lies on top.
 */
namespace Brindlemark.Toolkit.Tests;

public sealed class PointingTests : StageTest
{
    [Theory]
    [InlineData("plain", true)]
    [InlineData("covered", false)]
    [InlineData("off", false)]
    [InlineData("masked", false)]
    [InlineData("released elsewhere", false)]
    public void A_button_is_clicked_only_where_and_when_it_can_be(string situation, bool isClicked)
    {
        var button = new Button
        {
            Place = Place.At(0, 0, 200, 200), IsEnabled = situation != "off", OnClick = () => Heard.Add("click"),
        };
        // The press at (100, 100) is outside this parent of 50 by 50 but inside the button, so the
        // click is lost only when the parent clips.
        Show(new Node { Place = Place.At(0, 0, 50, 50), ClipsChildren = situation == "masked", Children = [button] });
        Show(new Node { BlocksPointer = situation == "covered" });
        Drag(new(100, 100), new(situation == "released elsewhere" ? 300 : 140, 100));
        Assert.Equal((isClicked, false), (Heard.Count == 1, button.IsPressed));
    }

    [Fact]
    public void A_node_hidden_between_press_and_release_hears_no_release()
    {
        var node = Show(new Node { Pointer = { OnRelease = _ => Heard.Add("release") } });
        Stage.Pointer.Press(new(10, 10));
        node.IsActive = false;
        Stage.Pointer.Release(new(10, 10));
        Assert.Empty(Heard);
    }

    [Fact]
    public void A_long_press_takes_the_place_of_the_click_and_a_drag_ends_in_a_drop()
    {
        Show(new Node { Name = "shelf", Pointer = { OnDrop = drop => Heard.Add($"dropped {drop.Dragged!.Name}") } });
        Show(new Node
        {
            Name = "potion", Place = Place.At(0, 0, 200, 200), OnClick = () => Heard.Add("click"),
            Pointer = { OnLongPress = _ => Heard.Add("long"), OnDragStart = _ => Heard.Add("drag") },
        });
        Stage.Pointer.Press(new(100, 100));
        // Forty frames of .02 hold the press for .8 seconds; the drag below lasts .08, too short
        // for a second long press.
        Run(40);
        Stage.Pointer.Release(new(100, 100));
        Drag(new(100, 100), new(900, 900));
        Assert.Equal(["long", "drag", "dropped potion"], Heard);
    }

    [Fact]
    public void Dragging_a_row_scrolls_and_coasts_instead_of_clicking()
    {
        var view = Show(new ScrollView
        {
            Children = [new Button { Height = 9000, OnClick = () => Heard.Add("click") }],
        });
        Drag(new(100, 900), new(100, 500));
        // The content follows the pointer one for one, so everything past 400 in the next two
        // seconds comes from coasting.
        Assert.Equal(400, view.Offset);
        Run(100);
        Assert.InRange(view.Offset, 1000, view.MaxOffset);
        Assert.Empty(Heard);
        Stage.Pointer.Wheel(new(100, 100), new(0, -50));
        Run(20);
        Assert.Equal(0, view.Offset);
    }

    [Fact]
    public void A_slider_gives_notice_of_the_players_changes_only()
    {
        var slider = Show(new Slider
        {
            Place = Place.At(0, 0, 1100, 100), TrackInset = 50, Value = 99, Min = 1, Max = 11, IsWholeNumbers = true,
            OnChange = value => Heard.Add($"{value}"),
        });
        Assert.Equal(11, slider.Value);
        slider.Value = 2;
        // The track is 1100 less 50 at each end, so 100 make one step: 340 gives 1 + 290 / 100 =
        // 3.9, rounded to 4. At 345 it is 3.95, again 4, and no second notice comes.
        Click(340, 50);
        Click(345, 50);
        Assert.Equal(["4"], Heard);
    }

    [Fact]
    public void A_text_field_selects_cuts_pastes_and_keeps_to_its_length()
    {
        var field = Show(new TextField { Text = "old", MaxLength = 8, OnEndEdit = Heard.Add });
        Click(10, 10);
        // The newline is dropped and nothing of "old" stays, which leaves "Adalin". Cutting "in",
        // pasting it in front and deleting one letter gives "iAdal", so only "123" of the digits
        // fits into eight.
        Stage.Type("Ada\nlin");
        Stage.PressKey(Key.Left, withShift: true);
        Stage.PressKey(Key.Left, withShift: true);
        Stage.PressKey(Key.Cut);
        Stage.PressKey(Key.Home);
        Stage.PressKey(Key.Paste);
        Stage.PressKey(Key.Backspace);
        Stage.Type("12345");
        Stage.PressKey(Key.Enter);
        Click(10, 10);
        Stage.Type("oops");
        // Escape brings back the text from before this edit, yet still gives notice of the end.
        Stage.PressKey(Key.Escape);
        Assert.Equal(["i123Adal", "i123Adal"], Heard);
        Assert.False(field.IsEditing || Input.WentDown(Key.Escape));
    }

    [Fact]
    public void A_press_catches_a_coasting_view_and_the_thumb_pulls_it_the_other_way()
    {
        var view = Show(new ScrollView
        {
            Place = Place.At(0, 0, 1000, 1000), ThumbColour = SKColors.White, Children = [new Node { Height = 10_000 }],
        });
        Drag(new(995, 50), new(995, 500));
        Run(50);
        // Pulling the thumb 450 moves the view 4500: ten for one, as 9000 of hidden content over
        // 900 of free track gives.
        Assert.Equal(4500, view.Offset, 1f);

        Drag(new(500, 900), new(500, 500));
        Run(2);
        var caught = view.Offset;
        // The offset was read before this click, which itself runs four frames, so the press has
        // to stop the view at once.
        Click(500, 500);
        Run(50);
        Assert.True(caught > 4900);
        Assert.Equal(caught, view.Offset);
    }

    [Fact]
    public void What_appears_under_a_resting_pointer_lights_up()
    {
        var button = Show(new Button { Place = Place.At(0, 0, 200, 200), IsActive = false });
        Stage.Pointer.Move(new(100, 100));
        foreach (var isInWindow in new[] { true, false })
        {
            button.IsActive = true;
            Stage.Snapshot().Dispose();
            // The pointer does not move again, so this frame has to find the button beneath it,
            // and in the second round to let it go.
            Run();
            Assert.Equal(isInWindow, button.IsHovered);
            Stage.Pointer.LeaveWindow();
        }
    }

    [Fact]
    public void A_click_that_is_passed_on_reaches_a_plain_click_action_above()
    {
        var text = new Node { Pointer = { OnClick = click => click.PassOn() } };
        Show(new Node { OnClick = () => Heard.Add("row"), Children = [text] });
        Click(10, 10);
        Assert.Equal(["row"], Heard);
    }

    [Fact]
    public void A_huge_paste_is_cut_between_letters_and_an_arrow_goes_to_the_selections_edge()
    {
        var field = Show(new TextField { MaxLength = 5 });
        Click(10, 10);
        // Each letter is two chars, so a limit of five keeps two whole letters, four chars. That
        // leaves room for the "a" but not the "b", and Left has put the caret before the
        // selection.
        Stage.Type(string.Concat(Enumerable.Repeat("e\u0301", 500_000)));
        Stage.PressKey(Key.SelectAll);
        Stage.PressKey(Key.Left);
        Stage.Type("ab");
        Assert.Equal("ae\u0301e\u0301", field.Text);
    }
}
