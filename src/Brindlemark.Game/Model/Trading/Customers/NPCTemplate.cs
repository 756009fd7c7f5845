namespace Brindlemark.Game.Model.Trading;

/// <summary>One particular customer, or a generic kind from which many are made.</summary>
[ContentFolder("shop/customers")]
public sealed class NPCTemplate : Asset
{
    private const int LEAST_GOLD = 25;
    private const int MOST_PORTRAIT_DRAWS = 8;

    public string UID = "";
    public string knownName = "";
    public string NPCName = "";
    public Gender gender;
    public Sprite? npcPortrait;
    public bool isGeneric;

    /// <summary>0 or less is no limit.</summary>
    public int maxInstancesOfType;

    /// <summary>The level that all customers of this kind must have before another appears.</summary>
    public int minLevelForNextInstance;
    public string generalDescription = "";
    public List<ConditionalDescription> additionalDescriptions = [];
    public long gold;
    public long minGold;
    public long maxGold;
    public int startingLevel;
    public float incomeGold;

    /// <summary>A place in the personality table; customers of a generic kind draw their own.</summary>
    public int _personality;
    public string socialGUID = "";
    public SocialStatusEnum socialStatus;
    public int baseMood;

    /// <summary>Seconds.</summary>
    public int moodCycleLength = 30;
    public int tradingTolerance = 2;
    public int discretion;
    public float minRuzizuReputation;
    public float maxRuzizuReputation = 100;
    public int minTradeCount;
    public int minCrafterLevel;
    public int minHeroLevel;
    public List<GameCondition> appearanceConditions = [];
    public List<TradingProfile> buyingProfiles = [];
    public int buyingProfileCount;
    public List<TradingProfile> sellingProfiles = [];
    public int sellingProfileCount;
    public bool inceaseItemListLevelWithNPCLevel = true;

    public string displayDescription => string.Join(
        '\n',
        additionalDescriptions.Where(more => more.conditionsMet).Select(more => more.description)
            .Prepend(generalDescription));

    public long startingXP => NPCDatabase.GetExperienceForLevel(startingLevel);

    public string personality => HagglingSystem.GetPersonality(_personality).name;

    public SocialStatusEnum randomSocialStatus =>
        socialStatus.Flags() is { Count: > 0 } statuses ? RandomPick.From(statuses) : SocialStatusEnum.Criminal;

    public bool canBeIntroduced =>
        PlayerData.instance is { } game
        && game.tradingReputation >= minRuzizuReputation && game.tradingReputation <= maxRuzizuReputation
        && game.numberOfTrades >= minTradeCount
        && game.maxCrafterLevel >= minCrafterLevel && game.heroMaxLevel >= minHeroLevel
        && appearanceConditions.AllHold()
        && HasRoomForAnother(game.npcs);

    /// <summary>A new customer, ready to visit; the caller adds it to the roster.</summary>
    public NPC CreateNPCFromTemplate()
    {
        var npc = isGeneric ? CreateGeneric() : CreateParticular();
        npc.templateUID = UID;
        npc.isIntroduced = knownName == NPCName;
        npc.experiencePoints = startingXP;
        (npc.gold, npc.minGold, npc.maxGold, npc.incomeGold) = (gold, minGold, maxGold, incomeGold);
        (npc.baseMood, npc.discretion, npc.tradingTolerance) = (baseMood, discretion, tradingTolerance);
        npc.inceaseItemListLevelWithNPCLevel = inceaseItemListLevelWithNPCLevel;
        npc.buyTradingProfiles = buyingProfiles.RandomTradingProfileList(buyingProfileCount);
        npc.sellTradingProfiles = sellingProfiles.RandomTradingProfileList(sellingProfileCount);
        npc.ResolveProfiles();
        return npc;
    }

    /// <summary>Woman or man, about evenly, for a kind that may be either.</summary>
    public static Gender DrawGender() => Chance.Range(0, 101) < 51 ? Gender.female : Gender.male;

    protected internal override void HandleLoaded()
    {
        maxGold = Math.Max(maxGold, LEAST_GOLD);
        minGold = Math.Clamp(minGold, LEAST_GOLD, maxGold);
        incomeGold = Math.Max(incomeGold, LEAST_GOLD);
    }

    // A kind is closed once it has reached its limit: one more would be taken away again at the next load.
    private bool HasRoomForAnother(List<NPC> roster)
    {
        if (maxInstancesOfType <= 0 || !isGeneric)
            return true;
        var known = roster.FindAll(npc => npc.templateUID == UID);
        return known.Count < maxInstancesOfType && known.TrueForAll(npc => npc.level >= minLevelForNextInstance);
    }

    private NPC CreateParticular()
    {
        var npc = new NPC(UID, name, gender, name, knownName, npcPortrait, _personality, moodCycleLength);
        npc.SetSocialStatus(randomSocialStatus);
        return npc;
    }

    private NPC CreateGeneric()
    {
        for (var draw = 1; ; draw++)
        {
            var (drawnGender, status) = (gender == Gender.neutral ? DrawGender() : gender, randomSocialStatus);
            var portrait = NPCDatabase.GetRandomUnusedSprite(drawnGender, status);
            if (portrait == NPCDatabase.instance.missingSprite && draw < MOST_PORTRAIT_DRAWS)
                continue;
            var character = Chance.Range(0, HagglingSystem.instance.personalityConfig.Count);
            var fullName = NPCNameDatabase.GetName(drawnGender, status);
            var npc = new NPC(
                Guid.NewGuid().ToString(), name, drawnGender, fullName, fullName, portrait, character,
                HagglingSystem.GetPersonality(character).moodCycleSeconds);
            npc.SetSocialStatus(status);
            return npc;
        }
    }
}
