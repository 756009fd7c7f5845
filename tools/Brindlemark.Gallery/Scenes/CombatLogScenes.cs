/*
 * Shows the combat log of trips that are really played out. Fight enlists a party of six, sends it
 * off, lets it come home and opens the results; Read then turns to a page by the beginning of its
 * title. What a scene shows depends on how the fight went, so place and level have to be chosen to
 * fit it.
 */
using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Gallery;

/// <summary>The pages of the combat log, in the results of real fights.</summary>
public static class CombatLogScenes
{
    [Scene("combat-log-heroes")]
    [Scene("combat-log-heroes-small", Width = 360, Height = 640)]
    public static void Heroes(TestGame game) => Fight(game, "Bramble Toll", 5, trip =>
    {
        var heroes = trip.heroPartyList.OfType<HeroData>().ToList();
        // Index counts from 0, so one Small Healing Potion and two Strong Teas are entered as
        // used.
        foreach (var (count, name) in new[] { "Small Healing Potion", "Strong Tea" }.Index())
            trip.combatSession!.GetCombatantById(heroes[0].uniqueUnitId)!.usedItems.Add(new("", name, count + 1));
        foreach (var effect in new[] { "Sprained Wrist", "Bruised Ribs", "Wounded Pride" })
            game.Effect(effect).ApplyTo(heroes[0]);
        game.EarnLevels(heroes[1]);
    });

    [Scene("combat-log-defeat")]
    public static void Defeat(TestGame game) => Fight(game, "Tin Whistle Mine", 1);

    [Scene("combat-log-defeat-last-round")]
    public static void LastRound(TestGame game)
    {
        // The last round has no fixed number, so the scene goes on to the statistics and then one
        // page back.
        Defeat(game);
        TurnTo(game, "Combat Statistics");
        game.Click("PreviousRound");
    }

    [Scene("combat-log-combatants")]
    public static void Combatants(TestGame game) => Read(game, "The Combatants");

    [Scene("combat-log-round")]
    [Scene("combat-log-round-small", Width = 360, Height = 640)]
    [Scene("combat-log-round-wide", Width = 1920, Height = 1080)]
    public static void Round(TestGame game) => Read(game, "Round 1/");

    [Scene("combat-log-statistics")]
    public static void Statistics(TestGame game) => Read(game, "Combat Statistics");

    [Scene("combat-log-no-enemies")]
    public static void NoEnemies(TestGame game)
    {
        Fight(game, "Tana Meadow", 1);
        game.Click("NextRound");
    }

    private static void Read(TestGame game, string title)
    {
        Fight(game, "Bramble Toll", 5);
        TurnTo(game, title);
    }

    private static void TurnTo(TestGame game, string title)
    {
        // The title must begin one of the pages ahead, since nothing else ends the loop. The slash
        // in "Round 1/" keeps round 10 from matching.
        while (!game.Text("CombatLogTitle").StartsWith(title, StringComparison.Ordinal))
            game.Click("NextRound");
    }

    private static void Fight(TestGame game, string place, int level, Action<ExpeditionData>? afterwards = null)
    {
        // One name contains a tag and a placeholder, which would show where a text treats names as
        // markup or as a format; another is long. The first hero is the one whose results are
        // opened.
        HeroData[] party =
        [
            game.Enlist("Doorward", "Maribel Rook", level), game.Enlist("Haymaker", "<b>Tobin {0}", level),
            game.Enlist("Pocketeer", "Wilhelmina Thistlewood the Younger", level),
            game.Enlist("Hedgebow", "Amalda Reed", level), game.Enlist("Poulticer", "Osk", level),
            game.Enlist("Kettlewitch", "Nell Tarry", level),
        ];
        var trip = game.LetComeHome(game.Send(place, party));
        // Runs before the window opens, so that used items, effects and levels added here are
        // already in place when it is filled.
        afterwards?.Invoke(trip);
        ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(party[0], trip);
        game.RunFor(8);
    }
}
