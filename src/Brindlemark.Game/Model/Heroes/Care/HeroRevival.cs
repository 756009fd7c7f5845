namespace Brindlemark.Game.Model.Heroes;

/// <summary>The two ways in which the player brings a fallen hero back. Neither does anything for the living.</summary>
public static class HeroRevival
{
    private const string UNKNOWN = "unknown";

    public static bool IsVideoOnOffer =>
        Network.IsReachable && AdManager.instance.CheckIsPlacementAvailable(AdPlacements.REVIVE_HERO);

    /// <returns>False when the gold is short.</returns>
    public static bool ReviveForGold(HeroData hero)
    {
        if (hero.currentHealth > 0)
            return true;

        var price = GameManager.instance.PriceReviveHero(hero);
        if (PlayerData.instance.gold < price)
            return false;

        PlayerData.instance.gold -= price;
        SoundManager.instance.DoGoldComingIn();
        AnalyticsUtils.RecordReviveHeroWithGold(hero.heroClassName, hero.level, price,
            hero.killedLocationUID ?? UNKNOWN, PlaceOfDeath(hero), hero.causeOfDeath ?? UNKNOWN);
        Raise(hero);
        return true;
    }

    public static void ReviveByVideo(HeroData hero)
    {
        if (hero.currentHealth > 0)
            return;

        AnalyticsUtils.RecordReviveHeroWithAd(hero.heroClassName, hero.level,
            hero.killedLocationUID ?? UNKNOWN, PlaceOfDeath(hero), hero.causeOfDeath ?? UNKNOWN);
        Raise(hero);
        AdPlacements.NoteReward();
    }

    private static string PlaceOfDeath(HeroData hero) =>
        WorldDatabase.GetWorldLocationByUID(hero.killedLocationUID ?? "")?.name ?? UNKNOWN;

    private static void Raise(HeroData hero)
    {
        hero.Revive(null);
        // The wounds that have just worn off may have lowered the greatest health.
        hero.currentHealth = hero.maxHealth;
    }
}
