namespace Brindlemark.Game.Model.Heroes;

/// <summary>Why something cannot be done with a hero, and for how long the error line says so.</summary>
public sealed record HeroRefusal(string Text, float Seconds = 1.5f)
{
    public const float LONG = 2;

    public void Show() => DisplayErrorMessage.Request(Text, Seconds);

    /// <summary>The first of two refusals that fits a hero who is out of reach of every bag, or unconscious.</summary>
    public static HeroRefusal? WhenOnTheRoadOrFallen(HeroData hero, string onTheRoad, string fallen, float seconds) =>
        IsOnTheRoad(hero) ? new(onTheRoad, seconds) : When(hero.currentHealth <= 0, fallen, seconds);

    /// <summary>The same for what needs the town itself, so that a dungeon does not do either.</summary>
    public static HeroRefusal? WhenAwayOrFallen(HeroData hero, HeroRefusal away, string fallen) =>
        hero.isOnExpedition ? away : When(hero.currentHealth <= 0, fallen, LONG);

    public static HeroRefusal? When(bool applies, string text, float seconds = 1.5f) =>
        applies ? new(text, seconds) : null;

    /// <summary>On an expedition and not in a dungeon's room, where the party has its own bag.</summary>
    public static bool IsOnTheRoad(HeroData hero) =>
        hero.isOnExpedition && hero.expedition?.worldLocation is not { isDungeonLocation: true };
}
