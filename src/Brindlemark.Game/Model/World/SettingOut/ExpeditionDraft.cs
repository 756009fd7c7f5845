namespace Brindlemark.Game.Model.World;

/// <summary>
/// A party being put together for one place: who stands where, who may join, and what they will meet.
/// </summary>
public sealed partial class ExpeditionDraft
{
    private readonly HeroData?[] places = new HeroData?[ExpeditionData.PARTY_PLACES];

    /// <summary>A hero who is under way brings the whole party; any other stands alone in the first place.</summary>
    public ExpeditionDraft(WorldLocation location, HeroData? hero, ExpeditionData? continuing = null)
    {
        (this.location, this.continuing) = (location, continuing);
        (hero?.expedition?.heroPartyList ?? [hero]).CopyTo(places);
        Renumber();
        mobs = isAlreadyCleared ? [] : location.GetLocationMOBs(party);
    }

    public WorldLocation location { get; }

    /// <summary>The party in a dungeon that goes on to its next room, or none for a new expedition.</summary>
    public ExpeditionData? continuing { get; }

    public List<MOBInstance> mobs { get; }

    /// <summary>Always six places; an empty one holds nothing.</summary>
    public List<HeroData?> party => [.. places];
    public IEnumerable<HeroData> heroes => places.OfType<HeroData>();
    public int size => heroes.Count();
    public int maxSize => Math.Min(location.maxPartySize, ExpeditionData.PARTY_PLACES);
    public int minSize => Math.Max(location.minPartySize, 1);
    public int minLevel => location.heroCanBeBelowLocationLevel ? 1 : location.level;

    /// <summary>How many may follow the hero in the foremost place.</summary>
    public int commandValue => (int)(heroes.FirstOrDefault()?.bonusCommand ?? 0);

    public HeroData? leader => heroes.FirstOrDefault(hero => hero.currentHealth > 0);
    public bool isAboveCommand => commandValue + 1 < size;
    public bool hasRoomForAnother => continuing is null && size < Math.Min(maxSize, commandValue + 1);
    public bool mayRemove => continuing is null && size > 1;
    public bool isAlreadyCleared => continuing?.clearedLocationUIDs.Contains(location.uid) ?? false;
    public int cost => continuing is null ? Math.Max(location.questCost, 0) : 0;
    public int difficulty => location.DifficultyForHeroParty(party);

    public int seconds =>
        isAlreadyCleared ? 0 : location.secondsToCompleteAtSpeed(Maths.RoundToInt(party.expeditionSpeed()));

    /// <summary>From the front.</summary>
    public List<MonsterRow> monsterRows =>
    [
        .. from monster in mobs
           group monster by monster.row into row
           let kind = MOBDatabase.GetTemplateByUID(row.First().MOBTemplateUID)
           where kind is not null
           select new MonsterRow(kind, row.Count()),
    ];

    public HeroData? this[int place] => places[place];

    public bool MayJoin(HeroData hero) =>
        continuing is null && !places.Contains(hero)
        && !hero.isOnExpedition && hero.currentHealth >= 1 && hero.level >= minLevel;

    /// <summary>Fills an empty place. A party may grow too large here: that is refused when it sets out.</summary>
    public bool Add(HeroData hero, int place)
    {
        if (places[place] is not null || !MayJoin(hero))
            return false;
        places[place] = hero;
        Renumber();
        return true;
    }

    /// <summary>Either place may be empty.</summary>
    public void Swap(int place, int other)
    {
        (places[place], places[other]) = (places[other], places[place]);
        Renumber();
    }

    /// <summary>The last hero stays, and so does everybody in a dungeon.</summary>
    public bool Remove(int place)
    {
        if (!mayRemove || places[place] is not { } hero)
            return false;
        (hero._combatPosition, places[place]) = (-1, null);
        return true;
    }

    private void Renumber()
    {
        for (var place = 0; place < places.Length; place++)
            places[place]?._combatPosition = place + 1;
    }
}
