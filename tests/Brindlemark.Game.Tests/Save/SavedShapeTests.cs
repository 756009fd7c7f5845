using System.Text.Json.Nodes;

namespace Brindlemark.Game.Tests;

/// <summary>
/// Guards the files that players already have. A new field or value is added to the files in Games/ by hand; whatever
/// else makes these tests fail needs a new format and a step in <see cref="UpgradeHandler"/>.
/// </summary>
public class SavedShapeTests
{
    /// <summary>
    /// The file spells out each kind of record once and writes {} where it recurs. No value is a default, every real
    /// has a fraction and every long number overflows 32 bits, so a narrowed type shows as a changed value.
    /// </summary>
    [Fact]
    public void Every_field_of_every_record_keeps_its_key_its_place_and_its_value()
    {
        TestGame.ResetProgram();
        var json = SavedGames.Text("every-field.json");
        var game = new PlayerData();
        SavedJson.ReadInto(json, game);
        HashSet<string> spelledOut = [], recurring = [];

        Compare(JsonNode.Parse(json)!, JsonNode.Parse(SavedJson.ToText(SavedJson.Snapshot(game)))!);

        Assert.Empty(recurring.Except(spelledOut));

        void Compare(JsonNode stored, JsonNode? written)
        {
            switch (stored, written)
            {
                case (JsonObject { Count: 0 }, JsonObject record):
                    recurring.Add(string.Join(' ', KeysOf(record)));
                    break;
                case (JsonObject original, JsonObject record):
                    Assert.Equal(KeysOf(original), KeysOf(record));
                    spelledOut.Add(string.Join(' ', KeysOf(record)));
                    foreach (var (key, value) in original)
                        Compare(value!, record[key]);
                    break;
                case (JsonArray original, JsonArray list):
                    Compare(original.Single()!, Assert.Single(list));
                    break;
                default:
                    Assert.True(JsonNode.DeepEquals(stored, written), $"{stored.GetPath()}: {stored} became {written}");
                    break;
            }
        }
    }

    [Fact]
    public void Every_saved_enumeration_keeps_its_numbers()
    {
        var types = typeof(PlayerData).Assembly.GetTypes().Where(type => type.IsEnum).ToList();
        foreach (var (name, values) in JsonNode.Parse(SavedGames.Text("every-enumeration.json"))!.AsObject())
        {
            var type = types.Single(type => type.Name == name);
            Assert.Equal(values!.AsObject().Select(value => (value.Key, (int)value.Value!)),
                Enum.GetNames(type).Select(key => (key, (int)Enum.Parse(type, key))));
        }
    }

    [Fact]
    public void The_rehearsal_of_a_save_leaves_no_trace()
    {
        using var game = TestGame.Start();
        var before = Traces();

        Persistence.Rehearse();
        Preferences.Flush();

        Assert.Equal(before, Traces());

        (int, string, string) Traces() => (TestGame.LogLines.Count, game.Folder.ReadText(Preferences.FILE_NAME),
            game.Folder.ReadText("Ruzizu_1.json"));
    }

    private static List<string> KeysOf(JsonObject record) => [.. record.Select(pair => pair.Key)];
}
