namespace Brindlemark.Game.Ui.Look;

/// <summary>The colours and the icon of one room of the shop.</summary>
public sealed record RoomLook(SKColor Wall, SKColor Paint, string Icon)
{
    public static readonly RoomLook Shop = Of("4D8C82", "C98A2E", "shop");
    public static readonly RoomLook Trade = Shop with { Icon = "scales", SignDye = Dye.Steel };
    public static readonly RoomLook Crafters = Of("A4583F", "A94F38", "anvil-impact");
    public static readonly RoomLook Heroes = Of("4F7199", "3F6FA0", "battle-gear");
    public static readonly RoomLook Inventory = Of("6E7F42", "6F8A3C", "knapsack");
    public static readonly RoomLook Missions = Of("7A5688", "84559E", "scroll-quill");
    public static readonly RoomLook Journal = Of("8D6A4A", "8A5A38", "bookmarklet");
    public static readonly RoomLook Codex = Of("4D8C82", "3E8F8A", "secret-book");
    public static readonly RoomLook Options = Of("6F7780", "66707C", "gears");

    /// <summary>For an icon whose usual colours would be lost on the sign's paint.</summary>
    public Dye? SignDye { get; init; }

    /// <summary>The theme's picture for this room, if it has one, else the room's own icon.</summary>
    public Sprite Picture =>
        (GUITheme.instance is { } theme ? (Sprite?)PictureIn(theme) : null)
        ?? new IconSprite(Icon, SignDye ?? Roles.UsualDye(Icon));

    private DisplaySprite? PictureIn(GUITheme theme) =>
        this == Shop ? theme.menuIconShop
        : this == Crafters ? theme.menuIconCrafters
        : this == Heroes ? theme.menuIconHeroes
        : this == Inventory ? theme.menuIconInventory
        : this == Journal ? theme.displaySpriteJournal
        : this == Options ? theme.displaySpriteOptions
        : null;

    private static RoomLook Of(string wall, string paint, string icon) => new(Tone.Hex(wall), Tone.Hex(paint), icon);
}
