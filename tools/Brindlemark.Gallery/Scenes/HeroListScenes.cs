/*
 * Fills the company with heroes in different conditions and opens the list, or a question asked
 * from it. Company is the base: the party, hasten and revive scenes run it first and then act on a
 * hero it made. Buttons are found by class name, as in "Hedgebow_action", so Company keeps one
 * hero of each class. The well-worn hero comes from HeroPageScenes.Veteran, which also lets game
 * time pass.
 */
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Gallery;

/// <summary>The list of heroes in all its states, hiring, and the questions that it asks.</summary>
public static class HeroListScenes
{
    [Scene("heroes-none")]
    public static void Nobody(TestGame game) => game.ShowHeroes();

    [Scene("heroes")]
    [Scene("heroes-small", Width = 360, Height = 640)]
    [Scene("heroes-wide", Width = 1600, Height = 900)]
    public static void Company(TestGame game)
    {
        // Veteran, called below, sets the same sum again, so a new amount has to be changed there
        // as well.
        PlayerData.instance.gold = 12_480;
        game.EmptyInventory(0);
        var bruiser = game.Enlist("Haymaker", "Bram Oxley", 13);
        bruiser.currentBattlePlan.heroActions.Clear();
        game.Effect("Sprained Wrist").ApplyTo(bruiser);
        game.Effect("Wounded Pride").ApplyTo(bruiser);
        // Read from the inside out: she is enlisted, sent off and then brought home, so her
        // expedition is over when the list opens.
        game.LetComeHome(game.Send("Tana Meadow", game.Enlist("Kettlewitch", "Grizel Ashdown", 12)));
        // Zero health is what marks a hero as fallen, and ReviveDialog searches for exactly that.
        game.Enlist("Pocketeer", "Hob Underbough", 7).currentHealth = 0;
        game.EarnLevels(HeroPageScenes.Veteran(game));
        // 9000 seconds are two and a half hours, far more than the nine seconds run below, so he
        // is still away when Hasten clicks his button. He leaves after Veteran has run its 14
        // seconds.
        game.Send("Old Clay Pit", game.Enlist("Hedgebow", "Tobin Marsh", 9)).secondsToCompleteExpedition = 9000;
        game.Enlist("Balladeer", new string('W', Recruit.LONGEST_NAME));
        game.ShowHeroes();
        game.RunFor(9);
    }

    [Scene("heroes-in-dungeon")]
    public static void InDungeon(TestGame game)
    {
        // Takes the lowest-level place that has a dungeon behind it. With no such place MinBy
        // gives null, and reading its name would throw.
        var gate = ContentLibrary.Current.All<WorldLocation>().Where(place => place.dungeonToEnter is not null)
            .MinBy(place => place.level)!;
        // Veteran comes before the journey because it runs the game for 14 seconds. She is also
        // enlisted first, and HeroPageScenes.InDungeon counts on finding her at heroes[0].
        var hero = HeroPageScenes.Veteran(game, 40);
        game.Travel(gate.name, hero, game.Enlist("Poulticer", "Amalda Reed", 40));
        game.RunFor(8);
        game.ShowHeroes();
    }

    [Scene("heroes-for-party")]
    public static void ForParty(TestGame game)
    {
        Company(game);
        // Company leaves the ordinary list open, so the game goes back to the main menu before the
        // same list is asked for again, this time for a quest.
        GameManager.instance.SetGameState(GameState.MainMenu);
        HeroesList.OnDisplayHeroesForQuest!([]);
    }

    [Scene("heroes-for-party-none")]
    public static void NobodyForParty(TestGame game) => HeroesList.OnDisplayHeroesForQuest!([]);

    [Scene("heroes-hasten")]
    public static void Hasten(TestGame game)
    {
        Company(game);
        game.Click("Hedgebow_action");
    }

    [Scene("heroes-revive")]
    public static void Revive(TestGame game)
    {
        Company(game);
        game.Click("Pocketeer_action");
    }

    [Scene("heroes-revive-dialog")]
    public static void ReviveDialog(TestGame game)
    {
        Company(game);
        // Finds the first hero with no health, the Pocketeer from Company. The revival itself is
        // only handed over as a callback and does not run here.
        var fallen = PlayerData.instance.heroes.Find(hero => hero.currentHealth == 0)!;
        DialogReviveHero.ShowRequestReviveHero!(fallen, () => fallen.Revive(null));
    }

    [Scene("heroes-hire")]
    public static void Hire(TestGame game)
    {
        PlayerData.instance.gold = 900;
        game.ShowHeroes();
        game.Click("Hire_Hire New Hero_Action");
    }

    [Scene("heroes-hire-perks")]
    public static void Perks(TestGame game)
    {
        Hire(game);
        game.Click("ChoosePerk");
    }
}
