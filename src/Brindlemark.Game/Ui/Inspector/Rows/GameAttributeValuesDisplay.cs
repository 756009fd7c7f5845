namespace Brindlemark.Game.Ui.Inspector;

/// <summary>Attribute values on a card, two abreast.</summary>
public sealed class GameAttributeValuesDisplay : Grid
{
    private readonly Pool<IconStatsDisplay> displayEntries;

    public GameAttributeValuesDisplay()
    {
        (Columns, CellSize, Gap) = (2, new(594, 104), new(16, 14));
        displayEntries = new(this, () => new IconStatsDisplay());
    }

    /// <param name="lines">Each of the form "label: value".</param>
    public void Show(IEnumerable<string> lines) => displayEntries.Show(lines, (chip, line) => chip.Show(line));
}
