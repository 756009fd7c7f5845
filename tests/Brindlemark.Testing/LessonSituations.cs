/*
 * Sets up a game for one named lesson and hands back that lesson once it plays. MeetLesson wins
 * the required places, runs the action that Arrangement picks for the name, lets Enter open the
 * lesson's screen, and leaves the start to AwaitLesson. The steps share the live
 * PlayerData.instance and depend on their order, since Enter uses heroes and crafters that the
 * arrangement may have just brought in. A lesson with needs of its own gets an arm in Arrangement,
 * and one with an unusual way to its screen gets a case in Enter.
 */
namespace Brindlemark.Testing;

/// <summary>For every lesson, a game in which it is due.</summary>
public static class LessonSituations
{
    private const string POTION = "Small Healing Potion";

    private static PlayerData Player => PlayerData.instance;

    private static HeroData Hero => Player.heroes[0];

    /// <summary>
    /// Looked up at each use, so after Seasoned has replaced the staff this is the newly employed
    /// crafter. It throws when the shop has no crafter.
    /// </summary>
    private static CrafterData Alchemist => Player.crafters[0];

    /// <summary>Brings a new game to where the lesson is due, and lets the scheduler start it.</summary>
    public static TutorialLesson MeetLesson(this TestGame game, string name)
    {
        var lesson = game.Lesson(name);
        foreach (var victory in lesson.conditions.OfType<WorldLocationVictoryCondition>())
            WinTheWayTo(game, victory.worldLocation!);
        // The second pair of brackets runs the action just built. Values written straight into an
        // arm, such as Player.inventoryOwnedSlots, are read while it is being built, before its
        // first part runs.
        Arrangement(game, name)();
        Enter(game, lesson);
        return game.AwaitLesson(lesson);
    }

    /// <summary>What a lesson needs besides its victories and its screen.</summary>
    private static Action Arrangement(TestGame game, string name)
    {
        // Actions joined with + run from left to right, so Heroes stands before Fallen, Hero or a
        // trip that needs somebody to act on. A name without an arm gets Wait(0), which means that
        // its victories and its screen are enough.
        return name switch
        {
            "The Kettle" => () => game.GiveItem("Tana Leaves", 15),
            "Still on the Bench" => () => game.StartJob(Alchemist, POTION),
            "Behind the Window" => () => game.GiveItem(POTION),
            "Somebody to Send Out" or "Nobody to Send" => Crafted(1),
            "The First Walk" or "Home Again" or "Blow by Blow" or "Beyond the Hedge" or "Who Does What"
                or "Room after Room" => Heroes(1),
            "The Bell over the Door" => (() => game.BringCustomer("Nan Hedgerow")) + Wait(2),
            "A Size Larger" => Crafted(5) + (() => Alchemist.IncrementExperience(40)),
            "Taller in the Doorway" => Heroes(1) + (() => game.EarnLevels(Hero)),
            "Wool Gathering" or "Leaves on the Step" or "More Leaves" or "The Last of the Hedge" => Gold(100),
            "Paper on the Nail" or "The Board" => Heroes(1) + Trips(6) + AwaitErrand,
            "Lying Down" or "The Doctor's Purse" => Heroes(1) + Fallen,
            "The Doctor's Sum" => Heroes(1, level: 9) + Fallen,
            "The Doctor Again" => Heroes(2, level: 15) + Fallen,
            "A Few Bruises" or "Two Books" => Heroes(1) + Kills(15),
            "Something to Wear" or "Room Upstairs" => Heroes(1) + Tailor + Gold(900),
            "Written Down" or "Something for the Belt" => Heroes(1, level: 4) + (() => game.Dress(Hero, "Rope Belt")),
            "The Miller's Tab" => Heroes(1, 12) + Trips(6),
            "Wenna's Churn" or "The Long Way Round" or "One Door Too Many" => Heroes(1, 12),
            "Learning Points" or "Good at Something" or "Strong Tea" or "New in Town" or "Papers from the Guild"
                or "The Good Leaves" => Seasoned() + Tailor + Crafted(40),
            "The Street Players" => Seasoned() + (() => game.StartJob(Alchemist, POTION, 20)),
            "Two Piles of Leaves" => Heroes(1) + Piles(Player.inventoryOwnedSlots - 1),
            "Full Hands" => Heroes(1) + (() => game.LetComeHome(game.Send("Hen Lane", Hero)))
                + Piles(Player.inventoryOwnedSlots),
            "More Shelves" => () => Player.shopInventory.ToList().ForEach(_ => game.Shelve(POTION).secondsOnSale = 999),
            "Something Rattles" => () => game.GiveContainer("Picnic Basket", "Tana Leaves"),
            "Two Abreast" or "Turned Away" => Heroes(2, level: 25),
            "A Second Key" => Trips(20),
            "An Empty Apron" => Player.crafters.Clear + Gold(0),
            "Aunt's Basket" or "The Second-Best Basket" or "A Basket, Returnable" => Gold(0),
            "Wages" => Gold(0) + Piles(2),
            "Three Pennies" => Told("Paid in Full"),
            _ => Wait(0),
        };

        Action Wait(float seconds) => () => game.RunFor(seconds);
        Action Gold(int gold) => () => Player.gold = gold;
        Action Trips(int count) => () => Player.numberOfExpeditions = count;
        Action Crafted(int count) => () => game.CountAsCrafted(count);
        // Gives one stack for each of the first count kinds. With 20 slots,
        // Piles(Player.inventoryOwnedSlots - 1) gives 19 stacks. GiveItem buys a further slot
        // whenever a stack finds no room.
        Action Piles(int count) => () => game.GiveAssortment(ItemDatabase.instance.itemTemplates.Take(count));
        Action Kills(int count) => () => Player.RecordMOBTemplateKill(MOBDatabase.instance.mobTemplates[0].uid, count);
        // The range cuts the list of names, so count can be at most 2; a larger one throws.
        Action Heroes(int count, int level = 1) => () =>
            Array.ForEach(new[] { "Maribel Rook", "Tam Hollin" }[..count], who => game.Enlist("Doorward", who, level));
        // Marks another lesson as begun and finished without playing it, for a lesson that follows
        // on from it.
        Action Told(string story) => () =>
            (game.Lesson(story).State.isStarted, game.Lesson(story).State.isComplete) = (true, true);
        void AwaitErrand() => game.RunUntil(() => Player.availableMissions > 0, 300);
        void Fallen() => Player.heroes.ForEach(hero => hero.currentHealth = 0);
        void Tailor() => game.Employ("Tailor");
        // Clears the staff first, so that the level 8 Alchemist becomes crafters[0]. Anything that
        // adds staff, such as Tailor, has to come after this.
        Action Seasoned() => () =>
        {
            Player.crafters.Clear();
            game.Employ("Alchemist", level: 8);
        };
    }

