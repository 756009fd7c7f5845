using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Tests;

public sealed class RewardedVideoTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static int GoldBoostSeconds => PlayerData.instance.BoostSecondsRemaining(GlobalBoost.GOLD_BOOST_UID);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Watching_to_the_end_starts_the_boost_and_hides_its_button_until_it_has_run_out(bool isMuted)
    {
        if (isMuted)
            UseMutedTwins();
        var button = AddBoostButton();

        game.Click(button);
        Assert.Equal((true, 0), (AdManager.showingInterstitial, GoldBoostSeconds));
        game.RunUntil(() => GoldBoostSeconds > 0, 10);
        Assert.Equal((1800, 1), (GoldBoostSeconds, PlayerData.instance.rewardedAdCount));
        Assert.False(AdManager.showingInterstitial);

        button.CheckReadiness();
        Assert.False(button.IsActive);
        PlayerData.instance.DecrementBoosts(1800);
        PlayerData.instance.secondsUntilNextShow = 0;
        button.CheckReadiness();
        Assert.True(button.IsActive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Skipping_gives_nothing_and_leaves_the_offer_open(bool byKey)
    {
        var button = AddBoostButton();
        game.Click(button);
        game.RunFor(1);
        if (byKey)
            game.PressKey(Key.Escape);
        else
            game.Click("SkipVideo");

        game.RunUntil(() => game.Shows("Reward not received!"), 1);
        game.RunFor(10);
        Assert.Equal((0, 0, false), (GoldBoostSeconds, PlayerData.instance.rewardedAdCount, DialogBox.isShowingDialog));
        game.Click(button);
        Assert.True(game.IsShown("StreetTheatre"));
    }

    [Fact]
    public void After_a_show_the_players_rest_while_the_game_is_played_but_wake_a_hero_when_none_stands()
    {
        var hero = game.Enlist();
        game.Click(AddBoostButton());
        game.RunUntil(() => GoldBoostSeconds > 0, 10);
        Assert.Equal("", Offers());

        game.Minimise(secondsAway: 900);
        game.Restart();
        game.RunFor(1);
        Assert.InRange(PlayerData.instance.secondsUntilNextShow, 590, 599);
        Assert.Equal("Hasten not available\nThe street players rest for 10 more minutes",
            AdPlacements.RushRefusal(AdPlacements.RUSH_CRAFTING)!.Text);

        hero = PlayerData.instance.heroes.Single();
        hero.currentHealth = 0;
        Assert.Equal(AdPlacements.REVIVE_HERO, Offers());
        hero.currentHealth = 1;
        game.RunFor(1.1f);
        Assert.False(AdManager.instance.Find(AdPlacements.REVIVE_HERO)!.isLoaded);

        PlayerData.instance.secondsUntilNextShow = 1;
        game.RunFor(1.1f);
        Assert.Equal(5, Offers().Split(' ').Length);

        static string Offers() => string.Join(' ', AdManager.instance.adPlacements
            .Select(placement => placement.placementID).Where(id => AdManager.instance.CheckIsPlacementAvailable(id)));
    }

    [Theory]
    [InlineData(false, 60, true)]
    [InlineData(false, 6, false)]
    [InlineData(true, 60, true)]
    [InlineData(true, 6, false)]
    public void The_players_rest_only_when_their_show_has_ended_a_job_or_a_trip(bool isTrip, int seconds, bool rest)
    {
        if (isTrip)
        {
            game.Send("Tana Meadow", game.Enlist()).secondsToCompleteExpedition = seconds;
            game.ShowHeroes();
            game.Click("Doorward_action");
        }
        else
        {
            game.StartJob(PlayerData.instance.crafters[0], "Small Healing Potion").craftPointsNeeded = seconds;
            game.Click("menuCrafters");
            game.Click("Alchemist_crafting_action");
        }
        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.RunUntil(() => !AdManager.showingInterstitial, 20);
        Assert.Equal(rest, PlayerData.instance.secondsUntilNextShow > 0);
        Assert.Equal(!rest, AdManager.instance.CheckIsPlacementAvailable(AdPlacements.RUSH_CRAFTING));
    }

    [Fact]
    public void The_next_start_of_the_program_opens_with_the_next_advert()
    {
        AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);
        var opening = game.Text("Patter");
        game.Click("SkipVideo");

        game.Restart();
        AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);
        Assert.NotEqual(opening, game.Text("Patter"));
    }

    [Theory]
    [InlineData(AdPlacements.RUSH_CRAFTING, 1)]
    [InlineData(AdPlacements.RUSH_EXPEDITION, 0)]
    public void A_dialog_pays_only_for_its_own_video(string watched, int payments)
    {
        var paid = 0;
        var watch = new DialogButtonSpecification
        {
            caption = "Watch", adPlacementId = AdPlacements.RUSH_CRAFTING, buttonCallback = () => paid++,
        };
        DialogBox.RequestShowDialog!("Hurry?", "", DialogBox.KILL_SPRITE, new() { caption = "No" }, null, watch, null);

        AdManager.instance.ShowRewardedVideo(watched);
        game.RunUntil(() => !AdManager.showingInterstitial, 10);
        Assert.Equal(payments, paid);
    }

    [Fact]
    public void The_offer_to_rush_goes_when_the_job_ends_by_itself()
    {
        var crafter = PlayerData.instance.crafters[0];
        game.StartJob(crafter, "Small Healing Potion");
        game.Click("menuCrafters");
        game.Click("Alchemist_crafting_action");
        Assert.True(DialogBox.isShowingDialog);

        game.RunUntil(() => crafter.isCraftingComplete, 30);
        game.RunFor(1);
        Assert.False(DialogBox.isShowingDialog);
    }

    [Fact]
    public void Escape_during_a_rush_skips_only_the_video_and_the_next_one_still_pays()
    {
        var crafter = PlayerData.instance.crafters[0];
        game.StartJob(crafter, "Small Healing Potion", 100);
        GameManager.instance.SetGameState(GameState.Crafting);
        game.RunFor(.3f);
        CraftersList.GetCrafterById!(crafter.crafterId)!.RequestHastenCrafting();
        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.PressKey(Key.Escape);
        Assert.Equal((true, false), (DialogBox.isShowingDialog, crafter.isCraftingComplete));

        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.Minimise(secondsAway: 30);
        game.RunUntil(() => crafter.isCraftingComplete, 10);
        Assert.Equal((false, GameState.Crafting), (DialogBox.isShowingDialog, GameManager.instance.gameState));
    }

    [Fact]
    public void After_a_start_without_network_videos_are_offered_once_it_is_back()
    {
        Preferences.SetBool(Network.PREFERENCE_REACHABLE, false);
        game.Restart();
        var button = game.Stage.Root.Add(new RewardedAdsButton { Place = Place.Centre(400, 140) });
        button.SetAdId(AdPlacements.RUSH_CRAFTING);
        Assert.Equal((0, "No network"), (button.Opacity, AdManager.instance.initializationError));
        Assert.False(AdManager.instance.CheckIsPlacementAvailable(AdPlacements.RUSH_CRAFTING));

        Preferences.SetBool(Network.PREFERENCE_REACHABLE, true);
        button.CheckAdReadiness();
        game.Click(button);
        Assert.True(game.IsShown("StreetTheatre"));
    }

    [Fact]
    public void A_video_that_failed_to_load_is_refused_and_asked_for_again()
    {
        AdManager.instance.OnAdFailedToLoad(AdPlacements.BOOST_XP, "The crier has a cold");
        AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);

        Assert.Equal((true, false), (game.Shows("Ad not available"), AdManager.showingInterstitial));
        Assert.True(AdManager.instance.Find(AdPlacements.BOOST_XP)!.isLoaded);
    }

    private static void UseMutedTwins()
    {
        Preferences.SetBool("FORCE_MUTE_ADS", true);
        AdManager.instance.useMuteBugSolution = true;
        AdManager.instance.adPlacements.Clear();
        AdManager.instance.OnInitializationComplete();
        Assert.Equal(8, AdManager.instance.adPlacements.Count);
    }

    private RewardedAdBoostButton AddBoostButton() =>
        game.Stage.Root.Add(new RewardedAdBoostButton(AdPlacements.BOOST_GOLD) { Place = Place.Top(140, 0, 500) });
}
