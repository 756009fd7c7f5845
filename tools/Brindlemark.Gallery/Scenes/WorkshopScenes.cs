/*
 * Fills the workshop with crafters of chosen levels, skills and jobs, then shows their cards, the
 * confirmation of a job, a finished job or a new level. Preparation goes through TestGame helpers
 * and PlayerData and comes before the window is shown. Open shows the list of crafters, after
 * which its controls can be clicked; Confirm passes over the list and asks for a job directly.
 * Other scenes lean on what Busy leaves behind, so its crafters and jobs cannot be changed freely.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Gallery;

/// <summary>The crafters' cards, a job being composed, its collection and a new level.</summary>
public static class WorkshopScenes
{
    private const string POTION = "Small Healing Potion";

    [Scene("workshop-first-day")]
    public static void FirstDay(TestGame game) => Open(game);

    [Scene("workshop")]
    [Scene("workshop-small", Width = 360, Height = 640)]
    [Scene("workshop-wide", Width = 1600, Height = 900)]
    public static void Busy(TestGame game)
    {
        // A fresh game already has a crafter, the one Complete takes from position 0; without this
        // it would stand beside the five added here.
        PlayerData.instance.crafters.Clear();
        PlayerData.instance.gold = 12_480;
        var smith = game.AddCrafter("Blacksmith", "Bram Ironmonger", 24);
        game.StartJob(smith, "Cinder Axe");
        // Set after the job has started, so that starting it cannot replace the points.
        smith.craftPoints = 700;
        var brewer = game.AddCrafter("Alchemist", "Granny Weatherbeaten-Thistlewick", 11);
        game.Teach(brewer, "Journeyman", "Quick Hands", "Thrifty Bench", "Bench Wisdom", "Night Reading",
            "Quicker Hands", "Steady Pour");
        game.StartJob(brewer, POTION, 5);
        game.Effect("Strong Tea").ApplyTo(brewer);
        brewer.Hasten();
        game.AddCrafter("Provisioner", "Wilma Thornbush").IncrementExperience(34);
        game.GiveIngredients("Dunking Biscuits");
        var tailor = game.AddCrafter("Tailor", "Perrin Hem");
        game.StartJob(tailor, "Soft Jerkin");
        game.Effect("Singed Eyebrows").ApplyTo(tailor);
        game.AddCrafter("Jeweller", "Odo Sparrowcopper", 60);
        Open(game);
        // Nine seconds pass with the cards open, so the jobs are seen part of the way through.
        game.RunFor(9);
    }

    [Scene("workshop-rush")]
    public static void Rush(TestGame game)
    {
        Busy(game);
        // This control is there because Busy left the blacksmith with an unfinished job.
        game.Click("Blacksmith_crafting_action");
    }

    [Scene("workshop-professions")]
    public static void Professions(TestGame game) => ChooseNewCrafterWindow.ShowWindow!();

    [Scene("craft-confirm-first")]
    public static void FirstPotion(TestGame game)
    {
        game.GiveIngredients(POTION, 5);
        Open(game);
        game.Click("Alchemist_idle_action");
        game.Click($"Craft_{POTION}");
    }

    [Scene("craft-confirm")]
    [Scene("craft-confirm-small", Width = 360, Height = 640)]
    public static void Masterpiece(TestGame game)
    {
        var smith = game.AddCrafter("Blacksmith", "Bram Ironmonger", 30);
        game.Teach(smith, "Journeyman", "Artisan", "Quick Hands", "Thrifty Bench", "Bench Wisdom", "Curly Price Tags",
            "Second Pile", "Third Pile", "Warm Forge", "Sings to Steel");
        game.Bestow(smith, "Careful Worker");
        game.Bestow(smith, "Silver Tongue");
        game.Effect("Strong Tea").ApplyTo(smith);
        game.RunFor(7); // the toast goes
        // The history is written before the window opens, so the confirmation has an earlier axe
        // to draw on.
        smith.GetCrafterTemplateHistoryByUID(game.Kind("Cinder Axe").uid).RecordNewItem(40, 10);
        // Two lots of differing quality, 8 at 60 and 2 at 35, give the confirmation a mixed
        // supply.
        game.GiveIngredients("Cinder Axe", 8, 60);
        game.GiveIngredients("Cinder Axe", 2, 35);
        Confirm(smith, game.Kind("Cinder Axe"));
    }

    [Scene("craft-confirm-master")]
    public static void EverySkill(TestGame game)
    {
        var brewer = game.AddCrafter("Alchemist", "Granny Weatherbeaten-Thistlewick", 60);
        // Teaches the skills of the first tree only. A node without a skill would throw here, as
        // the mark after skill checks nothing.
        game.Teach(brewer, [.. brewer.crafterTemplate.skillTrees[0].nodePositions.Select(node => node.skill!.name)]);
        foreach (var perk in (string[])["Careful Worker", "Silver Tongue", "Touch of Genius"])
            game.Bestow(brewer, perk);
        foreach (var effect in (string[])["Strong Tea", "Careful Hands", "Salesman's Tongue"])
            game.Effect(effect).ApplyTo(brewer);
        game.RunFor(20); // the toasts go
        // Only generic items count, and the first wins when prices are equal. At least one must
        // exist, or the next line fails on null.
        var dearest = brewer.crafterTemplate.craftableItems
            .Where(item => item.isGeneric).MaxBy(item => item.itemPrice)!;
        game.GiveIngredients(dearest.name, 999, 60);
        game.GiveIngredients(dearest.name, 999, 70);
        Confirm(brewer, dearest);
    }

    [Scene("craft-confirm-split")]
    public static void FromManyStacks(TestGame game)
    {
        var brewer = game.AddCrafter("Alchemist", "Granny", 20);
        game.Teach(brewer, "Journeyman", "Second Pile", "Third Pile", "Leaf Whisperer");
        // Nine at each of three qualities make 27 in all, so a job that needs more than nine has
        // to mix qualities.
        foreach (var quality in (int[])[10, 25, 50])
            game.GiveIngredients("Qimak Repellent", 9, quality);
        PlayerData.instance.gold = 3;
        Confirm(brewer, game.Kind("Qimak Repellent"));
    }

    [Scene("craft-confirm-missing")]
    public static void Missing(TestGame game)
    {
        // Two pieces of leather and nothing else are given, so the jerkin is asked for with
        // ingredients missing.
        game.GiveItem("Soft Leather", 2, 20);
        Confirm(game.AddCrafter("Tailor", level: 4), game.Kind("Soft Jerkin"));
    }

    [Scene("craft-complete")]
    public static void Complete(TestGame game)
    {
        // The crafter a fresh game begins with; it has to be an alchemist, as the click below
        // names that card.
        var brewer = PlayerData.instance.crafters[0];
        game.Teach(brewer, "Expert");
        game.StartJob(brewer, POTION, 5, 75);
        game.GiveIngredients(POTION);
        // Brings the job to its end, without which the card would have no claiming control to
        // click.
        brewer.Hasten();
        Open(game);
        game.Click("Alchemist_claiming_action");
        game.RunFor(2);
    }

    [Scene("workshop-tree")]
    public static void Tree(TestGame game)
    {
        var locksmith = game.AddCrafter("Locksmith", "Pell Tumbler", 12);
        game.Teach(locksmith, "Journeyman", "Quick Hands", "Bench Lockwork", "Bench Wisdom");
        // The gold is there before the list opens, so the skills tab is drawn for a player with
        // 2,000 to spend.
        PlayerData.instance.gold = 2000;
        Open(game);
        game.Click("Locksmith_type");
        game.Click("tabSkills");
    }

    [Scene("crafter-level-up")]
    public static void LevelUp(TestGame game)
    {
        Busy(game);
        // Busy must leave at least one crafter with a level waiting; Find returns null otherwise
        // and the call throws. The first such crafter in the list is taken.
        PlayerData.instance.crafters.Find(crafter => crafter.hasLevelledUp)!.DoLevelUp();
    }

    private static void Open(TestGame game)
    {
        CraftersList.DisplayCrafterList!();
        // One frame lets the list take its place before a caller clicks on it.
        game.RunFrame();
    }

    /// <summary>
    /// The callback runs when the window hands back a job: the crafter takes it on, then the top
    /// game state is popped to leave the confirmation.
    /// </summary>
    private static void Confirm(CrafterData crafter, ItemTemplate kind) => ConfirmCrafting.RequestCrafting!(
        crafter, kind, job =>
        {
            crafter.RequestCrafting(job);
            GameManager.instance.PopGameStateFromStack();
        }, null);
}