    /// <summary>
    /// Works depth first: if A precedes B and B precedes C, a call for C explores A, then B, then
    /// C. Places already explored are not entered again, but the place asked for is explored in any
    /// case. The chain of preceding places must not loop, or this would not end.
    /// </summary>
    private static void WinTheWayTo(TestGame game, WorldLocation place)
    {
        foreach (var before in place.preceedingLocations.Select(game.Location))
        {
            if (!Player.isLocationExplored(before.uid))
                WinTheWayTo(game, before);
        }
        game.Explore(place.name);
    }

    private static void Enter(TestGame game, TutorialLesson lesson)
    {
        // The first required state alone decides the screen, so the list must not be empty.
        switch (lesson.requiredGameStates[0])
        {
            case GameState.Crafting:
                Press("menuCrafters");
                break;
            case GameState.CrafterDetails:
                game.ShowDetails(Alchemist);
                break;
            case GameState.HeroDetails:
                game.ShowDetails(Hero);
                break;
            case GameState.BattlePlan:
                game.ShowDetails(Hero);
                Press("buttonBattlePlan");
                break;
            // The leaves come in two qualities, 9 of quality 0 and 6 of quality 30, and before the
            // presses, so that they are there when the recipe is chosen.
            case GameState.ConfirmCraftingQuantity:
                game.GiveItem("Tana Leaves", 9);
                game.GiveItem("Tana Leaves", 6, 30);
                Press("menuCrafters", "Alchemist_idle_action", $"Craft_{POTION}");
                break;
            case GameState.NPCHaggling:
                game.GiveItem("Kitchen Sword");
                game.OpenTrade(isBuying: true, "Oswin Farthing");
                Press("navForward");
                break;
            case GameState.ExpeditionComplete:
                // The trip has to be over before the list of heroes can offer claim_victory. The
                // lesson's name picks the destination.
                game.LetComeHome(game.Send(lesson.name == "Blow by Blow" ? "The Back Garden" : "Tana Meadow", Hero));
                Press("menuHeroes", "claim_victory");
                break;
            // This guarded case must stay above the plain QuestMap case, which would otherwise
            // take the lesson too. The new Haymaker is passed first and Hero second, and it is the
            // Haymaker's button that is pressed.
            case GameState.QuestMap when lesson.name == "Room after Room":
                game.Travel("The Mill Door", game.Enlist("Haymaker", "Tam Hollin", 30), Hero);
                Press("menuHeroes", "Haymaker_action");
                break;
            case GameState.QuestMap:
                Press("menuHeroes", "Doorward_action");
                break;
            case GameState.BeginExpedition:
                // WinTheWayTo explores the destination as well as the places before it, and
                // PlanTrip then opens the map and taps it.
                var place = game.Location(lesson.name == "Turned Away" ? "Tin Whistle Mine" : "Gander Pond");
                WinTheWayTo(game, place);
                game.PlanTrip(place.name, Hero);
                break;
            // States without a route of their own are set directly, with no presses.
            case var state:
                GameManager.instance.SetGameState(state);
                break;
        }

        // Runs the game for half a second after each click, because the next control may belong to
        // the screen that the click has just opened.
        void Press(params string[] controls)
        {
            foreach (var control in controls)
            {
                game.Click(control);
                game.RunFor(.5f);
            }
        }
    }
}
