namespace Brindlemark.Game.Model.World;

// Who went.
public sealed partial class ExpeditionData
{
    /// <summary>Always six places; an empty one holds nothing.</summary>
    public List<HeroData?> heroPartyList
    {
        get => [.. Places.Select(place => _heroPartyList?.ElementAtOrDefault(place) is { Length: > 0 } id
            ? PlayerData.instance.GetHeroById(id)
            : null)];
        set => _heroPartyList = [.. Places.Select(place => value.ElementAtOrDefault(place)?.uniqueUnitId)];
    }

    /// <summary>The party without its empty places.</summary>
    public IEnumerable<HeroData> heroes => heroPartyList.OfType<HeroData>();

    public HeroData? expeditionLeader
    {
        get
        {
            if (_heroPartyList.TrueForAll(string.IsNullOrEmpty))
                Log.Error($"No leader found for expedition {_expeditionId} to {worldLocation?.name}");
            return heroes.FirstOrDefault();
        }
    }

    /// <summary>Somebody can still walk home.</summary>
    public bool isVictory => heroes.Any(hero => hero.isMobile);

    public int survivingHeroCount => heroes.Count(hero => hero.currentHealth > 0);

    /// <summary>The best bonus in the party; the time on the road goes by the worst.</summary>
    public float expeditionSpeed => heroes.Select(hero => hero.bonusSpeed).Append(0).Max();

    /// <summary>Who lifts a trapped find: the living rogue with the best eye for traps, else the first alive.</summary>
    public HeroData? highestRogueWithDisarmOrPartyLeader => heroes.Where(hero => hero.currentHealth > 0)
        .MaxBy(hero => hero.heroClass?.uid == HeroClassDefinition.ROGUE_CLASS_UID
            ? hero.GetHighestSkillFactorInGroup(HeroSkill.SKILLGROUP_DETECTTRAPS, includeBoosts: false)
            : 0);

    private static IEnumerable<int> Places => Enumerable.Range(0, PARTY_PLACES);

    public bool IsHeroInExpedition(string heroUID) => _heroPartyList.Contains(heroUID);

    /// <summary>Whether the hero came by the effect after setting out.</summary>
    public bool HeroEffectWasAdded(string heroUID, string effectUID) =>
        !_startingHeroEffects.Exists(held => held.heroUID == heroUID && held.effectUID == effectUID);

    /// <summary>The hero as the party set out, until the result is known; then the hero.</summary>
    public HeroData AsItSetOut(HeroData hero)
    {
        if (_isClaimed)
            return hero;

        // A game that an older release saved on the way holds no such record: what is known of the departure has to do.
        var departed =
            _partyAsItSetOut.Find(member => member.uniqueUnitId == hero.uniqueUnitId) ?? DepartureOf(hero);
        departed.ShedExpiredEffects();
        return departed;
    }

    private HeroData DepartureOf(HeroData hero) =>
        hero.AtDeparture(effect => HeroEffectWasAdded(hero.uniqueUnitId, effect.gameEffectUID));
}
