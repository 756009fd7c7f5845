/*
 * Plays the hero page and the lists, notes and dialogs reached from it in a running game, pressing
 * controls by name and then reading texts, game state and player data. A test first sets up a hero
 * with the bag, health, gold or levels it needs, then opens the page, usually with ShowDetails,
 * and presses its way on, so every press relies on the screen the one before it left. Much of it
 * checks that a double press acts once, that a refusal gives its reason on the error line and
 * changes nothing, and that names appear as typed.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using static Brindlemark.Game.Ui.Frame.DisplayErrorMessage;

namespace Brindlemark.Game.Tests;

public sealed class HeroDetailsTests : IDisposable
{
    /// <summary>
    /// List rows are found as Craft_ plus the item's name, so this text must match the item's name
    /// exactly, both for giving the item and for pressing its row.
    /// </summary>
    private const string POTION = "Small Healing Potion";

    /// <summary>
    /// xUnit builds a new instance of the class for each test and each row of a theory, so every
    /// one starts its own game here and ends it in Dispose.
    /// </summary>
    private readonly TestGame game = TestGame.Start();

    /// <summary>
    /// Looked up on each use instead of being kept in a field, so an assertion reads the instance
    /// that is current at that moment.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    private static GameState State => GameManager.instance.gameState;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The potions are counted through the whole round: 3 in the bag, 2 once one sits in the
    /// pocket, and 3 again when the belt comes off and its pocket is emptied with it.
    /// </summary>
    [Fact]
    public void A_belt_opens_its_pockets_which_are_filled_one_by_one_and_emptied_when_it_comes_off()
    {
        var hero = game.Enlist();
        // The number is how many slots stay free, which leaves room here for the belt, the potions
        // and what comes back later.
        game.EmptyInventory(4);
        game.GiveItem("Rope Belt");
        game.GiveItem(POTION, 3);
        game.ShowDetails(hero);
        // The belt slot glows because a belt is waiting in the bag, while no helmet is. The pocket
        // takes no press until a belt is worn.
        Assert.Equal((true, false, false),
            (Slot("slotBelt").IsGlowing, Slot("slotHelmet").IsGlowing, Slot("slotBelt_0").IsInteractive));

        game.Click("slotBelt");
        game.DoubleClick("Craft_Rope Belt");
        game.Click("slotBelt_0");
        // The second press of the double click must not take another potion, or the count below
        // would be 1 instead of 2.
        game.DoubleClick($"Craft_{POTION}");
        // The text of navForward tells the hero page from the list, as the same control serves
        // both.
        Assert.Equal((GameState.HeroDetails, "Consume", 2), (State, game.Text("navForward"), game.Owned(POTION)));

        // Choosing what is already worn changes nothing.
        game.Click("slotBelt_0");
        game.Click($"Craft_{POTION}");
        Assert.Equal((GameState.HeroDetails, 2), (State, game.Owned(POTION)));

        game.Click("slotBelt");
        game.ClickText("Equip Nothing");
        Assert.Equal((1, 3, 0), (game.Owned("Rope Belt"), game.Owned(POTION), hero.beltSlotsAvailable));
    }

    [Fact]
    public void A_pocket_beyond_what_the_class_can_use_says_why_it_stays_closed()
    {
        var hero = game.Enlist(); // a Doorward uses two
        game.Dress(hero, "Ferryman's Belt");
        game.ShowDetails(hero);
        // Pockets count from 0, so this is the third one, the first beyond the two the class can
        // use. It still takes a press in order to explain itself, whereas slotBelt_3 takes none.
        game.Click("slotBelt_2");
        Assert.Equal("Only 2 of these pockets can be used for now.", game.Text("ErrorLine"));
        Assert.False(Slot("slotBelt_3").IsInteractive);
    }

    [Fact]
    public void The_hero_who_caused_an_effect_is_named_as_typed()
    {
        // The name holds both a markup tag and a format placeholder. It comes back unchanged only
        // if the page neither reads it as markup nor passes it through as a format string.
        var hero = game.Enlist(name: "<size=9>{0}");
        game.Effect("Steady Hand").ApplyTo(hero);
        game.ShowDetails(hero);
        game.Click("buttonEffects");
        Assert.Equal(hero.name, game.Text("Source"));
    }

    [Fact]
    public void Without_room_for_what_comes_off_the_list_stays_open_and_says_so()
    {
        var hero = game.Enlist();
        // With no free slot the armor has nowhere to go, so taking it off has to fail before
        // anything is changed.
        game.EmptyInventory(0);
        game.ShowDetails(hero);
        game.Click("slotArmor");
        game.Click("navForward");
        Assert.Equal((INVENTORY_NOT_ENOUGH_SPACE, GameState.ChooseItemToEquip), (game.Text("ErrorLine"), State));
        Assert.NotNull(hero.ItemIn(EquipmentSlotType.Armor));
    }

    /// <summary>
    /// Each row gives the hero's plight, the controls to press in order, and the refusal expected
    /// after the last of them. The earlier presses only lead there: "slotArmor,navForward" opens
    /// the armor list and is refused on its button.
    /// </summary>
    [Theory]
    [InlineData(true, "navForward", CONSUME_WHILE_HERO_IS_QUESTING)]
    [InlineData(false, "navForward", CONSUME_WHILE_HERO_IS_UNCONSCIOUS)]
    [InlineData(true, "buttonBattlePlan", CHANGEBATTLEPLAN_WHILE_HERO_IS_QUESTING)]
    [InlineData(false, "buttonBattlePlan", CHANGEBATTLEPLAN_WHILE_HERO_IS_UNCONSCIOUS)]
    [InlineData(true, "slotArmor,navForward", EQUIP_WHILE_HERO_IS_QUESTING)]
    [InlineData(false, "slotArmor,navForward", EQUIP_WHILE_HERO_IS_UNCONSCIOUS)]
    [InlineData(true, "slotBelt,Craft_Rope Belt", EQUIP_WHILE_HERO_IS_QUESTING)]
    [InlineData(true, "HeroPortrait", HERO_CANNOT_LEVELUP_WHILE_QUESTING)]
    [InlineData(false, "ClaimLevel", HERO_CANNOT_LEVELUP_WHILE_UNCONSCIOUS)]
    [InlineData(true, "tabSkills,Thick Skin,LearnButton", LEARNSKILL_WHILE_HERO_IS_QUESTING)]
    [InlineData(false, "tabSkills,Thick Skin,LearnButton", LEARNSKILL_WHILE_HERO_IS_UNCONSCIOUS)]
    [InlineData(true, "tabAttributes,HeadingButton", ACQUIREPERK_WHILE_HERO_IS_QUESTING)]
    [InlineData(true, "buttonDismiss", HERO_MUST_RETURN_TO_TOWN)]
    public void A_hero_who_is_away_or_else_fallen_is_refused(bool isAway, string presses, string refusal)
    {
        var hero = game.Enlist(level: 5);
        // Levels wait to be claimed and a belt lies in the bag, so a refusal can only come from
        // the hero being away or fallen, not from a lack of something to claim or wear.
        game.EarnLevels(hero);
        game.GiveItem("Rope Belt");
        if (isAway)
            game.Send("Tana Meadow", hero);
        else
            hero.currentHealth = 0;
        game.ShowDetails(hero);
        // Taken after the hero was sent off, so that whatever the sending changed is not mistaken
        // for an effect of the refused press.
        var before = (hero.level, hero.skills.Count, hero.usedEquipmentSlotCount, Player.gold);

        Array.ForEach(presses.Split(','), game.Click);
        Assert.Equal(refusal, game.Text("ErrorLine"));
        Assert.Equal(before, (hero.level, hero.skills.Count, hero.usedEquipmentSlotCount, Player.gold));
        // A refused lesson leaves its note open. In the rows that never open the note, the same
        // line checks that it is not there.
        Assert.Equal(presses.EndsWith("LearnButton"), game.IsShown("LearnSkill"));
    }

    [Fact]
    public void In_a_dungeon_potions_and_oils_come_from_the_partys_bag_and_never_from_the_shop()
    {
        var hero = game.Champion();
        // Any place that leads into a dungeon will do, so the test takes the first and does not
        // depend on a name.
        var gate = ContentLibrary.Current.All<WorldLocation>().First(place => place.dungeonToEnter is not null);
        game.Travel(gate.name, hero);
        game.EmptyInventory(1);
        // These five belong to the player's own stock. They must still be five at the end, which
        // shows that the potion came out of the party's bag.
        game.GiveItem(POTION, 5);
        var bag = hero.currentInventory;
        // Emptying the stacks first fixes the places used below: the potions land in bag[0] and
        // the oil in bag[1].
        bag.ForEach(stack => stack.Empty());
        bag.AddToInventory(game.MakeItem(POTION), 2);
        bag.AddToInventory(game.MakeItem("Whetting Oil"), 1);
        // At 1 health the potion has something to heal, so the rise can be seen.
        hero.currentHealth = 1;
        game.ShowDetails(hero);

        game.Click("navForward");
        game.DoubleClick($"Craft_{POTION}");
        // The double press drinks one potion: the bag goes from 2 to 1, and the health bar already
        // shows the new value.
        Assert.Equal((1, 5, hero.healthDetails + " HP"), (bag[0].quantity, game.Owned(POTION), game.Text("HealthBar")));
        Assert.True(hero.currentHealth > 1);

        var charges = bag[1].itemDetails.charges;
        game.Click("navForward");
        // An oil needs a second choice, the weapon it goes on. Only then is a charge used and the
        // page shown again.
        game.Click("Craft_Whetting Oil");
        game.Click("Craft_Kitchen Sword");
        Assert.Equal((charges - 1, GameState.HeroDetails), (bag[1].itemDetails.charges, State));
        Assert.Single(hero.ItemIn(EquipmentSlotType.WeaponRight)!.activeEffects);
    }

    [Fact]
    public void A_hero_who_falls_while_the_list_is_open_takes_nothing()
    {
        var hero = game.Enlist();
        game.GiveItem(POTION);
        game.ShowDetails(hero);
        game.Click("navForward");

        // The hero falls after the list was opened, so the check made on opening is not enough.
        // The choice itself must check again, or the potion would be lost.
        hero.currentHealth = 0;
        game.Click($"Craft_{POTION}");
        Assert.Equal((CONSUME_WHILE_HERO_IS_UNCONSCIOUS, 1), (game.Text("ErrorLine"), game.Owned(POTION)));
    }

    [Fact]
    public void Each_press_claims_one_level_whose_window_lists_it_and_closes_on_the_back_key_alone()
    {
        var hero = game.Enlist(level: 3);
        game.EarnLevels(hero, 2);
        game.ShowDetails(hero);
        var health = hero.maxHealth;

        // Two levels are waiting, yet the double press claims one: the hero goes from 3 to 4, not
        // to 5.
        game.DoubleClick("HeroPortrait");
        Assert.Equal(("Level 4", 4), (game.Text("HeroLevel"), hero.level));
        Assert.Contains($"HP +{hero.maxHealth - health}", game.Text("Gains"));
        Assert.Contains("Take a Tonic", game.Text("NewActions"));

        // The key closes the level window only. The hero page beneath it stays, as the state
        // shows.
        game.PressKey(Key.Escape);
        Assert.Equal((false, GameState.HeroDetails), (HeroLevelupDetails.isShowing, State));
        game.Click("ClaimLevel");
        // The action gained with level 4 must not be listed again in the window for level 5.
        Assert.Equal((5, false), (hero.level, game.Shows("Take a Tonic")));
        game.Click("LevelUpDone");
        // With no level left to claim, the same portrait opens the quick view instead.
        game.Click("HeroPortrait");
        Assert.Equal((5, true), (hero.level, QuickView.isShowing));
    }

    [Fact]
    public void A_skill_is_learned_from_its_note_and_the_page_returns_to_its_tab_for_the_same_hero_only()
    {
        var (hero, other) = (game.Enlist(level: 3), game.Enlist("Hedgebow", "Cob"));
        var (skill, health) = (SkillDatabase.instance.GetSkillByName("Thick Skin")!, hero.maxHealth);
        // The price plus one coin: a single purchase leaves exactly 1, and anything paid for Bull
        // Sense beforehand would spoil that sum.
        Player.gold = skill.skillGoldCost + 1;
        game.ShowDetails(hero, "tabSkills");
        game.Click("Bull Sense");
        game.Click("LearnButton");
        game.PressKey(Key.Escape);
        game.RunFor(.5f);
        Assert.Equal((false, GameState.HeroDetails), (game.IsShown("LearnSkill"), State));

        game.Click("Thick Skin");
        game.DoubleClick("LearnButton");
        // The hero has 2 learning points to begin with, so what is left is 2 less the skill's
        // cost, taken once despite the double press.
        Assert.Equal((1, $"{2 - skill.skillCost}"), ((int)Player.gold, game.Text("LearningPoints")));
        Assert.True(hero.maxHealth > health);

        game.Click("navBack");
        // No tab is named here, so the page falls back on the one it was left on. Another hero
        // starts at the summary.
        game.ShowDetails(hero);
        Assert.True(game.IsShown("SkillTree"));
        game.Click("navBack");
        game.ShowDetails(other);
        Assert.True(game.IsShown("Summary"));
    }

    [Fact]
    public void The_first_perk_counts_from_level_one_and_a_skill_brings_a_second_from_another_list()
    {
        var hero = game.Enlist(level: 20);
        game.ShowDetails(hero, "tabAttributes");
        Assert.StartsWith("1 Perk available", game.Text("PerkPrompt"));
        game.Click("HeadingButton");
        // A second press that took another perk would make Assert.Single fail below.
        game.DoubleClick("ChooseAction_0");
        Assert.Equal((1, false), (Assert.Single(hero.heroPerks).levelAcquired, game.IsShown("PerkPrompt")));

        // The skill grants a further perk. That one is dated with the hero's present level, 20,
        // while the first was dated 1 although it was chosen at level 20 too.
        game.Teach(hero, "Thicker Skin");
        game.RunFrame();
        game.Click("HeadingButton");
        game.Click("ChooseAction_0");
        Assert.Equal((20, false), (hero.heroPerks[1].levelAcquired, hero.heroPerks[1].perk!.isStartingPerk));
    }

    [Theory]
    [InlineData(38, false)]
    [InlineData(39, true)]
    public void A_hidden_skill_shows_once_it_can_be_learned(int level, bool isShown)
    {
        var hero = game.Enlist("Pocketeer", level: level);
        // Plenty of gold rules out the price as a reason for hiding the skill, so only the level
        // differs between the rows. The second skill is shown in both, which proves that the tree
        // itself is there.
        Player.gold = 900_000;
        game.ShowDetails(hero, "tabSkills");

        Assert.Equal((isShown, true), (game.IsShown("No Time Like the Present"), game.IsShown("Up Before the Milk")));
    }

    [Fact]
    public void Effects_are_listed_with_what_they_have_left()
    {
        var hero = game.Enlist();
        game.Effect("Sweet Luck").ApplyTo(hero);
        game.ShowDetails(hero, "tabSkills");
        Assert.StartsWith("Effects\nSweet Luck\n2 Expeditions", game.Text(nameof(HeroActiveEffectsListViewer)));
        game.Click("tabSummary");
        game.Click("buttonEffects");
        Assert.Contains("2 Expeditions", game.Text("Effect_0"));
        game.Click("navBack");
        Assert.Equal((GameState.HeroDetails, "Consume"), (State, game.Text("navForward")));
    }

    [Fact]
    public void Dismissal_is_offered_from_the_list_only_asks_twice_and_returns_nothing()
    {
        var hero = game.Enlist(name: "<i>{1}");
        game.EmptyInventory(9);
        // Asked for directly with true, the page leaves out the dismiss button. The later
        // ShowDetails brings it.
        HeroDetailsView.RequestHeroDetailsDisplay!(hero, true);
        Assert.False(game.IsShown("buttonDismiss"));
        game.Click("navBack");

        game.ShowDetails(hero);
        game.Click("buttonDismiss");
        Assert.Equal("Remove <i>{1}?", game.Text("dialogMessage"));
        // The double press answers the first question only. Were its second half to answer the
        // next one too, the hero would be gone by mistake.
        game.DoubleClick(DialogBox.DIALOG_BUTTON_2_NAME);
        game.RunFor(1);
        Assert.Single(Player.heroes);
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        // Nine slots were free before and nine are free after, so the hero's equipment does not go
        // back to the bag.
        Assert.Equal((0, 9, GameState.Heroes), (Player.heroCount, Player.inventory.FreeSlotsCount(), State));
        Assert.False(game.IsShown("HeroName"));
    }

    [Fact]
    public void Through_the_heroes_screens_painting_only_what_changed_leaves_no_stale_pixel()
    {
        var hero = game.Enlist(level: 3);
        game.EarnLevels(hero);
        game.GiveItem("Rope Belt");
        // Three seconds end inside the four run below, so this trip finishes while the list of
        // heroes is on screen and its row has to be repainted.
        game.Send("Tana Meadow", game.Enlist("Hedgebow", "Cob")).secondsToCompleteExpedition = 3;
        using var watch = new PaintWatch(game);
        game.Click("menuHeroes");
        game.RunFor(4);
        // The order is a route through the screens, each control being reached by the one before.
        // The two navBack presses leave the effects first and then the hero page.
        foreach (var control in (string[])
        [
            "Doorward_type_levelled", "slotBelt", "Craft_Rope Belt", "HeroPortrait", "LevelUpDone", "tabAttributes",
            "tabSkills", "Thick Skin", "LearnButton", "tabHistory", "buttonEffects", "navBack", "navBack",
        ])
        {
            game.Click(control);
            // Time passes after each press so that the frames of a moving or fading screen are
            // watched as well, not just its final picture.
            game.RunFor(.4f);
        }

        Assert.True(watch.Faults.Count == 0, $"Stale pixels at:\n{string.Join('\n', watch.Faults)}");
    }

    /// <summary>
    /// The cast makes a test fail at once if the name belongs to some other kind of control.
    /// </summary>
    private HeroEquipmentSlotView Slot(string name) => (HeroEquipmentSlotView)game.Find(name);
}
