/*
 * Shows one choice as a picture with optional padlock, selection and count of uses, and hands a
 * click on to its user. Setup picks which of two overlapping children shows the picture: a
 * portrait goes to imageAvatar, and anything else, null included, to imageBackground. The state
 * properties write straight through to both children, so they hold whichever one is showing. Setup
 * clears the count but leaves isInUse, IsLocked and isSelected as they were, so a reused widget
 * needs those set again.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A picture to choose from many: a portrait in its niche, anything else on parchment.</summary>
public sealed class ClickableImageWithBackground : Pressable
{
    public int id;
    public Action<ClickableImageWithBackground>? ImageClickhandler;

    private readonly Person imageAvatar = new() { MinWidth = 0, MinHeight = 0, IsActive = false };
    private readonly Tile imageBackground = new() { MinWidth = 0, MinHeight = 0 };
    private readonly Picture imageInUse = new()
    {
        Name = "InUse", Sprite = Sprites.Parse("padlock Gold"), IsActive = false,
        Place = Place.Anchored(Anchor.BottomRight, 12, 14, 66, 66),
    };

    private readonly CountTag textNumberAlreadyUsed = new()
    {
        Name = "NumberAlreadyUsed", IgnoresLayout = true, IsActive = false,
    };

    /// <summary>
    /// Kept because selecting overwrites the portrait's ground with lamplight, and deselecting has
    /// to bring this colour back.
    /// </summary>
    private SKColor? ground;

    public ClickableImageWithBackground()
    {
        MinWidth = 128;
        MinHeight = 128;
        IsSilent = true;
        OnClick = DoMouseClick;
        Children = [imageAvatar, imageBackground, imageInUse, textNumberAlreadyUsed];
    }

    /// <summary>Somebody has it already: it fades and only beeps.</summary>
    public bool isInUse { get; set => (field, IsLocked, imageAvatar.Opacity) = (value, value, value ? .45f : 1); }

    /// <summary>Grey under a padlock. That alone does not keep it from being chosen and looked at.</summary>
    public bool IsLocked
    {
        get;
        set => field = imageInUse.IsActive = imageAvatar.IsGrey = imageBackground.IsGrey = value;
    }

    public bool isSelected
    {
        get;
        set
        {
            field = imageAvatar.IsSelected = imageBackground.IsSelected = value;
            imageAvatar.Ground = value ? Tone.Lamplight : ground;
        }
    }

    public int numberAlreadyUsed
    {
        get;
        // A count of zero or less hides the tag.
        set => (field, textNumberAlreadyUsed.IsActive, textNumberAlreadyUsed.Text) = (value, value > 0, $"{value}");
    }

    public void Setup(int id, ColoredSprite? background, Sprite? avatar,
        Action<ClickableImageWithBackground>? clickDelegate)
    {
        this.id = id;
        ImageClickhandler = clickDelegate;
        // Goes through the property, so the tag is hidden as well; a count has to be set after
        // Setup.
        numberAlreadyUsed = 0;
        // Must be stored before the portrait's ground is chosen below, which uses it unless the
        // widget is selected.
        ground = background?.Colour;
        (imageAvatar.IsActive, imageBackground.IsActive) = (avatar is PortraitSprite, avatar is not PortraitSprite);
        (imageAvatar.Portrait, imageAvatar.Ground) = (avatar, isSelected ? Tone.Lamplight : ground);
        imageBackground.Icon = avatar;
        // The tile takes only a quarter of the given colour, mixed into the skin's own; without a
        // background it gets no ground.
        imageBackground.Ground = ground is { } colour ? Tone.Mix(Skin.Tile, colour, .25f) : null;
    }

    public void DoMouseClick()
    {
        // Only isInUse blocks the choice; the handler gets the widget itself, so one handler can
        // serve many and tell them apart by id.
        if (isInUse)
            SoundManager.instance?.DoInvalidActionBeep();
        else
            ImageClickhandler?.Invoke(this);
    }
}
