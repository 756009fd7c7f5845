/*
 * Pairs a sprite with a tint and hands both to a picture, or merges them into one sprite on
 * conversion.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A tinted sprite.</summary>
public sealed class ColoredSprite
{
    public SKColor spriteColor = SKColors.White;
    public Sprite? sprite;

    /// <summary>The colour it mostly shows.</summary>
    public SKColor Colour => Sprites.ColourOf(sprite, spriteColor);

    /// <summary>
    /// A null wrapper passes on a null sprite and the default colour instead of throwing here.
    /// </summary>
    public static implicit operator Sprite?(ColoredSprite? colored) =>
        Sprites.Tinted(colored?.sprite, colored?.spriteColor ?? default);

    public static ColoredSprite FromText(string text) => new() { sprite = Sprites.Parse(text) };

    public void ApplyToImage(Picture? image) => image?.Show(sprite, spriteColor);
}
