namespace Brindlemark.Game.Model.Heroes;

/// <summary>Whether a hero can be reached: at home, or at least in a dungeon's room, and awake.</summary>
public static class HeroReach
{
    /// <summary>
    /// Why a hero cannot be helped now: out of reach of every bag, in the middle of a dungeon's fight, or unconscious.
    /// </summary>
    public static Refusal? WhenOnTheRoadOrFallen(HeroData hero, string onTheRoad, string fallen, float seconds) =>
        IsOnTheRoad(hero)
            ? new(onTheRoad, seconds)
            : WhenFighting(hero) ?? Refusal.When(hero.currentHealth <= 0, fallen, seconds);

    /// <summary>In a dungeon's room, until the fight's result is read: what a hero can still do would tell it.</summary>
    public static Refusal? WhenFighting(HeroData hero) => Refusal.When(
        !IsOnTheRoad(hero) && hero.expedition is { isClaimed: false },
        DisplayErrorMessage.EXITING_DUNGEON_WHILE_QUESTING, Refusal.LONG);

    /// <summary>The same for what needs the town itself, so that a dungeon does not do either.</summary>
    public static Refusal? WhenAwayOrFallen(HeroData hero, Refusal away, string fallen) =>
        hero.isOnExpedition ? away : Refusal.When(hero.currentHealth <= 0, fallen, Refusal.LONG);

    /// <summary>On an expedition and not in a dungeon's room, where the party has its own bag.</summary>
    public static bool IsOnTheRoad(HeroData hero) =>
        hero.isOnExpedition && hero.expedition is not { isInsideDungeon: true };
}
