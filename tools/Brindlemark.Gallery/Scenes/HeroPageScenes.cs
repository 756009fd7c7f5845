/*
 * Puts one hero into a chosen condition and opens the page, often on a named tab. Veteran supplies
 * the seasoned hero for many scenes, and Tree supplies heroes who have spent most of their
 * learning points. Both let game time pass before the page opens. Scenes that fetch the hero again
 * through heroes[0] rely on that hero having been the first one enlisted.
 */
namespace Brindlemark.Gallery;

/// <summary>A hero's page with its tabs and lists, a new level, and the seven trees.</summary>
public static class HeroPageScenes
{
    [Scene("hero-new")]
    public static void New(TestGame game) => game.ShowDetails(game.Enlist("Hedgebow", "Tobin Marsh"));

    [Scene("hero-summary")]
    [Scene("hero-summary-wide", Width = 1600, Height = 900)]
    public static void Summary(TestGame game) => game.ShowDetails(Veteran(game));

    [Scene("hero-attributes")]
    [Scene("hero-attributes-small", Width = 360, Height = 640)]
    public static void Attributes(TestGame game) => game.ShowDetails(Veteran(game), "tabAttributes");

    [Scene("hero-attributes-middle")]
    public static void MoreAttributes(TestGame game) => ScrollAttributes(game, 990);

    [Scene("hero-attributes-end")]
    public static void PerksAndSkills(TestGame game) => ScrollAttributes(game, 1940);

    [Scene("hero-history")]
    public static void History(TestGame game)
    {
        var hero = Veteran(game);
        (hero.damageDone, hero.attacksEvaded, hero.expeditionsCompleted, hero.prestigePoints) = (48_211, 312, 87, 940);
        // Moves the hiring back by 1,234,567 seconds, a little over 14 days, so the history has a
        // length of service to show.
        hero.hireTimeSeconds -= 1_234_567;
        game.ShowDetails(hero, "tabHistory");
    }

    [Scene("hero-longest", Width = 360, Height = 640)]
    public static void Longest(TestGame game)
    {
        var hero = game.Enlist("Pocketeer", new string('W', Recruit.LONGEST_NAME), 59);
        // Skills come before the outfit, because Outfit reads beltSlotsAvailable to decide how
        // many belt slots it may fill.
        game.Teach(hero, "Dual Wield", "Deeper Belt");
        Outfit(game, hero, 100);
        game.EarnLevels(hero);
        game.ShowDetails(hero);
    }

    [Scene("hero-fallen")]
    public static void Fallen(TestGame game)
    {
        var hero = game.Enlist("Kettlewitch", "Grizel Ashdown", 5);
        hero.currentBattlePlan.heroActions.Clear();
        hero.currentHealth = 0;
        game.ShowDetails(hero, "tabAttributes");
    }

    [Scene("hero-in-dungeon")]
    public static void InDungeon(TestGame game)
    {
        HeroListScenes.InDungeon(game);
        game.ShowDetails(PlayerData.instance.heroes[0]);
    }

    [Scene("hero-effects")]
    public static void Effects(TestGame game)
    {
        Summary(game);
        // Veteran took off the right-hand ring, which leaves a place for this one. The page is
        // already open while she is dressed, so the effects are opened only afterwards.
        game.Dress(PlayerData.instance.heroes[0], "Opal Ring", quality: 90);
        game.Dress(PlayerData.instance.heroes[0], "Fen Hood", quality: 90);
        game.Click("buttonEffects");
    }

    [Scene("hero-effects-none")]
    public static void NoEffects(TestGame game)
    {
        New(game);
        game.Click("buttonEffects");
    }

    [Scene("hero-equip")]
    public static void Equip(TestGame game)
    {
        // Fitting sorts by falling level, so these are the four highest one-slot weapons up to
        // level 15, the level Veteran has by default.
        game.GiveAssortment(Fitting(EquipmentSlotType.WeaponRight, 15).Take(4));
        Summary(game);
        game.Click("slotWeaponRight");
    }

