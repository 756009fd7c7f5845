/*
 * Checks how theme data reaches the nodes on screen. One test loads a small theme file, shows a
 * part and reads the colour at its centre; others apply window themes, display sprites and text
 * specifications directly and read the nodes afterwards. The last two cover finding nodes by name
 * and sliding them. Theme, content and image cache belong to the whole program, not to a test, so
 * the file test clears the cache both before and after it samples a colour.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public class ThemeTests
{
    private const string BLUE_SURFACE = "'surface-flat #0000FF'";

    private readonly BareStage bare = new();

    /// <summary>
    /// A row holds a theme entry, its value and a part whose centre must turn blue through it.
    /// </summary>
    [Theory]
    [InlineData("listEntryBackgrounds", BLUE_SURFACE, typeof(Plank))]
    [InlineData("windowBackground", BLUE_SURFACE, typeof(Board))]
    [InlineData("itemDisplayBackground", BLUE_SURFACE, typeof(Tile))]
    [InlineData("XPBarBackground", BLUE_SURFACE, typeof(Bar))]
    [InlineData("buttonPlain", "'#0000FF'", typeof(RoundButton))]
    [InlineData("roomCrafters", "{ 'wall': '#0000FF' }", typeof(Room))]
    [InlineData("palette", "{ 'woodDark': '#0000FF' }", typeof(FootBar))]
    public void A_changed_theme_file_changes_the_parts(string entry, string value, Type kind)
    {
        // Single quotes keep the rows readable and become double quotes here, as in [{ "name":
        // "Blue", "buttonPlain": "#0000FF" }].
        var theme = $"[{{ 'name': 'Blue', '{entry}': {value} }}]".Replace('\'', '"');
        ContentLibrary.Load([new ContentFile("content/frame/theme/blue.json", Encoding.UTF8.GetBytes(theme))]);
        // A room needs a look passed to its constructor, so it cannot be made from its type alone
        // like the others.
        var part = kind == typeof(Room) ? new Room(RoomLook.Crafters) : (Node)Activator.CreateInstance(kind)!;
        bare.Show(part).Place = part is Room ? Place.Fill() : Place.At(100, 100, 400, 300);

        // The theme never changes in a run, so kept images do not tell one palette from another.
        ImageCache.Clear();
        var colour = bare.ColourAt(part.WorldCentre);
        ImageCache.Clear();
        // Blue only has to dominate, which leaves room for shading and grain: a blue of 200 passes
        // with a red of 66 and fails with 67.
        Assert.True(colour.Blue > 3 * colour.Red, $"It is {colour}");
    }

    [Fact]
    public void A_window_is_dressed_at_its_first_showing_only_and_never_without_a_theme()
    {
        var (ground, help) = (new Picture { Name = "DIALOGBACKGROUND" },
            new Picture { Sprite = new IconSprite("help") });
        var window = new Node { Children = [ground, help] };
        var elements = window.Attach(new ThemedWindow()).themeElements;
        // The ground is matched by its name, whatever the case. The help picture is given no name
        // and is assigned by hand.
        elements.AutoAssignElements(window);
        elements.imageHelp = help;
        bare.Show(window);
        // A showing without a theme changes nothing and does not use up the one dressing, which
        // still happens below.
        Assert.Null(ground.Sprite);

        GUITheme.instance = new() { name = "Test", dialogBackground = ColoredSprite.FromText("surface-plank") };
        ShowAgain();
        Assert.Equal(GUITheme.instance.dialogBackground.sprite, ground.Sprite);
        Assert.NotNull(help.Sprite);

        // Clearing the sprite makes a second dressing visible: if the window were dressed again,
        // the sprite would come back.
        ground.Sprite = null;
        ShowAgain();
        Assert.Null(ground.Sprite);

        // The assignments run from left to right, so the window is hidden first and then shown.
        void ShowAgain() => (window.IsActive, window.IsActive) = (false, true);
    }

    [Fact]
    public void A_display_sprite_places_its_picture_even_when_it_has_nothing_to_show()
    {
        var picture = bare.Show(new Node { Place = Place.At(0, 0, 200, 100) }).Add(new Picture());
        var display = new DisplaySprite
        {
            scale = Vector3.Zero, minOffset = new(10, 20), maxOffset = new(-30, -5), setOutline = true,
                outlineDistance = new(3, -3),
        };

        display.ApplyToImage(picture);
        Assert.False(picture.IsActive);
        Assert.Equal(Vector3.One, display.scale);

        picture.IsActive = true;
        // Offsets count upwards while the canvas counts downwards. In the parent of 200 by 100,
        // left is 10, right is 200 - 30 = 170, top is 5 and bottom is 100 - 20 = 80.
        Assert.Equal(new SKRect(10, 5, 170, 80), picture.WorldRect);
        Assert.Equal(3, Assert.Single(picture.Effects).Width);

        // Applying a second display sprite must undo the first: the outline goes and the picture
        // fills its parent again.
        new DisplaySprite(new IconSprite("anvil")) { spriteColor = Tone.Brick }.ApplyToImage(picture);
        Assert.Equal(new IconSprite("anvil", Dye.Of(Tone.Brick)), picture.Sprite);
        Assert.Empty(picture.Effects);
        Assert.Equal(new SKRect(0, 0, 200, 100), picture.WorldRect);
    }

    [Fact]
    public void A_clone_has_everything_but_the_scale()
    {
        var clone = new DisplaySprite(new IconSprite("anvil")) { scale = new(2), setShadow = true }.Clone();
        Assert.Equal((Vector3.One, true, "anvil"), (clone.scale, clone.setShadow, Sprites.NameOf(clone.sprite)));
    }

    /// <summary>
    /// Both rows ask for a shadow. Without an outline it is dropped; with one there are two
    /// effects, outline and shadow.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void Only_an_outlined_text_takes_a_shadow(bool outlined, int effects)
    {
        var text = new ThemedText();
        new TextSpecification
        {
            outlined = outlined, outlineDistance = new(2), shadowed = true, fontSize = 90,
        }.ApplyToText(text);
        Assert.Equal((90, effects), (text.Font.Size, text.Effects.Count));
    }

    [Fact]
    public void Nodes_are_found_by_name_in_any_case_with_the_last_child_first()
    {
        ExpectError("OUCH!");
        Picture[] pictures = [new() { Name = "a" }, new() { Name = "A", IsActive = false }];
        var root = new Node { Name = "a", Children = pictures };

        Assert.Equal([pictures[1], pictures[0]], root.FindChildrenRecursive<Picture>("a"));
        // This search starts with the node itself, while the next one looks only below it and
        // takes the last child.
        Assert.Same(root, root.FindFirstChildRecursive("A"));
        Assert.Same(pictures[1], root.GetChildTransformByName("A"));
        Assert.Null(root.GetChildTransformByName("b"));
    }

    [Fact]
    public void A_node_slides_sideways_without_changing_its_width()
    {
        var node = bare.Show(new Node { Place = Place.Fill(10, 0, 30, 0) });
        node.SlideTo(-100);
        // The stage is 1440 units wide, so margins of 10 and 30 leave 1400, and the slide must
        // keep that width.
        Assert.Equal((-100, 1400), (node.WorldRect.Left, node.WorldRect.Width));
    }
}
