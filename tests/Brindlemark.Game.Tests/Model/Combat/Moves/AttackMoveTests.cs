/*
 * Checks the heroes' moves one at a time: how many blows a move strikes, how far it reaches, when
 * it may be used, and what it leaves on heroes and monsters. Sparring sets up a fight in which a
 * test makes a move with Do, asks whether it is allowed with Can, or lets the hero's plan choose
 * with Turn. Attack and Armed build a move and a hero with known numbers. Each test opens its own
 * game, since some change the shared state of the fight.
 */
namespace Brindlemark.Game.Tests;

public class AttackMoveTests
{
    private const string DAGGER = "Paring Dagger";
    private const string BOW = "Bent Bow";

    /// <summary>
    /// Blows are counted after a full pass of the hands. With two daggers and an allowance of 3,
    /// the first pass makes 2, which is still below 3, and the second makes 4. A bow strikes once a
    /// pass even when both hands are asked for, and not at all for the left hand alone.
    /// </summary>
    [Theory]
    [InlineData(DAGGER, true, false, 3, 3)]
    [InlineData(DAGGER, true, true, 2, 2)]
    [InlineData(DAGGER, true, true, 3, 4)]
    [InlineData(BOW, true, true, 2, 2)]
    [InlineData(BOW, false, true, 2, 0)]
    public void Every_hand_of_a_pass_strikes_before_the_blows_are_counted(
        string weapon, bool right, bool left, int allowance, int blows)
    {
        using var game = TestGame.Start();
        var hero = Armed(game, weapon, allowance);
        var bout = new Sparring(game, [1], hero);

        bout.Do(hero, Attack(game, move => (move.useRightHand, move.useLeftHand) = (right, left)), bout.Monsters[0]);

        // The move costs one strategy point however many blows it had, even with none.
        Assert.Equal((blows, 1), (bout.Seat(hero).attackCount, bout.Fight.heroStrategyPoints));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void An_empty_left_hand_strikes_only_where_the_move_allows_it(bool allowsFists, int fists)
    {
        using var game = TestGame.Start();
        var hero = Armed(game, DAGGER, 1);
        // The right dagger stays, so one blow is always struck and only the left hand is in
        // question.
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.WeaponLeft));
        var bout = new Sparring(game, [1], hero);
        CombatSystem.debugCombat = true;

        bout.Do(hero, Attack(game, move => (move.useLeftHand, move.allowEmptyHand) = (true, allowsFists)),
            bout.Monsters[0]);

