using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Tests;

public class DailyRewardTests
{
    private const double DAY = 24 * 60 * 60;

    [Theory]
    [InlineData("2026-02-14", 0, 0, 1, 200)]
    [InlineData("2026-02-15", 2026045, 1, 2, 300)]
    [InlineData("2026-02-16", 2026045, 7, 1, 200)]
    [InlineData("2026-02-15", 2026045, 4, 5, 600)]
    [InlineData("2026-02-15", 2026045, 5, 6, 600)]
    [InlineData("2027-01-01", 2026365, 9, 10, 1000)]
    [InlineData("2029-01-01", 2028366, 40, 41, 1000)]
    [InlineData("2029-01-01", 2028365, 40, 1, 200)]
    [InlineData("2026-02-14", 2026045, 3, 3, 0)]
    [InlineData("2026-02-01", 2026045, 3, 3, 0)]
    public void The_bonus_grows_with_the_days_in_a_row_and_is_paid_once(
        string today, int lastDone, int streakBefore, int streak, long gold)
    {
        TestGame.ResetProgram().UtcNow = DateTime.Parse(today).AddHours(12);
        SecurePreferences.SetInt(LoyaltyBonus.PREFERENCE_LAST_DONE, lastDone);
        SecurePreferences.SetInt(LoyaltyBonus.PREFERENCE_DAYS_IN_A_ROW, streakBefore);
        var bonus = new LoyaltyBonus(100);

        Assert.Equal((gold, 0), (bonus.Collect(), bonus.Collect()));
        Assert.Equal(streak, SecurePreferences.GetInt(LoyaltyBonus.PREFERENCE_DAYS_IN_A_ROW));
        Assert.False(new LoyaltyBonus(100).IsDue);
    }

    [Fact]
    public void It_comes_before_the_greeting_and_is_kept_although_the_program_dies_at_once()
    {
        using var game = TestGame.Start();
        game.MeetsDailyReward = true;
        game.Restart(DAY);
        Assert.True(DailyReward.isShowing);
        Assert.False(TutorialManager.hasWarmedUp);

        game.Click("CollectDailyReward");
        Assert.True(game.Shows("200gp Loyalty Bonus!"));
        game.Kill();
        Assert.Equal((800, false), (PlayerData.instance.gold, DailyReward.isShowing));

        game.Restart(DAY);
        game.PressKey(Key.Escape);
        game.RunUntil(() => TutorialManager.hasWarmedUp);
        Assert.Equal(1100, PlayerData.instance.gold);
        Assert.False(DialogBox.isShowingDialog);
    }

    [Fact]
    public void It_is_not_lost_with_the_game_that_the_synchronisation_replaces_seconds_later()
    {
        using var game = TestGame.Start();
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (5000, 1000));
        game.MeetsDailyReward = true;
        game.Restart(DAY);

        using (var watch = new PaintWatch(game))
        {
            game.RunFor(.3f);
            game.Click("CollectDailyReward");
            game.RunFor(.5f);
            Assert.Empty(watch.Faults);
        }
        game.Synchronise();
        game.Kill();

        Assert.Equal(5200, PlayerData.instance.gold);
    }
}
