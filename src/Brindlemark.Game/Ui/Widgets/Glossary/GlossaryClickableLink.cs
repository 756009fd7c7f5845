namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A phrase of a lesson's text that leads to an entry of the codex.</summary>
public sealed class GlossaryClickableLink
{
    /// <summary>The phrase, as the note has it.</summary>
    public string glossaryEntry = "";

    /// <summary>The entry that it leads to; without one, that of the same name.</summary>
    public string glossaryReference = "";

    /// <summary>Has no effect.</summary>
    public int minCharacter;

    /// <summary>Has no effect.</summary>
    public int maxCharacter;

    public string glossaryKey => glossaryReference != "" ? glossaryReference : glossaryEntry;

    public GlossaryClickableLink Clone() => (GlossaryClickableLink)MemberwiseClone();
}
