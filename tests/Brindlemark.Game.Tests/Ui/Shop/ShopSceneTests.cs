using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class ShopSceneTests
{
    [Theory]
    [InlineData("menuShelves", GameState.Store)]
    [InlineData("menuCrafters", GameState.Crafting)]
    [InlineData("menuInventory", GameState.Inventory)]
    [InlineData("menuOptions", GameState.GameOptions)]
    [InlineData("menuHeroes", GameState.Heroes)]
    public void A_drawer_opens_its_room(string drawer, GameState state)
    {
        using var game = TestGame.Start();
        game.Click(drawer);
        Assert.Equal(state, GameManager.instance.gameState);
    }

    [Fact]
    public void Each_tap_on_the_keeper_brings_the_next_tip_and_the_arrow_the_one_before()
    {
        using var game = TestGame.Start();
        var tips = TipDatabase.instance.tips;
        foreach (var (control, tip) in new[]
            { ("Shopkeeper", tips[0]), ("Shopkeeper", tips[1]), ("PreviousTip", tips[0]), ("Shopkeeper", tips[1]) })
        {
            game.Click(control);
            Assert.Equal(tip.tipText, game.Text("KeeperSpeech"));
        }
    }

    [Fact]
    public void Clouds_drift_on_from_where_they_were_when_the_shop_is_seen_again()
    {
        using var game = TestGame.Start();
        var clouds = game.Stage.Root.Find<WindowSky>()!.Children;
        game.RunFor(400);
        var before = Places();

        game.Click("menuCrafters");
        game.RunFor(60);
        game.Click("navBack");
        Assert.All(before.Zip(Places()), pair => Assert.Equal(pair.First, pair.Second, 10f));
        game.RunFor(20);
        Assert.All(before.Zip(Places()), pair => Assert.NotEqual(pair.First, pair.Second, 5f));

        List<float> Places() => [.. clouds.Select(cloud => cloud.Shift.X)];
    }

    [Fact]
    public void A_door_turned_round_while_closing_is_open_again_as_quickly()
    {
        using var game = TestGame.Start();
        var door = game.Stage.Root.Find<DoorOpening>()!;
        game.RunUntil(() => door.doorState == DoorState.open);

        game.Click("ShopDoor");
        game.RunFor(.25f);
        Assert.Equal(DoorState.closing, door.doorState);
        game.Click("ShopDoor");
        game.RunFor(.4f);

        Assert.Equal(DoorState.open, door.doorState);
    }

    [Fact]
    public void The_keeper_dances_on_request_stops_again_and_later_finds_something_to_do()
    {
        using var game = TestGame.Start();
        var keeper = Assert.Single(ShopKeeper.shopKeepers, keeper => keeper.IsShown);
        Assert.Equal(ShopKeeper.MALE, keeper.thisShopKeeperGender);

        ShopKeeper.RequestAnimateShopKeeper!("dance");
        Assert.True(keeper.animator.IsActing && game.IsShown(ShopkeeperFigure.BROOM));
        game.RunUntil(() => !keeper.animator.IsActing, 6);
        game.RunFor(10);
        Assert.Empty(keeper.lastParamter);
        game.RunUntil(() => keeper.animator.IsActing);
    }

    [Fact]
    public void Looks_survive_bad_preferences_and_the_choice_of_men_goes_round()
    {
        TestGame.ResetProgram();
        Preferences.SetString(SetupOptions.PREFERENCE_FemaleShopKeeperHair, "mousy");
        Preferences.SetInt(SetupOptions.PREFERENCE_FemaleShopKeeperEyes, 99);

        Assert.Equal(new SKColor(0x80, 0x66, 0x4C), FemaleShopkeeperFigure.Looks.Hair);
        Assert.Equal("#80664C", Preferences.GetString(SetupOptions.PREFERENCE_FemaleShopKeeperHair, ""));
        Assert.Equal(FemaleShopkeeperFigure.eyeColors[^1], FemaleShopkeeperFigure.EyeColour);
        MaleShopkeepController.GoBackward();
        Assert.Equal(MaleShopkeepController.Shopkeepers.Count - 1, MaleShopkeepController.currentSkin);
        MaleShopkeepController.GoForward();
        Assert.Equal(0, MaleShopkeepController.currentSkin);
    }
}
