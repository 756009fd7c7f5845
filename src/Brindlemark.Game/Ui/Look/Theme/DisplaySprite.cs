namespace Brindlemark.Game.Ui.Look;

/// <summary>A sprite with its tint, placement and effects.</summary>
public sealed partial class DisplaySprite
{
    public Sprite? sprite;
    public SKColor spriteColor = SKColors.White;
    public Vector3 rotation;                 // degrees; only the turn about z shows
    public Vector3 scale = Vector3.One;
    public Vector2 minOffset;
    public Vector2 maxOffset;
    public bool isAnchored;                  // use position and size instead of the two offsets
    public Vector2 displayPosition;
    public Vector2 displaySize;
    public bool setOutline;
    public SKColor outlineColor = SKColors.Black;
    public Vector2 outlineDistance;
    public bool setShadow;
    public SKColor shadowColor = SKColors.Black;
    public Vector2 shadowDistance;

    public DisplaySprite()
    {
    }

    public DisplaySprite(Sprite? sprite) => this.sprite = sprite;

    /// <summary>
    /// The picture in its tint, for parts that place it themselves: <c>tile.Icon = item.displaySprite</c>.
    /// </summary>
    public static implicit operator Sprite?(DisplaySprite? display) =>
        Sprites.Tinted(display?.sprite, display?.spriteColor ?? default);

    public static DisplaySprite FromText(string text) => new(Sprites.Parse(text));

    /// <summary>A copy at the natural scale.</summary>
    public DisplaySprite Clone()
    {
        var copy = (DisplaySprite)MemberwiseClone();
        copy.scale = Vector3.One;
        return copy;
    }
}
