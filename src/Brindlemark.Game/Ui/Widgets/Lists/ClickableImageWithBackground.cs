namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A picture to choose from many: a portrait in its niche, anything else on parchment.</summary>
public sealed class ClickableImageWithBackground : Pressable
{
    public int id;
    public Action<ClickableImageWithBackground>? ImageClickhandler;

    private readonly Person person = new() { MinWidth = 0, MinHeight = 0, IsActive = false };
    private readonly Tile tile = new() { MinWidth = 0, MinHeight = 0 };
    private readonly Picture imageInUse = new()
    {
        Name = "InUse", Sprite = new IconSprite("padlock"), Place = Place.Fractions(.56f, .58f, 1, 1), IsActive = false,
    };

    private readonly Badge textNumberAlreadyUsed = new()
    {
        Name = "NumberAlreadyUsed", Colour = Tone.Teal, IgnoresLayout = true, IsActive = false,
        Place = Place.Anchored(Anchor.TopRight, 12, -12, 68, 68),
    };

    public ClickableImageWithBackground()
    {
        (MinWidth, MinHeight, IsSilent, OnClick) = (160, 160, true, DoMouseClick);
        Children = [person, tile, imageInUse, textNumberAlreadyUsed];
    }

    /// <summary>Somebody has it already: it is greyed and only beeps.</summary>
    public bool isInUse { get; set => field = imageInUse.IsActive = person.IsGrey = tile.IsGrey = value; }

    public bool isSelected { get; set => field = person.IsSelected = tile.IsSelected = value; }

    public int numberAlreadyUsed
    {
        get;
        set => (field, textNumberAlreadyUsed.IsActive, textNumberAlreadyUsed.Text) = (value, value > 0,
            value > 0 ? $"{value}" : "");
    }

    public void Setup(int id, ColoredSprite? background, Sprite? avatar,
        Action<ClickableImageWithBackground>? clickDelegate)
    {
        (this.id, ImageClickhandler, numberAlreadyUsed) = (id, clickDelegate, 0);
        (person.IsActive, tile.IsActive) = (avatar is PortraitSprite, avatar is not PortraitSprite);
        (person.Portrait, person.Ground) = (avatar, background?.Colour);
        (tile.Icon, tile.Ground) = (avatar, background is null ? null : Tone.Mix(Skin.Tile, background.Colour, .25f));
    }

    public void DoMouseClick()
    {
        if (isInUse)
        {
            SoundManager.instance?.DoInvalidActionBeep();
            return;
        }
        if (IsHovered)
            SoundManager.instance?.DoButtonClick();
        ImageClickhandler?.Invoke(this);
    }
}
