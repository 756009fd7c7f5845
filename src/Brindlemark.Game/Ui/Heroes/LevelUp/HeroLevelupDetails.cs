namespace Brindlemark.Game.Ui.Heroes;

/// <summary>Claims one level for a hero and shows what it brought. Whether a level is due, the caller checks.</summary>
public sealed partial class HeroLevelupDetails : InitializeableComponent, IOverlay
{
    // In seconds.
    private const float BANNER_DELAY = .2f;
    private const float VOICE_DELAY = .5f;

    public static Action<HeroData>? DisplayLevelupDetails;

    public static bool isShowing { get; private set; }

    public HeroData? currentHero { get; private set; }

    public BackKeyTarget Target => BackKeyTarget.LevelUp;

    public bool IsOpen => isShowing;

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        DisplayLevelupDetails = OnShowHeroDetails;
    }

    /// <summary>A second level claimed while the window shows is listed below the first.</summary>
    public void OnShowHeroDetails(HeroData? hero)
    {
        if (hero is null)
        {
            Log.Error("The HERO DATA is not set!!!");
            return;
        }

        currentHero = hero;
        var gain = LevelGain.Claim(hero);
        (imageHero.Portrait, textHeroName.Text) = (hero.sprite, Markup.Literal(hero.heroName));
        (textHeroClass.Text, textLevel.Text) = (hero.learnerTemplateName, $"Level {hero.level}");
        gain.Attributes.ForEach(AddImprovedAttribute);
        gain.NewActions.ForEach(AddLearnedAction);

        IsActive = true;
        sparks.Burst(24);
        SoundManager.instance.DoLevelUp();
        CallLater(ShowCelebrator, BANNER_DELAY);
        CallLater(SayDelayedLevelUp, VOICE_DELAY);
    }

    public void Close() => IsActive = false;

    protected override void HandleEnabled()
    {
        isShowing = true;
        GameManager.OnGameStateChange += ChangeGameState;
    }

    protected override void HandleDisabled()
    {
        isShowing = false;
        GameManager.OnGameStateChange -= ChangeGameState;

        // The level counts for the achievements however quickly the window is closed.
        if (IsCallPending(nameof(ShowCelebrator)))
            ReportLevel();
        CancelCalls();
        ClearContents();
    }

    private void ChangeGameState(GameState previous, GameState current) => Close();

    private void ShowCelebrator()
    {
        CrafterLevelupCelebrator.RequestCelebrator?.Invoke(currentHero!.heroClassUID, currentHero.level, false, 0);
        ReportLevel();
    }

    private void ReportLevel()
    {
        currentHero!.Refresh();
        AchievementManager.CheckAchievements?.Invoke(AchievementEvent.HeroLevelUp, currentHero.heroClassUID);
    }

    private static void SayDelayedLevelUp() => SoundManager.instance.PlaySoundBite("LevelUp");
}
