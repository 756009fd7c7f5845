/*
 * Switches the top of a codex card between the glossary index, with its letter and strip, and the
 * list of tutorials. It starts hidden, and ClearLineItems hides it again before each card is
 * filled, so an index card must call ShowLetter or ShowLessons every time it is written.
 */
namespace Brindlemark.Game.Ui.Inspector;

/// <summary>What stands above the rows of the codex's indexes: the two tabs, the big letter and the strip.</summary>
public sealed class CodexControls : Column
{
    private readonly Row tabs;
    private readonly GlossaryTab glossaryTabIndex;
    private readonly GlossaryTab glossaryTabTutorialList;
    private readonly GlossaryPager pager;
    private readonly GlossaryLetterSlideSelector glossarySlideSelector;

    public CodexControls(QuickView inspector)
    {
        (Gap, IsActive) = (16, false);
        glossaryTabIndex = Tab("tabCodexIndex", "Index", inspector.GlossaryIndexTabClicked);
        glossaryTabTutorialList = Tab("tabTutorialIndex", "Tutorials", inspector.GlossaryTutorialTabClicked);
        tabs = Add(new Row { Gap = 20, Children = [glossaryTabIndex, glossaryTabTutorialList] });
        pager = Add(new GlossaryPager { Padding = (300, 0) });
        // The strip is given the pager's own letter display, so both work on the same big letter.
        glossarySlideSelector = Add(new GlossaryLetterSlideSelector(pager.textLetterDisplay) { Name = "LetterStrip" });
    }

    public void ShowLetter(string letter, bool hasTabs)
    {
        // With hasTabs false the letter and strip appear without the tabs above them.
        Show(isCodex: true, hasTabs);
        pager.Display(letter);
        pager.textLetterDisplay.Colour = glossarySlideSelector.displayColor;
    }

    public void ShowLessons() => Show(isCodex: false, hasTabs: true);

    private static GlossaryTab Tab(string name, string caption, Action choose) =>
        new() { Name = name, Grow = 1, OnClick = choose, textCaption = { Text = caption } };

    private void Show(bool isCodex, bool hasTabs)
    {
        (glossaryTabIndex.isActive, glossaryTabTutorialList.isActive) = (isCodex, !isCodex);
        // Lower-case isActive marks the chosen tab; IsActive shows or hides a node. Lessons have
        // no letters, so pager and strip go together.
        pager.IsActive = glossarySlideSelector.IsActive = isCodex;
        (tabs.IsActive, IsActive) = (hasTabs, true);
    }
}
