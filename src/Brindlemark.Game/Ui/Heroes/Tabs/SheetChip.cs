namespace Brindlemark.Game.Ui.Heroes;

/// <summary>A figure of a hero on a chip, which opens its entry of the codex if it has one.</summary>
public sealed class SheetChip : Stat
{
    private readonly FixedGlossaryLink link;

    public SheetChip()
    {
        (Label.Style, Colour) = (TextStyle.Body, Tone.TextSoft);
        link = Attach(new FixedGlossaryLink());
    }

    /// <summary>A grid of them across the board of a hero's page.</summary>
    public static Pool<SheetChip> GridIn(Node parent, int columns, float height = 104)
    {
        const float WIDTH = 1288, GAP = 16;
        var cell = new Vector2((WIDTH - GAP * (columns - 1)) / columns, height);
        return new(parent.Add(new Grid { Columns = columns, CellSize = cell, Gap = new(GAP) }), () => new SheetChip());
    }

    public static void Fill(SheetChip chip, SheetLine line) =>
        (chip.Icon, chip.Value, chip.link.link) = (line.Icon, line.Lit, line.Link);
}
