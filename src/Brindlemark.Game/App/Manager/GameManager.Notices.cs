/*
 * Decides what the player is told at the start and when: a greeting first, then at most one
 * announcement, while lessons are held back until the greeting calls back. Most notices go out
 * through static delegates that a screen may or may not have filled, so a request without a
 * listener does nothing. What has been shown is remembered in the preferences for release notes,
 * and in a field for the upgrade notice.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    public const string PREFERENCE_LATEST_VERSION = "LatestVersion";

    private const string ANNOUNCEMENTS_HEADER = "Announcements";
    private const float WELCOME_SECONDS = 1.5f;
    /// <summary>
    /// Longer than the greeting's 1.5 seconds, with which it starts together.
    /// </summary>
    private const float ANNOUNCEMENT_DELAY = 2;
    private const float UPGRADE_NOTICE_REST = 15;

    /// <summary>When the new-version notice may show again, in seconds since the screens were built.</summary>
    public double lastNotifiedUpgrade;

    private string Build => $"{latestVersion}b{bundleVersionCode}";

    /// <summary>Greets the player; lessons wait until the greeting has gone.</summary>
    public void DoWelcomeMessage() => Message.ShowMessage?.Invoke(
        LocalizationManager.GetLocalizedString(LocalizationManager.KEY_WELCOME_MESSAGE), WELCOME_SECONDS, true,
        ReleaseTutorial);

    public void DoDelayedWelcomeMessage(float delay) => CallLater(DoWelcomeMessage, delay);

    public void RequestCheckTutorial() => TutorialManager.RequestCheckNextTutorial?.Invoke();

    /// <summary>
    /// Shows only the first entry, which is why loading inserts the warning about a locked slot at
    /// the front.
    /// </summary>
    public void AnnounceDataLoadingErrors()
    {
        if (ValidationManager.playerDataValidationErors is [var first, ..])
            SystemAnnouncement.RequestMakeAnnouncement?.Invoke(first, ANNOUNCEMENTS_HEADER);
    }

    public void AnnounceUpgradeNotes()
    {
        var history = BuildReleaseHistory.instance;
        SystemAnnouncement.RequestMakeAnnouncement?.Invoke(
            $"<b>Release Notes: {history.latestVersionBundleDetails}</b>\n\n{history.latestNotes}",
            ANNOUNCEMENTS_HEADER);
        // Stored when the notes are shown, not when they are scheduled, so a start that ends
        // sooner leaves them for the next one.
        Preferences.SetString(PREFERENCE_LATEST_VERSION, Build);
    }

    public void DestroyAnnouncer()
    {
        if (!isShowingAnnouncements)
            SystemAnnouncement.RequestDestroy?.Invoke();
    }

    public void RequestUpgrade()
    {
        if (Clock.TimeSinceScreenSetLoaded <= lastNotifiedUpgrade)
            return;
        // Holds the end of the rest, not the time of the notice: shown at 40, it stays silent up
        // to and including 55.
        lastNotifiedUpgrade = Clock.TimeSinceScreenSetLoaded + UPGRADE_NOTICE_REST;
        FloatingTextManager.RequestShowText?.Invoke(
            "A new version of Brindlemark is available.\nPlease upgrade!", null, true, true, 5);
    }

    /// <summary>A developer's aid: a toast of random length, to see how toasts wrap and stack.</summary>
    public void DoTest()
    {
        var words = Enumerable.Range(0, Chance.Range(3, 15)).Select(_ => new string('a', Chance.Range(2, 15))).ToList();
        FloatingIconText.ShowFloatingIconText(Chance.Range(0, 6), string.Join(' ', words), false, false);
    }

    /// <summary>Greets and announces; the daily reward goes first, and asks again once it is taken.</summary>
    public void OpenWithNotices()
    {
        if (!hasStarted || DailyReward.isShowing)
            return;
        DoWelcomeMessage();
        ScheduleStartupAnnouncement();
    }

    /// <summary>
    /// Sets the flag before either branch asks for a lesson. A first run goes straight to the
    /// welcome lesson, any other checks for the next one a moment later.
    /// </summary>
    private void ReleaseTutorial()
    {
        TutorialManager.hasWarmedUp = true;
        if (isFirstTimeEver)
            TutorialManager.instance.PlayWelcomeTutorial();
        else
            CallLater(RequestCheckTutorial, 0.1f);
    }

    private void ScheduleStartupAnnouncement()
    {
        if (ValidationManager.playerDataValidationErors.Count > 0)
        {
            CallLater(AnnounceDataLoadingErrors, ANNOUNCEMENT_DELAY);
        }
        else if (Preferences.GetString(PREFERENCE_LATEST_VERSION, "0") != Build)
        {
            // Loading errors take precedence, and the build then stays unstored, so the notes come
            // at a later start without errors. The default "0" never equals a build, which
            // contains a "b", so a first run shows them too.
            CallLater(AnnounceUpgradeNotes, ANNOUNCEMENT_DELAY);
        }
    }
}
