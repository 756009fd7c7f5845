
/*
 * Lays small interface components on a Sheet that covers the running game, some in fixed states
 * and others moved by behaviours attached to their nodes. Add returns the node it was given, so
 * set-up is either chained on it or done later through a variable. Behaviours that refer to a node
 * are attached once that node exists, which decides the order of many steps. Private and local
 * helpers build the repeated planks, panels and colour controls.
 */
namespace Brindlemark.Gallery;

/// <summary>The small components at work; best tried by hand.</summary>
public static class WidgetScenes
{
    [Scene("widgets-choices", Settle = 1.5f)]
    public static void Choices(TestGame game)
    {
        // The chain ends in the innermost node, so rows is the column inside the board and not the
        // sheet.
        var rows = new Sheet(game).Add(new Board { Padding = 56, Grow = 1 }).Add(new Column { Gap = 30 });
        rows.Add(new AnimatedProgressBar()).Setup(40, 90, 100, "XP  {0} / {1}", 0, 0, 50, 2, .5f, null);
        rows.Add(new HeadingWithButton()).textHeading.Text = "2 Perks available";
        rows.Add(new DoubleTextLine()).Set("Efficiency", "+12%", "Efficiency");
        var portraits = rows.Add(new Grid { Columns = 6, CellSize = new(0, 210), Gap = new(26) });
        // The six tiles spread over the possible states: tile 0 starts selected, tile 2 is in use,
        // and the used number is i - 3, running from -3 to 2, so negative, zero and positive
        // values all occur. Tiles 0 to 3 have portraits, 4 and 5 the anvil.
        for (var i = 0; i < 6; i++)
        {
            var choice = portraits.Add(new ClickableImageWithBackground());
            var picture = i < 4 ? PortraitSprite.Of(i) : Sprites.Parse("anvil");
            // The handler flips only the tile that was clicked, so several can be selected at
            // once. The states are assigned after this call, so nothing in Setup can overwrite
            // them.
            choice.Setup(i, null, picture, chosen => chosen.isSelected = !chosen.isSelected);
            (choice.isSelected, choice.isInUse, choice.numberAlreadyUsed) = (i == 0, i == 2, i - 3);
        }
        Colours(rows);
    }

