/*
 * Sends parties out, brings them home and shows the result at a chosen second. Party enlists the
 * heroes, TestGame.Send starts the trip, and Show clears the way, lets the trip come home and
 * opens its result. A scene that wants a certain outcome changes the trip before Show, and one
 * that goes on into the dungeon clicks after it.
 */
namespace Brindlemark.Gallery;

/// <summary>Parties that come home, or do not, and what the map of a dungeon says about them.</summary>
public static class ResultScenes
{
    [Scene("results-first")]
    public static void FirstTrip(TestGame game) => Show(game, game.Send("Tana Meadow", game.Enlist()), 2.5f);

    [Scene("results")]
    [Scene("results-small", Width = 360, Height = 640)]
    [Scene("results-wide", Width = 1600, Height = 900)]
    public static void Usual(TestGame game)
    {
        var party = Party(game, 3, 8);
        game.Teach(party[0], "Loud Voice", "Louder Voice"); // or they could not go again
        Show(game, game.Send("The Bailiff's Stile", party), 2.5f);
    }

    /// <summary>
    /// Unpacking and Gold send the same kind of party to the same place and differ in the moment
    /// shown, .4 against 1.05 seconds; Settle = 0 keeps that moment from running on.
    /// </summary>
    [Scene("results-unpacking", Settle = 0)]
    public static void Unpacking(TestGame game) => Show(game, game.Send("Old Clay Pit", Party(game, 2, 3)), .4f);

    [Scene("results-gold", Settle = 0)]
    public static void Gold(TestGame game) => Show(game, game.Send("Old Clay Pit", Party(game, 2, 3)), 1.05f);

    [Scene("results-fullest")]
    public static void Fullest(TestGame game)
    {
        var party = Party(game, 6, 50);
        party[0].heroName = "Wilhelmina Weatherbeaten-Thistlewick";
        // Brought home first, so the loot set below replaces what the trip brought. Show passes
        // the same trip through LetComeHome a second time.
        var trip = game.LetComeHome(game.Send("The Spinney of Small Complaints", party));
        string[] finds =
            ["Founder's Coffer", "Odalind's Yardstick", "Cushion Mushrooms", "Hearty Healing Potion", "Star Steel"];
        // The second argument to MakeItem falls by 9 for each find: 100, 91, 82, 73, 64. The first
        // two finds come singly and the others in stacks of 248.
        trip.lootItems =
            [.. finds.Select((name, i) => new ItemQuantity(game.MakeItem(name, 100 - 9 * i), i < 2 ? 1 : 248))];
        (trip.lootGold, trip.combatEvaluation) = (1_284_500, 100);
        Show(game, trip, 2.5f);
    }

    /// <summary>
    /// The fight is decided as lost before Show brings the hero home.
    /// </summary>
    [Scene("results-defeat")]
    public static void Defeat(TestGame game) =>
        Show(game, game.Send("Wolfsworry Wood", game.Enlist()).DecideFight(false), 2.5f);

    [Scene("results-dungeon")]
    public static void Gate(TestGame game) => Show(game, game.Send("The Mill Door", Party(game, 3, 9)), 2.5f);

    [Scene("results-dungeon-leaving")]
    public static void Leaving(TestGame game)
    {
        var party = Party(game, 3, 20);
        game.Travel("The Mill Door", party);
        // Loaded between the two trips, so the party sets out for the second room already carrying
        // it.
        Overload(game);
        Show(game, game.Send("The Grindstone", party), 2.5f);
        game.Click("AbandonDungeon");
    }

    [Scene("results-dungeon-defeat")]
    public static void BitterDefeat(TestGame game) =>
        Show(game, game.Send("The Mill Door", Party(game, 2, 3)).DecideFight(false), 2.5f);

    [Scene("results-dungeon-cleared")]
    public static void Cleared(TestGame game)
    {
        var party = Party(game, 3, 20);
        // The same party passes the four rooms in order, and the fifth is left to Show so that its
        // result can be seen.
        foreach (var room in (string[])["The Mill Door", "The Sack Loft", "The Gear Room", "The Rat Exchequer"])
            game.Travel(room, party);
        Show(game, game.Send("The Grindstone", party), 1);
        game.Click("ExpeditionDone");
        game.RunFor(.7f);
    }

    [Scene("results-dungeon-party")]
    public static void WaitingParty(TestGame game)
    {
        Gate(game);
        game.Click("ExpeditionDone");
        game.RunFor(1);
        game.Click("Flour Stairs");
    }

    [Scene("results-dungeon-overloaded")]
    public static void Overloaded(TestGame game)
    {
        Gate(game);
        Overload(game);
        // Comes after Gate because Show inside it has already called EmptyInventory with 12.
        game.EmptyInventory(4);
        game.Click("ExpeditionDone");
    }

    [Scene("results-dungeon-bag")]
    public static void Bag(TestGame game)
    {
        Overloaded(game);
        game.Click("ExpeditionInventoryButton");
    }

    private static void Overload(TestGame game)
    {
        // Takes the third loot row of each of seven places, 7 pieces apiece, so 49 in all go to
        // the player's first hero. Each place needs loot with at least three rows.
        foreach (var row in game.World("The Apron").locations.Take(7).Select(place => place.loot!.lootDropItems[2]))
            PlayerData.instance.heroes[0].currentInventory.AddToInventory(game.MakeItem(row.itemTemplate!.name), 7);
    }

    private static HeroData[] Party(TestGame game, int size, int level)
    {
        (string Class, string Name)[] friends =
        [
            ("Doorward", "Maribel Rook"), ("Haymaker", "Tobin Marsh"), ("Hedgebow", "Amalda Reed"),
            ("Pocketeer", "Odo Sparrow"), ("Poulticer", "Wilma Thornbush"), ("Kettlewitch", "Perrin Hem"),
        ];
        // Takes friends from the top of the list, so a size of 2 gives Maribel and Tobin, and a
        // size above 6 still gives six.
        return [.. friends.Take(size).Select(friend => game.Enlist(friend.Class, friend.Name, level))];
    }

    private static void Show(TestGame game, ExpeditionData trip, float seconds)
    {
        game.EmptyInventory(12);
        game.ShowHeroes();
        // The trip comes home only once the heroes' room is open, and the result then runs for the
        // given seconds.
        game.ShowResult(game.LetComeHome(trip), seconds);
    }
}
