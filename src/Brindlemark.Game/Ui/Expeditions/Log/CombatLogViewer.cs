namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>A board that tells an expedition page by page: first how each hero fared, then the fight.</summary>
public sealed partial class CombatLogViewer : Board
{
    public const string HERO_SUMMARY = "Hero Summary";
    public const string ROUND_VIEW_TITLE = "Round {0}/{1}";

    private const int PARTY_PLACES = 6;

    public readonly List<CombatSummaryHeroDetails> heroSummaryDetails = [];

    private CombatSession? sessionToDisplay;
    private List<RoundLogIndex> roundLogIndex = [];
    private List<string> localCombatLogs = [];

    /// <summary>The page that shows; writing it turns to another.</summary>
    public int currentIndex
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, Math.Max(0, LastPage));
            DisplayCurrentRound();
        }
    }

    private int LastPage => roundLogIndex.Count - 2;

    /// <summary>The pictures of the effects that a hero did not have when setting out.</summary>
    public static List<Sprite?> EffectsAddedToHero(HeroData? hero, ExpeditionData expeditionData) =>
        hero?.activeEffects
            .FindAll(effect => expeditionData.HeroEffectWasAdded(hero.uniqueUnitId, effect.gameEffectUID))
            .ConvertAll(effect => (Sprite?)effect.gameEffect?.spriteIcon) ?? [];

    public void Init()
    {
        BuildTree();
        while (textCombatLogs.Count < FIRST_BLOCKS)
            CreateNewLogEntry();
    }

    /// <summary>Takes the log as it is now, and opens it at the heroes' page with this hero on top.</summary>
    public void Setup(ExpeditionData quest, HeroData focusHero)
    {
        sessionToDisplay = quest.combatSession;
        List<HeroData> heroes = [focusHero, .. quest.heroPartyList.OfType<HeroData>().Where(hero => hero != focusHero)];
        foreach (var (place, summary) in heroSummaryDetails.Index())
        {
            if (heroes.ElementAtOrDefault(place) is { } hero)
                summary.Setup(hero, sessionToDisplay?.GetCombatantById(hero.uniqueUnitId)?.usedItems ?? [],
                    EffectsAddedToHero(hero, quest));
            else
                summary.Clear();
        }

        localCombatLogs = [.. sessionToDisplay?.combatLog ?? []];
        roundLogIndex = RoundLogIndex.PagesOf(localCombatLogs);
        if (roundLogIndex[^1].roundCount == 0)
            Log.Info("CombatLogViewer(Setup): DID NOT FIND A COMBAT ROUND HEADER!");
        currentIndex = 0;
    }

    public void PreviousRound() => Turn(buttonPrevRound, -1);

    public void NextRound() => Turn(buttonNextRound, 1);

    protected override void HandleDisabled()
    {
        if (GameManager.instance.gameStateStack.Contains(GameState.ExpeditionComplete))
            return; // another screen lies over this one, and the log is shown again after it
        ClearCombatLogs();
        heroSummaryDetails.ForEach(summary => summary.Clear());
        (sessionToDisplay, roundLogIndex, localCombatLogs) = (null, [], []);
    }

    private void Turn(Node button, int pages)
    {
        if (!button.IsActive)
        {
            SoundManager.instance.DoInvalidActionBeep();
            return;
        }
        SoundManager.instance.DoButtonClick();
        currentIndex += pages;
    }

    private void DisplayCurrentRound()
    {
        if (roundLogIndex.ElementAtOrDefault(currentIndex) is not { } page)
            return;
        textRoundDetails.Text = page.Title(sessionToDisplay?.roundCounter ?? 0);
        ShowCombatSummaryHeroDetails(page.isHeroSummary);
        DisplayLogs(page.isHeroSummary ? [] : localCombatLogs[page.logEntry..roundLogIndex[currentIndex + 1].logEntry]);
        scrollView.ScrollToTop();
        CheckButtons();
    }

    private void ShowCombatSummaryHeroDetails(bool isShown) =>
        heroSummaryDetails.ForEach(isShown ? summary => summary.Show() : summary => summary.Hide());

    private void CheckButtons() =>
        (buttonPrevRound.IsActive, buttonNextRound.IsActive) = (currentIndex > 0, currentIndex < LastPage);
}
