/*
 * Switches between the four pages of a hero and fills the one turned to. DisplayHero stores the
 * hero and draws the active tab, and a click on a tab goes straight to DisplayPage, so a hero must
 * be set before a page is drawn. Summary, attributes and history read the hero's shown data, while
 * the skill tree, the learning of skills and the effects list use the stored hero itself. The
 * overrides at the end give the base class what it needs to draw the tree and to learn from it.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The four tabs of a hero's page. A page is filled when it is turned to, and only then.</summary>
public sealed class HeroDetailsTabPanel : SkillTreeDisplayBase
{
    /// <summary>
    /// These values are positions: they must match the order of the tab entries in the constructor,
    /// and the first and last of them bound the clamp in OpenAt.
    /// </summary>
    public const int TABPAGE_SUMMARY = 0;
    public const int TABPAGE_ATTRIBUTES = 1;
    public const int TABPAGE_SKILLTREE = 2;
    public const int TABPAGE_HISTORY = 3;

    /// <summary>Raised with its index each time a page is drawn.</summary>
    public static Action<int>? OnTabClick;

    private readonly HeroDetailsView heroDetailsView;
    private readonly Tabs tabs;
    private readonly Badge perkMark = new() { Place = Place.Anchored(Anchor.TopRight, 4, 0, 44, 44) };
    private readonly HeroSummaryPage summary;
    private readonly HeroAttributesPage attributes = new();
    private readonly HeroHistoryPage history = new();
    private readonly HeroActiveEffectsListViewer effects = new();
    /// <summary>
    /// Null until the first DisplayHero, and read without a check by DisplayPage and the skill
    /// tree.
    /// </summary>
    private HeroData _currentHero = null!;

    public HeroDetailsTabPanel(HeroDetailsView heroDetailsView)
    {
        this.heroDetailsView = heroDetailsView;
        summary = new(CheckLeveup);
        tabs = Add(new Tabs(RoomLook.Heroes.Paint,
            new TabEntry("tabSummary", "Summary", "tied-scroll"),
            new TabEntry("tabAttributes", "Attributes", "muscle-up"),
            new TabEntry("tabSkills", "Skills", "enlightenment"),
            new TabEntry("tabHistory", "History", "laurels"))
        {
            Place = Place.Top(112, 0, 52), OnChange = DisplayPage,
        });
        tabs.Children[TABPAGE_ATTRIBUTES].Add(perkMark).IgnoresLayout = true;
        treeScenery.Add(effects).MoveToBack();
        Add(new Board
        {
            Place = Place.Fill(24, 112, 24, 0), Padding = Board.FRAME,
            Children = [summary, attributes, treeScenery, history],
        });
    }

    /// <summary>Tells the page above which tab is about to be drawn.</summary>
    public Action<int>? OnTurning { get; init; }

    public int activeTabIndex { get; private set; }

    protected override ISkillLearner Learner => _currentHero;

    /// <summary>Chooses the tab that the next hero is shown on.</summary>
    public void OpenAt(int page)
    {
        // A page out of range goes to the nearest tab: -1 becomes 0 and 9 becomes 3. Nothing is
        // drawn here; the next DisplayHero reads the index.
        activeTabIndex = Math.Clamp(page, TABPAGE_SUMMARY, TABPAGE_HISTORY);
        attributes.ScrollToTop();
    }

    public void DisplayHero(HeroData hero)
    {
        _currentHero = hero;
        perkMark.IsActive = HeroTraining.PerkPoints(hero) > 0;
        DisplayPage(activeTabIndex);
    }

    public void DisplayPage(int selectedPage)
    {
        // A learn window opened from the tree would otherwise stay up over the page turned to.
        KillExistingLearnSkillWindow();
        // Both indexes are set together, because the call may come from DisplayHero and not from a
        // click on the tabs.
        tabs.activeTabIndex = activeTabIndex = selectedPage;
        Preferences.SetInt(HeroDetailsView.LAST_TAB_INDEX, selectedPage);
        // Listeners hear of the turn before the pages are switched or filled, so they can't count
        // on the new page's content yet.
        OnTurning?.Invoke(selectedPage);
        OnTabClick?.Invoke(selectedPage);

        (summary.IsActive, attributes.IsActive) = (selectedPage == TABPAGE_SUMMARY, selectedPage == TABPAGE_ATTRIBUTES);
        (treeScenery.IsActive, history.IsActive) = (selectedPage == TABPAGE_SKILLTREE, selectedPage == TABPAGE_HISTORY);
        if (summary.IsActive)
            summary.Show(_currentHero.shown);
        else if (attributes.IsActive)
            attributes.Show(_currentHero.shown);
        else if (history.IsActive)
            history.Show(_currentHero.shown);
        else
            DisplayHeroSkillTree(showInstantly: true);
    }

    public void DisplayHeroSkillTree(bool showInstantly)
    {
        // A hero without a class is drawn from an empty definition, so the lines below need no
        // case of their own for it.
        var kind = _currentHero.heroClass ?? new HeroClassDefinition();
        DrawSkillTrees(kind.skillTrees,
            (kind.className, kind.displaySprite, heroDetailsView.ShowQuickViewForClass), showInstantly);
        effects.RefreshList(_currentHero);
    }

    public void CheckLeveup() => heroDetailsView.CheckLevelUp();

    protected override void HandleDisabled() => KillExistingLearnSkillWindow();

    protected override int LevelLearned(LearnableSkill skill) => _currentHero.LevelSkillLearned(skill.uid, true);

    protected override bool Learn(LearnableSkill skill)
    {
        // Null from HeroTraining.Learn means that the skill was learned. The whole hero view is
        // then redrawn, since a skill can change figures outside the tree.
        if (HeroTraining.Learn(_currentHero, skill) is { } refusal)
        {
            refusal.Show();
            return false;
        }

        heroDetailsView.DisplayHeroDetails();
        return true;
    }

    protected override void ShowCard(LearnableSkill skill) => QuickView.instance.ShowHeroSkill((HeroSkill)skill);

    protected override void OnSkillTreeDrawingComplete(SkillTreeDrawRequest request)
    {
        if (!request.hasErrored)
            return;

        DisplayErrorMessage.Request("Error drawing skill tree!");
        Log.Info($"Error is : {request.errorDescription}");
        DisplayHeroSkillTree(showInstantly: true);
    }
}