        Assert.Equal((1 + fists, fists), (bout.Seat(hero).attackCount, bout.Fight.Times("with Fist")));
    }

    /// <summary>
    /// Three monsters with 1 health face a hero with three attacks and a blade in each hand.
    /// Without a new choice of target one dies. Within a flurry the second hand pivots to another,
    /// which makes two. Within the round the following passes find new targets, which makes three.
    /// Stopping on a hit ends it after one kill, whatever else is allowed.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, 1, false)]
    [InlineData(false, true, false, 2, true)]
    [InlineData(true, false, false, 3, false)]
    [InlineData(true, true, true, 1, false)]
    public void After_a_kill_the_blows_go_on_only_as_far_as_the_move_allows(
        bool inRound, bool inFlurry, bool stopsOnHit, int kills, bool pivots)
    {
        using var game = TestGame.Start();
        var hero = Armed(game, DAGGER, 3);
        var bout = new Sparring(game, [3], hero);
        bout.Monsters.ForEach(monster => monster.currentHealth = 1);
        var move = Attack(game, move => (move.useLeftHand, move.stopFurtherAttacksIfHits) = (true, stopsOnHit));
        (move.allowTargetReselectionWithinRoundIfKilled, move.allowTargetReselectionWithinFlurryIfKilled) =
            (inRound, inFlurry);

        bout.Do(hero, move, bout.Monsters[0]);

        Assert.Equal(kills, bout.Monsters.Count(monster => monster.currentHealth <= 0));
        Assert.Equal(pivots, bout.Fight.Story().Contains("pivots!"));
    }

    /// <summary>
    /// The modifier is added to the weapon's own reach: a dagger or a bare hand has 1, so 2 more
    /// gives 3. The bow reaches 4 of the five ranks.
    /// </summary>
    [Theory]
    [InlineData(DAGGER, 0, 1)]
    [InlineData(DAGGER, 2, 3)]
    [InlineData(null, 0, 1)]
    [InlineData(null, 1, 2)]
    [InlineData(BOW, 0, 4)]
    public void A_move_strikes_as_far_as_it_picks_its_targets(string? weapon, int modifier, int reach)
    {
        using var game = TestGame.Start();
        var hero = Armed(game, weapon, 1);
        var bout = new Sparring(game, [1, 1, 1, 1, 1], hero);
        var move = Attack(game, move => move.attackRangeModifier = modifier);

        Assert.Equal(reach, move.maxAttackRangeForAction(hero));
        // The reach that is reported and the targets that are accepted must agree: exactly the
        // first ranks, none missing and none beyond.
        Assert.Equal(bout.Monsters[..reach], bout.Monsters.FindAll(monster => bout.Can(hero, move, monster)));
    }

    [Fact]
    public void Moves_keep_to_their_round_their_initiative_and_their_conditions()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Pocketeer");
        var bout = new Sparring(game, [1], hero);
        // Asks anew at each call, so every change to the fight below shows at once.
        bool Can(string move) => bout.Can(hero, game.Move(move), bout.Monsters[0]);

        Assert.False(Can("Opening Remark") || Can("Out of the Hedge"));
        bout.Fight.isAmbush = true;
        Assert.True(Can("Out of the Hedge"));
        // The order of combatants is the order of initiative. Reversed, it puts the monster ahead
        // of the hero, and the move is refused though the ambush still holds.
        bout.Fight.combatants.Reverse();
        Assert.False(Can("Out of the Hedge"));
        bout.Fight.combatants.Reverse();
        bout.Fight.roundCounter = 2;
        Assert.False(Can("Out of the Hedge"));
        // The opening move belongs to round 0, before the first real round.
        bout.Fight.roundCounter = 0;
        Assert.True(Can("Opening Remark"));
    }

    [Fact]
    public void A_resting_move_hands_its_turns_to_its_fallback()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Haymaker");
        hero.SetPlan("Big Swing");
        var bout = new Sparring(game, [1], hero);

        // The plan holds only Big Swing, so the standard attack in the two turns of rest comes
        // from the move's own fallback and not from the plan.
        Assert.Equal(["Big Swing", "Standard Attack", "Standard Attack", "Big Swing"],
            Enumerable.Range(0, 4).Select(_ => bout.Turn(hero)));
    }

    [Fact]
    public void A_guard_lasts_exactly_its_round_even_when_the_hero_is_rebuilt_in_it()
    {
        using var game = TestGame.Start();
        // The name is full of markup and placeholders. It must come out of the log letter for
        // letter, without being filled in or stripped.
        var (hero, guard) = (game.Enlist(name: "<b>{0}%source%"), game.Move("Stand in the Way"));
        var bout = new Sparring(game, [1], hero);
        var usual = (hero.defense, hero.defendsPerRound);

        bout.Do(hero, guard, hero);
        // Rebuilding the hero in the middle of the round must neither drop the guard nor add it a
        // second time: it stays at 45 defence and 4 defends.
        hero.RecalculateHeroDetails(bout.Fight, false, false);
        Assert.Equal((usual.defense + 45, usual.defendsPerRound + 4), (hero.defense, hero.defendsPerRound));
        // Ending the move's round by hand takes the guard off, and both figures must return
        // exactly to those read before it.
        guard.OnEndOfRound(hero, bout.Fight);

        Assert.Equal(usual, (hero.defense, hero.defendsPerRound));
        Assert.Equal("<b>{0}%source% stands in the way.", bout.Fight.Story());
    }

    [Fact]
    public void A_taunt_turns_monsters_from_the_hero_they_had_chosen_and_slipping_away_frees_only_ones_own()
    {
        using var game = TestGame.Start();
        var (guard, thief) = (game.Enlist(level: 30), game.Enlist("Pocketeer", "Pip", 30));
        var bout = new Sparring(game, [3], guard, thief);
        // Every monster starts out set on the thief, so any change of target below is the work of
        // a move.
        foreach (var state in bout.Monsters.SelectMany(monster => monster.mobActions))
            state.lastTargetId = thief.uniqueId;

        bout.Do(guard, game.Move("Over Here"), bout.Monsters[0]);
        // Ten turns, so that a target picked by chance would almost surely name Pip at least once.
        for (var turn = 0; turn < 10; turn++)
            bout.Monsters[1].DoMOBTurn(bout.Fight, bout.Seat(bout.Monsters[1]));
        Assert.DoesNotContain("Pip", bout.Fight.Story());
        // The third monster is still set on the thief, and so gives the next move something to
        // release.
        Assert.Equal(thief.uniqueId, bout.Monsters[2].mobActions[0].lastTargetId);

        bout.Do(thief, game.Move("Not Me"), bout.Monsters[0]);
        // Slipping away clears only the choice that pointed at the thief. The two monsters set on
        // the guard keep him.
        Assert.Equal([guard.uniqueId, guard.uniqueId, ""],
            bout.Monsters.Select(monster => monster.mobActions[0].lastTargetId));
    }

    [Fact]
    public void Blows_land_by_the_usual_table_unless_a_move_has_its_own()
    {
        using var game = TestGame.Start();
        var own = Attack(game, move => move.attackedPositions = [new() { attackedLocation = EquipmentSlotType.Feet }]);

        // The rows are cumulative, so the shares are the differences: 44, 17, 22, 6 and 11. The
        // last row must reach 100.
        Assert.Equal([44, 61, 83, 89, 100], Attack(game, _ => { }).attackedPositions.Select(row => row.cumulative));
        // The move's only row gives no chance of its own, and it still has to take every blow.
        Assert.Equal(EquipmentSlotType.Feet, own.attackedLocation);
    }

    private static HeroAttackAction Attack(TestGame game, Action<HeroAttackAction> author)
    {
        var profile = game.Move("Standard Attack").targetingProfile;
        // A guaranteed hit keeps luck out of the counts.
        var move = new HeroAttackAction
        {
            guaranteedHit = true, targetingProfile = profile, allowedTargetingProfiles = [profile],
        };
        // The test's changes come after the defaults, so they can replace them, and before
        // Validate, so that the finished move is what gets checked.
        author(move);
        move.Validate();
        return move;
    }

    private static HeroData Armed(TestGame game, string? weapon, int attacks)
    {
        var hero = game.Enlist("Pocketeer");
        // The weapon the class brings along is taken away first, so that null really means bare
        // hands.
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.WeaponRight));
        if (weapon is not null)
            game.Dress(hero, weapon, EquipmentSlotType.WeaponRight);
        if (weapon == DAGGER)
            game.Dress(hero, weapon, EquipmentSlotType.WeaponLeft);
        // Set after the dressing, so that the allowance is the number the test asked for.
        hero.rawAttacksPerRound = attacks;
        return hero;
    }
}
