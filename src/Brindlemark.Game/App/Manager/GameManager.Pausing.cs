using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    private const float AUTOSAVE_SECONDS = 60;

    /// <summary>
    /// Raised before another game takes the live one's place, so that coins still flying are paid to the right one.
    /// </summary>
    public static Action? OnLeavingGame;

    private bool isPaused;
    private bool leavesUnsaved;
    private double lastFrameTime;   // by the game clock

    /// <summary>The loop is about to stop: saves, because the program may never come back.</summary>
    public void Pause()
    {
        if (isPaused || currentPlayer is null)
            return;
        isPaused = true;
        DoApplicationPausing();
        // Stamped here as well, since the save may be left out or refused.
        currentPlayer.lastStopEpochTime = BrindlemarkUtils.currentTimeInSeconds;
        if (GenericCloudSaveSystem.showingGamesList || AdManager.showingInterstitial)
            return;
        Persistence.SavePlayerData(currentPlayer, true, currentPlayer.saveGameSlot, false);
        NotificationsManager.instance?.SetupApplicationQuitNotification();
    }

    /// <summary>The loop runs again: every clock of the game takes the time away in one step.</summary>
    public void Resume()
    {
        // Any save stamps the stop time, but only the one of a pause marks time that was not played.
        if (isPaused && currentPlayer.lastStopEpochTime != -1)
            AddTimeAway(BrindlemarkUtils.currentTimeInSeconds - currentPlayer.lastStopEpochTime);
        isPaused = false;
        NotificationsManager.instance?.ResumingGame();
    }

    /// <summary>
    /// Takes in time during which the program stood still without a pause, as when the machine sleeps. Otherwise the
    /// boosts would lose it at a second for each frame from now on, those begun later too.
    /// </summary>
    public void CatchUp(double seconds)
    {
        if (!hasStarted)
            return;
        foreach (var unit in currentPlayer.heroes.Concat<IPerkLearner>(currentPlayer.crafters))
        {
            if (unit.lastIdleTimeCommenced > 0)
                unit.lastIdleTimeCommenced += (int)seconds; // nobody was idle while the machine slept
        }
        DoApplicationPausing();
        AddTimeAway((int)seconds);
    }

    /// <param name="asksPlayer">
    /// When the game cannot be saved, withdraws the quit and asks what to do, unless the player has answered already.
    /// </param>
    /// <returns>Why the game could not be saved, or nothing.</returns>
    public string? Quit(bool asksPlayer = false)
    {
        if (currentPlayer is null)
            return null;
        // Closed while minimised: the save stamps a new stop time, which would swallow the time away so far.
        if (isPaused)
            Resume();
        DoApplicationPausing();
        if (Persistence.TrySaveForQuitting(currentPlayer))
            return null;
        if (!asksPlayer || leavesUnsaved)
            return Persistence.LeaveUnsaved(currentPlayer);
        DoApplicationStartup();
        Device.Current.WithdrawQuit();
        AskToLeaveUnsaved();
        return DisplayErrorMessage.FILEOPERATION_ERRORWRITING;
    }

    public void DoApplicationPausing()
    {
        PlayerData.instance?.heroes.ForEach(hero => hero.OnAppPaused());
        PlayerData.instance?.crafters.ForEach(crafter => crafter.OnAppPaused());
    }

    public void DoApplicationStartup()
    {
        PlayerData.instance?.heroes.ForEach(hero => hero.OnAppStarted());
        PlayerData.instance?.crafters.ForEach(crafter => crafter.OnAppStarted());
        Crafter.cascadeCraftingRushes = tunables.cascadeCraftingRushes;
        ChooseHeroEntry.cascadeHastening = tunables.cascadeExpeditionRushes;
    }

    private void AskToLeaveUnsaved()
    {
        if (Overlays.Topmost is { Target: BackKeyTarget.Video } show)
            show.Close(); // it would hide the question, and lose its reward to it
        DialogBox.RequestCloseDialog?.Invoke(); // so that a question that was open ends as if refused
        var leave = new DialogButtonSpecification
        {
            caption = "Leave", buttonColor = DialogBox.BUTTON_COLOR_RED, buttonCallback = () => Answer(leaves: true),
        };
        var retry = new DialogButtonSpecification
        {
            caption = "Try Again", isForwardNavigation = true, buttonCallback = () => Answer(leaves: false),
        };
        DialogBox.RequestShowDialog?.Invoke(
            "Not Saved",
            "Your game could not be saved. Is the disk full? Make room and try again. If you leave, everything since the "
            + "last save is lost.",
            DialogBox.KILL_SPRITE, leave, retry);

        void Answer(bool leaves)
        {
            leavesUnsaved = leaves;
            DialogBox.RequestCloseDialog?.Invoke();
            Device.Current.RequestQuit();
        }
    }

    private void AddTimeAway(int seconds)
    {
        currentPlayer.AddInactiveSecondsToAllTimers(seconds);
        lastFrameTime = BrindlemarkUtils.currentTime;
        RefreshDisplay();
        CheckActiveEffectsTick();
        DoApplicationStartup();
        AnnouncePlayerData();
    }

    /// <summary>When the clock was set back, work under way follows it, or it would stand still for as long.</summary>
    private void FollowClock()
    {
        var now = BrindlemarkUtils.currentTime;
        if (now < lastFrameTime)
            PlayerData.instance?.FollowClock(now - lastFrameTime);
        lastFrameTime = now;
    }

    private void SaveWhilePlaying() => Persistence.SaveInBackgroundIfChanged(currentPlayer);
}
