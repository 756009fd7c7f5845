/*
 * Gives customers their templates, faces, greetings and trading profiles through static lookups on
 * one live instance. Init runs on loading, publishes the instance and gathers templates and
 * profiles; a catalogue loaded later takes its place. The lookups walk the lists and return the
 * first match, so list order decides between duplicates. Faces are told apart by sprite name, and
 * the last greeting is remembered for all customers together.
 */
namespace Brindlemark.Game.Model.Trading;

/// <summary>The catalogue of customers: their kinds, faces, greetings and trading profiles.</summary>
[ContentFolder("shop/catalogue")]
public sealed class NPCDatabase : Asset
{
    /// <summary>
    /// Stored as a customer's sprite name when the placeholder is assigned. Unless a row in
    /// npcSprites bears this name, FindPortrait looks for a real face again once the cached picture
    /// is gone.
    /// </summary>
    public const string MISSING_SPRITE_NAME = "MissingNPCSprite";

    public static NPCDatabase instance = null!;

    public bool showDebugs;

    /// <summary>Changing it empties the roster of every saved game at its next load.</summary>
    public float databaseVersion;
    public List<GenderedSprite> npcSprites = [];
    public Sprite? missingSprite;
    public List<NPCComment> genericGreetings = [];
    /// <summary>
    /// With 100 for the first level and a rate of 1.05, NPC.CalculateLevel starts level 2 at 100,
    /// level 3 at 205 and level 4 at 315, rounding each step to a whole number.
    /// </summary>
    public float levelXPIncreaseRate = 1.05f;
    public long firstLevelXP = 100;
    public int levelXPRounding = 10;

    private string lastGreeting = "";

    public List<NPCTemplate> npcTemplates { get; private set; } = [];

    public List<TradingProfile> tradingProfiles { get; private set; } = [];

    /// <summary>The customers of the live game; none before a game is loaded.</summary>
    public static List<NPC> Roster => PlayerData.instance?.npcs ?? [];

    public static NPCTemplate? GetNPCTemplateByUID(string? uid) => instance.npcTemplates.Find(kind => kind.UID == uid);

    public static NPCTemplate? GetNPCTemplateByName(string? name) =>
        instance.npcTemplates.Find(kind => kind.name == name);

    /// <summary>
    /// An unknown name gives the placeholder here, whereas GetGenderedSpriteByName gives null and
    /// so lets a caller notice the miss.
    /// </summary>
    public static Sprite? GetNPCSpriteByName(string? name) =>
        GetGenderedSpriteByName(name)?.sprite ?? instance.missingSprite;

    public static GenderedSprite? GetGenderedSpriteByName(string? name) =>
        instance.npcSprites.Find(row => Sprites.NameOf(row.sprite) == name);

    public static GenderedSprite? GetGenderedSpriteForSprite(Sprite? sprite) =>
        GetGenderedSpriteByName(Sprites.NameOf(sprite));

    public static TradingProfile? GetTradingProfileByName(string nameOrUid) =>
        instance.tradingProfiles.Find(profile => profile.name == nameOrUid || profile.UID == nameOrUid);

    /// <summary>
    /// Level 1 begins at zero experience. NPC.CalculateLevel climbs by its own loop and does not
    /// read levelXPRounding.
    /// </summary>
    public static long GetExperienceForLevel(int level) => level < 2
        ? 0
        : BrindlemarkUtils.GetXPForLevel(
            level, (int)instance.firstLevelXP, instance.levelXPIncreaseRate, instance.levelXPRounding);

    /// <summary>A face that belongs to nobody yet, or the placeholder when all that suit are taken.</summary>
    public static Sprite? GetRandomUnusedSprite(Gender gender, SocialStatusEnum status)
    {
        // The faces of particular people stay reserved even while those people are not in the
        // roster.
        var reserved = instance.npcTemplates.Where(kind => !kind.isGeneric).Select(kind => kind.npcPortrait);
        // Reads spriteName and not npcPortrait, whose getter may pick a face and so call this
        // method again.
        var taken = Roster.Select(npc => npc.spriteName).Concat(reserved.Select(Sprites.NameOf)).ToHashSet();
        var free = instance.npcSprites.FindAll(row =>
            row.Suits(gender, status) && !taken.Contains(Sprites.NameOf(row.sprite)));
        if (free.Count > 0)
            return RandomPick.From(free).sprite;
        Log.Warning($"NPCDatabase(GetRandomUnusedSprite): No available sprites for {gender} {status}");
        return instance.missingSprite;
    }

    public static NPCComment? GetGenericGreeting(NPC npc, NPCTradingOperation operation)
    {
        var greetings = instance.genericGreetings.FindAll(greeting => greeting.Suits(npc, operation));
        if (greetings.Count > 0)
            return PickGreeting(greetings);
        Log.Warning($"Unable to find a greeting for NPC '{npc.name}'");
        return null;
    }

    /// <summary>One of several at random, though not the one that was heard last.</summary>
    public static NPCComment PickGreeting(List<NPCComment> greetings)
    {
        // Compares the text, so another row with the same words is passed over too; if nothing
        // else is left, the line is repeated.
        var fresh = greetings.FindAll(greeting => greeting.comment != instance.lastGreeting);
        var chosen = RandomPick.From(fresh.Count > 0 ? fresh : greetings);
        instance.lastGreeting = chosen.comment;
        return chosen;
    }

    public static void ValidateNPCs(PlayerData game) => RosterRepair.Run(game.npcs);

    public static void UpgradeExistingNPCs(PlayerData game)
    {
        // Puts a new list in place, so a reference to the old roster still shows the old
        // customers.
        game.npcs = [];
        game.npcDatabaseVersion = instance.databaseVersion;
    }

    /// <summary>Writes a diagnostic line about customers when the catalogue asks for them.</summary>
    public static void Trace(string line)
    {
        // The caller has built the line by now, written or not, so costly text is paid for even
        // with showDebugs off.
        if (instance.showDebugs)
            Log.Info(line);
    }

    public void Init()
    {
        instance = this;
        // Rows without a picture go here, so that GetRandomUnusedSprite cannot draw one.
        npcSprites.RemoveAll(row => row.sprite is null);
        npcTemplates = [.. ContentLibrary.Current.All<NPCTemplate>()];
        tradingProfiles = [.. ContentLibrary.Current.All<TradingProfile>()];
    }

    protected internal override void HandleLoaded() => Init();
}
