namespace Brindlemark.Game.Ui.Look;

/// <summary>A sprite drawn with the game's pen.</summary>
public abstract record ArtSprite : Sprite
{
    /// <summary>The first word of the text that <see cref="Sprites.Parse"/> makes it from.</summary>
    public abstract string Name { get; }

    public sealed override void Draw(SKCanvas canvas, SKRect box) => Paint(new Painter(canvas), box);

    protected abstract void Paint(Painter painter, SKRect box);
}
