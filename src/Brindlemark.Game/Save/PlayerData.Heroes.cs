/*
 * Finds and counts the player's heroes by going through the heroes list at each call, with nothing
 * cached. The maximum, minimum and average use level, while heroLevels adds up learningLevel.
 * Average also serves the crafters' figures.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    public int heroCount => heroes.Count;

    /// <summary>
    /// A hero needs both to count: one with health left who is not mobile is left out.
    /// </summary>
    public int heroLiveCount => heroes.Count(hero => hero.isMobile && hero.currentHealth > 0);

    /// <summary>As far as the player knows: who is on the way stands until the result is read.</summary>
    public bool hasHeroStanding => heroes.Exists(hero => hero.shown.currentHealth > 0);

    public int heroMaxLevel => heroes.Max(hero => (int?)hero.level) ?? 0;

    public int heroMinLevel => heroes.Min(hero => (int?)hero.level) ?? 0;

    public int heroAverageLevel => Average(heroes.Sum(hero => hero.level), heroCount);

    public int heroLevels => heroes.Sum(hero => hero.learningLevel);

    /// <summary>
    /// A hero whose class object is null is told apart by the stored heroClassUID instead.
    /// </summary>
    public int heroClassDepth => heroes.DistinctBy(hero => hero.heroClass?.uid ?? hero.heroClassUID).Count();

    public bool hasHeroOfClass(string heroClassName) => heroes.Exists(hero => hero.heroClassName == heroClassName);

    public int heroCountOfClass(string heroClassUID) => heroes.Count(hero => hero.heroClassUID == heroClassUID);

    public bool HeroExistsWithName(string name) => GetHeroByName(name) is not null;

    /// <summary>
    /// Upper and lower case do not matter, so "Mira" and "mira" are one name to HeroExistsWithName,
    /// too.
    /// </summary>
    public HeroData? GetHeroByName(string name) =>
        heroes.Find(hero => string.Equals(hero.heroName, name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Returns null for an unknown id, which is logged only while debugging.
    /// </summary>
    public HeroData? GetHeroById(string uniqueId)
    {
        var found = heroes.Find(hero => hero.uniqueUnitId == uniqueId);
        if (found is null && isDebugging)
            Log.Info($"PlayerData(GetHeroByID): Unable to locate hero '{uniqueId}'");
        return found;
    }

    public HeroData? GetHeroAtLocation(WorldLocation location) => heroes.Find(hero => hero.isAtLocation(location));

    public bool isHeroAtLocation(WorldLocation location) => GetHeroAtLocation(location) is not null;

    /// <summary>
    /// The sum becomes a float before the division, so that the result is rounded instead of cut
    /// off: 7 over 4 is 1.75 and gives 2. A count of 0 gives 0.
    /// </summary>
    private static int Average(int sum, int count) => count == 0 ? 0 : Maths.RoundToInt((float)sum / count);
}
