namespace Brindlemark.Game.Ui.Look;

/// <summary>A large framed board that holds text or a grid.</summary>
public class Board() : Part(SHADE)
{
    /// <summary>The frame's width: a scrolled view inside is inset by this much.</summary>
    public const float FRAME = 29;

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Ground { get; set => SetAndRedraw(ref field, value); }

    public SKColor? Wood { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (Ground ?? Skin.Board, Wood ?? Skin.BoardFrame);

    protected override void Paint(Painter painter, SKRect box) =>
        painter.Board(box, Ground ?? Skin.Board, Wood ?? Skin.BoardFrame);
}
