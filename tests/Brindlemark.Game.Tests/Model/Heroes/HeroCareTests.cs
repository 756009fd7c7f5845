/*
 * Drives what a player does with a hero (changing equipment, using books, gaining levels, reading
 * the sheet and skill trees) against a running TestGame and checks the state left behind. xUnit
 * makes a new instance of the class for each case, so each starts its own game and Dispose ends
 * it. The tests reach the state through the static PlayerData.instance, which is why the game has
 * to be started first. After game.Restart() they fetch the hero again from Player.heroes, since
 * the earlier reference belongs to the state before the load.
 */
using Brindlemark.Game.Ui.Heroes;
using static Brindlemark.Game.Model.Items.EquipmentSlotType;

namespace Brindlemark.Game.Tests;

public sealed class HeroCareTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static PlayerData Player => PlayerData.instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The three cases differ in how much room undressing finds: none, one slot, or more than
    /// enough. Refusals are allowed, but even a refused change must leave the same things owned.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(6)]
    public void However_a_hero_is_dressed_and_undressed_nothing_is_lost_or_doubled(int freeSlots)
    {
        var hero = game.Enlist(level: 30);
        game.Teach(hero, "Deeper Belt");
        var bags = game.EmptyInventory(0);
        foreach (var name in (string[])["Walking Staff", "Bent Bow", "Paring Dagger", "Rope Belt", "Ferryman's Belt"])
            game.GiveItem(name);
        game.GiveItem("Small Healing Potion", 2);
        game.GiveItem("Healing Potion", 3);
        for (var i = 0; i < freeSlots; i++)
            Player.PurchaseInventorySlot();
        // The census is taken after the last gift and before the first change, so it is the
        // baseline for the whole loop.
        var (owned, chance, changes) = (Census(), new Generator(freeSlots), 0);

        EquipmentSlotType[] slots = [WeaponRight, WeaponLeft, Belt, BeltSlot1, BeltSlot2, BeltSlot3];
        for (var i = 0; i < 400; i++)
        {
            var slot = slots[chance.Range(0, slots.Length)];
            // Skips pockets the present belt lacks: with one pocket available, BeltSlot2 gives 1
            // >= 1 and is passed over. The limit is read on every turn because the belt itself may
            // have been changed. The test relies on the other slots having lower enum values,
            // which makes their difference negative.
            if (slot - BeltSlot1 >= hero.beltSlotsAvailable)
                continue;
            // An index past the end of the list gives null, which means undressing. With two
            // choices, indexes 0 and 1 dress the hero and 2 and 3 undress the slot.
            var choice = HeroOutfitting.Choices(hero, slot, false).ElementAtOrDefault(chance.Range(0, 4));
            var refusal = choice is null
                ? HeroOutfitting.TakeOff(hero, slot)
                : HeroOutfitting.Equip(hero, slot, choice.playerInventoryIndex);
            changes += refusal is null ? 1 : 0;
            Assert.Equal(owned, Census());
        }

        // The lower bound keeps the test from passing idly: if nearly every change were refused,
        // the census would match without proving anything.
        Assert.InRange(changes, 50, 400);

        // Lists the name of each thing owned, sorted so that its place does not matter. A stack of
        // three potions yields its name three times and an empty stack none. Worn items are made
        // distinct by instance id because a two-handed weapon is one item filling two slots.
        string Census() => string.Join(',', bags.Concat(Player.storage)
            .SelectMany(stack => Enumerable.Repeat(stack.itemDetails, stack.quantity))
            .Concat(hero.equipmentSlots.Where(slot => !slot.isEmpty).Select(slot => slot.item!)
                .DistinctBy(item => item.uniqueItemInstanceId))
            .Select(item => item.itemTemplateName).Order());
    }

    /// <summary>
    /// The weapon is put into the left hand directly, and opening the details is what must put it
    /// right. The inventory has four free slots, so lack of room plays no part.
    /// </summary>
    [Theory]
    [InlineData("Paring Dagger", true)]
    [InlineData("Walking Staff", false)]
    public void Without_the_skill_the_left_hand_lets_go_of_all_but_a_two_handed_weapon(string weapon, bool letsGo)
    {
        var hero = game.Enlist("Balladeer");
        game.EmptyInventory(4);
        game.Dress(hero, weapon, WeaponLeft);
        game.ShowDetails(hero);
        // Owned does not count what is worn: the staff stays in hand and gives 0, while the dagger
        // has gone back to the inventory and gives 1.
        Assert.Equal((letsGo, letsGo ? 1 : 0, false),
            (hero.leftHandEmpty, game.Owned(weapon), game.IsShown("LeftHand")));
    }

    /// <summary>
    /// Each of the first three rows breaks one condition: points, gold, or not knowing the skill
    /// yet. The last meets them all and expects no refusal.
    /// </summary>
    [Theory]
    [InlineData(1, 9000, false, DisplayErrorMessage.SKILLS_NOT_ENOUGH_LP)]
    [InlineData(5, 0, false, DisplayErrorMessage.NOT_ENOUGH_GOLD)]
    [InlineData(5, 9000, true, DisplayErrorMessage.SKILLS_ALREADY_KNOW_SKILL)]
    [InlineData(5, 9000, false, null)]
    public void A_book_is_used_up_only_when_it_teaches(int level, int gold, bool knows, string? refusal)
    {
        var hero = game.Enlist(level: level);
        if (knows)
            game.Teach(hero, "Natural Manners");
        // With a single empty slot the book must land at index 0, the index passed to Consume.
        game.EmptyInventory(1);
        game.GiveItem("Book of Manners");
        Player.gold = gold;

        Assert.Equal(refusal, HeroConsuming.Consume(hero, 0)?.Text);
        Assert.Equal((refusal is null ? 0 : 1, knows || refusal is null),
            (game.Owned("Book of Manners"), hero.HasSkill("Natural Manners", false)));
    }

    /// <summary>
    /// The skill is lost in two ways, by the book or by a saved state that no longer has it, and
    /// both must end alike.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(9, false)]
    [InlineData(9, true)]
    public void Whoever_forgets_a_skill_puts_away_what_needs_it(int freeSlots, bool isRepair)
    {
        var hero = game.Enlist(level: 30);
        game.Teach(hero, "Plate Sense");
        game.Dress(hero, "Kettle Cuirass");
        game.Dress(hero, "Rope Belt");
        // The extra slot is for the book. With freeSlots 0 the book fills the only slot, and the
        // notice is expected although that book is being consumed.
        game.EmptyInventory(freeSlots + 1);
        game.GiveItem("Book of Fresh Starts");

        if (isRepair)
        {
            // Removing the record directly leaves the cuirass on, a state that only the load after
            // it can put right.
            hero.skills.RemoveAll(record => record.skillName == "Plate Sense");
            game.Restart();
            hero = Player.heroes[0];
        }
        else
        {
            Assert.Null(HeroConsuming.Consume(hero, 0));
        }

        // The count covers inventory and storage together, so the cuirass may land in either but
        // must exist exactly once.
        Assert.Equal(("", 1), (hero.ItemIn(Armor)?.itemName ?? "",
            Player.inventory.Concat(Player.storage).Count(stack => stack.itemDetails.itemTemplateName == "Kettle Cuirass")));
        Assert.NotNull(hero.ItemIn(Belt));
        game.RunFrame();
        Assert.Equal(freeSlots == 0, game.Shows("No room!"));
    }

    /// <summary>
    /// The lost action drops out, the others stay, and the standard attack is added at the end. The
    /// second row also wears armour that must come off at the same time.
    /// </summary>
    [Theory]
    [InlineData("Patched Tunic", "And Another, Patch Up", "Patch Up, Standard Attack")]
    [InlineData("Kettle Cuirass", "And Another, Patch Up", "Patch Up, Standard Attack")]
    [InlineData("Patched Tunic", "And Another, Through the Hedge", "Through the Hedge, Standard Attack")]
    public void Whoever_forgets_an_attack_that_a_plan_needs_falls_back_on_the_standard_one(
        string armour, string plan, string then)
    {
        var hero = game.Enlist("Haymaker", level: 30);
        game.Teach(hero, "Second Swing", "Plate Sense");
        game.Dress(hero, armour);
        hero.SetPlan(plan.Split(", "));
        game.GiveItem("Book of Fresh Starts");

        // The inventory was not emptied here, so the book has to be searched for. Empty stacks are
        // ruled out before their itemDetails are read.
        Assert.Null(HeroConsuming.Consume(hero, Player.inventory.FindIndex(stack => !stack.isEmpty
            && stack.itemDetails.itemTemplateName == "Book of Fresh Starts")));
        game.Restart();

        Assert.Equal(then,
            string.Join(", ", Player.heroes[0].currentBattlePlan.heroActions.Select(entry => entry.heroAction!.name)));
    }

    [Fact]
    public void The_repair_takes_back_only_skills_whose_loss_frees_points()
    {
        var hero = game.Enlist(level: 2);
        // ToList takes a copy before Teach lengthens hero.skills; otherwise the taught skills
        // would count as free ones.
        var free = hero.skills.ToList();
        game.Teach(hero, "Thick Skin", "Qimak Botherer", "Natural Manners");
        // Moves the free skills behind the taught ones. A repair that merely cut from the end of
        // the list would then lose them first and fail.
        hero.skills.RemoveAll(free.Contains);
        hero.skills.AddRange(free);
        game.Restart();

        Assert.Equal(["Thick Skin", .. free.Select(record => record.skillName)],
            Player.heroes[0].skills.Select(record => record.skillName));
    }

    [Theory]
    [InlineData("Pocketeer")]
    [InlineData("Doorward")]
    public void The_gains_listed_over_many_levels_add_up_to_what_the_hero_has_won(string className)
    {
        var hero = game.Enlist(className);
        // Reads the hero anew at each call, so the same function serves before and after. The
        // order must match that of the labels below.
        float[] Figures() =>
        [
            hero.maxHealth, hero.criticalChance, hero.actionPoints, hero.evade, hero.initiative, hero.attacksPerRound,
            hero.bonusLuck, hero.bonusStealth,
        ];
        var before = Figures();
        game.EarnLevels(hero, 40);

        // ToList makes the forty claims happen once; left lazy, each label summed below would
        // claim again.
        var gains = Enumerable.Range(0, 40).SelectMany(_ => LevelGain.Claim(hero).Attributes).ToList();
        string[] labels = ["HP", "Crit.Chance", "Action Points", "Evade", "Initiative", "Attacks", "Luck", "Stealth"];
        // Compares whole points only: going from 1.4 to 3.2 counts as 2. The small addition keeps
        // a float sum such as 2.9995 from being cut to 2.
        Assert.Equal(Figures().Zip(before, (now, then) => (int)(now + .001f) - (int)then),
            labels.Select(label => gains.Where(gain => gain.Label == label).Sum(gain => gain.Total)));
    }

    /// <summary>
    /// The bracket holds the total less the normal gain, 5 - 2 = 3. It is left out when normal is 0
    /// and when the total falls short of it, so 2 against 3 shows no negative number.
    /// </summary>
    [Theory]
    [InlineData(5, 2, "Luck +5 (+3)")]
    [InlineData(5, 0, "Luck +5")]
    [InlineData(2, 3, "Luck +2")]
    public void A_gain_names_what_goes_beyond_a_rising_curve(int total, int normal, string text) =>
        Assert.Equal(text, Markup.Strip(new AttributeGain("Luck", total, normal).Text));

    [Fact]
    public void The_sheet_counts_every_bonus_once()
    {
        var hero = game.Enlist("Hedgebow", level: 9);
        var bow = hero.ItemIn(WeaponRight)!;
        // Taken before the bonuses are written, because the recalculation adds them to the hero
        // and they could then be counted twice unnoticed.
        var (damage, initiative, luck, attacks) =
            (hero.damage + bow.damage, hero.initiative, hero.bonusLuck, hero.attacksPerRound);
        (bow.bonusDamage, bow.bonusInitiative, bow.bonusLuck, bow.bonusAttacks, bow.bonusCommand) = (4, 3, 2, 1, 1);
        bow.bonusDefense = 6;
        hero.RecalculateHeroDetails(null, false, false);

        var sheet = new HeroSheet(hero);
        var page = Markup.Strip(string.Join('\n',
            sheet.Growing.Concat(sheet.Others).Select(line => line.Text).Concat(sheet.Hand(WeaponRight))));
        string[] expected =
        [
            $"{damage + 4}(+4) Damage", $"{hero.defense + 6}(+6) Defense", $"Initiative: {initiative + 3} (+3)",
            $"Luck: {luck + 2:0} (+2)", $"Attacks: {attacks + 1} (", "Command: 1 (+1)", "Crit.Damage: x1.50",
        ];
        Assert.All(expected, line => Assert.Contains(line, page));
        Assert.All(sheet.Resistances, line => Assert.DoesNotContain("(", line.Text));
    }

    [Fact]
    public void Every_figure_of_the_sheet_that_leads_to_the_codex_finds_its_entry()
    {
        var sheet = new HeroSheet(game.Enlist());
        // An empty link means that the line leads nowhere, so it is left out.
        var links = sheet.Summary.Concat(sheet.Growing).Concat(sheet.Others).Concat(sheet.Resistances)
            .Select(line => line.Link).Append("Attribute Levelling").Where(link => link != "");
        Assert.All(links, link => Assert.NotNull(Glossary.GetGlossaryEntry(link)));
    }

    [Fact]
    public void In_every_tree_a_skill_hangs_from_what_it_requires_and_no_two_lie_on_each_other()
    {
        foreach (var (kind, tree) in HeroClassDatabase.instance.heroClassDefinitions
            .SelectMany(kind => kind.skillTrees.Select(tree => (kind, tree))))
        {
            foreach (var node in tree.nodePositions)
            {
                var asked = kind.skillDependencies.Find(entry => entry.skillUID == node.skill!.uid)?.requiresSkillsUID[^1];
                // The skill's own last prerequisite comes before the class's dependency. A skill
                // with neither gives a list holding one null, so a visible root is expected to
                // have one line without a start.
                LearnableSkill?[] needed = [node.skill!.preRequisiteSkills.LastOrDefault()
                    ?? SkillDatabase.instance.skills.Find(skill => skill.uid == asked)];
                Assert.Equal(node.isHiddenNode ? [] : needed,
                    tree.skillLines.Where(line => line.endSkill == node.skill).Select(line => line.startSkill));
                // The node finds itself at distance 0, so exactly one match means that no other
                // lies within a node's width plus 20.
                Assert.Single(tree.nodePositions,
                    other => Vector2.Distance(other.nodePosition, node.nodePosition) < tree.skillNodeSize.X + 20);
            }
        }
    }
}
