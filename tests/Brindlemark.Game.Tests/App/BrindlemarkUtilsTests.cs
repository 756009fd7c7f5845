/*
 * Pins the results of the BrindlemarkUtils helpers for time, chance, levelling and text by
 * comparing direct calls with literals, so a change of rounding or spacing fails here. xUnit makes
 * a new instance for each test case, so the field initialiser resets the program every time. It
 * also hands the clock tests the time that they move.
 */
namespace Brindlemark.Game.Tests;

public class BrindlemarkUtilsTests
{
    private readonly ManualTime time = TestGame.ResetProgram();

    /// <summary>
    /// Zero parts drop out: 86460 is a day and a minute, so neither hours nor seconds appear. A
    /// negative span counts as none.
    /// </summary>
    [Theory]
    [InlineData(-5, true, "0s")]
    [InlineData(59, true, "59s")]
    [InlineData(60, true, "1m ")]
    [InlineData(86460, false, "1d1m")]
    [InlineData(90061, true, "1d 1h 1m 1s")]
    public void Durations_leave_out_their_empty_parts(long seconds, bool hasSpaces, string text) =>
        Assert.Equal(text, BrindlemarkUtils.SecondsToTimeString(seconds, hasSpaces));

    [Fact]
    public void The_game_clock_keeps_fractions_of_a_second_years_after_its_epoch()
    {
        time.UtcNow = new(2022, 1, 1, 0, 0, 59, 900, DateTimeKind.Utc);
        Assert.Equal(59, BrindlemarkUtils.currentTimeInSeconds);

        // By now some 294 million seconds have passed, where neighbouring floats lie 32 apart, so
        // a quarter of a second survives only in a wider type.
        time.UtcNow = new(2031, 5, 1, 0, 0, 0, DateTimeKind.Utc);
        var before = BrindlemarkUtils.currentTime;
        time.Advance(.25);
        Assert.Equal(.25, BrindlemarkUtils.currentTime - before, 3);
    }

    [Fact]
    public void A_date_is_read_either_way_round_and_nonsense_is_the_present()
    {
        Assert.Equal(new(2024, 5, 13, 10, 0, 0), BrindlemarkUtils.ParseDateTime("13/05/2024 10:00:00"));
        Assert.Equal(Clock.LocalNow, BrindlemarkUtils.ParseDateTime("x"));
    }

    /// <summary>
    /// 300 points at 150 percent take 300 / 1.5 = 200 seconds, and 2.5 comes out as 2. Zero
    /// efficiency gives 31 days.
    /// </summary>
    [Theory]
    [InlineData(300, 150, 200)]
    [InlineData(5, 200, 2)]
    [InlineData(300, 0, 2678400)]
    public void Efficiency_turns_craft_points_into_seconds(int points, float efficiency, int seconds) =>
        Assert.Equal(seconds, BrindlemarkUtils.GetCraftPointsForEfficiency(points, efficiency));

    [Fact]
    public void The_deck_deals_every_percentage_once_and_then_repeats()
    {
        var draws = Enumerable.Range(0, 102).Select(_ => BrindlemarkUtils.RandomNumber0to100).ToList();
        Assert.Equal(Enumerable.Range(0, 101), draws.Take(101).Order());
        // A sorted deck would pass the check above too, so the order itself is compared as well.
        Assert.NotEqual(draws.Take(100).Order(), draws.Take(100));
        Assert.Equal(draws[0], draws[101]);
    }

    [Fact]
    public void The_deck_is_shuffled_anew_at_each_start_and_costs_the_games_own_draws_nothing()
    {
        List<int> Deal(ManualTime time)
        {
            TestGame.ResetProgram(time: time);
            _ = BrindlemarkUtils.RandomNumber0to100;
            // Chance must still stand at the first value of seed 1, so the shuffle cannot have
            // drawn from it.
            Assert.Equal(new Generator(1).Value, Chance.Value);
            return BrindlemarkUtils.randomNumbers!;
        }

        var time = new ManualTime();
        Assert.NotEqual(Deal(time), Deal(new() { UtcNow = time.UtcNow.AddSeconds(1) }));
    }

