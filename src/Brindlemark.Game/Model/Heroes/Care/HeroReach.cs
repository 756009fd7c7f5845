namespace Brindlemark.Game.Model.Heroes;

/// <summary>Whether a hero can be reached: at home, or at least in a dungeon's room, and awake.</summary>
public static class HeroReach
{
    /// <summary>The first of two refusals that fits a hero who is out of reach of every bag, or unconscious.</summary>
    public static Refusal? WhenOnTheRoadOrFallen(HeroData hero, string onTheRoad, string fallen, float seconds) =>
        IsOnTheRoad(hero) ? new(onTheRoad, seconds) : Refusal.When(hero.currentHealth <= 0, fallen, seconds);

    /// <summary>The same for what needs the town itself, so that a dungeon does not do either.</summary>
    public static Refusal? WhenAwayOrFallen(HeroData hero, Refusal away, string fallen) =>
        hero.isOnExpedition ? away : Refusal.When(hero.currentHealth <= 0, fallen, Refusal.LONG);

    /// <summary>On an expedition and not in a dungeon's room, where the party has its own bag.</summary>
    public static bool IsOnTheRoad(HeroData hero) =>
        hero.isOnExpedition && hero.expedition is not { isInsideDungeon: true };
}
