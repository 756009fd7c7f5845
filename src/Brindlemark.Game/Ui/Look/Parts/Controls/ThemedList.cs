namespace Brindlemark.Game.Ui.Look;

/// <summary>A long list with a brass thumb, and room at its edges for the rows' ink and shade.</summary>
public class ThemedList<TRow> : LongList<TRow> where TRow : Node
{
    public ThemedList() => (ThumbColour, Gap, Padding) = (Tone.Thumb, 20, (16, 10, 16, 24));
}
