/*
 * Makes sure that the content checks for effects tell a writer about typical mistakes. Each entry
 * of Slips names a sound effect, an action that spoils it and words from the expected message. A
 * case loads the content, applies its slip and runs the timing, kind and wording checks into one
 * report, which must contain those words.
 */
namespace Brindlemark.Game.Tests;

public sealed class EffectAuthoringTests
{
    /// <summary>An effect that is right, a writer's mistake in it, and a part of what the check says.</summary>
    private static readonly (string Effect, Action<GameEffect> Slip, string Told)[] Slips =
    [
        ("Steady Hand", effect => effect.cyclesBeforeEffectIsApplied = 1, "never counts down"),
        ("Everything Must Go", effect => effect.receivingEffectCollection = ActiveEffectType.OngoingEffect,
            "acts once"),
        ("Warm Lining", effect => effect.duration = 1, "-99"),
        ("Warm Lining", effect => effect.effectDurationUnit = EffectTimeUnit.permanent, "until unequipped"),
        ("Poisoned", effect => effect.amountQualityCurve = Curve.Linear(.2f, 1), "rounded down to 0"),
        ("Poisoned", effect => effect.durationQualityCurve = Curve.Linear(0, 1), "allows ZERO"),
        ("Poisoned", effect => effect.effectName = "Envenomed", "must be the same"),
        ("Poisoned", effect => effect.combatLogResistedMessage = "{0} resists.", "not braces"),
        ("Poisoned", effect => effect.combatLogResistedMessage = "%target%: %Damage%", "nothing fills %Damage%"),
        ("Poisoned", effect => effect.combatLogResistedMessage = "%target%: %amount%", "nothing fills %amount%"),
        ("Poisoned", effect => effect.combatLogResistedMessage = new GameEffect().combatLogResistedMessage, "all six"),
        ("Poisoned", effect => effect.stackingClass = "drink", "several duration units"),
        ("Steady Hand", effect => effect.stackingPolicy = StackingPolicy.IncreasesMagnitude, "takes back more"),
        ("Steady Hand", effect => effect.effectAmount = 0, "Zero or below"),
        ("Careful Hands", effect => effect.amountQualityCurve = Curve.Linear(1, 1.5f), "loses its strength"),
        ("Sipped", effect => ((LeechHealthGameEffect)effect).leechAsAdditionalDamage = false, "own wounds"),
        ("Bruised Ribs", effect => ((InjuryGameEffect)effect).maxNumberPerHero = 1, "never be held"),
        ("Everyone Eats", effect => effect.effectAmount = 1, "replace those of its payloads"),
        ("Oiled Edge", effect => effect.stackingClass = "", "without limit"),
    ];

    /// <summary>
    /// Hands out positions in Slips instead of the entries, since a delegate makes poor test data.
    /// Number 2, for instance, sets the duration of Warm Lining to 1 and expects a message with
    /// -99. New entries are picked up by themselves.
    /// </summary>
    public static TheoryData<int> Cases => [.. Enumerable.Range(0, Slips.Length)];

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_writer_is_told_of_a_slip(int number)
    {
        var (name, slip, told) = Slips[number];
        // The slip changes the effect in place, so each case asks for its own content.
        var content = TestGame.LoadContent();
        slip(content.Find<GameEffect>(name)!);

        // A separate report holds only what these three checks find, not what loading had to say.
        var report = new ContentReport();
        IContentCheck[] checks = [new EffectTimingCheck(), new EffectKindCheck(), new EffectWordsCheck()];
        foreach (var check in checks)
            check.Check(content, report);
        // One slip may raise several problems, so it is enough that one of them contains the
        // words.
        Assert.Contains(report.Problems, problem => $"{problem}".Contains(told));
    }
}
