using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Settles a finished expedition as it opens, and shows what one hero of the party has brought home.</summary>
public sealed partial class ExpeditionCompleteWindow : InitializeableComponent, IBarScreen
{
    public const string EXPEDITION_COMPLETE_TITLE = "Expedition Complete";
    public const string EXPEDITION_FAILED_TITLE = "Expedition Failed";
    public const string EXPEDITION_DUNGEON_VICTORY_TITLE = "Location Cleared!";
    public const string EXPEDITION_DUNGEON_ENTRANCE_VICTORY_TITLE = "Entrance Cleared!";
    public const string EXPEDITION_DUNGEON_FAILED_TITLE = "Bitter Defeat";
    public const string NONDUNGEON_CLOSE_BUTTON_CAPTION = "Done";
    public const string DUNGEON_CLOSE_BUTTON_CAPTION = "Continue...";
    public const string DUNGEONENTRANCE_CLOSE_BUTTON_CAPTION = "Return to Town";

    // In seconds.
    private const float DONE_BUTTON_DELAY = .75f;
    private const float BOOST_OFFER_DELAY = .45f;
    private const float LEVEL_SOUND_DELAY = .3f;
    private const float REFUSAL_TIME = 2;

    public static Action<HeroData, ExpeditionData>? ShowCompletedExpeditionForHeroWindow;

    /// <summary>Raised after a level was claimed elsewhere in the window.</summary>
    public static Action? RequestRefresh;

    // In seconds.
    public float delayBeforeClosing = .5f;
    public float xpAnimationDelay = .2f;
    public float xpAnimationTime = .5f;

    public bool allowLevelUp = true;
    public SoundClip? levelupClip = SoundLibrary.Find("levelUpAvailable");

    private ExpeditionResult? result;
    private HeroData currentHero = null!;
    private double timeWindowEnabled;

    public bool canClose => result is not null && Clock.RealTime > timeWindowEnabled + delayBeforeClosing;

    BarOffer IBarScreen.Offer => new(QuickClose);

    private bool isDungeonMode => result is { Expedition.isDungeon: true };
    private bool canGoOn => isDungeonMode && result!.IsVictory;
    private bool leveledUp => currentHero is { hasLevelledUp: true, currentHealth: > 0 };

    private bool IsBoostOnOffer => !TutorialManager.tutorialIsInProgress && boostXPButton.CheckOffer();

    public override void Init()
    {
        BuildTree();
        combatLogViewer.Init();
        ShowCompletedExpeditionForHeroWindow += Show;
        GameManager.OnLeavingGame += () => result = null;
        GameManager.OnGameStateChange += PrepareForBadNews;
    }

    public void Show(HeroData hero, ExpeditionData targetExpedition)
    {
        var (experienceBefore, hadLevelToClaim) = (hero.experience, hero.hasLevelledUp);
        var paid = ExpeditionResult.Settle(targetExpedition, () => combatLogViewer.Setup(targetExpedition, hero));
        if (paid is null)
        {
            Refuse(targetExpedition);
            return;
        }

        (result, currentHero) = (paid, hero);
        GameManager.instance.PushGameStateToStack(GameState.ExpeditionComplete);
        ShowOutcome(paid);
        heroCard.Show(hero, paid);
        heroCard.CountExperience(experienceBefore, xpAnimationTime, xpAnimationDelay, ShowAnimationComplete);
        rewards.Unpack(paid);
        if (leveledUp)
            CallLater(hadLevelToClaim ? DoLeveledUpBeforeSound : DoLevelUpNowSound, LEVEL_SOUND_DELAY);
        if (paid.IsVictory)
            WorldMap.NotifyLocationCompleted?.Invoke(paid.Location, targetExpedition);
    }

    public void ShowLevelUp()
    {
        if (!leveledUp)
            return;
        if (isDungeonMode)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.EQUIP_WHILE_HERO_IS_QUESTING, REFUSAL_TIME);
        }
        else if (allowLevelUp)
        {
            HeroLevelupDetails.DisplayLevelupDetails?.Invoke(currentHero);
            RefreshLevelUp();
        }
    }

    public void RefreshLevelUp()
    {
        heroCard.Refresh();
        CombatSummaryHeroDetails.RequestRefresh?.Invoke(currentHero);
    }

    protected override void HandleEnabled()
    {
        timeWindowEnabled = Clock.RealTime;
        RequestRefresh += RefreshLevelUp;
        CallLater(ShowDoneButton, DONE_BUTTON_DELAY);
    }

    protected override void HandleDisabled()
    {
        CancelCalls();
        RequestRefresh -= RefreshLevelUp;
    }

    private static void Refuse(ExpeditionData expedition)
    {
        if (ExpeditionResult.IsReady(expedition))
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1);
        else
            SoundManager.instance.DoInvalidActionBeep();
    }

    private void ShowAnimationComplete()
    {
        rewards.ShowGold();
        ShowOtherWay();
        CallLater(ShowBoostButton, BOOST_OFFER_DELAY);
    }

    private void DoLevelUpNowSound() => SoundManager.instance.PlaySoundEffect(levelupClip, Chance.Range(.95f, 1.05f));

    private void DoLeveledUpBeforeSound()
    {
        if (!PlayerOptions.MuteReminders.Value)
            SoundManager.instance.DoHeroLevelUp();
    }
}
