/*
 * Schedules notifications when the player leaves and cancels them on return.
 * SetupApplicationQuitNotification picks the work alerts by the player's options and always adds
 * the loyalty messages, unless an interstitial is showing. The work alerts take the longest
 * remaining time from PlayerData and go through Alert, which drops those with nothing to wait for.
 * Start must run first, because NotificationSchedule discards whatever is sent to an unregistered
 * channel.
 */
namespace Brindlemark.Game.Services;

/// <summary>When the player leaves, arranges to tell them that the work is done, and that they are missed.</summary>
public sealed class NotificationsManager(INotificationService service)
{
    public const string CHANNELID_GAMEALERTS = "channel_0";
    public const string CHANNELID_LOYALTY = "channel_1";
    public const string ICON_SMALL_CRAFTING = "icon_smallcrafting";
    public const string ICON_SMALL_CHEST = "icon_smallchest";
    public const string ICON_LARGE_CHEST = "icon_largechest";
    /// <summary>
    /// The count is passed as {0} but not shown; {1} is the crafter's name and {2} the ware.
    /// </summary>
    public const string CRAFTINGCOMPLETE_1JOB = "Your {1} finished crafting the {2}";
    public const string CRAFTINGCOMPLETE_XJOBS = "Your Crafters have finished all their work";
    public const string EXPEDITIONCOMPLETE = "Your Heroes have completed their expedition{0}!";
    public const string EVERYTHINGCOMPLETE = "Your Heroes and Crafters are now idle!";
    public const string LOYALTY_TITLE = "Brindlemark";
    public const string LOYALTY_MESSAGE1 = "Your Heroes are waiting and so is your loyalty reward!";
    public const string LOYALTY_MESSAGE2 = LOYALTY_MESSAGE1;
    public const string LOYALTY_MESSAGE3 = LOYALTY_MESSAGE1;
    public const string LOYALTY1_PREFKEY = "Loyalty1";
    public const string LOYALTY2_PREFKEY = "Loyalty2";
    public const string LOYALTY3_PREFKEY = "Loyalty3";

    private const int ORDINARY_IMPORTANCE = 3;
    private const float SOONEST_SECONDS = 60;
    private const int LOYALTY_HOUR = 9;

    public static NotificationsManager? instance;

    /// <summary>Without the jobs that will never be done.</summary>
    private static List<CrafterData> Working =>
        PlayerData.instance?.crafters.FindAll(crafter => crafter.isCrafting && crafter.SecondsToCompleteCrafting() > 0)
        ?? [];

    /// <summary>
    /// Each value is the time left: 600 seconds with 150 already spent gives 450. Without a player
    /// the list is empty.
    /// </summary>
    private static List<float> SecondsOfExpeditions =>
    [
        .. (PlayerData.instance?.activeExpeditions ?? []).Where(party => party.hasBegun && !party.isTimeComplete)
            .Select(party => party.secondsToCompleteExpedition - party.secondsOnExpedition),
    ];

    /// <summary>
    /// The appended 0 keeps Max from throwing when nobody is at work, and Alert then drops the 0.
    /// </summary>
    public static float GetMaxCompletionTime() => SecondsOfExpeditions
        .Concat(Working.Select(crafter => (float)crafter.SecondsToCompleteCrafting())).Append(0).Max();

    public void Start()
    {
        instance = this;
        // Clears what an earlier run may have left with the service.
        ResumingGame();
        service.RegisterChannel(new(CHANNELID_GAMEALERTS, "Game Alerts", "Game notifications", ORDINARY_IMPORTANCE));
        service.RegisterChannel(new(CHANNELID_LOYALTY, "Loyalty Alerts", "Loyalty messages", ORDINARY_IMPORTANCE));
    }

    public void ResumingGame() => service.CancelAll();

