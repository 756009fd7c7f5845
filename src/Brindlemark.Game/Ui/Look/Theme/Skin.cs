/*
 * Answers requests for colours, the coin and the text looks of bars from the current theme. Each
 * read goes through GUITheme.instance and nothing is stored here, so a newly loaded theme shows at
 * the next read, but a part that kept a colour must ask again. While instance is null, the ?.
 * chains give null and the value after ?? applies.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The colours that the parts take from the theme; before one is loaded, the house's own.</summary>
public static class Skin
{
    public static SKColor Plank => Theme?.listEntryBackgrounds.Colour ?? Tone.Plank;

    public static SKColor PlankEdge => Theme?.listEntryBorders.Colour ?? Tone.Ink;

    public static SKColor Board => Theme?.windowBackground.Colour ?? Tone.Board;

    public static SKColor BoardFrame => Theme?.windowBorder.Colour ?? Tone.Wood;

    public static SKColor SignWood => Theme?.windowHeader.imageHeaderBorder.Colour ?? Tone.WoodLight;

    public static SKColor Dialog => Theme?.dialogBackground.Colour ?? Tone.Plank;

    public static SKColor DialogFrame => Theme?.dialogBorder.Colour ?? Tone.Wood;

    public static SKColor Ribbon => Theme?.dialogHeader.imageHeaderBackground.Colour ?? Tone.Sky;

    public static SKColor Tile => Theme?.itemDisplayBackground.Colour ?? Tone.Parchment;

    public static SKColor TileEdge => Theme?.itemFrame.Colour ?? Tone.Ink;
    public static SKColor Slot => Theme?.inventorySlotEmptyBackground.Colour ?? Tone.Night;

    public static SKColor BoardedSlot => Theme?.unavailableNPCSlotBackground.Colour ?? Tone.Night;
    public static SKColor SlotBoards => Theme?.unavailableNPCSlotFrame.Colour ?? Tone.Wood;

    public static SKColor Selection => Theme?.inventorySlotSelectedBackground.Colour ?? Tone.Text;

    public static SKColor Niche => Theme?.characterPictureBackground.Colour ?? Tone.Hex("D99A6A");

    public static SKColor NicheRim => Theme?.characterPictureBorder.Colour ?? Tone.Brass;

    /// <summary>
    /// Needs two fields of one theme, so the theme is bound once and tested as a whole.
    /// </summary>
    public static SKColor Error => Theme is { } theme
        ? Sprites.ColourOf(theme.errorWindowBackground, theme.errorWindowBackgroundColor) : Tone.Brick;

    public static SKColor SliderTrough => Theme?.sliderBackground ?? Tone.Night;

    public static SKColor SliderFill(bool isHeld) =>
        (isHeld ? Theme?.sliderBarSelected : Theme?.sliderBarNormal) ?? Tone.Progress;

    /// <summary>
    /// The choice falls before the conversion to Sprite: the icon stands in for a missing
    /// DisplaySprite, not for one whose conversion gives null.
    /// </summary>
    public static Sprite? Coin => Theme?.goldCoinSpriteDetails ?? (Sprite)new IconSprite("two-coins");

    /// <summary>
    /// Declared nullable, unlike instance itself, because it is read before a theme has loaded.
    /// </summary>
    private static GUITheme? Theme => GUITheme.instance;

    /// <summary>
    /// Moods without an arm of their own share the plain colour.
    /// </summary>
    public static SKColor Button(ButtonMood mood) => mood switch
    {
        ButtonMood.Confirm => Theme?.buttonConfirm ?? Tone.Leaf,
        ButtonMood.Refuse => Theme?.buttonRefuse ?? Tone.Brick,
        ButtonMood.Boost => Theme?.buttonBoost ?? Tone.Plum,
        ButtonMood.Chosen => Theme?.buttonChosen ?? Tone.Teal,
        ButtonMood.Off => Theme?.buttonOff ?? Tone.Off,
        _ => Theme?.buttonPlain ?? Tone.Amber,
    };

    /// <summary>
    /// Kinds other than Health and Experience take fill and frame from the crafting entries but the
    /// trough from the experience bar. The arms with a fixed kind must stay above the catch-all of
    /// their group.
    /// </summary>
    public static (SKColor Fill, SKColor Trough, SKColor Frame) Bar(BarKind kind) => (Theme, kind) switch
    {
        (null, BarKind.Health) => (Tone.Health, Tone.Night, Tone.Ink),
        (null, BarKind.Experience) => (Tone.Experience, Tone.Night, Tone.Ink),
        (null, _) => (Tone.Progress, Tone.Night, Tone.Ink),
        ({ } theme, BarKind.Health) =>
            (theme.HealthBar.Colour, theme.HealthBarBackground.Colour, theme.HealthBarFrame.Colour),
        ({ } theme, BarKind.Experience) => (theme.XPBar.Colour, theme.XPBarBackground.Colour, theme.XPBarFrame.Colour),
        ({ } theme, _) => (theme.craftingBar.Colour, theme.XPBarBackground.Colour, theme.craftingFrame.Colour),
    };

    /// <summary>
    /// Gives null until a theme is loaded, so callers need a look of their own for that time.
    /// </summary>
    public static TextSpecification? BarText(BarKind kind) => kind switch
    {
        BarKind.Health => Theme?.HealthBarText,
        BarKind.Experience => Theme?.XPBarText,
        _ => Theme?.craftingBarText,
    };
}