    [Scene("hero-consume")]
    public static void Consume(TestGame game)
    {
        game.GiveAssortment(ItemDatabase.instance.itemTemplates.Where(kind => kind.consumeEffects.Count > 0).Take(6));
        Summary(game);
        game.Click("navForward");
    }

    [Scene("hero-tonic", Settle = .6f)]
    public static void Tonic(TestGame game)
    {
        // The tonic must be in the bag before the forward button opens the list of things to
        // consume. The short run gives that list time to appear, and its button is named "Craft_"
        // plus the item's name.
        game.GiveItem("Steady-Hand Tonic", quality: 60);
        Summary(game);
        game.Click("navForward");
        game.RunFor(.3f);
        game.Click("Craft_Steady-Hand Tonic");
    }

    /// <summary>
    /// The scenes differ in when they look: .9 is early enough for the banner, and 3 lets the rest
    /// of the new level follow.
    /// </summary>
    [Scene("hero-level-up", Settle = 3)]
    [Scene("hero-level-up-banner", Settle = .9f)]
    [Scene("hero-level-up-small", Width = 360, Height = 640, Settle = 3)]
    public static void LevelUp(TestGame game)
    {
        var hero = game.Enlist(level: 3);
        game.EarnLevels(hero, 2);
        game.ShowDetails(hero);
        game.Click("HeroPortrait");
    }

    [Scene("hero-level-up-fullest", Settle = 3)]
    public static void RichestLevel(TestGame game)
    {
        // Finds the class and level that bring the most new actions at once. Each action gives a
        // pair of class and level, and equal pairs are counted: three Hedgebow actions at level 5
        // make (Hedgebow, 5) count 3. Level 1 is left out because the hero starts one level below
        // the chosen one. MaxBy keeps the first pair on a tie, and throws if no action comes after
        // level 1.
        var (kind, level) = HeroClassDatabase.instance.heroClassDefinitions
            .SelectMany(kind => kind.heroActions.Select(entry => (kind, entry.availableAtLevel)))
            .Where(step => step.availableAtLevel > 1).CountBy(step => step).MaxBy(step => step.Value).Key;
        var hero = game.Enlist(kind.className, new string('W', Recruit.LONGEST_NAME), level - 1);
        game.EarnLevels(hero);
        game.ShowDetails(hero);
        game.Click("ClaimLevel");
    }

    [Scene("hero-learn")]
    public static void Learn(TestGame game)
    {
        game.ShowDetails(Veteran(game), "tabSkills");
        game.Click("Loud Voice");
    }

    [Scene("hero-tree-doorward")]
    public static void DoorwardTree(TestGame game) => Tree(game, "Doorward", 1);

    [Scene("hero-tree-pocketeer")]
    public static void PocketeerTree(TestGame game) => Tree(game, "Pocketeer", 8);

    [Scene("hero-tree-hedgebow")]
    public static void HedgebowTree(TestGame game) => Tree(game, "Hedgebow", 12);

    [Scene("hero-tree-haymaker")]
    public static void HaymakerTree(TestGame game) => Tree(game, "Haymaker", 18);

    [Scene("hero-tree-poulticer")]
    public static void PoulticerTree(TestGame game) => Tree(game, "Poulticer", 14);

    [Scene("hero-tree-balladeer")]
    public static void BalladeerTree(TestGame game) => Tree(game, "Balladeer", 22);

    [Scene("hero-tree-kettlewitch")]
    public static void KettlewitchTree(TestGame game) => Tree(game, "Kettlewitch", 60);

    [Scene("hero-tree-late")]
    public static void LateTree(TestGame game) => Tree(game, "Pocketeer", 48, pointsLeft: 14);

    [Scene("hero-late-perks")]
    public static void LatePerks(TestGame game)
    {
        var hero = Veteran(game, 20);
        game.Teach(hero, "Thicker Skin");
        game.ShowDetails(hero, "tabAttributes");
        game.Click("HeadingButton");
    }

