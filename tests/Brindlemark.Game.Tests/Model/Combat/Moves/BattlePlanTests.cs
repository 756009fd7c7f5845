/*
 * Checks how a battle plan is edited, judged, loaded and fitted to the weapon in hand. Each test
 * starts its own game, enlists a hero and writes a plan by the names of its moves, then acts on it
 * through the plan, the editor, a change of equipment or a restart. The outcome is compared entry
 * by entry or, through PlanOf, as one string in plan order. After a restart the hero has to be
 * taken from PlayerData.instance again.
 */
namespace Brindlemark.Game.Tests;

public class BattlePlanTests
{
    private const string ATTACK = "Standard Attack";

    /// <summary>
    /// The plan starts with the spare at 0, the attack at 1 and the refill at 2. Place 1 therefore
    /// lies between spare and attack, 2 between attack and refill, and 3 behind them all.
    /// </summary>
    [Theory]
    [InlineData("Know a Short Cut", 1)]
    [InlineData("Out of the Hedge", 1)]
    [InlineData("Patch Up", 2)]
    [InlineData("Try the Lock", 3)]
    public void A_new_move_goes_to_its_phase(string move, int place)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        hero.SetPlan("Pack a Spare", ATTACK, "Refill the Belt");

        hero.currentBattlePlan.AddHeroAction(hero, game.Move(move).uid);

