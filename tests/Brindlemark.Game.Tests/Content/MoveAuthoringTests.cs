/*
 * Spoils one hero move per case in freshly loaded content, runs the two checks that look at moves
 * and searches their errors for a given fragment. The cases live in the Slips table, and a new one
 * needs just a new row there.
 */
namespace Brindlemark.Game.Tests;

public class MoveAuthoringTests
{
    /// <summary>
    /// Move must name a record in the content, and the casts in Slip require that record to be of
    /// the kind cast to. Told is a piece of the expected error, not its full text.
    /// </summary>
    private static readonly (string Move, Action<HeroAction> Slip, string Told)[] Slips =
    [
        ("Big Swing", move => move.fallbackActionToTry = "Small Swing", "which is no move"),
        ("Big Swing", move => move.maxInstancesPerPlan = 2, "only the first entry's cooldown"),
        ("Big Swing", move => ((HeroAttackAction)move).resistanceType = ResistanceType.none, "walks past armour"),
        ("Spark", move => move.allowedTargetingProfiles = [], "does not have any allowed targetingProfile"),
        ("Patch Up", move => ((HeroUseBeltItemAction)move).itemToUse = [], "Item to Use values"),
        ("Patch Up", move => move.actionTriggers[0].sliderHeadingFormat = "{2}", "{0} and {1} only"),
        ("Patch Up", move => move.actionTriggers[0].triggerName = "Hunch", "the codex has no"),
        ("Patch Up", move => move.usageConditions = [new ConstantGameCondition()], "always holds"),
        ("Poultice", move => move.bestowEffectChancePayloads = [], "Effects to bestow"),
        ("Refill the Belt", move => move.isFinalizeOnlyAction = false, "not marked as a FINALIZE ONLY"),
        ("Refill the Belt", move => move.displaySortOrder = 0, "needs a higher displaySortOrder"),
    ];

    /// <summary>
    /// The test runner receives an index because a delegate cannot be serialised as test data.
    /// </summary>
    public static TheoryData<int> Cases => [.. Enumerable.Range(0, Slips.Length)];

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_writer_is_told_of_a_slip(int number)
    {
        var (name, slip, told) = Slips[number];
        var content = TestGame.LoadContent();
        slip(content.Find<HeroAction>(name)!);

        var report = new ContentReport();
        new HeroActionCheck().Check(content, report);
        new FightConditionCheck().Check(content, report);
        // Further errors are tolerated, since one slip may upset more than one rule, and either
        // check may supply the match.
        Assert.Contains(report.Errors, problem => $"{problem}".Contains(told));
    }
}
