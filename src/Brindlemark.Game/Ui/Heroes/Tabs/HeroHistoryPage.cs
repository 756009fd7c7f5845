/*
 * Shows the lines of HeroSheet.History as large chips in two columns, with the label as caption
 * and the rest as value.
 */
namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The last tab: a hero's tallies since the day of hiring.</summary>
public sealed class HeroHistoryPage : Column
{
    private readonly Pool<SheetChip> tallies;

    public HeroHistoryPage()
    {
        (Name, Padding, Justify) = ("History", (26, 0, 22, 0), Alignment.Centre);
        tallies = SheetChip.GridIn(this, 2, height: 186);
    }

    public void Show(HeroData hero) => tallies.Show(new HeroSheet(hero).History, (chip, line) =>
    {
        // The limit of 2 keeps any later ": " inside the value. Each line must hold one such
        // separator, or words[1] doesn't exist.
        var words = line.Text.Split(": ", 2);
        (chip.Icon, chip.Caption, chip.Value, chip.Colour) = (line.Icon, $"{words[0]}:", words[1], Tone.Text);
        (chip.Label.Style, chip.Label.Height) = (TextStyle.Figure, 76);
        chip.Picture.Width = chip.Picture.Height = 124;
    });
}
