/*
 * Builds a drawer from a painted front, a picture, a caption and a badge. The front is painted
 * under a key made of the name and the hover state. When the pressable's state changes,
 * HandleStateChanged hands the front a fresh key, and PaintFront reads the same hover state to
 * lighten the paint.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>A drawer in the counter that leads to a room, painted in that room's colour.</summary>
public sealed class MenuDrawer : Pressable
{
    private readonly RoomLook look;
    private readonly Drawing front;

    public MenuDrawer(string name, string captionKey, RoomLook look, GameState? targetState)
    {
        (Name, this.look, TargetState) = (name, look, targetState);
        Children =
        [
            front = new Drawing(Look, PaintFront) { Overhang = 30 },
            new Picture { Sprite = look.Picture, Place = Place.Fill(43, 45, 43, 129) },
            new ThemedText
            {
                Style = TextStyle.Caption with { Size = 58 }, Outline = 4, Align = Alignment.Centre,
                Place = Place.Bottom(90, 32, 28), Behaviours = [new LocalizedText(captionKey)],
            },
            Badge = new Badge { Name = $"{name}Badge", IsActive = false },
        ];
    }

    /// <summary>None for what opens as a card.</summary>
    public GameState? TargetState { get; }

    /// <summary>
    /// Inactive from the start; whoever holds the reference switches it on.
    /// </summary>
    public Badge Badge { get; }

    /// <summary>
    /// Tuples compare by value, so two reads in the same hover state give equal keys.
    /// </summary>
    private object Look => (Name, IsHovered);

    protected override void HandleStateChanged()
    {
        base.HandleStateChanged();
        front.Key = Look;
    }

    private void PaintFront(Painter painter, SKRect box)
    {
        var paint = look.Paint.Lighter(IsHovered ? .12f : 0);
        var face = Shapes.Inset(box, 22);
        using var panel = Shapes.Round(face, 18);
        painter.Plank(box, Tone.Wood);
        painter.Gradient(panel, [paint.Lighter(.12f), paint.Darker(.2f)]);
        painter.Stroke(panel, Tone.Ink, 5);
    }
}
