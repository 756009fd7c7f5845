/*
 * Opens, pages and redraws the journal. Enabling the screen, clicking a tab and swiping each set
 * the tab or the letter first and then call Draw, which clears the page and runs the display
 * method for currentTab. The pager's active flag, set in Draw, also decides whether a swipe does
 * anything.
 */
namespace Brindlemark.Game.Ui.Journal;

/// <summary>The book of everything met, made and won. It changes nothing in the game.</summary>
public sealed partial class PlayerJournal : InitializeableComponent
{
    private const char FIRST_LETTER = 'A';
    private const int LETTERS = 26;

    /// <summary>
    /// Letter of the tabs that have a pager, Bestiary and Itemiary; a tab click sets it back to A.
    /// </summary>
    private char subTab = FIRST_LETTER;

    public JournalTab currentTab => (JournalTab)tabs.activeTabIndex;

    private static PlayerData Game => PlayerData.instance;

    public static void Show() => GameManager.instance.SetGameState(GameState.Journal);

    public static void Hide() => GameManager.instance.PopGameStateFromStack();

    /// <summary>After Z comes A.</summary>
    public static char MoveLetter(char letter, int direction) =>
        (char)(FIRST_LETTER + (letter - FIRST_LETTER + direction + LETTERS) % LETTERS);

    public override void Init() => BuildTree();

    public void TabHeaderClicked(JournalTab tab)
    {
        // Must come before Draw, which reads the tab back through currentTab.
        tabs.activeTabIndex = (int)tab;
        subTab = FIRST_LETTER;
        openSection = 0;
        isExpanded = true;
        Draw();
        scroll.ScrollToTop();
    }

    public void SwipeLeft() => Swipe(1);

    public void SwipeRight() => Swipe(-1);

    protected override void HandleEnabled()
    {
        SoundManager.instance.DoOpenJournal();
        TabHeaderClicked(JournalTab.Progress);
    }

    private void Swipe(int direction)
    {
        if (!pager.IsActive)
            return;
        SoundManager.instance.DoButtonClick();
        TurnLetter(direction);
    }

    private void TurnLetter(int direction)
    {
        // Wraps at both ends: Z forward gives (25 + 1 + 26) % 26 = 0, so A; A backward gives 25,
        // so Z.
        subTab = MoveLetter(subTab, direction);
        Draw();
        scroll.ScrollToTop();
    }

    private void Draw()
    {
        ClearPage();
        pager.IsActive = currentTab is JournalTab.Bestiary or JournalTab.Itemiary;
        pager.Show(subTab);
        Action display = currentTab switch
        {
            JournalTab.Quests => DisplayQuests,
            JournalTab.Bestiary => DisplayBestiary,
            JournalTab.Atlas => DisplayAtlas,
            JournalTab.Itemiary => DisplayItems,
            JournalTab.People => DisplayPeople,
            _ => DisplayProgress,
        };
        display();
    }
}
