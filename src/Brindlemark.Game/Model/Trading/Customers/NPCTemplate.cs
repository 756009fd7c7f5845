namespace Brindlemark.Game.Model.Trading;

/// <summary>One particular customer, or a generic kind from which many are made.</summary>
[ContentFolder("shop/customers")]
public sealed class NPCTemplate : Asset
{
    private const int LEAST_GOLD = 25;
    private const int MOST_PORTRAIT_DRAWS = 8;

    public string UID = "";

    /// <summary>What the shop calls them from the start. Give it the same name as the next field.</summary>
    public string knownName = "";

    /// <summary>Their name; of a kind that makes many, "Random" and the kind.</summary>
    public string NPCName = "";

    /// <summary>Neutral suits both.</summary>
    public Gender gender;

    /// <summary>For a particular person. Those of a kind draw theirs.</summary>
    public Sprite? npcPortrait;

    /// <summary>A kind of which many come, with names and faces of their own; else one person.</summary>
    public bool isGeneric;

    /// <summary>0 or less is no limit.</summary>
    public int maxInstancesOfType;

    /// <summary>The level that all customers of this kind must have before another appears.</summary>
    public int minLevelForNextInstance;

    /// <summary>The text of their card.</summary>
    public string generalDescription = "";

    /// <summary>What the card adds once its conditions hold.</summary>
    public List<ConditionalDescription> additionalDescriptions = [];

    /// <summary>What is in the purse at first.</summary>
    public long gold;

    /// <summary>The purse never holds less than this, nor more than the next; both for each level.</summary>
    public long minGold;
    public long maxGold;

    /// <summary>1 or more.</summary>
    public int startingLevel;

    /// <summary>Gold that comes back within an hour, for each level.</summary>
    public float incomeGold;

    /// <summary>A place in the personality table; customers of a generic kind draw their own.</summary>
    public int _personality;

    /// <summary>Has no effect.</summary>
    public string socialGUID = "";

    /// <summary>Where they stand in town. Of several, one is drawn.</summary>
    public SocialStatusEnum socialStatus;

    /// <summary>The mood from 0 to 100 to which they return.</summary>
    public int baseMood;

    /// <summary>The seconds away after which that mood is back.</summary>
    public int moodCycleLength = 30;

    /// <summary>Has no effect.</summary>
    public int tradingTolerance = 2;

    /// <summary>Is shown on their card, and nothing more.</summary>
    public int discretion;

    /// <summary>Has no use: leave it and the next one, as this reputation never moves.</summary>
    public float minRuzizuReputation;
    public float maxRuzizuReputation = 100;

    /// <summary>Does not come before the shop has made so many deals.</summary>
    public int minTradeCount;

    /// <summary>Does not come before a crafter has this level.</summary>
    public int minCrafterLevel;

    /// <summary>Does not come before a hero has this level.</summary>
    public int minHeroLevel;

    /// <summary>All must hold before they first come.</summary>
    public List<GameCondition> appearanceConditions = [];

    /// <summary>
    /// What their card says that they buy. They buy anything that they can pay for, but never without a profile.
    /// </summary>
    public List<TradingProfile> buyingProfiles = [];

    /// <summary>Has no effect.</summary>
    public int buyingProfileCount;

    /// <summary>What they sell: each person has all of these.</summary>
    public List<TradingProfile> sellingProfiles = [];

    /// <summary>Has no effect.</summary>
    public int sellingProfileCount;

    /// <summary>Has no effect.</summary>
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
