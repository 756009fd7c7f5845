namespace Brindlemark.Game.Ui.Journal;

public sealed partial class PlayerJournal
{
    private const string MONSTER = "goblin-head #C3CBD0";

    private Tabs tabs = null!;
    private LetterPager pager = null!;
    private ThemedScrollView scroll = null!;
    private Pool<Heading> headings = null!;
    private Pool<JournalSubHeader> folds = null!;
    private Pool<JournalCompletionLine> completionLines = null!;
    private Pool<JournalLineItem> entryLines = null!;
    private Pool<ThemedText> remarks = null!;
    private Pool<EmptyNote> notes = null!;

    private static T Append<T>(Pool<T> pool) where T : Node
    {
        var row = pool.Take();
        row.MoveToFront();
        return row;
    }

    private void BuildTree()
    {
        var page = new Column { Name = "JournalPage", Gap = 16 };
        pager = new LetterPager(TurnLetter);
        scroll = new ThemedScrollView { Grow = 1, Padding = (16, 16, 20, 24), Children = [page] };
        tabs = new Tabs(
            RoomLook.Journal.Paint,
            new("tabProgress", "Progress", "laurels Leaf"), new("tabQuests", "Quests", "scroll-quill"),
            new("tabBestiary", "Bestiary", MONSTER), new("tabAtlas", "Atlas", "treasure-map"),
            new("tabItemiary", "Itemiary", "round-potion"), new("tabPeople", "People", "dwarf-face"))
        {
            Place = Place.Top(112, Room.CONTENT_TOP, 52), OnChange = index => TabHeaderClicked((JournalTab)index),
        };
        Add(new Room(RoomLook.Journal)
        {
            TitleKey = "Menu_Journal",
            Children =
            [
                tabs,
                new Board
                {
                    Place = Place.Fill(24, Room.CONTENT_TOP + 112, 24, Painter.HEIGHT - Room.CONTENT_BOTTOM),
                    Padding = Board.FRAME,
                    Behaviours = [new SideSwipeDetector { OnSwipeLeft = SwipeLeft, OnSwipeRight = SwipeRight }],
                    Children = [new Column { Children = [pager, scroll] }],
                },
            ],
        });

        headings = new(page, () => new Heading());
        folds = new(page, () => new JournalSubHeader());
        completionLines = new(page, () => new JournalCompletionLine());
        entryLines = new(page, () => new JournalLineItem());
        notes = new(page, () => new EmptyNote { Name = "JournalEmpty", Grow = 1, Justify = Alignment.Centre });
        remarks = new(page, () => new ThemedText
        {
            Name = "JournalEmpty", Style = TextStyle.Aside, Colour = Tone.TextSoft, Wraps = true, Padding = (40, 36),
            Align = Alignment.Centre,
        });
    }

    private void ClearPage()
    {
        headings.HideAll();
        folds.HideAll();
        completionLines.HideAll();
        entryLines.HideAll();
        remarks.HideAll();
        notes.HideAll();
    }

    private void AddHeading(string title) => Append(headings).Text = title;

    private void AddNote(string icon, string title, string why) => Append(notes).Show(Sprites.Parse(icon), title, why);

    private void AddFold(string title, bool highlight, bool isOpen, Action toggle) =>
        Append(folds).Setup(title, highlight, isOpen, toggle + Draw);

    private void AddEntries(IEnumerable<JournalEntry> entries, string whyNone)
    {
        if (!AddAny(entries))
            Append(remarks).Text = whyNone;
    }

    private void AddIndex(IEnumerable<JournalEntry> entries, string icon, string whyNone)
    {
        if (!AddAny(entries))
            AddNote(icon, "A blank page", whyNone);
    }

    private bool AddAny(IEnumerable<JournalEntry> entries)
    {
        var count = 0;
        foreach (var entry in entries)
            Append(entryLines).Setup(count++, entry);
        return count > 0;
    }
}
