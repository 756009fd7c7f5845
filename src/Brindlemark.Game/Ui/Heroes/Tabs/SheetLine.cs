namespace Brindlemark.Game.Ui.Heroes;

/// <summary>One figure of a hero as it is read: "Label: value".</summary>
/// <param name="Link">The entry of the codex that explains it.</param>
/// <param name="Basis">What the class gives of it, at the start and with each level.</param>
public sealed record SheetLine(string Text, string Link = "", string Basis = "")
{
    public Sprite? Icon { get; init; } = AttributeIcons.Of(Text.Split(':')[0]);

    /// <summary>With the value brighter than its label.</summary>
    public string Lit => Text.TrimEnd().Split(": ", 2) is [var label, var value]
        ? $"{label}: <b><color=white>{value}</color></b>"
        : Text;
}
