namespace Brindlemark.Game.Ui.Look;

/// <summary>A dashed place in a list that invites to fill it: hire somebody, add something.</summary>
public class OpenPlace() : Part(6)
{
    protected override void Paint(Painter painter, SKRect box)
    {
        using var path = Shapes.Round(box, 30);
        painter.Fill(path, Tone.Night.Fade(.35f));
        painter.Stroke(path, Tone.Text.Fade(.55f), 6, [26, 22]);
    }
}
