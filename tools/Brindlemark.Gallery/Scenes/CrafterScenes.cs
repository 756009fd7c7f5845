/*
 * Arranges the scenes of hiring, of a crafter's own screen and of opening containers. Ready builds
 * on Perks and Perks on Hire, each clicking on from where the other stopped. Most crafter scenes
 * get their crafter from Veteran, with a fixed set of skills, or from Tree, which learns whatever
 * the level allows. Crafters, gold and items are set up before the window that shows them is
 * opened.
 */
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Gallery;

/// <summary>Hiring, a crafter's own screen, and the opening of containers.</summary>
public static class CrafterScenes
{
    [Scene("hire")]
    [Scene("hire-small", Width = 360, Height = 640)]
    public static void Hire(TestGame game) => ChooseNewHeroWindow.ChooseNewCrafer!();

    [Scene("hire-perks")]
    public static void Perks(TestGame game)
    {
        Hire(game);
        game.Click("ChoosePerk");
    }

    [Scene("hire-ready")]
    public static void Ready(TestGame game)
    {
        // The second crafter and the gold must be there before Perks opens the window.
        game.Employ("Tailor");
        PlayerData.instance.gold = 12_480;
        Perks(game);
        game.Click("ChooseAction_1");
        game.Click("Class2");
        game.Click("Avatar8");
        game.Type("NameField", "wilhelmina Thistlewood");
    }

    [Scene("hire-not-available")]
    public static void NotAvailable(TestGame game)
    {
        Hire(game);
        game.Click("Class6");
    }

    /// <summary>
    /// Counts on a fresh game having a crafter already.
    /// </summary>
    [Scene("crafter-new")]
    public static void New(TestGame game) => game.ShowDetails(PlayerData.instance.crafters[0]);

    [Scene("crafter-new-skills")]
    public static void NewSkills(TestGame game) => game.ShowDetails(PlayerData.instance.crafters[0], "tabSkills");

    [Scene("crafter-summary")]
    [Scene("crafter-summary-wide", Width = 1920, Height = 1080)]
    public static void Summary(TestGame game) => game.ShowDetails(Veteran(game, "Blacksmith"));

    [Scene("crafter-longest", Width = 360, Height = 640)]
    public static void Longest(TestGame game)
    {
        // The longest name allowed, in the widest of letters, together with nine-digit counts on a
        // small window shows whether the texts still fit.
        var crafter = game.Employ("Provisioner", new string('W', Recruit.LONGEST_NAME), 59);
        crafter.IncrementExperience(crafter.neededExperienceGainNextLevel);
        crafter.countCraftedItems = crafter.countIngredientsUsed = crafter.craftedGoodsProducedValue = 123_456_789;
        // A good 400 days in seconds, for the longest durations.
        crafter.secondsOfCrafting = crafter.secondsOfHastes = crafter.accumulatedIdleTime = 34_567_890;
        game.ShowDetails(crafter);
    }

    [Scene("crafter-level-claimed")]
    public static void LevelClaimed(TestGame game)
    {
        var crafter = game.Employ("Tailor", level: 5);
        // Three times what the next level needs, so that a level is waiting when the portrait is
        // clicked.
        crafter.IncrementExperience(3 * crafter.neededExperienceGainNextLevel);
        game.ShowDetails(crafter, "tabSkills");
        game.Click("CrafterPortrait");
    }

    [Scene("crafter-rows")]
    public static void Rows(TestGame game)
    {
        // The rows are put on a bare sheet, without the screens they belong to, so that their
        // states can be seen side by side.
        var (sheet, crafter) = (new Sheet(game), game.Employ("Tailor", level: 4));
        sheet.Caption("Skills as a list: held, learnable, closed");
        string[] names = ["Apprentice", "Quick Hands", "Master"];
        // Each name must exist among the skills, as the result is used without a check.
        foreach (var skill in names.Select(SkillDatabase.instance.GetSkillByName))
            sheet.Add(new CrafterSkillListItem()).Setup(skill!, crafter, () => { });
        sheet.Caption("A hero's action");
        sheet.Add(new LearnedAction()).Setup(ContentLibrary.Current.All<HeroAction>().First().heroActionName);
    }

    [Scene("crafter-summary-end")]
    public static void SummaryEnd(TestGame game)
    {
        // The window has to be open before its scroll view can be found and moved down.
        Summary(game);
        ((ScrollView)game.Find("Summary")).Offset = 820;
    }

    [Scene("crafter-skills")]
    [Scene("crafter-skills-small", Width = 360, Height = 640)]
    public static void Skills(TestGame game) => game.ShowDetails(Veteran(game, "Blacksmith"), "tabSkills");

    /// <summary>
    /// The nine tree scenes each use another level, from 1 to 60, and so differ in how much has
    /// been learned.
    /// </summary>
    [Scene("tree-alchemist")]
    public static void AlchemistTree(TestGame game) => Tree(game, "Alchemist", 1);

    [Scene("tree-tailor")]
    public static void TailorTree(TestGame game) => Tree(game, "Tailor", 4);

