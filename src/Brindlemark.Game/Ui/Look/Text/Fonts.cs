namespace Brindlemark.Game.Ui.Look;

/// <summary>The embedded fonts as families, and drawings for the signs that they lack.</summary>
[KeptAcrossRuns]
public static class Fonts
{
    private const string REGULAR_FILE = "SourceSerif4_400Regular.ttf";
    private const string BOLD_FILE = "SourceSerif4_700Bold.ttf";

    private static readonly SKTypeface Regular = Open(REGULAR_FILE);
    private static readonly SKTypeface Italic = Open("SourceSerif4_400Regular_Italic.ttf");
    private static readonly SKTypeface Bold = Open(BOLD_FILE);
    private static readonly SKTypeface BoldItalic = Open("SourceSerif4_700Bold_Italic.ttf");

    // Its own figures dance on the line, so numbers are set in the book type.
    private static readonly FontFamily Story = new(Open("Almendra_700Bold.ttf"))
    {
        Figures = Bold, FiguresScale = .84f,
    };

    /// <summary>In the order of <see cref="FontStyle"/>.</summary>
    private static readonly FontFamily[] Book =
    [
        new(Regular, Bold, Italic), new(Bold, Italic: BoldItalic), new(Italic, BoldItalic), new(BoldItalic),
    ];

    private static readonly (char Sign, string Icon)[] Signs =
        [('⇄', "swap"), ('⮉', "up"), ('☁', "cloud")];

    public static FontFamily Family(Typeface face, FontStyle cut) => face == Typeface.Story ? Story : Book[(int)cut];

    public static void InstallSigns()
    {
        lock (Signs)
        {
            if (TextFont.Signs.Count > 0)
                return;
            foreach (var (sign, icon) in Signs)
                TextFont.Signs[sign] = (canvas, box, colour) => new Painter(canvas).Mark(icon, box, colour);
        }
    }

    /// <summary>Another of the game's cuts stands in for one that cannot be read.</summary>
    private static SKTypeface Open(string file) => new[] { file, REGULAR_FILE, BOLD_FILE }
        .Select(name => FontFamily.Open(name, Art.Open(name)))
        .FirstOrDefault(face => face is not null) ?? SKTypeface.Default;
}
