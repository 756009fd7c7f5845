using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Testing;

/// <summary>Opens the map and the set-up of an expedition as a player comes to them.</summary>
public static class MapSetUp
{
    public static WorldData World(this TestGame game, string name) =>
        ContentLibrary.Current.Find<WorldData>(name) ?? throw new VisitException($"There is no world '{name}'.");

    /// <summary>Over the list of heroes, and ready for a swipe.</summary>
    public static void ShowMap(this TestGame game, HeroData hero, string world = "The Apron")
    {
        GameManager.instance.SetGameState(GameState.Heroes);
        MapPanel.ShowMapForHero!(hero, game.World(world).uid);
        game.RunFor(.5f);
    }

    /// <summary>Wins the places before this one, taps it on the map, and adds the followers to the party.</summary>
    public static void PlanTrip(this TestGame game, string place, HeroData leader, params HeroData[] followers)
    {
        var location = game.Location(place);
        game.Explore([.. location.preceedingLocations]);
        game.ShowMap(leader, location.world!.name);
        game.Click(place);
        foreach (var (index, hero) in followers.Index())
        {
            game.Click($"PartyMember_{index + 1}");
            game.ClickText(hero.name);
        }
    }

    /// <summary>Puts a screen that nothing in the game opens among its rooms.</summary>
    public static T AddRoom<T>(this TestGame game, T screen) where T : Node =>
        MapPanel.instance!.Parent!.Parent!.Add(screen);

    /// <summary>Makes a hero, for all tests but those of fights, strong enough to win anywhere.</summary>
    public static HeroData Champion(
        this TestGame game, string name = "Maribel Rook", string className = "Doorward") =>
        game.Enlist(className, name, 50).Strengthen();

    /// <summary>Lasts until something changes the hero's attributes: a level, or an effect that wears off.</summary>
    public static HeroData Strengthen(this HeroData hero)
    {
        (hero.bonusCommand, hero.bonusDamage, hero.bonusAccuracy) = (5, 9000, 900);
        (hero.bonusArmor, hero.bonusInitiative, hero.bonusAttacks) = (9000, 900, 12);
        return hero;
    }
}
