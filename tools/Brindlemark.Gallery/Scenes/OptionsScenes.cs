/*
 * Opens the options and moves to the tab, scroll position or dialog to be pictured. Nearly
 * everything passes through Switches, which shows the options and lets them run for a moment; Open
 * and ScrollSwitches build on it. Saved games and preferences are prepared before the options
 * open.
 */
using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Gallery;

/// <summary>Every tab of the options, and what opens from them.</summary>
public static class OptionsScenes
{
    [Scene("options")]
    [Scene("options-wide", Width = 1920, Height = 1080)]
    public static void Switches(TestGame game)
    {
        GameManager.instance.setupOptions!.Show();
        // Lets the opening play for .3 seconds before helpers click or scroll.
        game.RunFor(.3f);
    }

    [Scene("options-middle")]
    public static void FurtherSwitches(TestGame game) => ScrollSwitches(game, 900);

    /// <summary>
    /// Asks for an offset beyond any real length, so the scene needs no change when switches are
    /// added.
    /// </summary>
    [Scene("options-end")]
    public static void LastSwitches(TestGame game) => ScrollSwitches(game, float.MaxValue);

    [Scene("options-sound")]
    public static void Sound(TestGame game)
    {
        Open(game, "tabSound");
        game.Slide("MusicVolume", .55f);
    }

    [Scene("options-shopkeeper")]
    public static void Master(TestGame game) => Open(game, "tabShopkeeper");

    [Scene("options-shopkeeper-woman")]
    public static void Mistress(TestGame game)
    {
        Master(game);
        game.Click("FemaleShopkeeper");
    }

    [Scene("options-games")]
    [Scene("options-games-small", Width = 360, Height = 640)]
    public static void Games(TestGame game)
    {
        // Order matters: the long game is played, given its sums and saved, and only then is the
        // player reset, so the list is opened with the old game stored. 421,337 seconds played are
        // about 117 hours, and 9,000,000 elapsed about 104 days.
        game.PlayAtLength(12, 20, 4);
        var player = PlayerData.instance;
        (player.gold, player.secondsPlayed, player.secondsElapsed) = (12_480_300, 421_337, 9_000_000);
        game.SaveNow();
        GameManager.instance.ResetPlayerToStart();
        Open(game, "tabSavedGames");
    }

    [Scene("options-game-card")]
    public static void GameCard(TestGame game)
    {
        Games(game);
        game.Click("GameButton");
    }

    [Scene("options-statistics")]
    public static void Statistics(TestGame game)
    {
        // Preference and boost are set before the tab opens, so both already hold when it is
        // shown.
        Preferences.SetBool(Network.PREFERENCE_REACHABLE, false);
        PlayerData.instance.StartBoost(GlobalBoost.GOLD_BOOST_UID, 10, 1800);
        Open(game, "tabStatistics");
    }

    [Scene("options-reset")]
    public static void Reset(TestGame game)
    {
        Open(game, "tabSavedGames");
        game.Click("ResetGame");
    }

    [Scene("options-atmosphere")]
    public static void Atmosphere(TestGame game)
    {
        Preferences.SetBool(SetupOptions.PREFERENCE_AtmosphericEffects, true);
        // Opens and closes the options after the preference is written, then gives the effects two
        // seconds to run.
        game.Click("menuOptions");
        game.Click("CloseOptions");
        game.RunFor(2);
    }

    private static void ScrollSwitches(TestGame game, float offset)
    {
        Switches(game);
        GameManager.instance.setupOptions!.Find<ThemedScrollView>()!.Offset = offset;
    }

    private static void Open(TestGame game, string control)
    {
        Switches(game);
        game.Click(control);
    }
}
