namespace Brindlemark.Game.Ui.Look;

/// <summary>A screen's own scenery, painted with the game's pen and kept as an image.</summary>
/// <param name="key">Tells this drawing from all others; set another one when the picture is to change.</param>
public sealed class Drawing(object key, Action<Painter, SKRect> painting) : Part(0)
{
    public object Key { get; set => SetAndRedraw(ref field, value); } = key;

    protected override object State => Key;

    protected override void Paint(Painter painter, SKRect box) => painting(painter, box);
}
