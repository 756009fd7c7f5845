namespace Brindlemark.Game.Ui.Look;

/// <summary>A shelf with the shaded wall above it; goods stand <see cref="THICKNESS"/> above its lower edge.</summary>
public class ShelfBoard() : Part(SHADE)
{
    public const float THICKNESS = 40;

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Fill(new(box.Left + 10, box.Top, box.Right - 10, box.Bottom - 20), 14, Tone.Night.Fade(.22f));
        using var board = Shapes.Round(box with { Top = box.Bottom - THICKNESS }, 10);
        painter.Wood(board, Tone.WoodLight);
    }
}
