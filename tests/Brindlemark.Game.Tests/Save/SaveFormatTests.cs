/*
 * Pins down how a game is written and read: an old file still loads, a long game survives the
 * round trip, each reachable record type can be saved, and a new game has the expected start and
 * keys. Further tests cover the build number in a save's description, the cipher and the
 * enciphered preferences. Key names are compared through two helpers: FieldsOf lists the top level
 * in order, KeysOf gathers the paths at all depths.
 */
using System.Text.Json.Nodes;
using Common.Cryptography;

namespace Brindlemark.Game.Tests;

public class SaveFormatTests
{
    private static PlayerData Live => PlayerData.instance;

    [Fact]
    public void A_game_of_the_first_format_loads_with_all_that_it_holds_and_no_key_is_lost()
    {
        var json = SavedGames.Text("format-1.json");
        var folder = new MemoryFolder();
        // The number in the file name decides the slot, so this game must come up as slot 2.
        folder.WriteSafely("Ruzizu_2.json", json);

        using var game = TestGame.Start(folder, settles: false);

        Assert.Empty(ValidationManager.playerDataValidationErors);
        Assert.Equal((2, 4321, "Hilda"), (Live.saveGameSlot, Live.gold, Live.heroes.Single().heroName));
        Assert.Equal(("Healing Potion", 40),
            (Live.inventory[0].itemDetails.itemTemplateName, Live.inventory[0].itemDetails.itemQualityInt));
        Assert.Equal(2, Live.inventory[1].itemDetails.containerContents.Single().quantity);
        Assert.Equal((5, 1, 3), (Live.shopInventory[0].quantity, Live.NPCCount, Live.numberOfItemsCrafted));
        var rewritten = JsonNode.Parse(SavedJson.ToText(game.StoredGame(2)));
        // Only keys that are missing from the rewritten game fail here; keys added since the old
        // format are allowed.
        Assert.Empty(KeysOf(JsonNode.Parse(json)).Except(KeysOf(rewritten)));
    }

    [Fact]
    public void A_long_game_is_read_back_as_it_was_written()
    {
        using var game = TestGame.Start();
        game.PlayAtLength(12, 340, 20);
        game.FillTheShop();
        game.SaveNow();

        Assert.Equal(Persistence.cachedJSON, SavedJson.ToText(game.StoredGame()));
        // JSON of a game cannot do without a brace, so the stored file does not hold the plain
        // text.
        Assert.DoesNotContain("{", game.Folder.ReadText("Ruzizu_1.json"));
    }

    [Fact]
    public void Every_record_that_a_game_can_hold_can_be_saved_and_none_holds_authored_content()
    {
        TestGame.LoadContent();
        HashSet<Type> seen = [];
        Visit(typeof(PlayerData), nameof(PlayerData));

        // Walks the types of the saved fields from PlayerData downwards. The path is carried along
        // only so that a failure can say where the type was reached.
        void Visit(Type type, string path)
        {
            // An array or a generic type is replaced by its element or first type argument, so
            // List<HeroData> is checked as HeroData.
            type = type.GetElementType() ?? type.GenericTypeArguments.FirstOrDefault() ?? type;
            // Numbers, strings and enumerations end the walk. Entering the type in the set before
            // its fields are visited also stops records that refer to each other from recursing
            // without end.
            if (Type.GetTypeCode(type) != TypeCode.Object || !seen.Add(type))
                return;
            Assert.False(type.IsAssignableTo(typeof(Asset))
                || SerialisedFields.Of(type).Count == 0, $"{path} is a {type.Name}");
            // Creation fails for a type without a parameterless constructor; a private one is
            // enough.
            var record = Activator.CreateInstance(type, nonPublic: true)!;
            SavedJson.ReadInto(SavedJson.ToText(record), record);
            foreach (var field in SerialisedFields.Of(type)
                .Where(field => !field.IsDefined(typeof(AuthoredOnlyAttribute), false)))
                Visit(field.FieldType, $"{path}.{field.Name}");
        }
    }

