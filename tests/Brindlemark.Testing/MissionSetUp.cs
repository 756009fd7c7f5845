namespace Brindlemark.Testing;

/// <summary>Shops that have grown enough for missions, and missions for them.</summary>
public static class MissionSetUp
{
    private const int PATIENCE = 50;

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Gives the shop a crafter of so many professions and as many heroes, all of about this level; it has won at the
    /// places up to that level, and knows some customers.
    /// </summary>
    public static void GrowShop(this TestGame game, int level, int staff = 1)
    {
        Player.crafters.Clear();
        foreach (var (index, profession) in CrafterDatabase.instance.crafterTemplates.Take(staff).Index())
            game.Employ(profession.crafterName, $"Maker {profession.crafterName}", Math.Max(1, level - index));
        string[] names = ["Maribel Rook", "Tam Hollow", "Osk", "Wilhelmina Thistlewood"];
        foreach (var (index, name) in names.Take(staff).Index())
            game.Enlist("Doorward", name, Math.Max(1, level - index));
        game.Explore([.. JournalStatistics.Regions.SelectMany(region => region.locations)
            .Where(place => place.level <= level).Select(place => place.name)]);
        foreach (var kind in new[] { "Random Farmhand", "Random Villager", "Wenna Stook", "Tibbet Marl" })
            game.MeetCustomer(kind);
    }

    /// <summary>Has the definition of that name put a mission on the board.</summary>
    public static ActiveMission OfferMission(this TestGame game, string name, Predicate<ActiveMission>? fits = null)
    {
        var definition = ContentLibrary.Current.Find<MissionDefinition>(name)
            ?? throw new VisitException($"There is no mission called '{name}'.");
        var place = Player.activeMissions.Count;
        for (var attempt = 0; attempt < PATIENCE; attempt++)
        {
            definition.CreateMission();
            if (Player.activeMissions.ElementAtOrDefault(place) is not { } mission)
                continue;
            if (fits?.Invoke(mission) ?? true)
                return mission;
            Player.activeMissions.Remove(mission);
        }
        throw new VisitException($"'{name}' makes no such mission for this shop.");
    }

    public static ActiveMission AcceptMission(this TestGame game, string name, Predicate<ActiveMission>? fits = null)
    {
        var mission = game.OfferMission(name, fits);
        MissionBoard.Accept(mission);
        return mission;
    }

    /// <summary>A board with a mission to claim, two under way and three offers, for a shop that has grown.</summary>
    public static void FillTheBoard(this TestGame game)
    {
        Player.generalReputation = 345;
        var gathering = game.AcceptMission("Baskets to Fill", mission => mission.reward!.rewardItems.Count > 0);
        Player.GetItemTemplateHistoryByUID(gathering.itemTemplateUID).foundCount += gathering.quantity;
        gathering.AddPartyMembers(Player.heroes.Take(3));
        var bounty = game.AcceptMission("Fewer of Those");
        Player.RecordMOBTemplateKill(bounty.mobTemplateUID, bounty.quantity * 2 / 3);
        Player.shopRevenue += game.AcceptMission("A Good Till").quantity / 5;
        foreach (var name in new[] { "Late for Supper", "To Order", "I Left It There" })
            game.OfferMission(name);
    }

    /// <summary>Every monster was met, every place won, every item found and made, every customer served.</summary>
    public static void KnowEverything(this TestGame game)
    {
        foreach (var (index, monster) in MOBDatabase.instance.mobTemplates.Index())
            Player.RecordMOBTemplateKill(monster.uid, 1 + index * 37 % 1500);
        game.Explore([.. ContentLibrary.Current.All<WorldLocation>().Select(place => place.name)]);
        foreach (var history in ItemDatabase.instance.itemTemplates.Select(kind =>
                     Player.GetItemTemplateHistoryByUID(kind.uid)))
            history.foundCount = history.craftedCount = 1;
        Player.npcs.ForEach(customer => customer.lastVisitTime = BrindlemarkUtils.currentTimeInSeconds);
    }

    /// <summary>Opens the board, if need be, and taps the mission's picture.</summary>
    public static void ShowMission(this TestGame game, ActiveMission mission)
    {
        GameManager.instance.SetGameState(GameState.Missions);
        game.RunFrame();
        game.Click($"Mission_Icon_{Player.activeMissions.IndexOf(mission)}");
        game.RunFor(.3f);
    }
}
