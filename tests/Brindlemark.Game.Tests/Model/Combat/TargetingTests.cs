/*
 * Checks whom a combatant may aim at and who else is hit along with the target. The constructor
 * lays out one fight that all tests share in shape: rats in front, oxen in the middle, gnats at
 * the back, with differing health, damage and numbers so that each selection rule has a clear
 * winner. The tests then wound or fell some of them and ask TargetingProfile, CombatSystem or the
 * seats for the outcome. Rows are evaluated again wherever the fallen should make others advance.
 */
using static Brindlemark.Game.Model.Combat.TargetingExtentProfile;

namespace Brindlemark.Game.Tests;

// Three rows of monsters, numbered 1 2 3 / 4 5 / 6 7 8 9, against a hero in each of the two rows.
public sealed class TargetingTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly HeroData front;
    private readonly HeroData back;
    private readonly List<MOBInstance> mobs;
    private readonly CombatSession fight;

    public TargetingTests()
    {
        (front, back) = (game.Enlist(name: "Front"), game.Enlist(name: "Back"));
        mobs = game.MakeMonsters((Dummies.Kind("Rat", 20, Dummies.Attack(damage: 3)), 3),
            (Dummies.Kind("Ox", 50, Dummies.Attack(damage: 9)), 2), (Dummies.Kind("Gnat", 5, Dummies.Attack()), 4));
        fight = game.StartFight(mobs, front, null, null, back);
        fight.MOBSide.EvaluateSide(fight.combatLog);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A null row means that no target is found. With no row in reach, closest still names row 1
    /// while random finds nothing. Reach also limits the comparison: among two rows the three rats
    /// are the largest group, among all of them the four gnats are.
    /// </summary>
    [Theory]
    [InlineData(GroupTargetingOptions.closest, 0, 1)]
    [InlineData(GroupTargetingOptions.random, 0, null)]
    [InlineData(GroupTargetingOptions.random, 1, 1)]
    [InlineData(GroupTargetingOptions.farthest, 2, 2)]
    [InlineData(GroupTargetingOptions.largest, 2, 1)]
    [InlineData(GroupTargetingOptions.largest, 9, 3)]
    [InlineData(GroupTargetingOptions.smallest, 9, 2)]
    [InlineData(GroupTargetingOptions.toughest, 9, 2)]
    [InlineData(GroupTargetingOptions.weakest, 9, 3)]
    [InlineData(GroupTargetingOptions.containsWeakest, 2, 1)]
    [InlineData(GroupTargetingOptions.containsToughest, 9, 2)]
    [InlineData(GroupTargetingOptions.mostDamaging, 9, 2)]
    [InlineData(GroupTargetingOptions.leastDamaging, 9, 3)]
    public void From_the_back_row_a_reach_is_one_row_shorter(GroupTargetingOptions rule, int rowsReached, int? row)
    {
        var profile = new TargetingProfile { groupSelection = rule };
        Assert.Equal(row, profile.ObtainTarget(fight, fight.Seat(back), null, rowsReached + 1)?.rawRow);
    }

    [Fact]
    public void Conditions_narrow_the_choice_but_the_last_target_stays_while_its_row_is_chosen()
    {
        var hurt = new CombatantOrderedParticipantGameCondition
        {
            copProperty = "currentHealthPercent", copPropertyType = GameConditionPropertyType.Property,
            comparison = RuleComparison.LessThan, comparisonValue = "0.5",
        };
        var profile = new TargetingProfile
        {
            groupSelection = GroupTargetingOptions.closest, individualSelection = IndividualTargetingOptions.toughest,
            targetConditions = [hurt],
        };
        MOBInstance? Choice() => profile.ObtainTarget(fight, fight.Seat(front), null, 9)?.mobInstance;

        // Everyone is at full health, so the condition leaves nobody to choose.
        Assert.Null(Choice());
        (mobs[1].currentHealth, mobs[2].currentHealth) = (4, 9);
        fight.Seat(front).lastTargetId = mobs[3].uniqueId;
        // Wounded to 4 and 9 of 20, both rats are below half, and the one with 9 is the tougher.
        // The last target is an ox, outside the chosen row, and so has no say.
        Assert.Same(mobs[2], Choice());
        fight.Seat(front).lastTargetId = mobs[0].uniqueId;
        // The first rat is unhurt and fails the condition, yet it is kept because it was the last
        // target and stands in the chosen row.
        Assert.Same(mobs[0], Choice());
    }

    // With number 1 fallen, number 2 is the first of the living in its row but still stands in the second column.
    [Theory]
    [InlineData(targetAndBothSideUnits, 7, "678", "7")]
    [InlineData(targetAndRandomSideUnit, 2, "23", "2")]
    [InlineData(allGroupsInThisRow, 5, "257", "45")]
    [InlineData(allInARowEndingWithThisGroup, 5, "25", "35")]
    [InlineData(allInARowStartingWithThisGroup, 2, "257", "246")]
    [InlineData(allInThisGroup, 2, "23", "23")]
    [InlineData(allGroups, 2, "23456789", "23456789")]
    [InlineData((TargetingExtentProfile)8, 2, "", "")]
    public void The_two_lists_of_extents(TargetingExtentProfile extent, int number, string ofBelt, string ofBlows)
    {
        mobs[0].currentHealth = 0;
        var target = fight.Seat(mobs[number - 1]);
        // Relies on names that end in the monster's number, with one digit each; a tenth monster
        // would read as 0.
        static string Numbers(List<CombatantOrderedParticipant> list) =>
            string.Concat(list.Select(member => member.mobInstance!.name[^1]));

        // This list goes by columns and the next one by the order of the living. Ending with
        // number 5, this one finds number 2 in the same column, while the other finds number 3,
        // the second one alive in front. For allGroupsInThisRow, this one takes the column from
        // front to back and the other the target's own row. An undefined extent gives an empty
        // list in both.
        Assert.Equal(ofBelt, Numbers(TargetingProfile.GetTargetsFromExtent(target, extent)));
        Assert.Equal(ofBlows, Numbers(CombatSystem.ObtainTargetList(fight, fight.Seat(front), target, extent)));
    }

    [Fact]
    public void The_living_step_over_fallen_rows_and_heroes_only_for_the_length_of_the_fight()
    {
        mobs.Take(5).ToList().ForEach(monster => monster.currentHealth = 0);
        front.currentHealth = 0;

        fight.MOBSide.EvaluateSide(fight.combatLog);
        fight.heroSide.EvaluateSide(fight.combatLog);

        // Two rows have fallen, so the gnats advance twice, one line for each step.
        Assert.Equal("The Gnats advance!\nThe Gnats advance!\nBack advances!", fight.Story());
        Assert.Equal(1, fight.Seat(back).rangeToOtherCombatant(fight.Seat(mobs[8])));
        fight.FightOut();
        // The advance moved only the seat in the fight; the hero's own row and place are as they
        // were.
        Assert.Equal((2, 4), (back.row, back.combatPosition));
    }
}
