namespace Brindlemark.Game.Ui.Pending;

/// <summary>What the pager and the letter strip ask of the codex, which has no index yet.</summary>
public static partial class CodexPages
{
    /// <summary>Opens the index at a letter.</summary>
    public static Action<string>? ShowGlossary;

    public static Action? PreviousGlossaryLetter;
    public static Action? NextGlossaryLetter;
}
