/*
 * Takes the fenced JSON blocks out of the embedded guide, adds them to the packaged content and
 * checks the resulting library. The block without a folder becomes a path in the worlds file, and
 * the others become files of their own in the folder that their fence names. Change edits a
 * packaged file as a JSON tree before ContentLibrary loads the whole list.
 */
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Tests;

/// <summary>The examples of docs/content.md, each put where the guide says.</summary>
public sealed partial class GuideExampleTests
{
    private const string WORLDS = "content/world/worlds/worlds.json";
    private const string LESSONS = "content/guidance/catalogue/catalogue.json";

    /// <summary>Kinds whose class is an example, too.</summary>
    private static readonly string[] Classes = ["MOBSneezeActionTemplate", "CloseDealsMissionDefinition"];

    [Fact]
    public void Whoever_follows_the_guide_passes_the_check()
    {
        Array.ForEach(Classes, ExpectError);
        var examples = Example().Matches(Guide())
            .Select(match => (Folder: match.Groups[1].Value, Text: match.Groups[2].Value)).ToList();
        // Single throws unless exactly one block has no folder, so a second such block in the
        // guide breaks the test here.
        var path = JsonNode.Parse(examples.Single(example => example.Folder == "").Text)!;
        var files = ContentFile.Packaged().ConvertAll(file => file.Path switch
        {
            WORLDS => Change(file, worlds =>
            {
                var place = new JsonObject { ["worldLocation"] = "Washing Line" };
                worlds[0]!["worldLocationDetails"]!.AsArray().Add(place);
                worlds[0]!["worldLocationPaths"]!.AsArray().Add(path);
            }),
            LESSONS => Change(file, catalogue => catalogue[0]!["tutorials"]!.AsArray().Add("Odd Socks")),
            _ => file,
        });
        files.AddRange(examples.Where(example => example.Folder != "").Select((example, i) =>
            new ContentFile($"content/{example.Folder}/example-{i}.json", Encoding.UTF8.GetBytes(example.Text))));

        TestGame.ResetProgram();
        var content = ContentLibrary.Load(files);
        DatabaseManager.Init();

        // Errors are allowed as long as each message names one of Classes. An empty list passes
        // too.
        Assert.All(
            content.Check().Errors, error => Assert.Contains(Classes, kind => error.Message.Contains(kind)));
    }

    /// <summary>
    /// The callback edits the parsed tree in place, and the result is a copy of the file record
    /// with new bytes.
    /// </summary>
    private static ContentFile Change(ContentFile file, Action<JsonNode> change)
    {
        var records = JsonNode.Parse(file.Bytes)!;
        change(records);
        return file with { Bytes = Encoding.UTF8.GetBytes(records.ToJsonString()) };
    }

    private static string Guide()
    {
        using var guide = new StreamReader(typeof(GuideExampleTests).Assembly.GetManifestResourceStream("content.md")!);
        return guide.ReadToEnd();
    }

    /// <summary>
    /// Group 1 is the folder after the fence's "json" and may be empty; group 2 is the body, taken
    /// lazily so that it stops at the first closing fence. Multiline ties ^ to line starts, and
    /// Singleline lets the body span lines.
    /// </summary>
    [GeneratedRegex(@"^```json ?(\S*)\n(.*?)\n```", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Example();
}
