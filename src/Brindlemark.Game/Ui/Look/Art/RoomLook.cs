namespace Brindlemark.Game.Ui.Look;

/// <summary>The colours and the picture of one room of the shop, as the theme has them.</summary>
public sealed record RoomLook(SKColor Wall, SKColor Paint, Sprite Picture)
{
    public static RoomLook Shop => Of(Theme?.roomShop, "shop", Theme?.menuIconShop);
    public static RoomLook Crafters => Of(Theme?.roomCrafters, "anvil-impact", Theme?.menuIconCrafters);
    public static RoomLook Heroes => Of(Theme?.roomHeroes, "battle-gear", Theme?.menuIconHeroes);
    public static RoomLook Inventory => Of(Theme?.roomInventory, "knapsack", Theme?.menuIconInventory);
    public static RoomLook Expeditions => Of(Theme?.roomExpeditions, "treasure-map");
    public static RoomLook Missions => Of(Theme?.roomMissions, "scroll-quill");
    public static RoomLook Journal => Of(Theme?.roomJournal, "bookmarklet", Theme?.displaySpriteJournal);
    public static RoomLook Codex => Of(Theme?.roomCodex, "secret-book");
    public static RoomLook Options => Of(Theme?.roomOptions, "gears", Theme?.displaySpriteOptions);

    /// <summary>The scales are of steel here: their usual gold would be lost on the sign's paint.</summary>
    public static RoomLook Trade => Shop with { Picture = new IconSprite("scales", Dye.Steel) };

    private static GUITheme? Theme => GUITheme.instance;

    private static RoomLook Of(RoomColours? colours, string icon, Sprite? picture = null) =>
        new(colours?.wall ?? Tone.Teal, colours?.paint ?? Tone.Wood, picture ?? new IconSprite(icon));
}