    /// <summary>
    /// Costs grow by powers of the rate, rounded to the step: 100 * 1.5 * 1.5 = 225 becomes 230,
    /// lifting the total from 250 to 480.
    /// </summary>
    [Theory]
    [InlineData(100, 1.5f, 10, new long[] { 0, 100, 250, 480, 820, 1330, 2090, 3230 })]
    [InlineData(1000, 1.1f, 50, new long[] { 0, 1000, 2100, 3300, 4650, 6100, 7700, 9450 })]
    public void The_levelling_curve_and_its_inverse_agree(int first, float rate, int step, long[] totals)
    {
        for (var level = 1; level <= totals.Length; level++)
        {
            var total = (int)totals[level - 1];
            Assert.Equal(total, BrindlemarkUtils.GetXPForLevel(level, first, rate, step));
            Assert.Equal(level, BrindlemarkUtils.GetLevelFromXP(total, first, rate, step));
            // One point short stays a level lower, and -1 points still count as level 1.
            Assert.Equal(Math.Max(1, level - 1), BrindlemarkUtils.GetLevelFromXP(total - 1, first, rate, step));
        }
    }

    /// <summary>
    /// Costs run 100, 50, 30, 10, 10 and then 3.125, which rounds to 0, so climbing has to end at
    /// level 6.
    /// </summary>
    [Fact]
    public void A_curve_that_levels_off_has_a_last_level() =>
        Assert.Equal(6, BrindlemarkUtils.GetLevelFromXP(9999, 100, .5f, 10));

    /// <summary>
    /// Negative amounts stay whole, and the unit is picked before rounding, hence 1000.0m just
    /// below a billion.
    /// </summary>
    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(-50000, "-50000")]
    [InlineData(123456, "123.5k")]
    [InlineData(999_999_999, "1000.0m")]
    [InlineData(1_000_000_000, "1.0b")]
    public void Money_is_shortened_from_ten_thousand(long amount, string text) =>
        Assert.Equal(text, BrindlemarkUtils.MoneyString(amount));

    [Fact]
    public void Values_are_coloured_by_comparison_or_by_sign()
    {
        Assert.Equal("+5", BrindlemarkUtils.ColorComparisonString(5, -1, true));
        Assert.Equal("5 ", BrindlemarkUtils.ColorComparisonString(5f, 5f, false));
        Assert.Equal("<color=red>-3</color>", BrindlemarkUtils.ColorComparisonString(-3, 2, true));
        Assert.Equal("<color=green>+2.5</color>", BrindlemarkUtils.ColorComparisonString(2.5f, 2f, true));
        Assert.Equal("<color=#00AA00>(+4)</color>\r\n", BrindlemarkUtils.ColoredIntegerInBracketsOrEmpty(4, true));
        Assert.Equal(
            "Luck <color=red>-2</color>\n", BrindlemarkUtils.ColoredAttributeIntegerWithSignOrEmpty("Luck", -2, true));
        Assert.Equal("", BrindlemarkUtils.ColoredAttributePercentWithSignOrEmpty("Luck", 0, true));
    }

    [Fact]
    public void Text_helpers_keep_their_edges()
    {
        Assert.Equal("\nx", "".AppendWithCRLF("x"));
        // Only the line feeds go; the carriage return stays.
        Assert.Equal("a\r", "a\r\n\n".TrimTrailingCRLF());
        Assert.Equal("Long Sword ", " Sword Long".TransposeWords());
        Assert.Equal("A  B Cd", "A BCd".InsertSpacesBeforeCapitals());
        // ASCII encoding turns a letter it lacks into a question mark, which is 63.
        Assert.Equal(65 + 63, "Aä".SumOfASCII());
        Assert.Equal(["a", "", "b"], "a,,b,a".ToGenericListOfStrings(true));
        Assert.Equal("b,,c", new List<string> { "", "b", "", "c" }.ToCSVString());
    }
}
