namespace Brindlemark.Bot;

/// <summary>Which parties could go to a place, judged by what the map and the set-up show the player.</summary>
public sealed class Parties(Caution caution)
{
    private const int ROW = 3;

    // A newcomer who keeps to the back is a help at the mill door.
    private const int MOST_LEVELS_BELOW = 6;
    private const float FIT_TO_FIGHT = .55f;
    private const float FIT_FOR_A_DUNGEON = .8f;

    // The worst words for danger under which a party sets out that has never been beaten there.
    private const string BOLDNESS = "Fair", BOLDNESS_FOR_NEWS = "Even";

    /// <summary>The parties that may go and are strong enough, from the smallest; the first member leads.</summary>
    public IEnumerable<List<HeroData>> For(WorldLocation place, IEnumerable<HeroData> heroes)
    {
        var fit = heroes.Where(hero => IsFit(hero, place)).OrderByDescending(hero => hero.level).ToList();
        for (var size = Math.Max(1, place.minPartySize); size <= Math.Min(place.maxPartySize, fit.Count); size++)
        {
            var leader = fit.Where(hero =>
                    hero.bonusCommand + 1 >= size && place.isUnlocked([hero]) && place.isVisibleLocation(hero))
                .OrderBy(hero => hero.level < place.level).ThenBy(Gear.StandsBack).FirstOrDefault();
            if (leader is null)
                yield break;
            List<HeroData> party =
                [leader, .. fit.Where(hero => hero != leader && MayFollow(hero, place)).Take(size - 1)];
            if (party.Count == size && Dares(place, party)
                && place.requireEquipment.TrueForAll(rule => RequirementCheck.Of(rule, party, leader).IsMet))
            {
                yield return party;
            }
        }
    }

    /// <summary>The leader gets the first place, the others one in the row that suits them, if it has room.</summary>
    public static HeroData?[] LineUp(List<HeroData> party)
    {
        var places = new HeroData?[ExpeditionData.PARTY_PLACES];
        foreach (var hero in party)
        {
            var own = Array.IndexOf(places, null, hero != party[0] && Gear.StandsBack(hero) ? ROW : 0);
            places[own >= 0 ? own : Array.IndexOf(places, null)] = hero;
        }
        return places;
    }

    private static bool IsFit(HeroData hero, WorldLocation place) =>
        hero.currentHealth > 0 && hero.healthFiller >= HealthNeededAt(place) && place.requireEquipment
            .TrueForAll(rule => !rule.everyHeroMustHave || RequirementCheck.Of(rule, [hero], hero).IsMet);

    private static bool MayFollow(HeroData hero, WorldLocation place) =>
        hero.level >= place.level - (place.heroCanBeBelowLocationLevel ? MOST_LEVELS_BELOW : 0);

    private static float HealthNeededAt(WorldLocation place) =>
        place.dungeonToEnter is not null ? FIT_FOR_A_DUNGEON : place.isEmptyLocation ? 0 : FIT_TO_FIGHT;

    private bool Dares(WorldLocation place, List<HeroData> party)
    {
        var hardest = place.dungeonToEnter?.locations.Last() ?? place;
        if (hardest.isEmptyLocation)
            return true;
        hardest.GetLocationMOBs(party);
        var boldness = Prospects.IsNews(place) ? BOLDNESS_FOR_NEWS : BOLDNESS;
        var worst = QualitySystem.instance.levels.First(band => band.levelDifferenceName == boldness);
        return hardest.DifficultyForHeroParty(party) + caution.MarginAt(place) < worst.levelDifference;
    }
}
