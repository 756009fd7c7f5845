namespace Brindlemark.Game.Model.Attributes;

/// <summary>The help entry of one attribute: what it is called, what it does and how it looks.</summary>
[ContentFolder("abilities/attributes")]
public sealed class GameAttributeDefinition : Asset
{
    private static readonly Dictionary<string, GameAttributeDefinition> Registry = [];

    public string attributeName = "";
    public string attributeDescription = "";
    public DisplaySprite? displaySprite;
    public Sprite? sprite;
    public SKColor color = SKColors.White;

    public Sprite? Picture => displaySprite ?? Sprites.Tinted(sprite, color);

    public static GameAttributeDefinition? GetDefinition(string key) => Registry.GetValueOrDefault(key);

    public static bool AttributeExists(string key) => Registry.ContainsKey(key);

    protected internal override void HandleLoaded() => Registry.TryAdd(attributeName, this);
}
