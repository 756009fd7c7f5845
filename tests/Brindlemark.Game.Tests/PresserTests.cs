/*
 * Drives the game with a Presser, which performs deeds in an order set by its seed and throws a
 * VisitException when something is amiss. Two tests let it run for long, on a new game and on a
 * grown one. The third checks the presser itself: it slips in one act of mischief as a step and
 * expects the matching complaint.
 */
namespace Brindlemark.Game.Tests;

public class PresserTests
{
    private const string LEAVES = "Tana Leaves";

    /// <summary>
    /// Each key is both the name of a test case and the text its failure must contain. The deeds
    /// change stock, records or screens behind the game's back, and the amounts assume a pile of
    /// five leaves.
    /// </summary>
    private static readonly Dictionary<string, Action<TestGame>> Mischief = new()
    {
        [$"+5 {LEAVES}"] = _ => Player.storage.Add(new(Pile.itemDetails, Pile.quantity)),
        [$"-1 {LEAVES}"] = _ => Pile.quantity--,
        [$"-2 {LEAVES}"] = _ => Player.GetItemTemplateHistoryByUID(Pile.itemDetails.templateUID).RecordFound(2, 1, ""),
        ["The purse holds -1"] = _ => Player.gold = -1,
        [$"Since it was saved: +3 {LEAVES}"] = game =>
        {
            // The copy with three more leaves goes into the current slot while the running game
            // stays as it is. Only after Kill does the difference come to light.
            var stored = Persistence.CreateFromJSONString(Persistence.toJSONString(Player), false)!;
            stored.storage.Add(new(Pile.itemDetails, 3));
            Persistence.SavePlayerData(stored, true, Player.saveGameSlot);
            game.Kill();
        },
        ["The log says: spilt"] = _ =>
        {
            // Announces the error beforehand; the presser must report it all the same.
            ExpectError("spilt");
            Log.Error("spilt");
        },
        ["is blank"] = _ => GameManager.instance.SetGameState(GameState.QuestLocation),
        ["on the bar"] = _ => NavigationPanel.OnNavigateBackWardClick = new Node().Destroy,
        ["no way from Journal"] = game =>
        {
            game.Click("menuJournal");
            NavigationPanel.HideBackwardButton!();
            game.GoToMenu();
        },
    };

    public static TheoryData<string> Complaints => [.. Mischief.Keys];

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Finds the first pile of leaves, so a test must put one into the inventory before using it.
    /// </summary>
    private static ItemQuantity Pile => Player.inventory.Find(pile => pile.itemDetails.itemTemplate?.name == LEAVES)!;

    [Fact]
    public void A_new_game_with_its_lessons_bears_any_order_of_deeds()
    {
        using var game = TestGame.FreshInstall(360, 640);

        new Presser(game, seed: 1).Run(700);
    }

    [Fact]
    public void So_does_a_grown_game_with_a_party_in_a_dungeon()
    {
        using var game = TestGame.Start(width: 360, height: 640);
        game.PlayAtLength(staff: 10, stacks: 40, records: 0);
        game.MakeEventful(seed: 1);
        // The run starts from a loaded save, so what was lost in saving can show up too.
        game.Restart();

        new Presser(game, seed: 1).Run(1000);
    }

    [Theory]
    [MemberData(nameof(Complaints))]
    public void The_presser_notices(string complaint)
    {
        using var game = TestGame.Start();
        // Clears other piles away, so that Pile is the one given next.
        Player.inventory.ForEach(pile => pile.Empty());
        game.GiveItem(LEAVES, 5);
        // Created after the stock is in place, so the mischief is the only change left to notice.
        var presser = new Presser(game, seed: 1);

        var failure = Assert.Throws<VisitException>(() => presser.Step([new("mischief", 1, Do)]));

        Assert.Contains(complaint, failure.Message);

        void Do()
        {
            Mischief[complaint](game);
            // Gives the game a frame to react before the step is judged.
            game.RunFrame();
        }
    }
}
