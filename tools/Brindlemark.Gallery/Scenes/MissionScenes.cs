/*
 * Sets up the mission board, single missions and the journal, and opens them mostly through the
 * same menu controls a player would click. Grown is the common ground: it grows the shop and fills
 * the board, and both Details and Journal start from it. Details then opens one mission by its
 * row, while Journal adds a history of kills, finds and visits before it clicks its way to a page.
 * Scenes for empty pages leave Grown out.
 */
namespace Brindlemark.Gallery;

/// <summary>The board of missions, a mission's details and card, and the journal.</summary>
public static class MissionScenes
{
    /// <summary>
    /// Looked up at each use, so it follows PlayerData.instance even if a scene's set-up replaces
    /// the player.
    /// </summary>
    private static List<ActiveMission> Missions => PlayerData.instance.activeMissions;

    [Scene("missions")]
    [Scene("missions-small", Width = 360, Height = 640)]
    [Scene("missions-wide", Width = 1920, Height = 1080)]
    public static void Board(TestGame game)
    {
        Grown(game);
        game.Click("menuMissions");
    }

    [Scene("missions-empty")]
    public static void Empty(TestGame game) => game.Click("menuMissions");

    [Scene("missions-first")]
    public static void First(TestGame game)
    {
        game.GrowShop(2);
        game.OfferMission("Go and Look");
        game.Click("menuMissions");
    }

    /// <summary>
    /// Offer, UnderWay and Complete pick rows 3, 1 and 0, so they depend on the order in which the
    /// missions stand after FillTheBoard.
    /// </summary>
    [Scene("missions-offer")]
    public static void Offer(TestGame game) => Details(game, 3);

    [Scene("missions-under-way")]
    public static void UnderWay(TestGame game) => Details(game, 1);

    [Scene("missions-complete")]
    [Scene("missions-complete-wide", Width = 1920, Height = 1080)]
    public static void Complete(TestGame game) => Details(game, 0);

    [Scene("missions-claimed", Settle = .9f)]
    public static void Claimed(TestGame game)
    {
        Complete(game);
        game.Click("MissionAccept");
    }

    [Scene("missions-card")]
    public static void Card(TestGame game)
    {
        Complete(game);
        game.Click("Reward_0");
    }

    [Scene("missions-longest", Width = 360, Height = 640)]
    public static void Longest(TestGame game)
    {
        game.GrowShop(50, 9);
        // The condition makes sure the mission has at least one item as reward; what follows
        // stretches name, sums and cast to crowd the smallest window.
        var mission = game.AcceptMission("I Left It There", offer => offer.reward!.rewardItems.Count > 0);
        mission.missionName = "A quiet word with 12 Extraordinarily Long-Winded Auditors";
        (mission.reward!.rewardGold, mission.reward.rewardPrestige) = (1_234_560, 20);
        mission.reward.rewardScope = RewardScope.AmongAllHeroes;
        // Every hero and, below, every crafter is put on the mission, so the lists of people are
        // as long as this shop allows.
        mission.AddPartyMembers(PlayerData.instance.heroes);
        PlayerData.instance.crafters.ForEach(crafter => mission.AddCrafterActor(crafter.crafterId));
        game.ShowMission(mission);
    }

    [Scene("journal-new")]
    public static void NewJournal(TestGame game) => game.Click("menuJournal");

    [Scene("journal-progress")]
    public static void Progress(TestGame game) => Journal(game);

    [Scene("journal-quests")]
    public static void Quests(TestGame game) => Journal(game, "tabQuests");

    /// <summary>
    /// Calls Press and not Journal, so the tab opens without the grown shop or its history.
    /// </summary>
    [Scene("journal-quests-empty")]
    public static void NoQuests(TestGame game) => Press(game, "menuJournal", "tabQuests");

    [Scene("journal-bestiary")]
    [Scene("journal-bestiary-small", Width = 360, Height = 640)]
    [Scene("journal-bestiary-wide", Width = 1920, Height = 1080)]
    public static void Bestiary(TestGame game) => Journal(game, "tabBestiary", "JournalNext");

    /// <summary>
    /// Goes back three times from where the tab opens, while Bestiary goes forward once.
    /// </summary>
    [Scene("journal-blank-page")]
    public static void BlankPage(TestGame game) =>
        Journal(game, "tabBestiary", "JournalPrevious", "JournalPrevious", "JournalPrevious");

    [Scene("journal-atlas")]
    public static void Atlas(TestGame game) => Journal(game, "tabAtlas", "Fold The Apron", "Fold Lower Soggering");

    [Scene("journal-items")]
    public static void Items(TestGame game) => Journal(game, "tabItemiary", "JournalNext");

    [Scene("journal-people")]
    public static void People(TestGame game) => Journal(game, "tabPeople", "Fold Rumored", "Fold Encountered");

    [Scene("journal-people-folded")]
    public static void FoldedPeople(TestGame game) => Journal(game, "tabPeople");

    private static void Grown(TestGame game)
    {
        game.GrowShop(11, 4);
        game.FillTheBoard();
    }

    private static void Details(TestGame game, int row)
    {
        Grown(game);
        // The row counts from zero, and too short a board throws here.
        game.ShowMission(Missions[row]);
    }

    private static void Journal(TestGame game, params string[] controls)
    {
        Grown(game);
        var player = PlayerData.instance;
        (player.missionsCompleted, player.missionsAbandoned) = (31, 2);
        // Weaker monsters get more kills: 60 at level 1, 10 at level 6. The level is a divisor, so
        // it must not be zero.
        foreach (var monster in MOBDatabase.instance.mobTemplates.Where(monster => monster.level <= 11))
            player.RecordMOBTemplateKill(monster.uid, 60 / monster.level);
        foreach (var kind in ItemDatabase.instance.itemTemplates.Where(kind => kind.itemLevel <= 11))
            player.GetItemTemplateHistoryByUID(kind.uid).foundCount++;
        // Skip(1) leaves the first customer's visit time as it was, so not everyone counts as just
        // seen.
        foreach (var customer in player.npcs.Skip(1))
            customer.lastVisitTime = BrindlemarkUtils.currentTimeInSeconds;
        // The menu button goes in front of the given controls because the tabs can be clicked only
        // in an open journal.
        Press(game, ["menuJournal", .. controls]);
    }

    /// <summary>
    /// Clicks in the order given, since a later control may appear only after an earlier click.
    /// </summary>
    private static void Press(TestGame game, params string[] controls) => Array.ForEach(controls, game.Click);
}
