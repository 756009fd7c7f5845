/*
 * Brings the map and the set-up of an expedition into the states to be pictured. World state comes
 * first (explored places, trips under way, gear, monsters), and the map or set-up is opened after
 * it. Region, Dungeon and Plan hold the three usual recipes: a region open up to a level, a
 * dungeon walked room by room, and a party ready to leave. The other scenes call TestGame
 * themselves or go on from one of these with a click or a drag.
 */
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Gallery;

/// <summary>Every region and dungeon, and the set-up of an expedition.</summary>
public static class MapScenes
{
    [Scene("map-first-day")]
    public static void FirstDay(TestGame game) => game.ShowMap(game.Enlist());

    [Scene("map-apron")]
    [Scene("map-apron-small", Width = 360, Height = 640)]
    [Scene("map-apron-wide", Width = 1600, Height = 900)]
    public static void Apron(TestGame game)
    {
        // Takes the first 11 places in the order the world lists them, so reordering that list
        // changes which ones are explored.
        game.Explore([.. game.World("The Apron").locations.Take(11).Select(place => place.name)]);
        game.Send("Bramble Toll", game.Enlist(name: "Tobin Marsh", level: 7));
        // Only this second trip is hastened, so the two heroes are at different stages when a
        // third, who stays at home, opens the map.
        game.Send("Honeywall", game.Enlist(name: "Amalda Reed", level: 7)).HastenExpedition(false, 1, 0, false);
        game.ShowMap(game.Enlist(level: 7));
    }

    [Scene("map-region-soggering")]
    public static void Soggering(TestGame game) => Region(game, "Lower Soggering", 16);

    [Scene("map-region-kettlebacks")]
    public static void Kettlebacks(TestGame game) => Region(game, "The Kettlebacks", 28);

    [Scene("map-region-tall-quiet")]
    public static void TallQuiet(TestGame game) => Region(game, "The Tall Quiet", 44);

    [Scene("map-dungeon-mill")]
    public static void Mill(TestGame game) => Dungeon(game, "The Mill Door", "The Sack Loft");

    [Scene("map-dungeon-tollhouse")]
    public static void Tollhouse(TestGame game) => Dungeon(game, "The Tollhouse Jetty");

    [Scene("map-dungeon-pit")]
    public static void Pit(TestGame game) => Dungeon(game, "Number Nine Lift");

    [Scene("map-dungeon-vault")]
    public static void Vault(TestGame game) => Dungeon(game, "The Counting House Door");

    [Scene("map-dungeon-ledger")]
    public static void Ledger(TestGame game) => Dungeon(game, "The Flyleaf");

    [Scene("map-ledger-closed")]
    public static void LedgerClosed(TestGame game) =>
        Dungeon(game, "The Flyleaf", "The Small Print", "The Witnesses", "Page Zero");

    [Scene("map-ledger-settled")]
    public static void LedgerSettled(TestGame game)
    {
        // Explored beforehand and not walked to, so the hero stands at the Flyleaf; in
        // LedgerClosed the hero travels on to Page Zero.
        game.Explore("Page Zero");
        Dungeon(game, "The Flyleaf");
    }

    [Scene("map-locked")]
    public static void Locked(TestGame game)
    {
        game.ShowMap(game.Enlist(level: 50), "The Tall Quiet");
        game.Click("The Flyleaf");
    }

    [Scene("map-overleaf")]
    public static void Overleaf(TestGame game)
    {
        game.Explore("Page Zero");
        var hero = game.Enlist(level: 53);
        // The spectacles go on before the map opens, so it is drawn for a hero who already wears
        // them.
        game.Dress(hero, "Odalind's Spectacles");
        game.ShowMap(hero, "The Tall Quiet");
    }

    [Scene("map-cleared")]
    public static void Cleared(TestGame game) =>
        Dungeon(game, "The Mill Door", "The Sack Loft", "The Gear Room", "The Rat Exchequer", "The Grindstone");

    [Scene("map-explored", Settle = 0)]
    public static void Explored(TestGame game)
    {
        var hero = game.Enlist();
        // Shown once before the place is explored and again after, so the map meets the change
        // between two showings. Settle = 0 keeps the picture close to that moment.
        game.ShowMap(hero);
        game.Explore("The Back Garden");
        game.ShowMap(hero);
    }

