/*
 * Covers the game's stage with a shop room and a column, to which captions, rows and other nodes
 * are added in call order; Add returns the node, so callers can go on to fill it.
 */
namespace Brindlemark.Gallery;

/// <summary>A wall over the whole game on which parts are laid out under captions.</summary>
internal sealed class Sheet
{
    private readonly Column column = new() { Place = Place.Fill(40, 64, 40, 40), Gap = 18 };

    public Sheet(TestGame game) => game.Stage.Root.Add(new Node
    {
        Place = Place.Centre(Painter.WIDTH, Painter.HEIGHT),
        Children = [new Room(RoomLook.Shop) { HasLanterns = false }, column],
    });

    public void Caption(string text) =>
        column.Add(new ThemedText { Text = text, Style = TextStyle.Aside, Outline = 3, Padding = (0, 10, 0, 0) });

    public T Add<T>(T node) where T : Node => column.Add(node);

    public Row Row(params Node[] nodes) => Add(new Row { Gap = 24, Children = nodes });
}
