/*
 * Shows the codex in the quick view, as an index for each letter and a card for each entry.
 * ShowGlossaryEntry turns a name into an action through PageOf, CardOf and LinkOf, then runs it,
 * or plays a sound if nothing was found. Index pages go through ShowIndex, which lets them share
 * one place in quickViewDepth, and the current letter is kept so that the codex reopens where it
 * was left.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    private const string CODEX_TITLE = "Brindlemark Codex";
    /// <summary>
    /// Ends a chain of entries that refer to each other. Eight referrals are followed, and a ninth
    /// gives null, where a circle would otherwise recurse without end.
    /// </summary>
    private const int MOST_REFERRALS = 8;
    private const int LETTERS = 26;

    public string currentGlossaryLetter { get; private set; } = "A";

    /// <summary>Opens the codex at the letter at which it was left.</summary>
    public void ShowGlossary() => GlossaryIndexTabClicked();

    public void ShowGlossary(string letter)
    {
        currentGlossaryLetter = letter;
        ShowIndex(GLOSSARY_INDEX, ListEntries);
    }

    public void GlossaryIndexTabClicked() => ShowGlossary(currentGlossaryLetter);

    public void NextGlossaryLetter() => TurnLetters(1);

    /// <summary>
    /// Going back one letter is done as 25 steps forward, because % keeps the sign of a negative
    /// number in C# and -1 would fall before 'A'.
    /// </summary>
    public void PreviousGlossaryLetter() => TurnLetters(LETTERS - 1);

    /// <summary>The card that a term in a text leads to: that of the thing it names, or the entry's own.</summary>
    public void ShowGlossaryEntry(string entryName) =>
        (PageOf(entryName, MOST_REFERRALS) ?? SoundManager.instance.DoCantDoThatSound)();

    private Action? PageOf(string entryName, int referralsLeft) => entryName switch
    {
        GLOSSARY_INDEX => ShowGlossary,
        TUTORIAL_INDEX => ShowTutorialList,
        _ => CardOf(Glossary.GetGlossaryEntry(entryName), referralsLeft),
    };

    /// <summary>
    /// The order decides: a linked thing comes before a referral, and a referral before the entry's
    /// own text.
    /// </summary>
    private Action? CardOf(GlossaryEntry? entry, int referralsLeft) =>
        entry is null || referralsLeft < 0 ? null
        : LinkOf(entry) is { } showLinked ? showLinked
        : entry.referredGlossaryEntryName is not "" and var other
            ? PageOf(other, referralsLeft - 1)
        : () => Open(QuickViewFocusType.GlossaryEntry, entry.entryName, () => DescribeEntry(entry));

    /// <summary>
    /// The first field that is set wins, so an entry with both an action and a skill opens the
    /// action.
    /// </summary>
    private Action? LinkOf(GlossaryEntry entry) => entry switch
    {
        { actionToShow: { } action } => () => Show(action),
        { classToShow: { } heroClass } => () => Show(heroClass),
        { skillToShow: { } skill } => () => Show(skill),
        { crafterClassToShow: { } profession } => () => Show(profession),
        { locationToShow: { } location } => () => Show(location),
        { templateToShow: { } template } => () => Show(template.BaseItem),
        { mobToShow: { } monster } => () => Show(monster),
        _ => null,
    };

    private void DescribeEntry(GlossaryEntry entry)
    {
        SetHeader(entry.displaySprite, entry.title, entry.subtitle);
        SetBody(entry.displayText);
    }

    /// <summary>All pages of both indexes share one place on the way back.</summary>
    private void ShowIndex(string name, Action fill)
    {
        // Only an index on top of the stack is replaced, so leafing from A to F leaves one step on
        // the way back. An empty stack doesn't match the pattern either, and opens a new card.
        if (quickViewDepth is not [.., { focusString: GLOSSARY_INDEX or TUTORIAL_INDEX }])
        {
            Open(QuickViewFocusType.GlossaryEntry, name, fill);
            return;
        }
        quickViewDepth[^1] = new(QuickViewFocusType.GlossaryEntry, name, fill);
        FillTopCard();
    }

    private void TurnLetters(int steps)
    {
        // The letter must be a capital from A to Z. From Z one step on, (25 + 1) % 26 is 0 and
        // gives A; from A back, (0 + 25) % 26 is 25 and gives Z.
        ShowGlossary($"{(char)('A' + (currentGlossaryLetter[0] - 'A' + steps) % LETTERS)}");
        SoundManager.instance.DoButtonClick();
    }

    private void ListEntries()
    {
        var letter = currentGlossaryLetter;
        var entries = Glossary.instance.ListedUnder(letter);
        SetHeader(GUITheme.instance.displaySpriteHelp, CODEX_TITLE, "A collection of useful information");
        SetBody(entries.Count > 0
            ? $"<b>Codex Entries for '{letter}' ({entries.Count}):</b>"
            : $"<b>No Entries Found for '{letter}'</b>");
        codexControls.ShowLetter(letter, hasTabs: isDeveloperMode);
        foreach (var entry in entries)
            AddLink(entry.displaySprite, entry.title, entry.subtitle, () => ShowGlossaryEntry(entry.entryName));
    }
}
