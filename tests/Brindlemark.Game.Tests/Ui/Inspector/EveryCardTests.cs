/*
 * Opens one card for each entry of a catalogue and checks that the card reads whole and that its
 * links work. The theory names a family, CardsOf turns it into a list of delayed openings, and the
 * test runs them one after another on the shared static inspector. Each opening has to start from
 * an empty stack, because a followed link is expected at depth 2. The error log is checked once,
 * after the last card of the family.
 */
using System.Text.RegularExpressions;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

/// <summary>Opens the card of everything in the catalogues, and follows each of its links there and back.</summary>
public sealed class EveryCardTests : IDisposable
{
    private const int MOST_ROWS = 60;
    /// <summary>
    /// Signs of text that was not filled in, matched with regard to case: %name%, {0}, a leftover
    /// closing tag, a_b, camelCase, the namespace, and two marker words.
    /// </summary>
    private const string HOLE = @"%[A-Za-z_]+%|\{\d\}|</|[a-z]_[A-Za-z]|\b[a-z]+[A-Z]|Brindlemark\.|ERROR|DEFAULT";

    private readonly TestGame game = TestGame.Start();

    private static QuickView Inspector => QuickView.instance;

    private static Node Card => Inspector.Find("Inspector")!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("items")]
    [InlineData("effects")]
    [InlineData("held effects")]
    [InlineData("skills")]
    [InlineData("crafter skills")]
    [InlineData("perks")]
    [InlineData("professions")]
    [InlineData("attributes")]
    [InlineData("boosts")]
    [InlineData("places")]
    [InlineData("monsters")]
    [InlineData("actions of monsters")]
    [InlineData("difficulties")]
    [InlineData("letters of the codex")]
    [InlineData("customers")]
    [InlineData("kinds of customer")]
    public void Each_card_reads_whole_and_each_link_on_it_leads_to_another_and_back(string family)
    {
        var cards = CardsOf(family);
        // Without this an empty catalogue would pass, as the loop would have nothing to check.
        Assert.NotEmpty(cards);
        foreach (var show in cards)
        {
            show();
            var (title, text) = (game.Text("CardTitle"), game.Text(Card));
            Assert.NotEmpty(title);
            Assert.False(Regex.IsMatch(text, HOLE), $"{title}: '{Regex.Match(text, HOLE)}' in {text}");
            Assert.All(TermsOnCard(), term => Assert.True(Glossary.GetGlossaryEntry(term) is not null, term));
            Assert.InRange(Links().Count, 0, MOST_ROWS);

            // The links are looked up afresh on each pass, so nodes that were replaced on the way
            // there and back are not clicked.
            for (var i = 0; i < Links().Count; i++)
            {
                var link = Links()[i];
                var where = $"{title}: {link.Name}";
                link.Click();
                Assert.True(QuickView.depth == 2, where);
                Inspector.Close();
                Assert.Equal(title, game.Text("CardTitle"));
            }
            // Empties the stack; otherwise the next card would open at depth 2 and its links at
            // depth 3.
            Inspector.CloseImmediateAll();
        }
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
    }

    private static List<Pressable> Links() =>
        [.. Card.Branch().OfType<Pressable>().Where(node =>
            node is (QuickViewLineItem or IconStatsDisplay) and not { Name: "CardRow Undiscovered item" })];

    /// <summary>
    /// Terms are the white stretches of labels that carry a GlossaryLink. The match is lazy, so two
    /// white words in one label give two terms, not one long one.
    /// </summary>
    private static IEnumerable<string> TermsOnCard() =>
        from text in Card.Branch().OfType<Label>()
        where text.Find<GlossaryLink>() is not null
        from Match term in Regex.Matches(text.Text, "<color=white>(.*?)</color>")
        select Markup.Strip(term.Groups[1].Value).Trim();

    /// <summary>
    /// Only wraps the calls: nothing is made or shown until the test runs the action.
    /// </summary>
    private static List<Action> Each<T>(Action<T> show) where T : Asset =>
        [.. ContentLibrary.Current.All<T>().Select(thing => (Action)(() => show(thing)))];

    /// <summary>
    /// The difficulties run from -12 to 12, which is 25 gaps. The last arm serves "kinds of
    /// customer" and adds the list of customers as one more card, but it also takes a misspelt
    /// family name.
    /// </summary>
    private List<Action> CardsOf(string family) => family switch
    {
        "items" => Each<ItemTemplate>(kind => Inspector.Show(game.MakeItem(kind.itemName, 100), true, true)),
        "effects" => Each<GameEffect>(effect => Inspector.ShowGameEffect(effect)),
        "held effects" => Each<GameEffect>(effect => Inspector.Show(effect.CreateActiveEffectFromUnit(null))),
        "skills" => Each<LearnableSkill>(Inspector.Show),
        "crafter skills" => Each<CrafterSkill>(skill => Inspector.ShowCrafterSkill("", skill.uid)),
        "perks" => Each<Perk>(Inspector.Show),
        "professions" => Each<CrafterTemplate>(Inspector.Show),
        "attributes" => Each<GameAttributeDefinition>(Inspector.Show),
        "boosts" => Each<GlobalBoost>(Inspector.Show),
        "places" => Each<WorldLocation>(Inspector.Show),
        "monsters" => Each<MOBTemplate>(Inspector.Show),
        "actions of monsters" => Each<MOBActionTemplate>(Inspector.Show),
        "difficulties" =>
            [.. Enumerable.Range(-12, 25).Select(gap => (Action)(() => Inspector.ShowExpeditionDifficulty($"{gap}")))],
        "letters of the codex" =>
            [.. Enumerable.Range('A', 26).Select(code => (Action)(() => Inspector.ShowGlossary($"{(char)code}")))],
        "customers" => Each<NPCTemplate>(kind => Inspector.Show(kind.CreateNPCFromTemplate())),
        _ => [.. Each<NPCTemplate>(Inspector.Show), Inspector.ShowNPCList],
    };
}
