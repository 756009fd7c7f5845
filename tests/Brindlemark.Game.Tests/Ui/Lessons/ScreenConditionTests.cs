/*
 * Asks the conditions that decide when a lesson is due while the matching screens are open. Each
 * test sets up heroes and places, opens a screen and compares the whole set of conditions that
 * hold, so one that holds wrongly fails as surely as one that is missing. The same conditions are
 * asked again after each change of screen, since the answer depends on what is showing.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

public class ScreenConditionTests
{
    [Fact]
    public void The_page_of_a_hero_is_asked_about_the_hero_on_it()
    {
        using var game = TestGame.Start();
        HeroData idle = game.Enlist(), away = game.Enlist(name: "Tam"), fallen = game.Enlist(name: "Wat");
        game.Send("Tana Meadow", away);
        fallen.currentHealth = 0;
        // No hero's page is open yet, so only ANY may hold, although heroes of all three kinds
        // exist.
        Assert.Equal([HeroStatus.ANY], Holding());

        // Pairs the heroes with the statuses after the first, so idle, away and fallen must stand
        // in the order of the enum. Zip stops at the shorter list.
        foreach (var (hero, status) in new[] { idle, away, fallen }.Zip(Enum.GetValues<HeroStatus>()[1..]))
        {
            game.ShowDetails(hero);
            Assert.Equal([HeroStatus.ANY, status], Holding());
        }

        static IEnumerable<HeroStatus> Holding() => Enum.GetValues<HeroStatus>()
            .Where(status => new HeroDetailsScreenConditions { heroStatusCheck = status }.EvaluateCondition());
    }

    [Fact]
    public void The_map_is_asked_from_under_the_set_up_which_tells_of_its_warnings_and_its_gear()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist(level: 30);
        var mine = game.Location("Tin Whistle Mine");
        var onThisMap = new CurrentMapGameCondition { currentMaps = [mine.world!] };
        var needsPick = new BeginExpeditionCondition { itemsRequired = [game.Kind("Miner's Pick")] };
        var warnsOfPoison = new BeginExpeditionCondition { locationWarningName = ["Bites Poisonously"] };
        GameCondition[] conditions = [onThisMap, needsPick, warnsOfPoison, new CurrentMapIsDungeonGameCondition()];

        // With no map open the answer is no, even to "not equal to": there is no map to compare.
        Assert.False(Holds(new CurrentMapGameCondition { comparison = RuleComparison.NotEqualTo }));
        game.ShowMap(hero, mine.world!.name);
        Assert.DoesNotContain(conditions, Holds);

        game.PlanTrip(mine.name, hero);
        // Planning a trip to the mine makes its map and its gear count, while the warning and the
        // dungeon condition stay false. The trip planned below turns this round: only the poison
        // warning holds.
        Assert.Equal([onThisMap, needsPick], conditions.Where(Holds));

        GameManager.instance.ReturnToMainMenu();
        game.PlanTrip("The Spinney of Small Complaints", hero);
        Assert.Equal([warnsOfPoison], conditions.Where(Holds));

        static bool Holds(GameCondition condition) => condition.EvaluateCondition();
    }
}
