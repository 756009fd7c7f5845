namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    public delegate void GameTick();
    public delegate void BackKeyListener();

    /// <summary>Every frame, with or without a live game.</summary>
    public static GameTick? OnGameTick;

    /// <summary>Once per second of play.</summary>
    public static GameTick? OnBoostTick;

    /// <summary>
    /// Only for a press that is meant for the screen or the inspector. See <see cref="backKeyTarget"/>.
    /// </summary>
    public static BackKeyListener? OnBackKeyDown;

    /// <summary>Seconds not yet counted; at most one is counted in a frame.</summary>
    public float boostTick;

    /// <summary>The real time after which the next scan of the timed perks may start.</summary>
    public double lastPerkCheckSeconds;
    public bool isCheckingPerks;

    /// <summary>Set for the whole frame of a press, so that one press does one thing; otherwise none.</summary>
    public static BackKeyTarget backKeyTarget { get; private set; }

    /// <summary>The first work of every frame.</summary>
    public void StepFrame()
    {
        var isBackKeyDown = Input.WentDown(Key.Escape) && !LatePresses.instance.IsActive;
        var overlay = isBackKeyDown ? Overlays.Topmost : null;
        backKeyTarget = !isBackKeyDown ? BackKeyTarget.None
            : overlay?.Target ?? (TutorialManager.tutorialIsInProgress ? BackKeyTarget.Lesson : BackKeyTarget.Screen);
        FollowClock();
        boostTick += Clock.FrameTime;
        if (boostTick >= 1)
        {
            boostTick -= 1;
            if (PlayerData.instance is { } game)
                CountSecond(game);
        }
        CraftingClock.Tick();
        OnGameTick?.Invoke();
        if (isBackKeyDown)
            HandleBackKey(overlay);
    }

    /// <summary>Ends the real-time effects that are due and sleeps until the next is, or a new one comes.</summary>
    public void CheckActiveEffectsTick()
    {
        RealtimeEffectManager.CheckTimeDurationEffects();
        ScheduleEffectCheck();
    }

    private void ScheduleEffectCheck()
    {
        CancelCall(nameof(CheckActiveEffectsTick));
        if (RealtimeEffectManager.IsTrackingAny)
            CallLater(CheckActiveEffectsTick, RealtimeEffectManager.SecondsUntilFirstEffectExpires);
    }

    private void CountSecond(PlayerData game)
    {
        game.DecrementBoosts(1);
        OnBoostTick?.Invoke();
        if (lastPerkCheckSeconds < Clock.RealTime && !isCheckingPerks && gameState == GameState.MainMenu)
            StartRoutine(CheckPerks());
    }

    private void HandleBackKey(IOverlay? overlay)
    {
        // The inspector listens to OnBackKeyDown, as the screens do.
        if (overlay is not null && backKeyTarget != BackKeyTarget.Inspector)
        {
            NavigationPanel.CloseOverlay(overlay);
        }
        else if (backKeyTarget == BackKeyTarget.Lesson)
        {
            TutorialManager.instance.tutorialPlayer.HandleBackKey();
        }
        else
        {
            var wasInMenu = backKeyTarget == BackKeyTarget.Screen && gameState == GameState.MainMenu;
            OnBackKeyDown?.Invoke();
            if (wasInMenu)
                ConfirmQuit();
        }
    }

    private static void ConfirmQuit()
    {
        SoundManager.instance.DoButtonClick();
        var cancel = DialogButtonSpecification.Cancel(isForward: true);
        var quit = new DialogButtonSpecification { caption = "Quit!", buttonCallback = Quit };
        DialogBox.RequestShowDialog?.Invoke(
            "Confirm Quit", "Are you sure?", DialogBox.KILL_SPRITE, cancel, quit, null,
            SoundManager.instance.DoButtonClick);

        // The host then ends the game, which saves it. A second save of the same game would only replace the backup.
        static void Quit()
        {
            DialogBox.RequestCloseDialog?.Invoke();
            Device.Current.RequestQuit();
        }
    }
}