    [Scene("widgets-motion", Settle = 1.2f)]
    public static void Motion(TestGame game)
    {
        var grid = new Sheet(game).Add(new Grid { Columns = 4, CellSize = new(0, 380), Gap = new(20) });
        // Attached before the planks are made, so the manager is already there when the cloud
        // sprite arrives.
        grid.Attach(new CloudManager());
        Show("Rotate", "big-gear", new RotateObject { rotateSpeed = 40 });
        Show("On ticks", "hourglass", new RotateObjectOnGameTime { rotateSpeed = 600 });
        Show("Spin", "sun", new SpinningSprite { spinSpeed = -25 });
        Show("Sway", "padlock", new PingPonger());
        Show("Swell", "hearts", new OverlayBounce { bounceTime = .3f });
        Show("Breathe", "candle-flame",
            new BounceColor { bounceTime = 1, highColor = SKColors.White, highScale = new(1.1f) });
        Show("Flash", "emerald", new FlashingOutline { pauseBetweenFlashing = .7f, outlineFlashDistance = new(12) });
        Show("Cloud", "fluffy-cloud", new CloudSprite { targetPosition = new(40, -20), targetScale = new(1.2f) });
        Show("Turn once", "key", new FlatSpriteRotator { endRotation = 90, timeToRotate = 2 });
        Show("Blend", "round-potion", new ImageColorFadeIn { startColor = Tone.Ink, finalColor = SKColors.White });
        Show("Fade in", "ghost", new FadeInCanvasGroup { fadeTime = 2, startScale = new(.5f) });
        Show("Fade out", "ghost", new FadeOutCanvasGroup { isFadingOut = true, fadeOutTime = .3f });
        Show("Appear", "round-star", new DelayedFadeInAndScale { endScale = Vector2.One });
        // The callback writes the eased share straight into the scale. An OutBack ease runs past 1
        // before it settles, so the mark grows a little too large and then springs back.
        Show("Complete", "check-mark", new DelayedTriggerComplete
        {
            animatorController = new("stamp", .4f, Ease.OutBack, (node, share) => node.Scale = share),
        });
        // Show returns the picture, so it can be pushed 90 to the left as the place to slide in
        // from.
        Show("Slide in", "old-wagon", new SlideInOnStart { startDelay = .3f }).Shift = new(-90, 0);
        Show("Hide later", "sands-of-time", new DelayedDisabler { secondsToDisable = 4 });
        Show("End later", "sparkles", new DestroyAfterDelay());
        Show("Any one", "bread",
            new BackgroundImageLoader { backgrounds = [new IconSprite("bread"), new IconSprite("ring")] });
        Show("In front", "crown", new MakeLastSiblingOnActive());
        Show("Shine", "mark-polar-star", new MoveImage { shineTime = 1 });
        // The mover's entry names the very picture it moves, so the picture has to exist first and
        // the behaviour cannot be passed to Show. The planks below are built in two steps for the
        // same reason.
        var walker = Show("Move", "boots");
        walker.Attach(new FlatSpriteMover
        {
            sprites = [new()
            {
                spriteTransform = walker, startPosition = new(-70, 0), endPosition = new(70, 0), timeToMove = 3,
            }],
        });
        var map = Show("Drag", "treasure-map");
        map.Attach(new ManualScroller { content = map });
        map.Attach(new PaperSlideEffect { monitorTransform = map });
        var card = Show("Flick", "book-cover");
        // Turns add up: two swipes to the right leave the card at 40, and one to the left then
        // takes it back to 20.
        card.Attach(new SideSwipeDetector { deltaThreshhold = 30, OnSwipeLeft = () =>
            card.Rotation -= 20, OnSwipeRight = () => card.Rotation += 20 });
        var anvil = Show("Hold", "anvil");
        anvil.Attach(new MouseDownHandler { repeatIfHeldDown = true, startRepeatRate = .5f, PointerDownActions = () =>
            anvil.Pop() });

        // Returns the picture and not its plank, so whatever a caller attaches or shifts acts on
        // the icon while the caption stays still. The picture's lower inset of 120 keeps it clear
        // of the caption, which takes 100 at the foot.
        Picture Show(string caption, string icon, params Behaviour[] behaviours)
        {
            var plank = grid.Add(new Plank());
            var name = plank.Add(ThemedText.Centred(TextStyle.Strong));
            (name.Text, name.Place) = (caption, Place.Bottom(100));
            return plank.Add(new Picture
            {
                Sprite = Sprites.Parse(icon), Place = Place.Fill(70, 50, 70, 120), Behaviours = behaviours,
            });
        }
    }

