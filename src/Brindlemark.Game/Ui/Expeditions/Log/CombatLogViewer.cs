namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>A board that tells an expedition page by page: first how each hero fared, then the fight.</summary>
public sealed partial class CombatLogViewer : Board
{
    public const string HERO_SUMMARY = "Hero Summary";

    private const int PARTY_PLACES = 6;

    public readonly List<CombatSummaryHeroDetails> heroSummaryDetails = [];

    public void Init() => BuildTree();

    public void Setup(ExpeditionData quest, HeroData focusHero)
    {
        textRoundDetails.Text = HERO_SUMMARY;
        transformContent.IsActive = true;
        buttonPrevRound.IsActive = buttonNextRound.IsActive = false;
    }

    public void PreviousRound() => scrollView.ScrollToTop();

    public void NextRound() => scrollView.ScrollToTop();
}