        Assert.Equal(move, hero.currentBattlePlan.heroActions[place].heroAction!.name);
    }

    /// <summary>
    /// An empty reason marks a move that may join. The last two rows differ in the planned move
    /// alone: beside And Another the points no longer stretch to Patch Up, beside Big Swing they
    /// do.
    /// </summary>
    [Theory]
    [InlineData("Doorward", "Stand in the Way", "Stand in the Way", "Only 1 actions are allowed in the plan")]
    [InlineData("Hedgebow", ATTACK, "Two at Once", "Not possible with a Two-Handed weapon")]
    [InlineData("Pocketeer", ATTACK, "Shield Shove", "A weapon must be equipped")]
    [InlineData("Pocketeer", ATTACK, "Two at Once", "Missing <color=yellow>Dual Wield</color> skill")]
    [InlineData("Haymaker", ATTACK, "Long Shot", "Not using the correct weapon")]
    [InlineData("Haymaker", ATTACK, "Nothing Up the Sleeve", "Must be bare-handed")]
    [InlineData("Haymaker", ATTACK, "Bring the Barn Down", "Action requires a Two-Handed weapon")]
    [InlineData("Kettlewitch", "Thunder Clap", "Hard Frost", "Action not allowed with Thunder Clap")]
    [InlineData("Haymaker", "And Another", "Patch Up", PlanEditor.INSUFFICIENT_POINTS)]
    [InlineData("Haymaker", "Big Swing", "Patch Up", "")]
    public void The_editor_says_why_a_move_may_not_join(string heroClass, string planned, string move, string reason)
    {
        using var game = TestGame.Start();
        var editor = new PlanEditor(game.Enlist(heroClass));
        editor.Hero.SetPlan(planned);

        // A null refusal becomes the empty string. It is asked for before Add, since Add changes
        // the plan that the answer depends on.
        Assert.Equal(reason, editor.MoveRefusal(game.Move(move))?.Text ?? "");
        Assert.Equal(reason == "", editor.Add(game.Move(move)) is not null);
    }

    [Fact]
    public void Authored_rivals_and_weapons_are_named_in_the_refusal()
    {
        using var game = TestGame.Start();
        var (hero, sword) = (game.Enlist(), game.Kind("Kitchen Sword"));
        // One restriction per move, in the order of the expected texts. The last two name the
        // sword the hero is holding, once as forbidden and once as required, so the very last is
        // not refused.
        HeroAction[] moves =
        [
            new() { incompatableActionsInPlan = [game.Move(ATTACK)] }, new() { requireEmptyHand = true },
            new() { requireTwoHandedWeapon = true }, new() { requiredWeapon = [game.Kind("Bent Bow")] },
            new() { prohibitedWeapons = [sword] }, new() { requiredWeapon = [sword] },
        ];

        Assert.Equal(
            [
                "Action not allowed with Standard Attack", "Must be bare-handed", "Action requires a Two-Handed weapon",
                "Not using the correct weapon", "Not possible when using a Kitchen Sword", "",
            ],
            moves.Select(move => move.reasonCannotAddToPlan(hero.currentBattlePlan, hero)));
    }

    [Fact]
    public void Replacing_keeps_the_limits_counts_the_freed_points_and_can_always_make_a_plan_cheaper()
    {
        using var game = TestGame.Start();
        var editor = new PlanEditor(game.Enlist(level: 6));
        editor.Hero.SetPlan("Stand in the Way", "Shield Shove", "Thunder Clap", "One for the Road");

        // Null means refused. Place 1 cannot take Stand in the Way while place 0 still holds it.
        // Patch Up is refused at 0 yet accepted at 1, so the answer depends on which entry makes
        // room.
        Assert.Null(editor.Replace(1, game.Move("Stand in the Way")));
        Assert.Null(editor.Replace(0, game.Move("Patch Up")));
        Assert.Null(editor.Replace(2, game.Move("Spark")));
        Assert.Equal(50, editor.Replace(1, game.Move("Patch Up"))!.rawTriggerValue);
    }

    [Fact]
    public void Entries_share_out_the_belt_in_the_order_in_which_it_is_used()
    {
        using var game = TestGame.Start();
        var editor = new PlanEditor(game.Enlist("Poulticer"));
        game.FillBelt(editor.Hero, "Small Healing Potion", "Lucky Horseshoes", "Large Healing Potion");
        // The first Patch Up claims the large potion in slot 3, although the small one sits in
        // slot 1; the second gets the small one and the third finds none. The single horseshoe
        // pocket serves the first throw, and the attack needs no item at all.
        editor.Hero.SetPlan("Patch Up", "Pitch a Horseshoe", "Patch Up", "Pitch a Horseshoe", "Patch Up", ATTACK);

        Assert.Equal(["BeltSlot3", "BeltSlot2", "BeltSlot1", "missing", "missing", ""],
            editor.Entries().Select(entry => entry.IsMissingItem ? "missing" : $"{entry.Pocket?.slotType}"));
    }

    [Fact]
    public void The_damage_on_show_is_that_of_a_blow_also_for_a_bare_fist()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Haymaker", level: 12);
        game.Teach(hero, "Bare Knuckles");
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.WeaponRight));
        var bout = new Sparring(game, [1], hero);
        // Damage is read off as health lost per turn. Turns without loss are dropped, and the
        // smallest remaining blow is the figure the editor must show. Min throws if none of the
        // twenty turns does damage.
        var damage = Enumerable.Range(0, 20).Select(_ =>
        {
            var before = bout.Monsters[0].currentHealth;
            bout.Turn(hero);
            return before - bout.Monsters[0].currentHealth;
        }).Where(done => done > 0).Min();

        Assert.Equal($"Fist ({damage} damage)", new PlanEditor(hero).Entries()[0].ItemText);
    }

    [Fact]
    public void A_load_repairs_entries_that_name_what_is_gone()
    {
        using var game = TestGame.Start();
        var patch = game.Move("Patch Up");
        // Assigned directly, so the stale ids reach the save. On loading, the unknown move turns
        // into a Standard Attack without a trigger, and a stale trigger or target falls back to
        // one that suits Patch Up. The valid trigger of the third entry stays, as do the values 3,
        // 35 and 20.
        game.Enlist().currentBattlePlan.heroActions =
        [
            new("gone", "", "stale", 3), new(patch.uid, "", "stale", 35) { targetingProfileUID = "stale" },
            new(patch.uid, "", patch.actionTriggers[2].uid, 20) { targetingProfileUID = "" },
        ];

        game.Restart();

        Assert.Equal(
            [
                (ATTACK, "Nearest Enemy", null, 3), ("Patch Up", "Myself", "Own Health", 35),
                ("Patch Up", "Myself", "Share of Damage", 20f),
            ],
            PlayerData.instance.heroes[0].currentBattlePlan.heroActions.Select(entry => (
                entry.heroAction!.name, entry.targetingProfile!.name, entry.actionTrigger?.name, entry._triggerValue)));
    }

    /// <summary>
    /// Under the sword Long Shot no longer works, so an attack is added: before Refill the Belt,
    /// but after And Another or a throw. Plans that lose no attack stay as they are, and so does
    /// Long Shot itself, ready for the next bow.
    /// </summary>
    [Theory]
    [InlineData("Oak Bow", "Long Shot, Refill the Belt", "Long Shot, Refill the Belt")]
    [InlineData("Kitchen Sword", "Long Shot, Refill the Belt", "Long Shot, Standard Attack, Refill the Belt")]
    [InlineData("Kitchen Sword", "Long Shot, And Another", "Long Shot, And Another, Standard Attack")]
    [InlineData("Kitchen Sword", "And Another, Patch Up", "And Another, Patch Up")]
    [InlineData("Kitchen Sword", "Pitch a Horseshoe, Long Shot", "Pitch a Horseshoe, Long Shot, Standard Attack")]
    [InlineData("Kitchen Sword", "Patch Up", "Patch Up")]
    public void A_change_of_weapons_leaves_an_attack_in_every_plan_that_had_one(string weapon, string plan, string then)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Hedgebow");
        hero.SetPlan(plan.Split(", "));
        PlayerData.instance.inventory.AddToInventory(game.MakeItem(weapon));
        var position = hero.accessableInventory.FindIndex(pile => pile.itemDetails.itemTemplate == game.Kind(weapon));

        Assert.Null(HeroOutfitting.Equip(hero, EquipmentSlotType.WeaponRight, position));

        Assert.Equal(then, PlanOf(hero));
    }

    /// <summary>
    /// Taking off the bow appends a Standard Attack, which vanishes when the bow returns if the
    /// plan was merely saved, loaded or looked at. Once the player changes something, even another
    /// entry as with Remove_0, the attack counts as wanted and stays.
    /// </summary>
    [Theory]
    [InlineData("nothing", "Long Shot, Pin Their Hats")]
    [InlineData("a restart", "Long Shot, Pin Their Hats")]
    [InlineData("a look at it", "Long Shot, Pin Their Hats")]
    [InlineData("another target", "Long Shot, Pin Their Hats, Standard Attack")]
    [InlineData("another attack", "Long Shot, Pin Their Hats, Standard Attack, Standard Attack")]
    [InlineData("one attack less", "Pin Their Hats, Standard Attack")]
    [InlineData("a bandage instead", "Patch Up, Pin Their Hats, Standard Attack")]
    public void The_attack_that_stood_in_for_the_bow_goes_with_its_return_unless_the_player_wrote_it(
        string meanwhile, string then)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Hedgebow", level: 20);
        game.Teach(hero, "Hat Pinning");
        hero.SetPlan("Long Shot", "Pin Their Hats");
        Assert.Null(HeroOutfitting.TakeOff(hero, EquipmentSlotType.WeaponRight));
        Assert.Equal("Long Shot, Pin Their Hats, Standard Attack", PlanOf(hero));

        if (meanwhile == "a restart")
            game.Restart();
        // Fetched anew because a restart loads the heroes again; the old reference would no longer
        // be the one the game shows and saves.
        hero = PlayerData.instance.heroes[0];
        game.ShowPlan(hero);
        string[] presses = meanwhile switch
        {
            "a look at it" => ["PlanRow_2"],
            "another target" => ["PlanRow_2", "Target_Weakest in Reach"],
            "another attack" => ["AddAction", "Offer_Standard Attack"],
            "one attack less" => ["Remove_0"],
            "a bandage instead" => ["Replace_0", "Offer_Patch Up"],
            _ => [],
        };
        foreach (var control in presses)
            game.Click(control);
        game.GoToMenu();
        var bow = hero.accessableInventory.FindIndex(pile => pile.itemDetails.itemTemplate == game.Kind("Bent Bow"));
        Assert.Null(HeroOutfitting.Equip(hero, EquipmentSlotType.WeaponRight, bow));

        Assert.Equal(then, PlanOf(hero));
    }

    [Fact]
    public void A_loaded_plan_keeps_its_moves_and_gets_an_attack_that_fits()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Hedgebow");
        game.Dress(hero, "Kitchen Sword");
        // The sword is already in hand when the plan is set, so no later change of weapon can
        // supply the attack expected after the restart.
        hero.SetPlan("Two Arrows", "Long Shot");

        game.Restart();

        Assert.Equal("Two Arrows, Long Shot, Standard Attack", PlanOf(PlayerData.instance.heroes[0]));
    }

    /// <summary>
    /// Throws on an entry whose move cannot be resolved, so loaded plans must have been repaired
    /// before they get here.
    /// </summary>
    private static string PlanOf(HeroData hero) =>
        string.Join(", ", hero.currentBattlePlan.heroActions.Select(entry => entry.heroAction!.name));
}