    [Fact]
    public void A_new_game_has_its_start_and_every_key_in_its_place()
    {
        using var game = TestGame.Start(settles: false);
        game.Time.UtcNow = new DateTime(2025, 1, 1, 0, 0, 5, DateTimeKind.Utc);
        var fresh = new PlayerData();
        // The uid is the start time without its punctuation, so it is only as fine as one second.
        fresh.ResetData(GameManager.instance);

        Assert.Equal(("2025001000005", "2025.001.00:00:05", -300, -1),
            (fresh.uid, fresh.startDateTime, fresh.lastCloudSaveSeconds, fresh.lastStopEpochTime));
        Assert.Equal((fresh.shopOwnedSlots, fresh.inventoryOwnedSlots),
            (fresh.countShopAvailableSlots, fresh.inventory.Count));
        Assert.Equal(
            CrafterDatabase.instance.crafterTemplates.Count(trade => trade.isAssignedAtStartup), fresh.crafterCount);
        // Sequences are compared, so a key at another position fails just as a missing one does.
        // Only top-level names are looked at.
        Assert.Equal(FieldsOf(SavedGames.Text("every-field.json")), FieldsOf(Persistence.toJSONString(fresh)));
    }

    /// <summary>
    /// The first "b." entry wins over a later one, so 57 and not 9. The answer is 0 if no number
    /// follows, or if the entry stands alone with nothing before it.
    /// </summary>
    [Theory]
    [InlineData("1 Heroes:3, Crafters:2, Gold:1500, b.57, Device:Till, b.9", 57)]
    [InlineData("1 Gold:1500, b.57", 57)]
    [InlineData("1 Gold:1500, b.new, Device:Till", 0)]
    [InlineData("b.57", 0)]
    public void The_build_is_read_out_of_a_description(string description, int build) =>
        Assert.Equal(build, PlayerData.GetSaveDescriptionBundleVersionCode(description));

    [Fact]
    public void The_cipher_is_the_standard_one_and_forgives_blanks_for_plus_signs()
    {
        const string ENCIPHERED = "Zf8K6rI+1h6+ahEraPzIc8Thdscygt7LWe4rIEUtjpUr/iQCsSaAg2GKax+oJymV";

        Assert.Equal(ENCIPHERED,
            AES.Encrypt("Mind the step, für alle Fälle.", "password", "saltsalt", "0123456789abcdef"));
        // Text that passes through form decoding has its plus signs turned into spaces; decryption
        // has to accept that.
        Assert.Equal("Mind the step, für alle Fälle.",
            AES.Decrypt(ENCIPHERED.Replace('+', ' '), "password", "saltsalt", "0123456789abcdef"));
    }

    [Fact]
    public void An_enciphered_preference_hides_key_and_value_and_counts_as_missing_when_tampered_with()
    {
        TestGame.ResetProgram();
        SecurePreferences.SetInt("abc", 12345);
        SecurePreferences.SetFloat("share", 0.25f);
        const string STORED_KEY = "900150983CD24FB0D6963F7D28E17F72";

        Assert.Equal((12345, 0.25f, 7), (SecurePreferences.GetInt("abc", 7), SecurePreferences.GetFloat("share", 1),
            SecurePreferences.GetInt("x", 7)));
        // The fallback contains the forbidden digits, so the test also fails if nothing is stored
        // under this key.
        Assert.DoesNotContain("12345", Preferences.GetString(STORED_KEY, "12345"));

        // A plain number put in place of the enciphered value does not decipher, so the caller's
        // default of 7 comes back.
        Preferences.SetString(STORED_KEY, "99999");
        Assert.Equal(7, SecurePreferences.GetInt("abc", 7));
    }

    private static IEnumerable<string> FieldsOf(string game) => JsonNode.Parse(game)!.AsObject().Select(pair => pair.Key);

    /// <summary>
    /// Yields each key followed by the paths below it. Lists add no step of their own: {"a": [{"b":
    /// 1}]} gives "a" and "a.b".
    /// </summary>
    private static IEnumerable<string> KeysOf(JsonNode? node) => node switch
    {
        JsonObject record =>
            record.SelectMany(pair => KeysOf(pair.Value).Select(key => $"{pair.Key}.{key}").Prepend(pair.Key)),
        JsonArray list => list.SelectMany(KeysOf),
        _ => [],
    };
}
