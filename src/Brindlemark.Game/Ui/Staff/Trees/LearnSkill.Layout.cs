/*
 * Builds the body of the skill note and works out where it opens. The constructor runs BuildTree,
 * which fills the text and button fields that Setup later writes to. Setup ends with PlaceBeside,
 * which places the note and adds the tail that PaintTail draws.
 */
namespace Brindlemark.Game.Ui.Staff;

public sealed partial class LearnSkill
{
    private const float WIDTH = 800;
    private const float TAIL = 44;
    private const float DISTANCE = 120;   // from the node's middle to the popup's edge

    private ThemedText textTitle = null!;
    private ThemedText textDescription = null!;
    private ThemedText textCost = null!;
    private ThemedText textSkillAcquired = null!;
    private ThemedButton imageLearnButton = null!;

    private void BuildTree() => Add(new Plank
    {
        Colour = Tone.WoodDark, BlocksPointer = true,
        Children =
        [
            new Column
            {
                Padding = (38, 14, 38, 34), Gap = 10,
                Children =
                [
                    new Pressable
                    {
                        Name = "LearnSkillHeader", MinHeight = 100, OnClick = HeaderClick,
                        Children =
                        [
                            textTitle = new ThemedText
                            {
                                Style = TextStyle.Caption, Align = Alignment.Centre, Wraps = true,
                            },
                        ],
                    },
                    textDescription = new ThemedText { Name = "Description", Colour = Tone.TextSoft, Wraps = true },
                    textCost = new ThemedText { Name = "Cost", Style = TextStyle.Strong, Wraps = true },
                    textSkillAcquired = new ThemedText
                    {
                        Name = "Acquired", Style = TextStyle.Strong, Align = Alignment.Centre,
                    },
                    imageLearnButton = new ThemedButton
                    {
                        Name = "LearnButton", Caption = "Learn", Mark = "enlightenment", IsSilent = true,
                        OnClick = LearnButtonClick,
                    },
                ],
            },
        ],
    });

    /// <summary>Opens toward the middle of the area, with a tail that points back at the node.</summary>
    private void PlaceBeside(Vector2 node, Vector2 area)
    {
        // The shift runs from +360 at the area's left edge to -360 at its right, and the clamp
        // holds it there. With a width of 1320, a node at X = 330 gives (.45 - .9 * .75) * 800 =
        // -180.
        var aside = (.45f - .9f * Maths.Clamp01(node.X / area.X + .5f)) * WIDTH;
        var isBelow = node.Y <= 0;
        var edge = isBelow ? Anchor.Top : Anchor.Bottom;
        var down = isBelow ? 1 : -1;
        // Y counts from the chosen edge, not the middle: with a height of 1520, a node at Y = -300
        // gives 580 below the top, 120 below the node.
        Place = Place.Anchored(edge, node.X + aside, node.Y + down * (area.Y / 2 + DISTANCE), WIDTH);
        // Negating the shift keeps the tail in line with the node. Of its 44 units, 10 overlap the
        // plank.
        Add(new Drawing(typeof(LearnSkill), PaintTail)
        {
            Place = Place.Anchored(edge, -aside, down * (10 - TAIL), 2 * TAIL, TAIL),
            Rotation = isBelow ? 0 : 180, Overhang = 6,
        });
    }

    private static void PaintTail(Painter painter, SKRect box)
    {
        using var face = Shapes.Svg($"M0 {box.Bottom} L{box.MidX} 0 L{box.Right} {box.Bottom}Z");
        // Left open at the base, so that no ink line parts the tail from the plank.
        using var edge = Shapes.Svg($"M10 {box.Bottom - 10} L{box.MidX} 0 L{box.Right - 10} {box.Bottom - 10}");
        painter.Fill(face, Tone.WoodDark);
        painter.Stroke(edge, Tone.Ink);
    }
}
