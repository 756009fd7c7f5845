/*
 * Checks that each row of the options agrees with the behaviour it governs. Behaviour maps a row's
 * title to a probe that provokes the game and reports whether the effect is there; Titles feeds
 * its keys to a theory, which compares the probe with the row's state. Two more tests guard the
 * table itself, by matching its keys with the rows and by listing the defaults by hand. Probes
 * change the game they run in, so each state gets a fresh one.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Tests;

/// <summary>What a row of the options shows is what the game does, before anybody has touched it and after.</summary>
public class EverySwitchTests
{
    private const string POTION = "Small Healing Potion";
    /// <summary>
    /// The first ingredient of the potion, which the probes for ingredients and crafting quantity
    /// rely on.
    /// </summary>
    private const string LEAVES = "Tana Leaves";

    /// <summary>
    /// By the row's title: whether the game behaves as it says. A new switch is added here, in the order of the rows.
    /// </summary>
    private static readonly Dictionary<string, Func<TestGame, bool>> Behaviour = new()
    {
        ["Disable Tutorials"] = game =>
        {
            // With this lesson as the only one to teach, meeting it ends in a VisitException when
            // tutorials are disabled. The exception is therefore the sign that the switch is on.
            LessonSetUp.TeachOnly(game.Lesson("The Kettle"));
            return Record.Exception(() => game.MeetLesson("The Kettle")) is VisitException;
        },
        ["Show Combat Debugs"] = _ => CombatSystem.debugCombat,
        ["VSync On"] = _ => Device.Current.IsVSyncOn,
        ["AntiAliasing"] = _ => Device.Current.AntiAliasing > 0,
        ["Smooth Progress Bars"] = _ => SetupOptions.bSmoothStepProgressBars,
        ["Outline Learnable Skills"] = _ => new SkillTreeNode { nodeState = SkillTreeNodeState.EnabledNotAcquired }
            .Find<SkillDisc>()!.Standing == SkillDiscState.Learnable,
        ["Animate Locked Locations"] = _ => WorldMapLocationView.bShakeLock,
        ["Show Item Provenance"] = _ => QuickView.bShowItemProvenance,
        ["Show Min/Avg/Max values"] = game =>
        {
            game.PlanTrip("Bramble Toll", game.Enlist(level: 9), game.Enlist(name: "Bo", level: 7));
            return game.Text("PartyHealth").Contains('/');
        },
        ["Mute Button Clicks"] = _ =>
        {
            // Stopped first, so that a sound still playing is not mistaken for the click. The
            // other sound probes clear the effects for the same reason.
            SoundManager.instance.sourceGUI.Stop();
            SoundManager.instance.DoButtonClick();
            return !SoundManager.instance.sourceGUI.IsPlaying;
        },
        ["Prefer Mute Ads"] = game =>
        {
            SoundManager.instance.StopEffects();
            AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);
            game.RunFrame();
            return !SoundManager.instance.effectsArePlaying;
        },
        ["Mute Levelup Reminders"] = game =>
        {
            // The first increment earns the level and may sound by itself, so its effects are run
            // for three seconds and stopped. Only a sound caused by the one further point counts
            // as the reminder.
            Alchemist.IncrementExperience(Alchemist.neededExperienceNextLevel);
            game.RunFor(3);
            SoundManager.instance.StopEffects();
            Alchemist.IncrementExperience(1);
            return !SoundManager.instance.effectsArePlaying;
        },
        ["Ingredients default to Max Quality"] = game =>
        {
            // The two lots of leaves differ only in quality. The poorer is given first, so merely
            // taking the first lot does not look like choosing the best.
            game.EmptyInventory(2);
            game.GiveItem(LEAVES, 10, quality: 10);
            game.GiveItem(LEAVES, 10, quality: 90);
            var leaves = game.Kind(POTION).derivedCraftingRecipes[0].ingredients[0];
            return new IngredientChoice(leaves, PlayerData.instance.inventory).chosenItem!.itemQualityInt == 90;
        },
        ["Items default to Max Quantity"] = game =>
        {
            // Ten leaves must suffice for more than one potion. Otherwise the greatest quantity
            // would be 1 as well, and the probe could not tell the settings apart.
            game.GiveItem(LEAVES, 10);
            return new CraftingDraft(Alchemist, game.Kind(POTION)).request.quantity > 1;
        },
        ["Sales default to Max Quantity"] = game =>
            new SaleOffer(0, game.MakeItem(POTION), 5, null, default).Details.quantityOfItems == 5,
        ["Show XP Progress under Health"] = game => ShowHero(game).Find("XPBar") is not null,
        ["Green Hero Healthbar Color"] = game => ((Bar)ShowHero(game).Find("StateBar")!).Kind == BarKind.Health,
        ["Show Tools in Lists"] = game => ShowHero(game).Find("Tools")!.Find<Emblem>() is not null,
        ["When all crafting complete"] = game => IsToldOf(game, "Crafting Complete!"),
        ["When all expeditions complete"] = game => IsToldOf(game, "Expedition Complete!"),
        ["When everything completes"] = game => IsToldOf(game, "Your direction is needed!"),
    };

    /// <summary>
    /// Only the titles go to the theory, which names each case by them; the test looks the probe up
    /// by its key.
    /// </summary>
    public static TheoryData<string> Titles => [.. Behaviour.Keys];

    private static List<OptionToggle> Rows => GameManager.instance.setupOptions!.activeToggles;

    private static CrafterData Alchemist => PlayerData.instance.crafters[0];

    [Theory]
    [MemberData(nameof(Titles))]
    public void A_switch_shows_what_the_game_does(string title)
    {
        foreach (var state in new[] { "untouched", "touched", "touched before the last start" })
        {
            using var game = TestGame.Start();
            // Exclusive or with false keeps the default, and with true flips it: a row that starts
            // on becomes off. So the test needs no knowledge of the defaults.
            Row().isOn ^= state != "untouched";
            if (state == "touched before the last start")
                game.Restart();

            // The state stands on both sides of the comparison only so that a failure names it.
            Assert.Equal((state, Row().isOn), (state, Behaviour[title](game)));
        }

        // Looked up at each call, because the rows after a restart belong to the newly started
        // game.
        OptionToggle Row() => Rows.Find(row => row.Name == $"Toggle: {title}")!;
    }

    [Fact]
    public void No_switch_is_forgotten()
    {
        using var game = TestGame.Start(settles: false);
        // Compares sequences, so a row that is missing from the table or out of order fails too.
        Assert.Equal(Behaviour.Keys.Select(title => $"Toggle: {title}"), Rows.Select(row => row.Name));
        // Two rows with one preference key would switch each other.
        Assert.Distinct(Rows.Select(row => row.preferenceKeyString));
    }

    /// <summary>The row and the game share one default, so a wrong one would not show above.</summary>
    [Fact]
    public void These_switches_are_off_until_they_are_touched()
    {
        using var game = TestGame.Start(settles: false);
        string[] off =
        [
            "Disable Tutorials", "Show Combat Debugs", "AntiAliasing", "Mute Button Clicks", "Prefer Mute Ads",
            "Green Hero Healthbar Color", "When all crafting complete", "When all expeditions complete",
        ];
        // The list must follow the order of the rows, since filtering keeps it. It also fixes the
        // rest: a row not named here has to start switched on.
        Assert.Equal(off.Select(title => $"Toggle: {title}"), Rows.Where(row => !row.isOn).Select(row => row.Name));
    }

    private static Node ShowHero(TestGame game)
    {
        var hero = game.Enlist();
        // The potion gives the hero something to carry, so that an emblem can appear among the
        // tools when the switch is on.
        game.Dress(hero, POTION);
        game.ShowHeroes();
        return game.Stage.Root.Find<ChooseHeroEntry>()!;
    }

    /// <summary>
    /// A crafting job and an expedition are both started, so each of the three notices has its
    /// occasion. The 3600 seconds must be long enough for both to end while the game is minimised;
    /// only a notice due in that time, with exactly this title, counts.
    /// </summary>
    private static bool IsToldOf(TestGame game, string title)
    {
        game.StartJob(Alchemist, POTION);
        game.Send("Tana Meadow", game.Enlist());
        var isTold = false;
        game.Minimise(3600, () => isTold = game.Notifications.TakeDue().Any(notice => notice.Title == title));
        return isTold;
    }
}
