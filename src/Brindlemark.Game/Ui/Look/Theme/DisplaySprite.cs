namespace Brindlemark.Game.Ui.Look;

/// <summary>A sprite with its tint, placement and effects.</summary>
public sealed class DisplaySprite
{
    public Sprite? sprite;
    public SKColor spriteColor = SKColors.White;
    public Vector3 rotation;                 // degrees; only the turn about z shows
    public Vector3 scale = Vector3.One;
    public Vector2 minOffset;                // of the lower left corner; upward is positive, as in all that follow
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

    /// <summary>The colour it mostly shows.</summary>
    public SKColor Colour => Sprites.ColourOf(sprite, spriteColor);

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

    /// <summary>Without a sprite the picture is hidden, but still placed.</summary>
    public void ApplyToImage(Picture? image)
    {
        if (image is null)
            return;
        image.IsActive = sprite is not null;
        if (sprite is not null)
            image.Show(sprite, spriteColor);
        if (scale == Vector3.Zero)
            scale = Vector3.One;
        (image.Stretch, image.Rotation) = (new(scale.X, scale.Y), -rotation.Z);
        image.Place = PlaceIn(image.Place);
        var effects = new List<EdgeEffect>();
        if (setShadow)
            effects.Add(Edges.Shadow(shadowColor, shadowDistance));
        if (setOutline)
            effects.Add(Edges.Outline(outlineColor, outlineDistance));
        image.Effects = effects;
    }

    private Place PlaceIn(Place place)
    {
        if (isAnchored)
        {
            var middle = displayPosition with { Y = -displayPosition.Y };
            return place with { OffsetMin = middle - displaySize / 2, OffsetMax = middle + displaySize / 2 };
        }
        // Offsets are meant for a picture that stretches; one with a size of its own would shrink to nothing.
        return place.AnchorMin.X == place.AnchorMax.X || place.AnchorMin.Y == place.AnchorMax.Y
            ? place
            : place with { OffsetMin = new(minOffset.X, -maxOffset.Y), OffsetMax = new(maxOffset.X, -minOffset.Y) };
    }
}
