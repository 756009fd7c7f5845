/*
 * Names the cuts and sizes of type for the interface and turns them into fonts through
 * Fonts.Family. Static fields initialise from top to bottom, so Banner, Figure and Body must stay
 * above the styles copied from them.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A cut of type at a size in canvas units. For another size: <c>TextStyle.Title with { Size = 100 }</c>.
/// </summary>
public sealed record TextStyle(Typeface Face, FontStyle Cut, float Size)
{
    public static readonly TextStyle Banner = new(Typeface.Story, FontStyle.Bold, 190);
    public static readonly TextStyle Title = Banner with { Size = 112 };
    public static readonly TextStyle Heading = Banner with { Size = 76 };
    public static readonly TextStyle Caption = Banner with { Size = 64 };
    public static readonly TextStyle Figure = new(Typeface.Book, FontStyle.Bold, 60);
    public static readonly TextStyle Name = Figure with { Size = 52 };
    public static readonly TextStyle Strong = Figure with { Size = 44 };
    public static readonly TextStyle Label = Figure with { Size = 40 };
    public static readonly TextStyle Body = new(Typeface.Book, FontStyle.Normal, 44);
    public static readonly TextStyle Aside = Body with { Cut = FontStyle.Italic };
    public static readonly TextStyle Small = Body with { Size = 40 };

    /// <summary>
    /// Built anew at each read; the Story face has a single family, so Cut changes nothing there.
    /// </summary>
    public TextFont Font => new(Fonts.Family(Face, Cut), Size);
}
