namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A phrase of a lesson's text that leads to an entry of the codex.</summary>
public sealed class GlossaryClickableLink
{
    public string glossaryEntry = "";       // the phrase, exactly as it stands in the text
    public string glossaryReference = "";   // the entry, where that is not the phrase
    public int minCharacter;
    public int maxCharacter;

    public string glossaryKey => glossaryReference != "" ? glossaryReference : glossaryEntry;

    public GlossaryClickableLink Clone() => (GlossaryClickableLink)MemberwiseClone();
}
