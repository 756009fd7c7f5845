using System.Text.Json;
using System.Text.RegularExpressions;

namespace Brindlemark.Runtime.Tests;

public class SavedJsonTests
{
    [Fact]
    public void Fields_are_written_base_first_with_enumerations_as_numbers_and_nothing_unsaved()
    {
        var cart = new Cart { day = DayOfWeek.Friday, crates = [new Crate(2.5f)], note = "a \"b\" †" };

        Assert.Equal(
            """{"id":7,"_miles":9007199254740993,"day":5,"note":"a\"b\"†",""" +
            """ "crates":[{"weight":2.5}],"seats":[],"spare":{"weight":1},"tolls":[1,2]}""".TrimStart(),
            Regex.Replace(SavedJson.ToText(cart), @"\s", ""));
    }

    [Fact]
    public void What_was_written_is_read_back()
    {
        var cart = new Cart
        {
            id = -3, crates = [new Crate(0.1f)], seats = [null, new Crate(4)], spare = null, tolls = [9],
        };
        var read = new Cart();

        SavedJson.ReadInto(SavedJson.ToText(cart), read);

        Assert.Equal(SavedJson.ToText(cart), SavedJson.ToText(read));
    }

    [Fact]
    public void Unknown_keys_are_skipped_and_missing_or_forbidden_values_leave_the_field_alone()
    {
        var cart = new Cart { note = "kept" };

        SavedJson.ReadInto(
            """{ "crates": [null, {"weight": 3}], "horse": {"id": [1]}, "note": null, "id": 4.0, "scratch": 8, }""",
            cart);

        Assert.Equal((4, "kept", 0), (cart.id, cart.note, cart.scratch));
        Assert.Equal(3, Assert.Single(cart.crates).weight);
        Assert.Equal([1, 2], cart.tolls);
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("""{"id": 1""")]
    [InlineData("""{"id": "one"}""")]
    [InlineData("""{"note": 5}""")]
    [InlineData("""{"crates": {}}""")]
    [InlineData("""{"id": 1} {"id": 2}""")]
    public void A_text_that_is_not_a_whole_record_is_refused(string json) =>
        Assert.ThrowsAny<JsonException>(() => SavedJson.ReadInto(json, new Cart()));

    [Fact]
    public void A_damaged_key_is_no_unknown_key() =>
        Assert.ThrowsAny<JsonException>(() => SavedJson.ReadInto([.. "{\"no"u8, 0xFF, .. "e\": \"\"}"u8], new Cart()));

    [Fact]
    public void A_number_that_is_not_finite_is_written_as_zero_and_logged()
    {
        List<string> lines = [];
        void Listen(LogLevel level, string line) => lines.Add(line);
        Log.OnLine += Listen;
        var json = SavedJson.ToText(new Crate(float.NaN));
        Log.OnLine -= Listen;

        Assert.Contains("\"weight\": 0", json);
        Assert.Contains(lines, line => line.Contains("Crate.weight"));
    }

    [Fact]
    public void A_snapshot_does_not_follow_later_changes()
    {
        var cart = new Cart { crates = [new Crate(1)] };
        var before = SavedJson.ToText(cart);
        var snapshot = SavedJson.Snapshot(cart);

        cart.id = cart.tolls[0] = 99;
        cart.crates[0].weight = cart.spare!.weight = 99;
        cart.crates.Add(new Crate(2));

        Assert.Equal(before, SavedJson.ToText(snapshot));
    }

    private class Vehicle
    {
        public int id = 7;
    }

    private sealed class Cart : Vehicle
    {
        [Saved] private long _miles = 9007199254740993;
        public DayOfWeek day;
        public string note = "";
        public List<Crate> crates = [];
        public List<Crate?> seats = [];
        public Crate? spare = new(1);
        public int[] tolls = [1, 2];
        [NotSaved] public int scratch = 0;

        public long Miles { get => _miles; set => _miles = value; }
    }

    private sealed class Crate(float weight)
    {
        public float weight = weight;

        private Crate() : this(0)
        {
        }
    }
}
