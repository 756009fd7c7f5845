/*
 * Measures the heroes' screens in two ways. Screens times how long each page of a single hero
 * takes to open, while ThirtyOnTheRoad takes the mean cost of a frame while a list of travelling
 * heroes counts down. Both start a game of their own and fill it through Company.
 */
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Bench;

/// <summary>How long the player waits for the heroes' screens, and what a list of thirty on the road costs.</summary>
public static class HeroFigures
{
    private const int HEROES = 30;
    private const int FRAMES = 1200;

    [Figures]
    public static void Screens(Table table)
    {
        using var game = TestGame.Start();
        var hero = Company(game)[0];
        game.Effect("Sweet Luck").ApplyTo(hero);
        game.EarnLevels(hero);
        game.RunFor(10);
        using var screen = Screen.AfterLoading(game);
        var openings = new Openings(table, game, screen);

        static Action Enter(GameState state) => () => GameManager.instance.SetGameState(state);
        static Action Turn(int page) => () => HeroDetailsView.instance!.Find<HeroDetailsTabPanel>()!.DisplayPage(page);

        openings.Measure($"list of {HEROES} heroes", Enter(GameState.Heroes), Enter(GameState.MainMenu));
        openings.Measure("hero's page", () => HeroDetailsView.RequestHeroDetailsDisplay!(hero, false),
            Enter(GameState.Heroes));
        openings.Measure("hero's page, attributes", Turn(HeroDetailsTabPanel.TABPAGE_ATTRIBUTES), Turn(0));
        openings.Measure("hero's page, skill tree", Turn(HeroDetailsTabPanel.TABPAGE_SKILLTREE), Turn(0));
        openings.Measure("hero's page, history", Turn(HeroDetailsTabPanel.TABPAGE_HISTORY), Turn(0));
        var levelUp = game.Stage.Root.Find<HeroLevelupDetails>(includeInactive: true)!;
        // The way back closes the window first and then resets the hero's level, so that the next
        // CheckLevelUp has a level to find again.
        openings.Measure("hero's level-up", HeroDetailsView.instance!.CheckLevelUp,
            (Action)levelUp.Close + hero.ResetLevel);
        openings.Measure("hero's effects", HeroDetailsView.instance.ShowHeroEffects, Enter(GameState.HeroDetails));
    }

    [Figures]
    public static void ThirtyOnTheRoad(Table table)
    {
        using var game = TestGame.Start();
        foreach (var hero in Company(game))
        {
            var trip = game.Send("Tana Meadow", hero);
            game.RunUntil(() => trip.hasUnClaimedCombat);
            // Makes the countdowns differ from hero to hero: with two active expeditions the trip
            // gets 900 + 2 * 37.3 = 974.6 seconds.
            trip.secondsToCompleteExpedition = 900 + 37.3f * PlayerData.instance.activeExpeditions.Count;
        }

        using var screen = Screen.AfterLoading(game);
        game.ShowHeroes();
        game.RunFor(10);

        // Measured before the frames without painting, though its row comes after theirs. Each of
        // the two runs covers 1200 / 60 = 20 seconds of the game.
        var painted = Table.MeanOf(FRAMES, () =>
        {
            game.RunFrame(1 / 60f);
            screen.Paint();
        });
        table.Add($"{HEROES} heroes counting down: the whole frame",
            Table.MeanOf(FRAMES, () => game.RunFrame(1 / 60f)), "ms a frame");
        table.Add($"{HEROES} heroes counting down: the same, painted", painted, "ms a frame");
        // Milliseconds a frame times 60 is milliseconds a second, and a tenth of that is a
        // percentage: 2 ms a frame makes 120 ms a second, or 12% of a core.
        table.Add($"{HEROES} heroes counting down: at 60 frames a second", painted * 60 / 10, "% of a core");
    }

    private static List<HeroData> Company(TestGame game)
    {
        var classes = HeroClassDatabase.instance.heroClassDefinitions;
        // Deals the classes out in turn and starts over when they run out, so with 8 classes the
        // hero with index 8 gets the first class again.
        return [.. Enumerable.Range(0, HEROES)
            .Select(i => game.Enlist(classes[i % classes.Count].className, $"Hero {i}", 20))];
    }
}
