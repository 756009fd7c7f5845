/*
 * Plays long stretches of the game through its screens, one from the first hire to the clay pit
 * and one through a whole dungeon. Press clicks controls in turn and lets time pass, ReadResult
 * waits for a finished trip and leaves its result, and Journey joins the two for one trip from the
 * hero list. Player, State and Hero look up the current static instances at each use, so they stay
 * right after a restart.
 */
namespace Brindlemark.Game.Tests;

/// <summary>Whole journeys by presses alone, across all the screens that they pass.</summary>
public class MainRoadTests
{
    private static PlayerData Player => PlayerData.instance;

    private static GameState State => GameManager.instance.gameState;

    /// <summary>
    /// Throws until the first hero has been hired.
    /// </summary>
    private static HeroData Hero => Player.heroes[0];

    [Fact]
    public void A_hero_is_hired_picks_leaves_fights_the_way_to_the_clay_pit_and_all_of_it_survives_a_restart()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(24);
        Press(game, "menuHeroes", "Hire_Hire New Hero_Action", "ChoosePerk", "ChooseAction_0");
        game.Type("NameField", "Maribel");
        Press(game, "navForward", "Doorward_action", "Tana Meadow", "navForward", "navBack");
        Assert.Equal((GameState.MainMenu, false), (State, game.IsShown("menuHeroesBadge")));

        game.RunUntil(() => game.IsShown("menuHeroesBadge"), mostSeconds: 21);
        Press(game, "menuHeroes");
        // Repeating sends the hero straight out again, so the restart below happens during a trip.
        // After the 60 seconds away its result must still be there to read.
        ReadResult(game, "RepeatExpedition");
        Assert.InRange(game.Owned("Tana Leaves"), 7, 14);

        game.Restart(secondsAway: 60);
        Press(game, "menuHeroes");
        ReadResult(game, "ExpeditionDone");
        foreach (var place in (string[])["The Back Garden", "Hen Lane", "Wobbly Orchard", "Old Clay Pit"])
        {
            // Trains until the hero has the level of the place and at least 80% health, for
            // example 40 of 50. There is no limit on the number of trips.
            while (Hero.level < game.Location(place).level || Hero.currentHealth < Hero.maxHealth * .8f)
                Journey(game, "Tana Meadow");
            Journey(game, place);
        }

        var (gold, clay) = (Player.gold, game.Owned("River Clay"));
        game.Restart();
        Assert.Equal((gold, clay, false), (Player.gold, game.Owned("River Clay"), Hero.isOnExpedition));
        Assert.True(clay > 0 && Player.numberOfMOBsKilled >= 4);
        // The places come from the blacksmith's template, so adding one there also demands a visit
        // in the journey above.
        Assert.True(CrafterDatabase.GetCrafterTemplateByName("Blacksmith")!.discoveredLocations
            .TrueForAll(place => Player.isLocationExplored(place.uid)));
    }

    [Theory]
    [InlineData(450, 800)]
    [InlineData(1013, 533)]
    public void A_party_clears_the_mill_lightens_its_bag_and_brings_the_receipt_home(int width, int height)
    {
        using var game = TestGame.Start(width: width, height: height);
        game.PlanTrip("The Mill Door", game.Enlist(level: 40));
        using var watch = new PaintWatch(game);
        Press(game, "navForward");
        game.LetComeHome(Hero.expedition!);
        ReadResult(game, "ExpeditionDone");
        // Three extra stacks overload the bag, so that leaving is refused at the end.
        foreach (var ballast in (string[])["Tana Leaves", "River Clay", "Hedge Twigs"])
            Hero.currentInventory.AddToInventory(game.MakeItem(ballast));
        foreach (var room in (string[])["The Sack Loft", "The Gear Room", "The Rat Exchequer", "The Grindstone"])
        {
            Press(game, room, "navForward");
            game.LetComeHome(Hero.expedition!);
            // The first press on a room leads to departure, this second one to its result.
            Press(game, room);
            game.RunFor(1);
            Press(game, "ExpeditionDone");
        }

        Assert.Equal((GameState.QuestMap, true), (State, game.Shows("Paid in Full!")));
        Press(game, "The Grindstone");
        Assert.Contains($"{Hero.currentHealth} / {Hero.maxHealth}", game.Text("Member_0"));
        Press(game, "navBack");
        Press(game, "ExitDungeonButton");
        // The dot does not match a line break, so the receipt must be named on the same line as
        // the refusal.
        Assert.Matches("too much to carry.*Receipt", game.Text(game.Stage.Root));
        game.PressKey(Key.Escape);
        while (game.IsShown("TooHeavy"))
        {
            // The label shows how many stacks are above five: with 8 in use it reads 3.
            Assert.Equal($"{Hero.expedition!.usedInventoryCount - 5}", game.Text("TooHeavy"));
            Press(game, "ExpeditionInventoryButton");
            // Searched anew in each round, because dropping a stack can shift the others. Unique
            // items and stacks without a template are passed over, which keeps the receipt in the
            // bag.
            var dull = Hero.currentInventory.FindIndex(stack => stack.itemDetails.itemTemplate?.isUniqueItem == false);
            Press(game, $"item_{dull}", "navForward", DialogBox.DIALOG_BUTTON_2_NAME, "navBack");
        }

        Press(game, "ExitDungeonButton", DialogBox.DIALOG_BUTTON_2_NAME);
        Assert.Equal((GameState.Heroes, false), (State, Hero.isOnExpedition));
        Assert.Single(Player.inventory, stack => stack.itemDetails.itemTemplate is { isUniqueItem: true });
        Assert.True(watch.Faults.Count == 0, $"Stale pixels at:\n{string.Join('\n', watch.Faults)}");
    }

    private static void Press(TestGame game, params string[] controls)
    {
        foreach (var control in controls)
        {
            game.Click(control);
            // Gives the screen time to change before the next control is looked for.
            game.RunFor(.3f);
        }
    }

    private static void Journey(TestGame game, string place)
    {
        Press(game, "Doorward_action", place, "navForward");
        ReadResult(game, "ExpeditionDone");
    }

    /// <summary>
    /// The last argument names the button by which the result is left, so the caller decides
    /// between going again and going home.
    /// </summary>
    private static void ReadResult(TestGame game, string wayOn)
    {
        game.RunUntil(() => game.IsShown("claim_victory"));
        Press(game, "claim_victory");
        game.RunFor(.7f);
        // Levels are claimed at the portrait, and navBack returns to the result; the way on is
        // pressed once none is left.
        while (Hero.hasLevelledUp)
            Press(game, "ResultHero", "navBack");
        Press(game, wayOn);
    }
}
