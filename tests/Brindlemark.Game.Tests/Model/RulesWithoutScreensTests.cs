/*
 * Keeps the rules in Model apart from the screens by searching their source text for names under
 * Ui. The files found are compared with Exceptions in both directions, so a new offender fails the
 * test and so does a listed file that no longer offends.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Tests;

public partial class RulesWithoutScreensTests
{
    /// <summary>The rules that reach into a room of the screens all the same. This list only shrinks.</summary>
    private static readonly string[] Exceptions =
    [
        "Combat/Actions/BeltUse.cs",
        "Crafting/CrafterData.cs",
        "Crafting/Jobs/CraftingDraft.cs",
        "Crafting/Jobs/CraftingHarvest.cs",
        "Effects/Boosts/GlobalBoost.cs",
        "Effects/Kinds/GrantExperienceOrSkillGameEffect.cs",
        "Skills/Perks/CrafterPerkGiftItems.cs",
    ];

    [Fact]
    public void No_further_rule_reaches_into_a_room_of_the_screens()
    {
        // Climbs from this source file's folder to the root of the repository, so moving the file
        // to another depth breaks the path.
        var model = Path.GetFullPath("../../../src/Brindlemark.Game/Model", Path.GetDirectoryName(ThisFile())!);
        var reaching = Directory.GetFiles(model, "*.cs", SearchOption.AllDirectories)
            .Where(file => RoomOfUi().IsMatch(File.ReadAllText(file)))
            .Select(file => Path.GetRelativePath(model, file).Replace('\\', '/'))
            .ToList();
        var (added, gone) = (reaching.Except(Exceptions).ToList(), Exceptions.Except(reaching).ToList());

        Assert.True(added is [], $"In Model, {string.Join(", ", added)} now needs a room of Ui. Let the screen call the "
            + "rule or listen to its events, or move what only a screen needs into its room.");
        Assert.True(gone is [], $"{string.Join(", ", gone)} needs no room of Ui any more: take it off the list here.");
    }

    /// <summary>
    /// The compiler fills in the caller's path at build time; the sources must still lie there when
    /// the test runs.
    /// </summary>
    private static string ThisFile([CallerFilePath] string path = "") => path;

    /// <summary>
    /// Ui.Look, Ui.Widgets and Ui.Frame are allowed. The inner word boundary keeps a longer name
    /// that merely starts with one of them, such as Ui.Lookout, a match.
    /// </summary>
    [GeneratedRegex(@"\bUi\.(?!(Look|Widgets|Frame)\b)\w")]
    private static partial Regex RoomOfUi();
}