    [Scene("tree-carpenter")]
    public static void CarpenterTree(TestGame game) => Tree(game, "Carpenter", 7);

    [Scene("tree-provisioner")]
    public static void ProvisionerTree(TestGame game) => Tree(game, "Provisioner", 10);

    [Scene("tree-blacksmith")]
    public static void BlacksmithTree(TestGame game) => Tree(game, "Blacksmith", 14);

    [Scene("tree-locksmith")]
    public static void LocksmithTree(TestGame game) => Tree(game, "Locksmith", 20);

    [Scene("tree-armorer")]
    public static void ArmorerTree(TestGame game) => Tree(game, "Armorer", 25);

    [Scene("tree-scribe")]
    public static void ScribeTree(TestGame game) => Tree(game, "Scribe", 30);

    [Scene("tree-jeweller")]
    public static void JewellerTree(TestGame game) => Tree(game, "Jeweller", 60);

    [Scene("crafter-learn")]
    public static void Learn(TestGame game)
    {
        // The skill is clicked by name, which needs its tab open, and it is not among those that
        // Veteran teaches.
        game.ShowDetails(Veteran(game, "Locksmith"), "tabSkills");
        game.Click("Word of Mouth");
    }

    [Scene("crafter-learn-refused")]
    public static void LearnRefused(TestGame game)
    {
        game.ShowDetails(Veteran(game, "Alchemist"), "tabSkills");
        game.Click("Blurred Hands");
    }

    [Scene("crafter-items")]
    public static void Items(TestGame game)
    {
        // The leaves are given before the tab of known items opens, so that it can count them.
        game.GiveItem("Tana Leaves", 20);
        game.ShowDetails(Veteran(game, "Alchemist"), "tabKnownItems");
    }

    [Scene("container-from-bag")]
    public static void FromBag(TestGame game)
    {
        // Emptying comes first, or the basket would be cleared away with the rest.
        game.EmptyInventory(8);
        game.GiveContainer("Picnic Basket", "Honey Cake", "Wobble Apples");
        InventoryWindow.RequestShowMainInventory!();
        game.Click("openContainerButton");
        // Gives the opening two seconds to play before the picture.
        game.RunFor(2);
    }

    [Scene("container-by-locksmith")]
    public static void ByLocksmith(TestGame game)
    {
        game.EmptyInventory(8);
        // The chest goes to the locksmith, and its contents are claimed from the crafters' menu.
        // The claim can only be clicked if the work is finished by the time WorkOnContainer
        // returns.
        var locksmith = game.Employ("Locksmith", level: 12);
        game.WorkOnContainer(locksmith,
            game.GiveContainer("Farm Chest", "Milk Quartz", "Copper Ingots", "Small Healing Potion", "Tin Pebbles"));
        game.Click("menuCrafters");
        game.Click("Locksmith_claiming_action");
        game.RunFor(2);
    }

    // Somebody who has learned all that is within reach, but for a few points.
    private static void Tree(TestGame game, string profession, int level)
    {
        // Set before the learning starts, so that lack of gold does not stand in the way.
        PlayerData.instance.gold = 9_000_000;
        var crafter = game.Employ(profession, level: level);
        // Skills are tried from the lowest level up. There is only one pass, so a skill refused at
        // its turn is not tried again.
        var skills = crafter.crafterTemplate.skillTrees.SelectMany(tree => tree.nodePositions)
            .Select(node => node.skill!).OrderBy(skill => skill.minSkillHolderLevel);
        // The condition is tested anew at each step, after the learning before it: from 6 points,
        // a skill that costs 2 leaves 4, and the remaining skills are passed over.
        foreach (var skill in skills.Where(skill => crafter.learningPointsAvailable > 4))
        {
            if (skill.CanLearnSkill(crafter))
                crafter.LearnSkill(skill.skillName);
        }
        game.RunFor(20);
        game.ShowDetails(crafter, "tabSkills");
    }

    /// <summary>
    /// Gives a crafter who has something in every part of the screen: skills, a perk, an effect and
    /// a level partly filled.
    /// </summary>
    private static CrafterData Veteran(TestGame game, string profession)
    {
        PlayerData.instance.gold = 120_000;
        var crafter = game.Employ(profession, level: 16);
        crafter.AcquirePerk(SkillDatabase.instance.startingCrafterPerks[0]);
        // Learned without asking CanLearnSkill, unlike in Tree, so level, gold and order have to
        // suit these four.
        foreach (var skill in (string[])["Journeyman", "Quick Hands", "Second Pile", "Thrifty Bench"])
            crafter.LearnSkill(skill);
        game.Effect("Singed Eyebrows").ApplyTo(crafter);
        // Multiplied before it is divided, since 6 / 10 alone would be 0 in whole numbers; of 1000
        // needed, 600 are gained, and the level is not reached.
        crafter.IncrementExperience(crafter.neededExperienceGainNextLevel * 6 / 10);
        game.RunFor(8);
        return crafter;
    }
}
