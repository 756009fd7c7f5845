/*
 * Builds the inspector's fixed frame and the pools from which cards draw their rows. Init calls
 * BuildTree once, before it wires the buttons, the dimmed ground and the header, because the
 * fields are null until then. Header and round buttons stay in place while the content column
 * scrolls. That column holds the codex controls, the description and all pooled rows, so whatever
 * a card adds scrolls together.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    /// <summary>The card's text below its header; a perk adds its status to it.</summary>
    public ThemedText textDescription = null!;

    /// <summary>
    /// These fields are set by BuildTree, several of them from within the nested initializers, so
    /// moving a node there must keep its assignment.
    /// </summary>
    private OverlayWindow window = null!;
    private QuickViewHeader header = null!;
    private ScrollView scroll = null!;
    private Column transformContent = null!;
    private CodexControls codexControls = null!;
    private RoundButton backButton = null!;
    private RoundButton quickViewCloseButton = null!;

    private void BuildTree()
    {
        // Made ahead of the window because it is used twice, as the window's heading and as the
        // first child of the column, above the scroll view and therefore outside it.
        header = new QuickViewHeader { Padding = (34, 0, 34, 14) };
        // The two round buttons ignore the layout and are anchored to the window's corners. They
        // are silent because Close plays the click itself, and CloseImmediateAll ends in Close; a
        // sound of their own would be heard twice.
        window = Add(new OverlayWindow
        {
            Name = "Inspector", Heading = header,
            Content =
            [
                new Column
                {
                    Gap = 6,
                    Children =
                    [
                        header,
                        scroll = new FittedScrollView(tallest: 1440)
                        {
                            Name = "CardScroll", Padding = (30, 10, 36, 30),
                            Children =
                            [
                                transformContent = new Column
                                {
                                    Gap = 16,
                                    Children =
                                    [
                                        codexControls = new CodexControls(this),
                                        textDescription = new ThemedText
                                        {
                                            Name = "CardText", Colour = Tone.TextSoft, Wraps = true, Padding = (12, 8),
                                        },
                                    ],
                                },
                            ],
                        },
                    ],
                },
                backButton = new RoundButton
                {
                    Name = PREV_BUTTON_OBJECT_NAME, Mark = "back", IsSilent = true, IgnoresLayout = true,
                    Place = Place.Anchored(Anchor.TopLeft, -38, -76, 124, 124),
                },
                quickViewCloseButton = new RoundButton
                {
                    Name = CLOSE_BUTTON_OBJECT_NAME, Mark = "close", Mood = ButtonMood.Refuse, IsSilent = true,
                    IgnoresLayout = true, Place = Place.Anchored(Anchor.TopRight, 0, -2, 124, 124),
                },
            ],
        });
        // Pooled text lines get a link of their own in MakeTextLine, so glossary links work in the
        // description and in the rows alike.
        textDescription.Attach(new GlossaryLink());
        window.Window.Ground = Tone.Hex("3A261E");
        window.Window.Padding = (24, 60, 24, 24);
        // Cards hang from one height, so that the way back and the way out stay under the finger.
        window.Window.Place = Place.Top(Place.FIT, 220, 60);

        // The pools need transformContent, so they come after the tree. They all share this one
        // parent, which lets rows of different kinds stand mixed in one column; Append sees to
        // their order.
        quickViewLineItemPool = new(transformContent, () => new QuickViewLineItem());
        quickViewLineItemTextPool = new(transformContent, MakeTextLine);
        headingPool = new(transformContent, () => new Heading { Padding = (0, 14, 0, 0) });
        quickViewTripletPool = new(transformContent, () => new QuickViewTriplet());
        quickViewTripleButtonPool = new(transformContent, () => new QuickViewTripleButton());
        gameAttributeValueDisplayPool = new(transformContent, () => new GameAttributeValuesDisplay());
    }

    /// <summary>
    /// Gives a line its look and glossary link when it is made, so GetLineItemTextDisplay has only
    /// to change the text when the line is used again.
    /// </summary>
    private static ThemedText MakeTextLine()
    {
        var line = new ThemedText { Colour = Tone.TextSoft, Wraps = true, Padding = (12, 6) };
        line.Attach(new GlossaryLink());
        return line;
    }
}