    [Scene("map-overview")]
    public static void Overview(TestGame game) => game.AddRoom(new WorldMapView());

    [Scene("map-hexagons")]
    public static void Hexagons(TestGame game)
    {
        // ShowMapForHero may be null by its type, and the ! below counts on it being set, so the
        // panel is added and initialised first.
        game.AddRoom(new HexMapPanel()).Init();
        HexMapPanel.ShowMapForHero!(game.Enlist());
    }

    [Scene("setup-first-walk")]
    public static void FirstWalk(TestGame game) => game.PlanTrip("Tana Meadow", game.Enlist());

    [Scene("setup-first-fight")]
    public static void FirstFight(TestGame game) => game.PlanTrip("Old Clay Pit", game.Enlist(level: 3));

    [Scene("setup-party")]
    [Scene("setup-party-small", Width = 360, Height = 640)]
    [Scene("setup-party-wide", Width = 1600, Height = 900)]
    public static void Party(TestGame game) => Plan(game, "Ditchwater Locks", 3, 17);

    [Scene("setup-fullest")]
    public static void Fullest(TestGame game) => Plan(game, "The Hollow Where Sound Sleeps", 6, 50);

    [Scene("setup-three-rows")]
    public static void ThreeRows(TestGame game)
    {
        // Equal minimum and maximum leave nothing to chance: three kinds of two make six monsters.
        var rows = ContentLibrary.Current.All<MOBTemplate>().TakeLast(3)
            .Select(kind => new MOBGroupMember { mobTemplate = kind, minQuantity = 2, maxQuantity = 2 });
        var group = new LocationConditionalMOBGroup { mobGroup = new() { mobs = [.. rows] } };
        // Replaces the monsters of the place before Plan opens the set-up for it.
        game.Location("Old Clay Pit").SetMOBsLootAndEvaluator("", group, null, null);
        Plan(game, "Old Clay Pit", 2, 3);
    }

    [Scene("setup-next-room")]
    public static void NextRoom(TestGame game)
    {
        // Mill leaves the hero in The Sack Loft with the map open, which is where the next room
        // can be clicked.
        Mill(game);
        game.Click("The Gear Room");
    }

    [Scene("setup-door")]
    public static void Door(TestGame game) => Plan(game, "The Mill Door", 2, 8);

    [Scene("setup-dragging")]
    public static void Dragging(TestGame game)
    {
        Plan(game, "Bramble Toll", 3, 7);
        // The member can be found only once Plan has opened the set-up. The pointer is pressed and
        // moved but not released, so the picture is taken in mid-drag.
        var start = game.Find("PartyMember_1").WorldCentre;
        game.Stage.Pointer.Press(start);
        game.Stage.Pointer.Move(start + new Vector2(470, -30));
    }

    private static void Region(TestGame game, string world, int level)
    {
        var places = WorldDatabase.instance.worlds.SelectMany(region => region.locations);
        // Covers places of all worlds, not just the one shown, and the comparison is strict: at
        // level 16, places up to 15 are explored and those of 16 are not.
        game.Explore([.. places.Where(place => place.level < level).Select(place => place.name)]);
        game.ShowMap(game.Enlist(level: level), world);
    }

    private static void Dungeon(TestGame game, params string[] rooms)
    {
        var hero = game.Champion();
        // Rooms are visited in the order given, and the hero is strengthened again before each.
        // The map is then opened for the world of the hero's own expedition, so at least one room
        // must be named.
        foreach (var room in rooms)
            game.Travel(room, hero.Strengthen());
        game.ShowMap(hero, hero.expedition!.world!.name);
    }

    private static void Plan(TestGame game, string place, int heroes, int level)
    {
        var classes = ContentLibrary.Current.All<HeroClassDefinition>();
        // ToArray enlists each hero once; a lazy query would enlist anew each time it was read.
        // There must be as many classes as heroes, and the first hero leads while the rest,
        // possibly none, follow.
        var party = Enumerable.Range(0, heroes).Select(i => game.Enlist(classes[i].name, $"Hero {i}", level)).ToArray();
        (party[0].bonusCommand, PlayerData.instance.gold) = (3, 12_480);
        game.PlanTrip(place, party[0], party[1..]);
    }
}