    /// <summary>A doorward with some miles behind her: well dressed, well fed, a little bruised.</summary>
    internal static HeroData Veteran(TestGame game, int level = 15)
    {
        PlayerData.instance.gold = 12_480;
        var hero = game.Enlist(level: level);
        // Takes the first perk on offer, so the hero's level must be high enough for at least one
        // to be offered.
        HeroTraining.TakePerk(hero, HeroTraining.PerksOnOffer(hero)[0]);
        game.Teach(hero, "Natural Manners", "Thick Skin", "Bladework", "Steady Feet");
        Outfit(game, hero, 55);
        HeroOutfitting.TakeOff(hero, EquipmentSlotType.RingRight);
        foreach (var effect in (string[])["Square Meal", "Sweet Luck", "Road Wise"])
            game.Effect(effect).ApplyTo(hero);
        // The multiplication comes first because 7 / 10 alone is 0 in whole numbers. If 500 is
        // needed, the hero gets 350 and stays short of the next level.
        hero.IncrementExperience(hero.neededExperienceGainNextLevel * 7 / 10, false);
        // Read after gear, skills and effects are in place, so whatever they do to maxHealth is
        // counted. A maximum of 80 gives 70.
        hero.currentHealth = hero.maxHealth * 7 / 8;
        game.RunFor(14);   // the toasts go
        return hero;
    }

    private static void ScrollAttributes(TestGame game, float offset)
    {
        // The page has to be open on this tab before Find can reach the scroll view.
        Attributes(game);
        ((ScrollView)game.Find("Attributes")).Offset = offset;
    }

    /// <summary>
    /// One-handed and other single-slot kinds only, best level first. The query runs anew each time
    /// it is enumerated, and kinds of equal level keep their database order.
    /// </summary>
    private static IEnumerable<ItemTemplate> Fitting(EquipmentSlotType slot, int level) =>
        ItemDatabase.instance.itemTemplates
            .Where(kind => kind.equippableLocations.Contains(slot) && kind.slotsRequired == 1)
            .Where(kind => kind.itemLevel <= level)
            .OrderByDescending(kind => kind.itemLevel);

    /// <summary>
    /// Dresses the hero slot by slot in gear of uneven quality. The given quality is the ceiling,
    /// and each slot takes off its number times 13, modulo 40: with 55, slots 0 to 4 get 55, 42,
    /// 29, 16 and 43. The loss is 39 at most, so a quality below 39 could go negative.
    /// </summary>
    private static void Outfit(TestGame game, HeroData hero, int quality)
    {
        foreach (var slot in Enum.GetValues<EquipmentSlotType>())
        {
            // Slots before BeltSlot1 give a negative difference and pass. With two belt slots
            // available the differences 0 and 1 pass and 2 does not. Even slot numbers take the
            // best fitting kind and odd ones the second best, so a pair of slots need not match.
            // Where too few kinds fit, the result is null and the slot stays empty.
            if (slot - EquipmentSlotType.BeltSlot1 < hero.beltSlotsAvailable
                && Fitting(slot, hero.level).ElementAtOrDefault((int)slot % 2) is { } kind)
                game.Dress(hero, kind.name, slot, quality - (int)slot * 13 % 40);
        }
    }

    // Somebody who has learned all that is within reach, but for a few points.
    private static void Tree(TestGame game, string className, int level, int pointsLeft = 3)
    {
        PlayerData.instance.gold = 900_000;
        var hero = game.Enlist(className, level: level);
        // Sorted by the level a skill asks for, so the early skills are learned before the later
        // ones.
        var skills = hero.heroClass!.skillTrees.SelectMany(tree => tree.nodePositions)
            .Select(node => node.skill!).OrderBy(skill => skill.minSkillHolderLevel);
        // Where is lazy, so the points are checked again before each skill, after the last one was
        // paid for. With 5 points, a limit of 3 and skills costing one point, two are learned and
        // the rest skipped. Turning the filtered skills into a list first would test them all
        // before any point was spent.
        foreach (var skill in skills.Where(_ => hero.learningPointsAvailable > pointsLeft))
            HeroTraining.Learn(hero, skill);
        game.RunFor(20);
        game.ShowDetails(hero, "tabSkills");
    }
}
