namespace Brindlemark.Runtime.Tests;

public sealed class NumberTests
{
    [Theory]
    [InlineData(2, 5, new[] { 2, 3, 4 })]
    [InlineData(3, 3, new[] { 3 })]
    [InlineData(1, -2, new[] { -1, 0, 1 })]
    public void Whole_draws_leave_out_the_second_bound(int from, int until, int[] possible)
    {
        var generator = new Generator(7);
        Assert.Equal(possible, Enumerable.Range(0, 200).Select(_ => generator.Range(from, until)).Distinct().Order());
    }

    [Fact]
    public void A_seed_repeats_its_draws_and_neighbouring_seeds_spread_evenly()
    {
        Assert.Equal(FirstDraw(5), FirstDraw(5));
        Assert.InRange(Enumerable.Range(0, 1000).Count(seed => FirstDraw(seed) < .5f), 450, 550);

        static float FirstDraw(int seed)
        {
            Chance.Seed(seed);
            return Chance.Value;
        }
    }

    [Theory]
    [InlineData(-1, 10)]
    [InlineData(.25f, 15)]
    [InlineData(.75f, 10)]
    [InlineData(2, 0)]
    public void A_curve_joins_its_keys_and_is_level_outside(float time, float value) =>
        Assert.Equal(value, new Curve((1, 0), (0, 10), (.5f, 20)).Evaluate(time), 3);
}
