/*
 * Builds the viewer's fixed parts: a scrolling column under a heading, with a paging button in
 * either top corner. Init calls BuildTree once, before it creates the text blocks, because those
 * are added to combatLogLayout. The hero summaries are the column's first children, so both kinds
 * of page share one scroll view.
 */
namespace Brindlemark.Game.Ui.Expeditions;

public sealed partial class CombatLogViewer
{
    private const float HEAD = 136;
    private const float BUTTON = 104;

    private Heading textRoundDetails = null!;
    private RoundButton buttonPrevRound = null!;
    private RoundButton buttonNextRound = null!;
    private ScrollView scrollView = null!;
    private Column combatLogLayout = null!;

    private void BuildTree()
    {
        Padding = FRAME;
        // All six summaries must exist before the column below copies them into its children;
        // Setup later clears the places that a smaller party leaves empty.
        for (var place = 0; place < PARTY_PLACES; place++)
            heroSummaryDetails.Add(new() { Name = $"HeroSummary{place}", bAllowCombatSummaryLevelup = true });
        Node[] parts =
        [
            scrollView = new ThemedScrollView
            {
                Place = Place.Fill(0, HEAD, 0, 0),
                Children =
                [
                    combatLogLayout = new Column
                    {
                        Name = "CombatLog", Padding = (26, 4, 30, 16), Gap = LINE_GAP,
                        Children = [.. heroSummaryDetails],
                    },
                ],
            },
            textRoundDetails = new Heading { Name = "CombatLogTitle", Place = Place.Top(HEAD, 0, BUTTON + 60) },
            buttonPrevRound = PagingButton("PreviousRound", "back", Anchor.TopLeft, 18, PreviousRound),
            buttonNextRound = PagingButton("NextRound", "next", Anchor.TopRight, -18, NextRound),
        ];
        Array.ForEach(parts, part => Add(part));
    }

    /// <summary>
    /// Silent, because Turn plays the click or the refusal itself.
    /// </summary>
    private static RoundButton PagingButton(string name, string mark, Vector2 corner, float inset, Action turn) => new()
    {
        Name = name, Mark = mark, Diameter = BUTTON, IsSilent = true, OnClick = turn,
        Place = Place.Anchored(corner, inset, 12),
    };
}
