namespace Brindlemark.Game.Model.Attributes;

/// <summary>The look of an attribute as a plain record, for values that have no authored definition.</summary>
public sealed class FocusAttribute(string attributeName, DisplaySprite? displaySprite, Sprite? sprite, SKColor color)
{
    public string attributeName = attributeName;
    public string attributeDescription = "";
    public DisplaySprite? displaySprite = displaySprite;
    public Sprite? sprite = sprite;
    public SKColor color = color;
}
