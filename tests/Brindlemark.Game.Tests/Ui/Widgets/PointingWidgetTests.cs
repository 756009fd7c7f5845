namespace Brindlemark.Game.Tests;

public class PointingWidgetTests
{
    private static readonly Vector2 Inside = new(300, 300);

    private readonly BareStage bare = new();
    private readonly List<string> heard = [];

    [Theory]
    [InlineData(.25f, .25f, "down short down short")]
    [InlineData(.5f, .25f, "down long down short")]
    [InlineData(.25f, .0625f, "down short double short")]
    public void Presses_are_told_apart_by_their_length_and_the_pause_before(float held, float pause, string expected)
    {
        bare.Carry(new MouseDownHandler
        {
            PointerDownActions = Hear("down"), PointerDoubleClickActions = Hear("double"),
            PointerShortPressActions = Hear("short"), PointerLongPressActions = Hear("long"),
        });
        bare.Press(Inside, held);
        bare.Run(pause);
        bare.Press(Inside);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(false, 3, 1)]
    [InlineData(true, 1.4f, 1)]
    [InlineData(true, 3, 3)]
    public void A_held_press_repeats_ever_faster(bool repeats, float held, int presses)
    {
        bare.Carry(new MouseDownHandler { repeatIfHeldDown = repeats, PointerDownActions = Hear("down") });
        bare.Press(Inside, held);
        Assert.Equal(presses, heard.Count);
    }

    [Fact]
    public void A_press_that_turns_into_scrolling_is_neither_short_nor_long()
    {
        var handler = new MouseDownHandler
        {
            PointerDownActions = Hear("down"), PointerShortPressActions = Hear("short"),
        };
        bare.Show(new ScrollView { Children = [new Node { Height = 9000, Behaviours = [handler] }] });
        bare.Stage.Pointer.Press(Inside);
        bare.Stage.Pointer.Release(Inside - new Vector2(0, 200));
        Assert.Equal(["down"], heard);
    }

    [Fact]
    public void A_group_that_is_filled_or_set_again_keeps_its_buttons_once_and_one_check()
    {
        var group = new ToggleButtonGroup { buttonCount = 3 };
        group.CreateButtons();
        group.CreateButtons();
        group.SetInitialValue(0);
        group.SetInitialValue(2);
        Assert.Equal([false, false, true], group.Children.Select(button => ((ToggleButtonGroupChild)button).isChecked));
    }

    [Fact]
    public void One_drag_makes_one_swipe_and_only_when_it_is_a_flick()
    {
        bare.Carry(new SideSwipeDetector { OnSwipeLeft = Hear("left"), OnSwipeRight = Hear("right") });
        foreach (var step in new[] { 50, -90, 90 })
        {
            bare.Run(.125f);
            bare.Stage.Pointer.Press(Inside);
            bare.Stage.Pointer.Move(Inside + new Vector2(step, 0));
            bare.Stage.Pointer.Release(Inside + new Vector2(2 * step, 0));
        }
        Assert.Equal(["left", "right"], heard);
    }

    [Fact]
    public void A_tap_moves_the_check_and_reports_on_press_and_release_while_the_first_choice_is_silent()
    {
        var group = new ToggleButtonGroup { Name = "Eyes", buttonCount = 4, OnSelected = id => heard.Add($"{id}") };
        group.SetInitialValue(2);
        bare.Show(group);
        bare.Run(.125f);
        Assert.Equal(2, group.currentToggleButton?.buttonId);

        bare.Press(group.Find("Eyes_1")!.WorldCentre);

        Assert.Equal(["1", "1"], heard);
        Assert.Equal([false, true, false, false], group.toggleChildButtons.Select(button => button.isChecked));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_picture_that_is_taken_does_not_answer(bool isInUse, int answers)
    {
        var choice = bare.Show(new ClickableImageWithBackground { isInUse = isInUse });
        choice.Setup(7, null, PortraitSprite.Of(7), chosen => heard.Add($"{chosen.id}"));
        bare.Press(Inside);
        Assert.Equal(answers, heard.Count);
    }

    [Fact]
    public void The_square_edits_only_the_current_swatch_and_a_new_hue_waits_for_a_touch()
    {
        var panel = bare.Show(new ColourPickerPanel { Place = Place.At(100, 100, 1200, 400) });
        var (skin, hair) = (panel.NewSwatch("Skin"), panel.NewSwatch("Hair"));
        (hair.imageSelectedValue.Colour, hair.colorChangeListeners) = (SKColors.Red, colour => heard.Add($"{colour}"));
        skin.SetCurrent();
        hair.SetCurrent();
        Assert.Equal("RGB: FF0000", panel.Square.textColor.Text);

        panel.Square.r = 1;
        var strip = panel.Find("HueStrip")!;
        bare.Press(strip.LocalToWorld(new(10, 400 / 3f)));
        Assert.Equal(["#ffff0000"], heard);

        bare.Press(panel.Square.LocalToWorld(new(399.9f, .1f)));
        Assert.InRange(hair.imageSelectedValue.Colour.Hue, 238, 242);
        Assert.InRange(panel.Square.bValue.Value, .98f, 1);
        Assert.Equal(SKColors.White, skin.imageSelectedValue.Colour);
    }

    private Action Hear(string what) => () => heard.Add(what);
}