    /// <summary>
    /// Each call adds to what is already waiting, so ResumingGame has to come between two calls or
    /// the messages are doubled.
    /// </summary>
    public void SetupApplicationQuitNotification()
    {
        if (AdManager.showingInterstitial)
            return;
        // The combined alert takes the place of the two separate ones, which are otherwise chosen
        // independently of each other.
        if (PlayerOptions.NotifyWhenAllComplete.Value)
        {
            CheckAllCompleteNotification();
        }
        else
        {
            if (PlayerOptions.NotifyWhenLastItemCrafted.Value)
                CheckCraftingNotification();
            if (PlayerOptions.NotifyWhenLastExpeditionComplete.Value)
                CheckExpeditionsNotification();
        }
        SetLoyaltyNotification(3, LOYALTY1_PREFKEY, LOYALTY_TITLE, LOYALTY_MESSAGE1);
        SetLoyaltyNotification(7, LOYALTY2_PREFKEY, LOYALTY_TITLE, LOYALTY_MESSAGE2);
        SetLoyaltyNotification(30, LOYALTY3_PREFKEY, LOYALTY_TITLE, LOYALTY_MESSAGE3);
    }

    public void CheckAllCompleteNotification() =>
        Alert("Your direction is needed!", EVERYTHINGCOMPLETE, GetMaxCompletionTime());

    public void CheckCraftingNotification()
    {
        var working = Working;
        // MaxBy gives null for an empty list, so no alert is made when no crafter is working.
        if (working.MaxBy(crafter => crafter.SecondsToCompleteCrafting()) is not { } slowest)
            return;
        var ware = ItemDatabase.GetTemplateByUID(slowest.currentCraftingRequest.itemTemplateUID)?.itemName;
        // An unknown item leaves the ware null, which Format writes as empty text.
        var text = working.Count == 1
            ? string.Format(CRAFTINGCOMPLETE_1JOB, working.Count, slowest.crafterTemplate.crafterName, ware)
            : CRAFTINGCOMPLETE_XJOBS;
        Alert("Crafting Complete!", text, slowest.SecondsToCompleteCrafting());
    }

    public void CheckExpeditionsNotification()
    {
        var seconds = SecondsOfExpeditions;
        // No expeditions also takes the plural, but the 0 appended below makes Alert drop that
        // message.
        var plural = seconds.Count == 1 ? "" : "s";
        Alert($"Expedition Complete{plural}!", string.Format(EXPEDITIONCOMPLETE, plural), seconds.Append(0).Max());
    }

    public void SetLoyaltyNotification(int days, string preferenceKey, string title, string message)
    {
        // Counts calendar days, not spans of 24 hours: leaving on Monday at 23:30 with 3 days
        // gives Thursday at 9:00, only 57.5 hours later.
        var morning = Clock.LocalNow.Date.AddDays(days).AddHours(LOYALTY_HOUR);
        var id = service.Send(new(title, message, ICON_SMALL_CHEST, morning, ICON_LARGE_CHEST), CHANNELID_LOYALTY);
        Preferences.SetInt(preferenceKey, id);
    }

    private void Alert(string title, string text, float seconds)
    {
        // Written as a negation so that NaN is turned away too; seconds <= 0 would let it through
        // to AddSeconds, which throws on it.
        if (!(seconds > 0))
            return;
        // A job with 5 seconds left is announced after 60, while 450 stays 450. The upper bound,
        // about 68 years, keeps a huge or infinite value from overflowing the date.
        var moment = Clock.UtcNow.AddSeconds(Math.Clamp(seconds, SOONEST_SECONDS, int.MaxValue));
        // The wait is added in UTC and converted afterwards, so a daylight saving change on the
        // way does not lengthen or shorten it.
        var fireTime = TimeZoneInfo.ConvertTimeFromUtc(moment, Clock.Source.Zone);
        service.Send(new(title, text, ICON_SMALL_CRAFTING, fireTime, ICON_LARGE_CHEST), CHANNELID_GAMEALERTS);
    }
}
