/*
 * Hands out the rows of a card from pools and offers short helpers that fill them.
 * CheckNoFocusDoubles calls ClearLineItems before a card is filled, and the card then takes its
 * rows one by one through Append, which fixes their order. A row taken again may still hold what
 * its last card wrote, so it must be set up anew. The header and the description are not pooled;
 * SetHeader renews both.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    private Pool<QuickViewLineItem> quickViewLineItemPool = null!;
    private Pool<ThemedText> quickViewLineItemTextPool = null!;
    private Pool<Heading> headingPool = null!;
    private Pool<QuickViewTriplet> quickViewTripletPool = null!;
    private Pool<QuickViewTripleButton> quickViewTripleButtonPool = null!;
    private Pool<GameAttributeValuesDisplay> gameAttributeValueDisplayPool = null!;

    /// <summary>Hides every row; the next card takes them again.</summary>
    public void ClearLineItems()
    {
        // The codex controls are a single node outside the pools, so they are hidden on their own;
        // a codex card shows them again.
        codexControls.IsActive = false;
        quickViewLineItemPool.HideAll();
        quickViewLineItemTextPool.HideAll();
        headingPool.HideAll();
        quickViewTripletPool.HideAll();
        quickViewTripleButtonPool.HideAll();
        gameAttributeValueDisplayPool.HideAll();
    }

    public QuickViewLineItem GetLineItem() => Append(quickViewLineItemPool);

    public ThemedText GetLineItemTextDisplay(string text)
    {
        var line = Append(quickViewLineItemTextPool);
        line.Text = text;
        return line;
    }

    public QuickViewTriplet GetQuickViewTriplet(string first, string second, string third)
    {
        // Counted before the new row is taken, or the stripes would swap. With 0 triplets active
        // the new one is striped, with 1 it is plain, with 2 striped again; rows of other kinds do
        // not count.
        var isStriped = quickViewTripletPool.Active.Count() % 2 == 0;
        var triplet = Append(quickViewTripletPool);
        triplet.Setup(first, second, third, isStriped);
        return triplet;
    }

    public QuickViewTripleButton GetQuickViewTripleButton()
    {
        var row = Append(quickViewTripleButtonPool);
        // Without this, a row that last held two buttons could keep its second one under
        // AddActionButton, which sets only the first.
        row.Clear();
        return row;
    }

    public GameAttributeValuesDisplay GetAttributeValuesDisplay() => Append(gameAttributeValueDisplayPool);

    public void AddTriplet(string first, string second, string third, int sizeOverride)
    {
        GetQuickViewTriplet(Sized(first), Sized(second), Sized(third));

        string Sized(string text) => $"<size={sizeOverride}>{text}</size>";
    }

    public void AddActionButton(string caption, SKColor colour, Action action) =>
        GetQuickViewTripleButton().SetButton1(caption, colour, action);

    public void AddDoubleActionButton(
        string firstCaption, SKColor firstColour, Action firstAction,
        string secondCaption, SKColor secondColour, Action secondAction)
    {
        var row = GetQuickViewTripleButton();
        row.SetButton1(firstCaption, firstColour, firstAction);
        row.SetButton2(secondCaption, secondColour, secondAction);
    }

    private static T Append<T>(Pool<T> pool) where T : Node
    {
        var row = pool.Take();
        // A reused row still has its old place in the shared column. Moving it puts it after the
        // rows already added, so the card reads in the order of the calls.
        row.MoveToFront();
        return row;
    }

    /// <summary>
    /// Descriptions mark their line breaks with %CRLF%, which is turned into a real one here.
    /// </summary>
    private void SetBody(string text) => textDescription.Text = text.Replace("%CRLF%", "\n");

    /// <summary>Many descriptions open with the summary that the header already shows; once is enough.</summary>
    private void SetBodyAfter(string summary, string text)
    {
        // The summary is brought to exactly one full stop, so "Sharp" and "Sharp." both cut
        // "Sharp. Cuts deep." down to " Cuts deep."; FillTopCard trims the space left in front.
        // The full stop also keeps "Sharp" from matching "Sharper".
        var sentence = summary.TrimEnd('.') + ".";
        SetBody(text.StartsWith(sentence, StringComparison.Ordinal) ? text[sentence.Length..] : text);
    }

    private void SetHeader(Sprite? picture, string title, string type, string quality = "", string price = "")
    {
        header.Show(picture, title, type, quality, price);
        // Removes the text of the card before, so SetHeader must come before SetBody and before
        // anything is appended to the description.
        SetBody("");
    }

    private void AddText(string text) => GetLineItemTextDisplay(text);

    private void AddHeading(string text) => Append(headingPool).Text = text;

    /// <summary>
    /// A fact is a triplet with an empty middle, so it shares the striping of the other triplets.
    /// </summary>
    private void AddFact(string label, string value, Action? open = null) =>
        GetQuickViewTriplet(label, "", value).Link(open);

    private QuickViewLineItem AddLink(Sprite? picture, string title, string remark, Action open)
    {
        var row = GetLineItem();
        row.Setup(0, $"{title}\n{remark}", picture, _ =>
        {
            SoundManager.instance.DoButtonClick();
            open();
        });
        return row;
    }

    /// <summary>A heading and a row for each entry; nothing at all without entries.</summary>
    private void AddSection<T>(string heading, IEnumerable<T> entries, Action<T> addRow)
    {
        // The heading waits for the first entry, so the entries are walked only once and a
        // deferred query, such as the one in AddUses, need not be counted first.
        foreach (var (index, entry) in entries.Index())
        {
            if (index == 0)
                AddHeading(heading);
            addRow(entry);
        }
    }
}
