namespace Brindlemark.Game.Model.World;

// Who sees a place, who may go there, how long it takes and how hard it is.
public sealed partial class WorldLocation
{
    /// <summary>The levels of the waiting monsters, weighted by what they can do.</summary>
    public int NPCDifficulty => Maths.RoundToInt(party.Sum(monster => monster.strategicDifficultyLevel));

    /// <param name="heroes">Who goes.</param>
    /// <param name="company">Who may come along; only what is asked of anybody is also asked of them.</param>
    public bool isUnlocked(IReadOnlyList<HeroData?> heroes, IReadOnlyList<HeroData?>? company = null)
    {
        var trip = isDungeonLocation ? heroes.OfType<HeroData>().FirstOrDefault()?.expedition : null;
        return (heroCanBeBelowLocationLevel || !heroes.Any(hero => hero?.learningLevel < level))
            && unlockConditions.TrueForAll(condition => condition.EvaluateRule(this, heroes, company))
            && preceedingLocations.TrueForAll(PlayerData.instance.isLocationExplored)
            && (trip is null || isDungeonLocationUnlocked(trip));
    }

    public bool isDungeonLocationUnlocked(ExpeditionData expedition) =>
        preceedingLocations.TrueForAll(expedition.clearedLocationUIDs.Contains);

    public bool isVisibleLocation(HeroData leadHero)
    {
        if (!visibilityRules.TrueForAll(rule => rule.EvaluateRule(this, leadHero)))
            return false;
        lastVisibleVictoryCount = victoryCount;
        return true;
    }

    /// <param name="speed">The party's bonus in percent; a penalty of 100 or more counts as 99.</param>
    public int secondsToCompleteAtSpeed(int speed) =>
        Maths.RoundToInt(secondsToComplete / (Math.Max(speed, -99) / 100f + 1));

    public int DifficultyForInitialHero(HeroData hero) => DifficultyForHeroParty([hero]);

    /// <summary>By how many levels the monsters outweigh the heroes, who count less when they are hurt.</summary>
    public int DifficultyForHeroParty(IReadOnlyList<HeroData?> heroes) => DifficultyFor(heroes, NPCDifficulty);

    /// <param name="heroes">Who goes.</param>
    /// <param name="monsters">The weighted levels of the monsters.</param>
    public static int DifficultyFor(IEnumerable<HeroData?> heroes, float monsters) =>
        Maths.FloorToInt(monsters - heroes.OfType<HeroData>().Sum(hero => hero.healthFiller * hero.level));

    public bool CanRepeatExpedition(IReadOnlyList<HeroData?> places)
    {
        if (isDungeonLocation || dungeonToEnter is not null || PlayerData.instance.gold < questCost)
            return false;

        var heroes = places.OfType<HeroData>().ToList();
        if (heroes.Count < minPartySize || heroes.Count > maxPartySize
            || heroes.Exists(hero => hero.currentHealth <= 0 || (hero.isOnExpedition && !hero.isAtLocation(this))))
        {
            return false;
        }

        if (isEmptyLocation)
            return true;
        GetLocationMOBs(places);
        return chosenMOBGroup is { isRepeatStopper: false };
    }

    /// <summary>
    /// Whether the victories here leave this remainder. A factor of 0 asks for the victories themselves.
    /// </summary>
    public bool checkXDropOutOfY(int remainder, int factor) =>
        PlayerData.instance is not null && remainder == (factor == 0 ? victoryCount : victoryCount % factor);
}
