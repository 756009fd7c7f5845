using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Makes the white phrases of the text it is attached to open their entries in the codex.</summary>
public sealed class GlossaryLink : Behaviour
{
    private const string OPENING = "<color=white>";
    private const string CLOSING = "</color>";

    public static bool debugGlossary;

    public string wordInWhite = "";

    /// <summary>For phrases that lead to an entry of another name.</summary>
    public List<GlossaryClickableLink> links = [];

    private Label textComponent => (Label)Node;

    /// <summary>
    /// The white phrase around an index of the text, with the tags inside it; empty where there is none.
    /// </summary>
    public static string PhraseAt(string text, int charIndex)
    {
        var endIndex = text.IndexOf(CLOSING, charIndex, StringComparison.Ordinal);
        var startIndex = text.AsSpan(0, charIndex).LastIndexOf(OPENING);
        if (startIndex < 0 || endIndex < 0)
            return "";
        var phrase = text[(startIndex + OPENING.Length)..endIndex];
        return phrase.Contains(CLOSING) || phrase.Contains(OPENING) ? "" : phrase;
    }

    // On the click rather than the press, so that a page can be dragged by its text.
    protected override void HandleCreated() => Node.Pointer.OnClick += HandleClick;

    private void HandleClick(PointerEvent click)
    {
        var charIndex = UITextUtilities.FindIntersectingCharacterIndex(textComponent, click.Position);
        if (debugGlossary)
        {
            var clickedWord = UITextUtilities.FindIntersectingWord(textComponent, click.Position).Trim();
            Log.Info($"GlossaryLink(PointerDown) - Clicked on '{clickedWord}' character #{charIndex}");
        }
        wordInWhite = PhraseAt(textComponent.Text, charIndex);
        if (wordInWhite == "")
        {
            click.PassOn();
            return;
        }
        var entry = Markup.Strip(wordInWhite).Replace("\n", "").Trim();
        if (debugGlossary)
            Log.Info($"GlossaryLink(PointerDown) - Showing word in white! '{entry}'");
        QuickView.instance.ShowGlossaryEntry(links.Find(link => link.glossaryEntry == entry)?.glossaryKey ?? entry);
        SoundManager.instance?.DoButtonClick();
    }
}
