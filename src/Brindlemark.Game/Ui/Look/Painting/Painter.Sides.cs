using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>What fills the sides of a wide window.</content>
public sealed partial class Painter
{
    /// <summary>What stands on each of the shelves, from the post outward.</summary>
    private static readonly string[][] Stock =
    [
        ["round-potion", "standing-potion", "potion-ball", "square-bottle", "honey-jar Gold", "corked-tube GreenBrew"],
        ["round-shield", "visored-helm", "breastplate", "boots", "gauntlet", "cloak Cloth"],
        ["book-pile Magic", "bookshelf Copper", "crystal-ball Sapphire", "scroll-unfurled", "candle-holder Gold"],
        ["bread", "cheese-wedge Gold", "pumpkin Fire", "mushroom", "herbs-bundle", "grapes Magic"],
        ["wooden-crate", "barrel Timber", "chest Copper", "powder-bag", "barrel Leather", "knapsack"],
    ];

    /// <summary>The rest of the shop in shadow, behind a post that stands at the left edge.</summary>
    public void Side(float width)
    {
        using var whole = Rect(Box(0, 0, width, HEIGHT));
        Clipped(whole, () =>
        {
            var wall = Tone.Hex("2C4F4E");
            Bands(whole.Bounds, wall, wall.Darker(.35f));
            Paper(Box(0, 0, width, HEIGHT), wall);
            for (var shelf = 0; shelf < Stock.Length; shelf++)
            {
                var y = 620 + shelf * 400;
                for (var x = 250f; x < width; x += 240)
                    Sprites.Parse(Stock[shelf][(int)(x / 240) % Stock[shelf].Length]).Draw(canvas,
                        Box(x, y - 192, 196, 196));
                Fill(Box(190, y, width, 34), 6, Tone.Hex("4A3020"));
                Fill(Box(190, y, width, 8), 4, Tone.Hex("7A5436"));
            }
            Fill(whole, Tone.Hex("10201F").Fade(.62f));
            Glow(width * .45f, 420, 1000, Tone.Hex("FFC766").Fade(.42f));
            Lantern(width * .45f, 40, 190, 260);
            Beam(Box(-20, -30, width + 60, 70));
            using var shade = Rect(Box(0, 0, width, HEIGHT));
            Gradient(shade, [Tone.Night.Fade(0), Tone.Night.Fade(.72f)], new(width * .25f, 0), new(width, 0));
        });
        // The post must not cover the edge of the room, where lists have their scroll bars.
        using var post = Rect(Box(4, -20, 86, HEIGHT + 40));
        Wood(post, Tone.Wood);
        for (var y = 300f; y < HEIGHT; y += 560)
        {
            using var band = Round(Box(-4, y, 102, 44), 10);
            Gradient(band, [Tone.BrassLight, Tone.Brass, Tone.BrassDark]);
            Stroke(band, Tone.Ink);
        }
    }
}
