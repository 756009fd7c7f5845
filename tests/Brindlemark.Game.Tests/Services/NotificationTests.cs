using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Tests;

public class NotificationTests
{
    private const string POTION = "Small Healing Potion";
    private const string IDLE = "Your direction is needed! Your Heroes and Crafters are now idle!";
    private const string ONE_JOB = "Crafting Complete! Your Alchemist finished crafting the Small Healing Potion";
    private const string JOBS = "Crafting Complete! Your Crafters have finished all their work";
    private const string ONE_PARTY = "Expedition Complete! Your Heroes have completed their expedition!";
    private const string PARTIES = "Expedition Completes! Your Heroes have completed their expeditions!";

    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("", 1, 1, IDLE)]
    [InlineData("all crafting parties", 1, 1, IDLE)]
    [InlineData("crafting parties", 1, 1, ONE_JOB, ONE_PARTY)]
    [InlineData("crafting parties", 2, 0, JOBS)]
    [InlineData("parties", 1, 2, PARTIES)]
    [InlineData("none", 1, 1)]
    public void A_pause_arranges_what_the_switches_ask_for(string switches, int jobs, int parties, params string[] told)
    {
        using var game = TestGame.Start();
        if (switches != "")
            Preferences.SetBool(SetupOptions.PREFERENCE_NotifyWhenAllComplete, switches.Contains("all"));
        if (switches.Contains("crafting"))
            Preferences.SetBool(SetupOptions.PREFERENCE_NotifyWhenLastItemCrafted, true);
        if (switches.Contains("parties"))
            Preferences.SetBool(SetupOptions.PREFERENCE_NotifyWhenLastExpeditionComplete, true);
        for (var i = 0; i < jobs; i++)
            game.StartJob(game.AddCrafter("Alchemist"), POTION);
        for (var i = 0; i < parties; i++)
            game.Send("Tana Meadow", game.Enlist(name: $"Hero {i}"));

        game.Minimise(3600, () =>
            Assert.Equal(told, game.Notifications.TakeDue().Select(notice => $"{notice.Title} {notice.Text}")));

        Assert.Empty(game.Notifications.Pending);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    public void The_notice_comes_when_a_quick_crafter_is_done_but_not_within_a_minute(int quantity)
    {
        using var game = TestGame.Start();
        var crafter = PlayerData.instance.crafters[0];
        game.Teach(crafter, "Quick Hands");
        var points = game.StartJob(crafter, POTION, quantity).totalCraftPointsNeeded;
        var seconds = Math.Max(60, Math.Ceiling(points / 1.1));

        game.Minimise(seconds - 2, () =>
        {
            Assert.Empty(game.Notifications.TakeDue());
            game.Time.Advance(3);
            Assert.Single(game.Notifications.TakeDue());
            Assert.Empty(game.Notifications.TakeDue());
        });
    }

    [Fact]
    public void The_reminders_come_at_nine_on_the_third_seventh_and_thirtieth_day()
    {
        using var game = TestGame.Start();
        game.Restart(11.5 * 3600);
        var today = Clock.LocalNow.Date;

        game.Minimise(0, () => Assert.Equal(
            new[] { 3, 7, 30 }.Select(days => (today.AddDays(days).AddHours(9), "channel_1")),
            game.Notifications.Pending.Select(entry => (entry.Notification.FireTime, entry.ChannelId))));
    }
}
