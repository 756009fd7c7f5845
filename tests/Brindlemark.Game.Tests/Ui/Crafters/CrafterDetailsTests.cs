/*
 * Plays the crafter details page through a TestGame, pressing controls by name and then comparing
 * the texts on screen with the crafter and player data behind them. Each test starts its own game,
 * and most employ a crafter and open the page with ShowDetails, which can be given a tab to begin
 * on. Clicks take effect on the shared singletons PlayerData.instance and GameManager.instance, so
 * results are read from there. Time passes where a test runs it, with RunFor for a fixed span or
 * RunUntil for a condition, so waits between presses are part of what is tested.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Tests;

public class CrafterDetailsTests
{
    /// <summary>
    /// Looked up on every use, so a test reads the instance that is current at that moment rather
    /// than one kept from before the game started.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// The crafter gets the experience for level 3 at once, yet the first press moves only to level
    /// 2 and leaves hasLevelledUp true. The second press reaches level 3, and with nothing left to
    /// claim the flag turns false.
    /// </summary>
    [Fact]
    public void Each_press_on_the_portrait_claims_one_level()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor");
        crafter.IncrementExperience(crafter.crafterTemplate.GetXPForLevel(3));
        game.ShowDetails(crafter);
        game.Click("CrafterPortrait");
        Assert.Equal(("Level: 2", true), (game.Text("CrafterLevel"), crafter.hasLevelledUp));

        game.RunFor(4);
        game.Click("CrafterPortrait");
        Assert.Equal((3, false), (crafter.lastLevel, crafter.hasLevelledUp));
    }

    [Fact]
    public void A_job_is_started_from_the_known_items_and_then_bars_levels_and_perks()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Alchemist");
        game.GiveItem("Tana Leaves", 20);
        game.ShowDetails(crafter, "tabKnownItems");
        // Button names count rows from 1 while IndexOf counts from 0, so a potion at index 2 is
        // behind imageCraftButton_3.
        var row = 1 + CrafterDetails.KnownItemsOf(crafter).IndexOf(game.Kind("Small Healing Potion"));
        game.Click($"imageCraftButton_{row}");
        // The control navForward exists on both screens: on the confirmation it starts the job, on
        // the details page it reads "Consume". The text checked below therefore shows that the
        // details page is back in front.
        game.Click("navForward");
        Assert.Equal((true, GameState.CrafterDetails), (crafter.isCrafting, GameManager.instance.gameState));
        Assert.Equal("Consume", game.Text("navForward"));

        // Exactly the missing experience is added, so the level is due and the running job is the
        // remaining reason for the refusal.
        crafter.IncrementExperience(crafter.neededExperienceGainNextLevel);
        game.Click("CrafterPortrait");
        Assert.Equal(("Crafter cannot levelup while crafting", 1), (game.Text("ErrorLine"), crafter.lastLevel));
        game.RunFor(2);
        game.Click("tabStats");
        game.Click("PerkPrompt");
        Assert.Equal(DisplayErrorMessage.ACQUIREPERK_WHILE_CRAFTER_IS_CRAFTING, game.Text("ErrorLine"));
    }

    /// <summary>
    /// The effect lasts 6 seconds and the wait allows 8, so the open page has to notice the end by
    /// itself, without being reopened. The second half repeats this for the crafters list, where an
    /// asterisk after the name marks a running effect.
    /// </summary>
    [Fact]
    public void The_page_and_the_list_follow_an_effect_that_ends()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor");
        game.Effect("Strong Tea").ApplyTo(crafter, duration: 6);
        game.ShowDetails(crafter);
        Assert.True(game.Shows("Effects (1)"));
        game.RunUntil(() => game.Shows("Effects (0)"), 8);

        game.Effect("Strong Tea").ApplyTo(crafter, duration: 6);
        game.Click("navBack");
        game.Click("menuCrafters");
        game.RunUntil(() => game.Shows("Tailor*"), 1);
        game.RunUntil(() => !game.Shows("Tailor*"), 8);
    }

    /// <summary>
    /// A name equal to another crafter's is refused, and so is one made of blanks; the crafter then
    /// keeps the name it had. The comparison respects case, since "osk" passes beside "Osk". Braces
    /// and markup must come through as plain characters.
    /// </summary>
    [Theory]
    [InlineData("a", "a")]
    [InlineData("osk", "osk")]
    [InlineData("Osk", "Maribel Rook")]
    [InlineData("  ", "Maribel Rook")]
    [InlineData("{0} <size=300>", "{0} <size=300>")]
    public void A_name_must_be_there_and_be_nobody_elses(string typed, string kept)
    {
        using var game = TestGame.Start();
        game.Employ("Tailor", "Osk");
        var crafter = game.Employ("Tailor");
        game.ShowDetails(crafter);
        game.Type("RenameField", typed);
        // No confirming key is pressed: moving to another tab must be enough to settle the typed
        // name.
        game.Click("tabSkills");
        Assert.Equal(kept, crafter.crafterName);
    }

    [Fact]
    public void A_perk_chosen_later_pays_as_it_would_have_at_hiring()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor", level: 4);
        // The position of the perk in startingCrafterPerks is also the number in its button's
        // name, here counted from 0, unlike the rows of the known items. FindIndex gives -1 if no
        // perk has this name, and then no such button could be found.
        var offer = SkillDatabase.instance.startingCrafterPerks.FindIndex(perk => perk.perkName == "Came with Savings");
        var gold = Player.gold;
        game.ShowDetails(crafter);
        game.Click("PerkPrompt");
        game.Click($"ChooseAction_{offer}");

        // The crafter is level 4, but the perk is listed as acquired at level 1, and its gold is
        // paid at the moment of choosing. The prompt disappears once the choice is made.
        Assert.True(Player.gold > gold);
        Assert.Equal((false, true), (game.IsShown("PerkPrompt"), game.Shows("Acquired Lvl:1")));
    }

    /// <summary>
    /// The page is arranged so that the perk prompt lies where a perk's button will appear. The
    /// first click opens the list and the second lands on that button, which must not react yet.
    /// </summary>
    [Fact]
    public void A_double_click_on_the_perk_prompt_chooses_no_perk()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor");
        game.ShowDetails(crafter);
        game.Click("PerkPrompt");
        // The point is taken while the list is open, because the button is gone after Escape.
        // Scrolling the page by the difference of the two heights then moves the prompt there: a
        // prompt at 900 and a button at 600 need an offset of 300.
        var button = game.Find("ChooseAction_5").WorldCentre;
        game.PressKey(Key.Escape);
        ((ScrollView)game.Find("Summary")).Offset = game.Find("PerkPrompt").WorldCentre.Y - button.Y;
        game.ClickAt(button);
        game.ClickAt(button);
        Assert.Equal((GameState.ChoosePerkList, 0), (GameManager.instance.gameState, crafter.perks.Count));

        // After one second the same press on the same point counts, which proves that the point
        // really hits a perk button and that the earlier click was held off by time.
        game.RunFor(1);
        game.ClickAt(button);
        Assert.Single(crafter.perks);
    }

    /// <summary>
    /// A crafter of level 9 has 8 learning points, one for each level after the first. All 8 are
    /// still available after the perk, so the granted skill costs none, and it is recorded as
    /// learned at level 1 rather than 9.
    /// </summary>
    [Fact]
    public void A_skill_granted_by_a_late_perk_counts_from_level_one_like_the_perk()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor", level: 9);
        var offer = SkillDatabase.instance.startingCrafterPerks.FindIndex(perk => perk.perkName == "Knows a Trick");
        game.ShowDetails(crafter);
        game.Click("PerkPrompt");
        game.Click($"ChooseAction_{offer}");
        Assert.Equal((1, 8), (crafter.LevelSkillLearned("Quick Hands", false), crafter.learningPointsAvailable));
    }

    /// <summary>
    /// At level 6 there are 5 points. Learning Journeyman lifts the permitted quality to 39, and
    /// the reset, confirmed with the second dialog button, returns the rank to Apprentice and the
    /// points to 5. The large purse keeps gold from being the obstacle.
    /// </summary>
    [Fact]
    public void The_next_rank_is_learned_on_the_tree_and_a_reset_gives_the_points_back()
    {
        using var game = TestGame.Start();
        Player.gold = 100_000;
        var crafter = game.Employ("Tailor", level: 6);
        game.ShowDetails(crafter, "tabSkills");
        game.Click("Journeyman");
        game.Click("LearnButton");
        Assert.Equal(("Guild Rank: Journeyman", 39), (game.Text("Rank"), crafter.maxQualityAllowed));

        game.Click("tabStats");
        game.Click("ResetSkills");
        game.Click("dialogButton2");
        Assert.Equal(("Guild Rank: Apprentice", 5), (game.Text("Rank"), crafter.learningPointsAvailable));
    }

    /// <summary>
    /// The last number is how many presses bring up the card. A skill such as Master needs two,
    /// since a single press on a skill opens its LearnSkill note; the head node and the things on
    /// the other tabs need one.
    /// </summary>
    [Theory]
    [InlineData("tabStats", "CrafterPortrait", 1)]
    [InlineData("tabStats", "Held:Careful Worker", 1)]
    [InlineData("tabStats", "Held:Singed Eyebrows", 1)]
    [InlineData("tabStats", "Held:Apprentice", 1)]
    [InlineData("tabSkills", "headnode", 1)]
    [InlineData("tabSkills", "Master", 2)]
    [InlineData("tabKnownItems", "KnownItemIcon", 1)]
    public void Everything_shown_has_a_card_and_the_back_key_closes_only_that(string tab, string thing, int presses)
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor");
        // The perk and the effect are given before the page opens, as the "Held:" cases press the
        // entries that stand for them.
        game.Bestow(crafter, "Careful Worker");
        game.Effect("Singed Eyebrows").ApplyTo(crafter);
        game.ShowDetails(crafter, tab);
        for (var i = 0; i < presses; i++)
            game.Click(thing);
        Assert.True(QuickView.isShowing);

        game.PressKey(Key.Escape);
        game.RunFor(1);
        Assert.Equal((false, GameState.CrafterDetails), (QuickView.isShowing, GameManager.instance.gameState));
    }

    /// <summary>
    /// Two refreshes of an open page are covered: experience paid out by an idle perk from its
    /// card, and the disappearance of an effect that runs out. The idle counters are set to 1 and
    /// 9999 so that the perk has a long idle time to pay for.
    /// </summary>
    [Fact]
    public void The_open_page_shows_what_a_perk_has_given_and_which_effects_are_over()
    {
        using var game = TestGame.Start();
        var crafter = game.Employ("Tailor");
        var perk = game.Bestow(crafter, "Thinks While Idle");
        game.Effect("Singed Eyebrows").ApplyTo(crafter);
        (perk.lastFiredAccumulatedIdleTime, crafter.accumulatedIdleTime) = (1, 9999);
        game.ShowDetails(crafter);

        game.Click("Held:Thinks While Idle");
        game.ClickText("100%");
        game.PressKey(Key.Escape);
        game.RunFor(1);
        // The second condition matters because a page showing "Experience: 0" for an unpaid perk
        // would satisfy the first.
        Assert.True(game.Shows($"Experience: {crafter.experience}") && crafter.experience > 0);

        var page = (ScrollView)game.Find("Summary");
        page.Offset = 200;
        // Running 60 seconds past the expiry makes the page replace its list of effects, and the
        // scroll offset of 200 must survive that change.
        game.RunFor(crafter.activeEffects[0].secondsUntilExpired + 60);
        Assert.Equal((true, 200), (game.Shows("No Active Effects"), page.Offset));
    }

    /// <summary>
    /// The scroll position belongs to the crafter and not to the page. The veteran's list returns
    /// to 1300 after the confirmation and again after another crafter's page was open, while the
    /// novice's stored lastKnownItemsTop stays 0.
    /// </summary>
    [Fact]
    public void Each_crafters_known_items_open_where_they_were_left_also_after_a_confirmation()
    {
        using var game = TestGame.Start();
        var (veteran, novice) = (game.Employ("Alchemist", level: 40), game.Employ("Tailor", "Osk"));
        game.ShowDetails(veteran, "tabKnownItems");
        var list = (ScrollView)game.Find("KnownItems");
        list.Offset = 1300;
        game.Click("imageCraftButton_6");
        game.PressKey(Key.Escape);
        Assert.Equal((1300, "Consume"), (list.Offset, game.Text("navForward")));

        game.PressKey(Key.Escape);
        game.ShowDetails(novice, "tabKnownItems");
        game.PressKey(Key.Escape);
        game.ShowDetails(veteran, "tabKnownItems");
        Assert.Equal((1300, 0), (list.Offset, novice.lastKnownItemsTop));
    }

    /// <summary>
    /// The inventory has a single slot, which the chest leaves when the locksmith starts on it.
    /// Dismissing him in mid-job must return the same chest with its content: into the slot if it
    /// is still empty, or into the player's storage if leaves have filled it meanwhile.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chest_is_taken_from_the_known_items_and_outlasts_its_locksmith(bool isBagFull)
    {
        using var game = TestGame.Start();
        var inventory = game.EmptyInventory(1);
        var locksmith = game.Employ("Locksmith", level: 12);
        var chest = game.GiveContainer("Farm Chest", "Milk Quartz");
        chest.isUnlocked = false;
        game.ShowDetails(locksmith, "tabKnownItems");
        var row = CrafterDetails.KnownItemsOf(locksmith).IndexOf(chest.itemTemplate!);
        ((ThemedList<CrafterCraftableItemDetails>)game.Find("KnownItems")).RevealRow(row);
        game.Click($"imageCraftButton_{row + 1}");
        Assert.Equal((true, 0), (locksmith.isCrafting, inventory.UsedSlotsCount()));

        if (isBagFull)
            game.GiveItem("Tana Leaves");
        game.Click("tabStats");
        game.Click("Dismiss");
        game.Click("dialogButton2");
        // Both dialogs name their button dialogButton2, so the test waits for the word of the
        // second one before pressing again.
        game.RunUntil(() => game.Shows("permanently"));
        game.Click("dialogButton2");
        var kept = Assert.Single(isBagFull ? Player.storage : inventory).itemDetails;
        Assert.Equal((chest.uniqueItemInstanceId, 1), (kept.uniqueItemInstanceId, kept.containerContents.Count));
        Assert.Empty(Player.openingContainers);
    }

    /// <summary>
    /// Both chests are of one kind and share one row, so the same button is pressed twice. The
    /// first press must pick the locked chest for the bench, although the open one was given
    /// earlier; the second finds only the open one and yields its 3 Wall Honey.
    /// </summary>
    [Fact]
    public void Of_two_known_chests_the_locked_one_goes_to_the_bench_and_the_open_one_opens_at_once()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(8);
        var locksmith = game.Employ("Locksmith", level: 5);
        game.GiveContainer("Farm Chest", "Wall Honey").isUnlocked = true;
        var locked = game.GiveContainer("Farm Chest", "Milk Quartz");
        locked.isUnlocked = false;
        game.ShowDetails(locksmith, "tabKnownItems");
        var row = CrafterDetails.KnownItemsOf(locksmith).IndexOf(locked.itemTemplate!);
        ((ThemedList<CrafterCraftableItemDetails>)game.Find("KnownItems")).RevealRow(row);
        Assert.False(game.IsShown($"textCraftingHistory_{row + 1}"));

        game.Click($"imageCraftButton_{row + 1}");
        Assert.Equal(locked.uniqueItemInstanceId, locksmith.currentCraftingRequest.currentUniqueItemId);
        locksmith.ResetCrafting();
        game.Click($"imageCraftButton_{row + 1}");
        Assert.Equal((3, 0, false), (game.Owned("Wall Honey"), game.Owned("Farm Chest"), locksmith.isCrafting));
        game.RunFor(2);
        game.Click("ContainerDone");
        Assert.True(game.IsShown("KnownItems"));
    }

    /// <summary>
    /// Creating a preview of a container must not store any contents under the preview's id in the
    /// player data.
    /// </summary>
    [Fact]
    public void Looking_at_a_known_chest_leaves_nothing_in_the_saved_game()
    {
        using var game = TestGame.Start();
        var preview = CrafterTemplate.CreatePreviewItem(game.Employ("Locksmith"), game.Kind("Farm Chest"));
        Assert.Empty(Player.GetContainerContents(preview.uniqueItemInstanceId));
    }

    [Fact]
    public void A_skill_row_learns_its_skill_once()
    {
        using var game = TestGame.Start();
        Player.gold = 100_000;
        var (crafter, skill) = (game.Employ("Tailor", level: 6), SkillDatabase.instance.GetSkillByName("Quick Hands")!);
        var row = game.Stage.Root.Add(new CrafterSkillListItem { Place = Place.Centre(1300, 200) });
        // Fill hands itself to Setup as the callback, so the row can be filled again from the
        // crafter's changed state. The second press then meets a row marked "Acquired", and the
        // price is taken from the gold once.
        void Fill() => row.Setup(skill, crafter, Fill);
        Fill();
        game.Click("LearnButton");
        game.Click("LearnButton");
        Assert.Equal(("Acquired", 100_000 - skill.skillGoldCost), (game.Text("Remark"), Player.gold));
    }

    [Fact]
    public void A_skill_is_learned_from_its_note_and_a_closed_one_is_not()
    {
        using var game = TestGame.Start();
        Player.gold = 100_000;
        var crafter = game.Employ("Tailor", level: 12);
        var skill = SkillDatabase.instance.GetSkillByName("Quick Hands")!;
        var points = crafter.learningPointsAvailable;
        game.ShowDetails(crafter, "tabSkills");
        // Level 12 and a full purse are not enough for Master: pressing its button leaves the note
        // open with a cost text that begins with the requirement.
        game.Click("Master");
        game.Click("LearnButton");
        Assert.StartsWith("Required: ", game.Text("Cost"));

        game.PressKey(Key.Escape);
        game.RunFor(.3f);
        Assert.Equal((false, GameState.CrafterDetails), (game.IsShown("LearnSkill"), GameManager.instance.gameState));

        // Learning takes gold and points by the skill's own costs, and the node on the tree has to
        // change state while the page stays open.
        game.Click("Quick Hands");
        game.Click("LearnButton");
        Assert.Equal((100_000 - skill.skillGoldCost, points - skill.skillCost),
            (Player.gold, crafter.learningPointsAvailable));
        Assert.Equal(SkillTreeNodeState.EnabledAcquired, ((SkillTreeNode)game.Find("Quick Hands")).nodeState);
    }

    /// <summary>
    /// The note opens beside the pressed node, so nodes near an edge are the hard case. Its whole
    /// rectangle must lie within the tree's, and the skill name is passed along to tell which node
    /// failed.
    /// </summary>
    [Fact]
    public void Every_node_of_every_tree_can_be_pressed_and_its_note_stays_on_the_board()
    {
        using var game = TestGame.Start();
        foreach (var profession in CrafterDatabase.instance.crafterTemplates)
        {
            game.ShowDetails(game.Employ(profession.crafterName), "tabSkills");
            foreach (var node in profession.skillTrees.SelectMany(tree => tree.nodePositions))
            {
                game.Click(node.skill!.skillName);
                Assert.True(game.Find("SkillTree").WorldRect.Contains(game.Find("LearnSkill").WorldRect),
                    node.skill.skillName);
                game.PressKey(Key.Escape);
                game.RunFor(.2f);
            }
        }
    }

    [Fact]
    public void A_tree_drawn_over_frames_reports_the_last_line_that_found_no_end()
    {
        using var game = TestGame.Start();
        var (drawn, missing) = (SkillDatabase.instance.skills[0], SkillDatabase.instance.skills[1]);
        game.ShowDetails(Player.crafters[0]);
        // Line #0 ends at a skill that has no node and cannot be drawn; line #1, from the head
        // node to the drawn skill, can. Right after the call only the head node exists. Half a
        // second later there are three children: head node, skill node and one line.
        var request = new SkillTreeDrawRequest
        {
            skillTreeDefinition = new()
            {
                nodePositions = [new() { skill = drawn }],
                skillLines = [new() { startSkill = drawn, endSkill = missing },
                    new() { startHeadNode = true, endSkill = drawn }],
            },
            target = new Node(),
            displaySpriteResolver = (_, _) => { },
            nodeEnabledResolver = _ => SkillTreeNodeState.DisabledNotAcquired,
            nodeAcquiredCallback = _ => true,
        };
        CrafterDetails.instance.DrawTreeOverFrames(request);
        Assert.IsType<SkillTreeHeadNode>(Assert.Single(request.target.Children));

        game.RunFor(.5f);
        Assert.Equal(("Error drawing skill line #0", 3), (request.errorDescription, request.target.Children.Count));
        // The enabled resolver answers DisabledNotAcquired but the acquired callback answers true,
        // and the latter decides the final state.
        Assert.Equal(SkillTreeNodeState.EnabledAcquired,
            request.target.Children.OfType<SkillTreeNode>().Single().nodeState);
    }

    /// <summary>
    /// The forward button of the details page leads to a list of treats. Choosing one uses it up
    /// without a further confirmation and comes straight back to the page.
    /// </summary>
    [Fact]
    public void A_treat_is_used_up_and_its_effect_is_listed()
    {
        using var game = TestGame.Start();
        var inventory = game.EmptyInventory(4);
        var crafter = game.Employ("Tailor");
        game.GiveItem("Strong Tea");
        game.ShowDetails(crafter);
        game.Click("navForward");
        game.Click("Craft_Strong Tea");

        Assert.Equal((0, GameState.CrafterDetails), (inventory.UsedSlotsCount(), GameManager.instance.gameState));
        Assert.True(game.Shows("Effects (1)"));
        Assert.Equal("Consume", game.Text("navForward"));
    }

    /// <summary>
    /// The game begins with one crafter and the test employs another, so 2 are left when the second
    /// question is declined and 1 when it is accepted.
    /// </summary>
    [Theory]
    [InlineData("dialogButton1", 2)]
    [InlineData("dialogButton2", 1)]
    public void Dismissal_needs_two_confirmations(string secondAnswer, int craftersLeft)
    {
        using var game = TestGame.Start();
        game.ShowDetails(game.Employ("Tailor"));
        game.Click("Dismiss");
        game.Click("dialogButton2");
        game.RunUntil(() => game.Shows("permanently"));
        game.Click(secondAnswer);
        Assert.Equal(craftersLeft, Player.crafters.Count);
    }
}
