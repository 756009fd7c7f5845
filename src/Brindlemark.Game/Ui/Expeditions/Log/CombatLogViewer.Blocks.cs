namespace Brindlemark.Game.Ui.Expeditions;

// A page is cut into short texts, so that scrolling paints only those in sight.
public sealed partial class CombatLogViewer
{
    private const int FIRST_BLOCKS = 20;
    private const int BLOCK_LENGTH = 512;
    private const float LINE_GAP = 18;

    private readonly List<ThemedText> textCombatLogs = [];

    /// <summary>Joins lines into blocks, a line never being split.</summary>
    public static List<string> Pack(IEnumerable<string> lines)
    {
        List<string> blocks = [];
        foreach (var line in lines)
        {
            if (blocks is [.., var last] && last.Length + line.Length < BLOCK_LENGTH)
                blocks[^1] += "\r\n" + line;
            else
                blocks.Add(line);
        }
        return blocks;
    }

    private void DisplayLogs(List<string> lines)
    {
        ClearCombatLogs();
        foreach (var (index, text) in Pack(lines).Index())
        {
            var block = textCombatLogs.ElementAtOrDefault(index) ?? CreateNewLogEntry();
            // The log sets a note on armour right against the damage.
            (block.Text, block.IsActive) = (text.Replace("</color>[", "</color> ["), true);
        }
    }

    private void ClearCombatLogs() => textCombatLogs.ForEach(block => (block.Text, block.IsActive) = ("", false));

    private ThemedText CreateNewLogEntry()
    {
        var block = combatLogLayout.Add(new ThemedText
        {
            // Softer than the white of the monsters' names.
            Name = "LogText", Wraps = true, IsActive = false, Colour = Tone.TextSoft,
            Font = TextStyle.Body.Font with { Leading = 1.1f, ParagraphGap = LINE_GAP },
        });
        textCombatLogs.Add(block);
        return block;
    }
}
