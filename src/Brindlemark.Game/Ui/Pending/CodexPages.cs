namespace Brindlemark.Game.Ui.Pending;

/// <summary>The inspector's pages of the codex, which links and the letter strip ask for.</summary>
public static partial class CodexPages
{
    public static Action<string>? ShowGlossaryEntry;

    /// <summary>Opens the index at a letter.</summary>
    public static Action<string>? ShowGlossary;

    public static Action? PreviousGlossaryLetter;
    public static Action? NextGlossaryLetter;
}
