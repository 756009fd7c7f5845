namespace Brindlemark.Game.Ui.Look;

/// <summary>A tinted sprite.</summary>
public sealed partial class ColoredSprite
{
    public SKColor spriteColor = SKColors.White;
    public Sprite? sprite;

    public static implicit operator Sprite?(ColoredSprite? colored) =>
        Sprites.Tinted(colored?.sprite, colored?.spriteColor ?? default);

    public static ColoredSprite FromText(string text) => new() { sprite = Sprites.Parse(text) };
}
