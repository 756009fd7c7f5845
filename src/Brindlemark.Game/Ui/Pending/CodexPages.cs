namespace Brindlemark.Game.Ui.Pending;

/// <summary>What links and the letter strip ask of the codex. The inspector shows entries; there is no index.</summary>
public static partial class CodexPages
{
    /// <summary>Opens the index at a letter.</summary>
    public static Action<string>? ShowGlossary;

    public static Action? PreviousGlossaryLetter;
    public static Action? NextGlossaryLetter;
}
