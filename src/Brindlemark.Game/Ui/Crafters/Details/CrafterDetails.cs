using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The screen of one hired crafter: who they are, what they have learned and what they can make.</summary>
public sealed partial class CrafterDetails : SkillTreeDisplayBase, IBarScreen
{
    private const int SUMMARY_PAGE = 0;
    private const int SKILLS_PAGE = 1;
    private const int ITEMS_PAGE = 2;

    public static CrafterDetails instance = null!;
    public static Action<CrafterData>? RequestShowCrafter;

    private int currentPage;
    private bool isStale;

    public CrafterData? currentCrafter { get; private set; }

    BarOffer IBarScreen.Offer => new(HandleBack, SelectItemToConsume, NavigationPanel.FORWARDCAPTION_Consume);

    // Always set while the page shows, and only then can anything on it be pressed.
    private CrafterData crafter => currentCrafter!;

    public override void Init()
    {
        instance = this;
        BuildTree();
        RequestShowCrafter += ShowCrafter;
        Crafter.RefreshCrafterById += crafterId => isStale |= crafterId == currentCrafter?.crafterId;
    }

    public void ShowCrafter(CrafterData crafterData)
    {
        (currentCrafter, currentPage) = (crafterData, SUMMARY_PAGE);
        tabCrafterStatsObject.ScrollToTop();
        if (IsShown)
            DisplayCrafterDetails();
        GameManager.instance.PushGameStateToStack(GameState.CrafterDetails);
    }

    // Also on the way back from every list and window that this screen opens, so whatever they changed is shown.
    protected override void HandleEnabled() => DisplayCrafterDetails();

    /// <summary>Catches up with what the crafter has gained or lost meanwhile; the other pages show none of it.</summary>
    protected override void HandleFrame()
    {
        if (!isStale)
            return;
        DisplayHeader();
        if (currentPage == SUMMARY_PAGE)
            DisplayCrafterStats();
    }

    protected override void HandleDisabled() => KillExistingLearnSkillWindow();

    public void CloseWindow()
    {
        crafterRenameField.EndEdit();
        Crafter.RefreshCrafter?.Invoke(crafter);
        GameManager.instance.PopGameStateFromStack();
    }

    /// <summary>Claims one earned level; with none to claim, shows the profession's card.</summary>
    public void CrafterPortraitClicked()
    {
        if (!crafter.hasLevelledUp)
        {
            ShowQuickViewForClass();
        }
        else if (crafter.LevelRefusal is { } refusal)
        {
            refusal.Show();
        }
        else
        {
            crafter.DoLevelUp();
            DisplayCrafterDetails();
        }
    }

    public void ShowQuickViewForClass() => QuickView.instance.Show(crafter.crafterTemplate);

    public void ApplyNewCrafterName(string typed)
    {
        var name = typed.Trim();
        if (name == "")
            DisplayErrorMessage.Request(DisplayErrorMessage.RECRUITHERO_SHORT_NAME);
        else if (name != crafter.crafterName && PlayerData.instance.crafters.Exists(other => other.crafterName == name))
            DisplayErrorMessage.Request("Crafter with that name already exists!");
        else
            crafter.crafterName = name;
        DisplayHeader();
    }

    public void DisplayCrafterDetails()
    {
        DisplayHeader();
        DisplayPage(currentPage);
    }

    /// <summary>A page is filled when it is turned to, and only then.</summary>
    public void DisplayPage(int page)
    {
        KillExistingLearnSkillWindow();
        genericTabPanel.activeTabIndex = currentPage = page;
        tabCrafterStatsObject.IsActive = page == SUMMARY_PAGE;
        treeScenery.IsActive = page == SKILLS_PAGE;
        tabKnownItems.IsActive = page == ITEMS_PAGE;
        if (page == SUMMARY_PAGE)
            DisplayCrafterStats();
        else if (page == SKILLS_PAGE)
            DrawCraftersSkillTree();
        else
            DisplayCrafterItems();
    }

    private void HandleBack()
    {
        if (!CloseNoteOnBackKey())
            CloseWindow();
    }

    private void DisplayHeader()
    {
        isStale = false;
        var profession = crafter.crafterTemplate;
        (room.Sign.Title, room.Sign.Icon) = (Markup.Literal(crafter.crafterName), profession.displaySprite);
        if (!crafterRenameField.IsEditing)
            crafterRenameField.Text = crafter.crafterName;
        (imagePortrait.Portrait, imagePortrait.Level) = (crafter.sprite, $"{crafter.lastLevel}");
        imagePortrait.HasLevelUp = crafter.hasLevelledUp;
        textCrafterClass.Text = profession.crafterName;
        textRank.Text = $"Guild Rank: <color=white>{crafter.crafterRank}</color>";
        textLevel.Text = $"Level: <color=white>{crafter.lastLevel}</color>";
        imageXPBarFiller.Share = crafter.xpFiller;
        imageXPBarFiller.Caption = crafter.isMaxLevel
            ? "Max Level"
            : $"{crafter.experienceGainedThisLevel:N0}/{crafter.neededExperienceGainNextLevel:N0} XP";
        textLPAvailable.Text = $"{crafter.learningPointsAvailable}";
        textLPAvailable.Colour = crafter.learningPointsAvailable > 0 ? Tone.BrassLight : Tone.TextSoft;
    }
}