    [Scene("widgets-placing", Settle = 3.2f)]
    [Scene("widgets-placing-wide", Settle = 3.2f, Width = 1600, Height = 900)]
    public static void Placing(TestGame game)
    {
        var sheet = new Sheet(game);
        sheet.Caption("A window dressed by the theme, its grid cut for the shape of the screen");
        // The upper inset of 130 keeps the slots below the title, which is added to the window
        // afterwards.
        var grid = new Grid
        {
            Place = Place.Fill(30, 130, 30, 30), Children = [.. Enumerable.Range(0, 6).Select(_ => new Slot())],
        };
        grid.Attach(new GridSizer { gridSettings = ContentLibrary.Current.Find<ScreenSizeGridSetting>("Item Grid") });
        var window = new Node
        {
            Height = 620,
            Children = [new Picture { Name = "dialogBackground" }, new Picture { Name = "dialogBorder" }, grid],
        };
        var title = window.Add(ThemedText.Centred(TextStyle.Body));
        (title.Name, title.Text, title.Place) = ("dialogHeaderText", "Storage", Place.Top(110, 24));
        // Comes after the background, border and title are in the window under their names, since
        // AutoAssignElements is given the window as it stands at that moment.
        window.Attach(new ThemedDialogPanel()).themedElements.AutoAssignElements(window);
        sheet.Add(window);

        sheet.Caption("A scene that shows its layers late, a path, and a badge that finds the cat");
        var cat = new Picture { Sprite = Sprites.Parse("cat #E39A4C"), Place = Place.At(1040, 200, 180, 180) };
        var camera = sheet.Add(new SceneCamera
        {
            Height = 400, Children = [new Drawing("town", (painter, box) => painter.Town(box)), cat],
        });
        // Only the lowest bit is set at first; the behaviour attached next brings in the other
        // layers later.
        camera.cullingMask = 1;
        camera.Attach(new SetCameraCullingMask { mainCamera = camera });
        // Thirteen dots make a wavy path: x runs from .05 to .65 of the scene and y stays between
        // .6 and .8. Dots 5 and 10 are given 1 where the others get 0, and the last argument is
        // true for the first eight.
        for (var i = 1; i < 14; i++)
            GUITheme.instance.CreateDot(camera, new(i / 20f, .7f + .1f * MathF.Sin(i)), i % 5 == 0 ? 1 : 0, i < 9);
        // The badge follows the cat, which is why the cat has a variable of its own instead of
        // being made inside the list of children.
        camera.Add(new Badge()).Attach(new PositionUIOverWorldObject { cam = camera, worldObjectTarget = cat });

        sheet.Caption("Side paddings that only a wide window keeps; room for a scroll bar");
        // The panels leave gaps of .02 between them. The array is kept because the sizer must be
        // given the same three nodes that become children.
        Node[] thirds = [Panel("Left", 0, .2f), Panel("Main", .22f, .78f), Panel("Right", .8f, 1)];
        sheet.Add(new Node { Height = 200, Children = thirds })
            .Attach(new ScreenSizer { leftPadding = thirds[0], mainArea = thirds[1], rightPadding = thirds[2] });
        // The bar ignores the layout, so it takes no room of its own; the resizer attached to it
        // works on the main panel's layout.
        thirds[1].Add(new Wash
        {
            Colour = Tone.Thumb, Radius = 8, IgnoresLayout = true,
            Place = Place.Anchored(Anchor.Right, -20, 0, 16, 150),
        })
            .Attach(new ScrollbarContentResizer { layoutGroup = thirds[1] });

        sheet.Caption("Pages one window's width apart, half slid");
        // All three panels ask for the full width, so they would lie on top of one another if
        // RectSizing did not set them side by side. The shift of -500 then shows them between two
        // pages, and the outer node clips what sticks out.
        Node[] pages = [Panel("Before", 0, 1), Panel("This page", 0, 1), Panel("After", 0, 1)];
        sheet.Add(new Node { Height = 200, ClipsChildren = true }).Add(new Node
        {
            Shift = new(-500, 0), Children = pages,
        })
            .Attach(new RectSizing { leftRect = pages[0], centreRect = pages[1], rightRect = pages[2] });
    }

    /// <summary>
    /// The two arguments are the left and right edges as fractions of the parent's width; the
    /// height runs from .05 to .9.
    /// </summary>
    private static Plank Panel(string caption, float from, float to) => new()
    {
        Place = Place.Fractions(from, .05f, to, .9f),
        Children = [new ThemedText { Text = caption, Style = TextStyle.Name, Align = Alignment.Centre }],
    };

    private static void Colours(Column rows)
    {
        var picker = rows.Add(new ColourPickerPanel());
        var swatches = rows.Add(new Row { Gap = 30 });
        foreach (var colour in (SKColor[])[Tone.Leaf, Tone.Hex("A8562A")])
        {
            var swatch = swatches.Add(picker.NewSwatch("Swatch"));
            swatch.imageSelectedValue.Colour = colour;
            // Called for both swatches after their colours are set, so the second one is current
            // when the loop ends.
            swatch.SetCurrent();
        }
        // Made before the colour picker, which needs it as the place to show the chosen colour,
        // but added after it so that it stands behind it in the row.
        var sample = new Picture { Sprite = new SurfaceSprite(Surface.Dot, SKColors.White), Width = 80, Height = 80 };
        swatches.Add(new MouseDownColorPicker
        {
            colorPickerReference = PortraitSprite.Of(6), imageSelectedColor = sample, Width = 150, Height = 150,
        });
        swatches.Add(sample);
        var group = swatches.Add(new ToggleButtonGroup { buttonCount = 4, Grow = 1 });
        // The buttons have to be created before they can be coloured or chosen. Zip stops at the
        // shorter list, so a fifth button would keep its own colour unless a fifth tone were
        // added.
        group.CreateButtons();
        foreach (var (button, colour) in group.toggleChildButtons.Zip([Tone.Sky, Tone.Leaf, Tone.Wood, Tone.Plum]))
            button.buttonImage.Colour = colour;
        group.SetInitialValue(1);
    }
}
