/*
 * Builds the card of one crafter in a list: portrait on the left, title, class and progress in the
 * middle, action button on the right. Profession must be known before BuildTree runs, as names and
 * icon are taken from it.
 */
using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class Crafter
{
    /// <summary>
    /// The middle rows are placed by hand within this height: title from 20 to 88, class from 88 to
    /// 150, bar from 162 to 220. A lower card means moving them.
    /// </summary>
    public const float HEIGHT = 250;

    private Person portrait;
    private ThemedText textTitle;
    private ThemedText textClass;
    private ThemedText textAside;
    private Bar progressBar;
    private RoundButton actionButton;

    /// <summary>
    /// Tells the compiler that these fields are set once BuildTree returns. A new control field
    /// should be added to the list.
    /// </summary>
    [MemberNotNull(nameof(portrait), nameof(textTitle), nameof(textClass), nameof(textAside), nameof(progressBar),
        nameof(actionButton))]
    private void BuildTree()
    {
        Height = HEIGHT;
        Add(new Node
        {
            Name = "Face", Place = Place.Fill(4), ClipsChildren = true,
            Children =
            [
                new Pressable
                {
                    Name = $"{Profession.crafterName}_type", Place = Place.At(20, 10, 188, 200),
                    OnClick = CrafterIconClick,
                    Children = [portrait = new Person()],
                },
            ],
        });
        // Leaves 250 free on the left for the portrait and 200 on the right, where the button
        // needs 148 plus its inset of 28.
        Add(new Pressable
        {
            Name = $"{Profession.crafterName}_middle", Place = Place.Fill(250, 0, 200, 0), OnClick = CrafterIconClick,
            Children =
            [
                textTitle = new ThemedText { Name = "Title", Style = TextStyle.Name, Place = Place.Top(68, 20) },
                new Row
                {
                    Place = Place.Top(62, 88), Gap = 16,
                    Children =
                    [
                        new Picture { Sprite = Profession.crafterIcon, Width = 58, Height = 58 },
                        textClass = new ThemedText
                        {
                            Name = "Class", Style = TextStyle.Small, Colour = Tone.TextSoft,
                        },
                        textAside = new ThemedText
                        {
                            Name = "Aside", Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft,
                            Align = Alignment.End, Grow = 1, SmallestScale = .95f,
                        },
                    ],
                },
                progressBar = new Bar { Place = Place.Top(58, 162) },
            ],
        });
        // Added beside the two other press areas, not inside them, as it has a different action.
        actionButton = Add(new RoundButton
        {
            Place = Place.Anchored(Anchor.Right, -28, 0, 148, 158), OnClick = CrafterActionClick,
        });
    }
}
