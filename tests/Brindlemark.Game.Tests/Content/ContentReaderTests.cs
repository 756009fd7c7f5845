/*
 * Checks how content files are read and how mistakes in them are reported. LoadWith adds one
 * faulty file to the packaged ones, and the tests then compare the file, line and fault in the
 * report. They also look into the loaded library, because a mistake may cost only the value or
 * file it stands in.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public sealed class ContentReaderTests
{
    private const string FAULTY = """
        [
          {
            "name": "Odd Bow",
            "itemPricee": 12,
            "itemLevel": 1.5,
            "itemType": "Wepon",
            "isGeneric": "yes",
            "craftedBy": "Alchemyst",
            "craftingRecipes": {},
            "itemPrice": 40
          },
          { "name": "Odd Bow" },
          { "name": "Odd Box", "kind": "ItemTemplateContaner" },
          { "itemPrice": 1 },
          7
        ]
        """;

    [Fact]
    public void The_games_own_content_passes_every_check() =>
        Assert.Equal("", string.Join('\n', TestGame.LoadContent().Check().Errors));

    [Fact]
    public void Ten_mistakes_are_all_listed_with_place_and_nearest_word_and_cost_only_their_own_values()
    {
        ExpectError("zz-odd.json");
        ExpectError("NULL GUID");
        var content = LoadWith("content/goods/items/zz-odd.json", FAULTY);
        DatabaseManager.Init();
        var errors = content.Report.Errors.OrderBy(error => error.Line).ToList();
        Assert.Equal([4, 5, 6, 7, 8, 9, 12, 13, 14, 15], errors.Select(error => error.Line));
        Assert.Equal(
            "content/goods/items/zz-odd.json(4,5): error C102: \"Odd Bow\": "
            + "ItemTemplate has no field 'itemPricee'; did you mean 'itemPrice'?",
            errors[0].ToString());
        // A message with a suggestion ends in a quoted word and a question mark, so splitting at
        // the quotes leaves that word second from the end.
        Assert.Equal(
            ["itemPrice", "Weapon", "Alchemist", "ItemTemplateContainer"],
            errors.Where(error => error.Message.EndsWith('?')).Select(error => error.Message.Split('\'')[^2]));
        // This price follows six mistakes in the same record and must still be read.
        Assert.Equal(40, content.Find<ItemTemplate>("Odd Bow")!.itemPrice);
    }

    [Theory]
    [InlineData("content/goods/items/torn.json", "[\n{ \"name\": \"A\" \"uid\"", ContentFault.BrokenJson, 2)]
    [InlineData("content/goods/items/empty.json", "", ContentFault.BrokenJson, 1)]
    [InlineData("content/goods/itmes/lost.json", "[]", ContentFault.UnknownFolder, 1)]
    public void A_file_that_cannot_be_read_is_named_and_the_rest_loads(
        string path, string text, ContentFault fault, int line)
    {
        ExpectError(path);
        var content = LoadWith(path, text);
        var error = Assert.Single(content.Report.Errors);
        Assert.Equal((path, fault, line), (error.File, error.Fault, error.Line));
        Assert.NotEmpty(content.All<ItemTemplate>());
    }

    private static ContentLibrary LoadWith(string path, string text)
    {
        // Clears what earlier tests left behind before the library is loaded anew.
        TestGame.ResetProgram();
        return ContentLibrary.Load([.. ContentFile.Packaged(), new(path, Encoding.UTF8.GetBytes(text))]);
    }
}
