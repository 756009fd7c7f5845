/*
 * Covers what happens between starting the program and a usable menu: the loading screen, the
 * greeting and release notes, the language, the theme and faults in content or saves. Most tests
 * drive a TestGame and compare what is on screen after measured stretches of time. Two load
 * altered content files themselves and open the main screen on a bare Stage. Preferences outlast a
 * restart, so several tests set or read them to link one start with the next, while ResetProgram
 * clears the way where a test needs a first start.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public class StartUpTests
{
    [Fact]
    public void The_loading_screen_gives_way_to_the_menu_as_soon_as_its_wait_is_over()
    {
        using var game = TestGame.Start(showsLoadingScreen: true);
        game.RunFor(LoadScene.WAIT_SECONDS / 2);
        // Half the wait should read about 50%; the margin of 5 absorbs the length of single
        // frames.
        Assert.InRange(int.Parse(game.Text("LoadingProgress").TrimEnd('%')), 45, 55);
        Assert.NotEmpty(game.Text("Tip"));
        game.RunUntil(() => game.Text("LoadingProgress") == "100%", LoadScene.WAIT_SECONDS / 2 + .1f);
        // At 100% the main screen does not exist yet; it is built only after the full figure has
        // shown.
        Assert.Null(GameManager.instance);

        game.RunUntil(() => game.IsShown("menuCrafters"), .3f);
        game.RunFrame();
        game.Click("menuCrafters");

        Assert.Equal(GameState.Crafting, GameManager.instance!.gameState);
        Assert.InRange(Preferences.GetFloat(LoadScene.PREFERENCE_LAST_LOAD_TIME), 3, 3.3f);
        Assert.True(Device.Current.IsVSyncOn);
        // The loading screen may still lie over the menu for a moment, although the menu already
        // takes clicks.
        game.RunUntil(() => !game.IsShown(nameof(LoadScene)), 1);
    }

    [Fact]
    public void Slow_content_is_waited_for_at_the_pace_of_the_last_start_and_a_failure_is_told()
    {
        ExpectError("LoadScene(LoadMainScene)");
        using var game = TestGame.Start(showsLoadingScreen: true);
        // Swaps the loading screen for one whose content task the test controls. The last load
        // time is set first, so that the new screen paces itself by it: 6 of 10 seconds read as
        // 60%.
        game.Stage.Root.Find<LoadScene>()!.Destroy();
        Preferences.SetFloat(LoadScene.PREFERENCE_LAST_LOAD_TIME, 10);
        var content = new TaskCompletionSource();
        game.Stage.Root.Add(new LoadScene(content.Task));
        game.RunFor(6);
        Assert.Equal("60%", game.Text("LoadingProgress"));

        content.SetException(new IOException());
        game.RunFor(9);
        Assert.Equal("Corrupted Installation!", game.Text("LoadingAction"));
        // Nine seconds after the failure the message is still up and the program running, which
        // leaves time to read it; the request to quit follows within two more.
        Assert.False(Device.Current.IsQuitRequested);
        game.RunUntil(() => Device.Current.IsQuitRequested, 2);
    }

    [Fact]
    public void The_time_of_day_goes_round_from_start_to_start()
    {
        TestGame.ResetProgram();
        var all = LoadScreenBackgroundSetter.backgrounds;
        // One call more than there are backgrounds, so the last must bring the first again. The
        // reset beforehand makes the round begin at its start.
        Assert.Equal(
            [.. all, all[0]], Enumerable.Range(0, all.Count + 1).Select(_ => LoadScreenBackgroundSetter.Next()));
    }

    [Fact]
    public void Every_start_welcomes_but_only_a_new_build_shows_its_notes()
    {
        using var game = TestGame.Start(settles: false);
        game.RunFor(1);
        game.Restart(settles: false); // before they have shown
        // The notes had not shown before this restart, so they must still count as new. The
        // greeting is up at 1.9 seconds and the notes at 2.5.
        game.RunFor(1.9f);
        Assert.Equal("Welcome to the Brindlemark!", game.Text("MessageBand"));
        game.RunFor(.6f);
        Assert.StartsWith("Release Notes: v", game.Text("Announcement"));
        TutorialManager.warmupDelay = 0;
        Assert.False(TutorialManager.hasWarmedUp);
        game.RunUntil(() => TutorialManager.hasWarmedUp, 1.5f);

        game.Restart(settles: false);
        // The same 2.5 seconds now bring only the greeting, because this build's notes have been
        // shown.
        game.RunFor(2.5f);
        Assert.True(game.IsShown("MessageBand"));
        Assert.False(SystemAnnouncement.isShowing);
    }

    [Fact]
    public void What_goes_wrong_while_loading_reaches_the_error_line()
    {
        using var game = TestGame.Start();
        Preferences.SetInt(Persistence.PLAYERDATA_SAVING_KEY, 1);
        // Writes the value out before the kill, so that the next start finds it and has something
        // to report.
        Preferences.Flush();
        game.Kill(settles: false);
        Assert.Equal(DisplayErrorMessage.FILEOPERATION_ERRORSAVING, game.Text("ErrorLine"));
    }

    [Fact]
    public void The_language_is_kept_and_a_missing_text_comes_from_the_other_one()
    {
        using var game = TestGame.Start();
        LocalizationManager.instance.SelectLanguage(LocalizationManager.GERMAN);
        game.Restart(settles: false);
        game.RunFor(.5f);
        Assert.Equal("Willkommen in der Brindlemark!", game.Text("MessageBand"));

        // Takes the heading out of the German texts only, so after the reload the English one must
        // step in. A key that neither language has gives an error text naming the chosen language.
        ContentLibrary.Current.Find<LocalizationData>(LocalizationManager.GERMAN)!.items.RemoveAll(
            item => item.key == "Inventory_Heading");
        LocalizationManager.instance.LoadLocalizedText();
        Assert.Equal("Inventory", LocalizationManager.GetLocalizedString("Inventory_Heading"));
        Assert.Equal("Error: No localized text found for 'x' in 'DE-DEU'", LocalizationManager.GetLocalizedString("x"));

        // A language that does not exist falls back to English, and English is also what gets
        // saved.
        LocalizationManager.instance.SelectLanguage("FR");
        Assert.Equal(
            LocalizationManager.ENGLISH, Preferences.GetString(LocalizationManager.LOCALIZATIONMANAGER_LAST_LANGUAGE));
    }

    [Theory]
    [InlineData("menuShelves", "Regale", "Title", "Regale")]
    [InlineData("menuCrafters", "Werkstatt", "CrafterSortOrder", "Name, A bis Z")]
    [InlineData("menuInventory", "Taschen", "Title", "Taschen")]
    public void Another_language_shows_at_once_and_in_rooms_seen_before(
        string drawer, string caption, string control, string text)
    {
        using var game = TestGame.Start();
        // Visits the room in the first language before the switch, so that a room kept from then
        // would show its old texts.
        game.Click(drawer);
        game.PressKey(Key.Escape);
        game.Click("menuOptions");
        game.Click("Language: Deutsch");
        Assert.Equal("Optionen", game.Text("Title"));
        Assert.False(game.Shows("No localized text"));

        game.PressKey(Key.Escape);
        Assert.False(game.Shows("No localized text"));
        Assert.Equal(caption, game.Text(drawer));
        game.Click(drawer);
        Assert.Equal(text, game.Text(control));
    }

    [Fact]
    public void A_changed_theme_file_changes_the_menu_and_the_rooms()
    {
        TestGame.ResetProgram();
        // Rewrites the icon name in the theme files alone and passes the other files on unchanged.
        // Both the menu button and the sign in the room must then show the cat.
        ContentLibrary.Load(ContentFile.Packaged().Select(file => !file.Path.Contains("/theme/") ? file : file with
        {
            Bytes = Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(file.Bytes).Replace("anvil-impact", "cat")),
        }));
        var stage = new Stage(720, 1280);
        MainScreenSet.OpenOn(stage);
        stage.RunFrame(.1f);
        Assert.Equal("cat", Sprites.NameOf(stage.Root.Find("menuCrafters")!.Find<Picture>()!.Sprite));

        GameManager.instance.SetGameState(GameState.Crafting);
        Assert.Equal("cat", Sprites.NameOf(stage.Root.Find<Sign>()!.Icon));
    }

    [Fact]
    public void The_game_starts_although_a_file_is_full_of_mistakes()
    {
        ExpectError("'pricee'");
        ExpectError("NULL GUID");
        TestGame.ResetProgram();
        // Each record has a misspelt field and no uid, which accounts for the two expected errors.
        var records = Enumerable.Range(0, 10).Select(i => $$"""{ "name": "Oddity {{i}}", "pricee": 3 }""");
        var broken =
            new ContentFile("content/goods/items/odd.json", Encoding.UTF8.GetBytes($"[{string.Join(',', records)}]"));
        var content = ContentLibrary.Load([.. ContentFile.Packaged(), broken]);
        var stage = new Stage(720, 1280);
        MainScreenSet.OpenOn(stage);
        stage.RunFrame(.1f);

        // All ten mistakes must be listed singly, and the menu must still be there.
        Assert.Equal(10, content.Report.Errors.Count(problem => problem.ToString().Contains("'pricee'")));
        Assert.NotNull(stage.Root.Find("menuCrafters"));
    }
}
