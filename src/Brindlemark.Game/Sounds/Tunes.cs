namespace Brindlemark.Game.Sounds;

/// <summary>The music of the shop.</summary>
internal static class Tunes
{
    public static Tune[] All =>
    [
        new("Lamps Lit", .36f, """
            B4 - - - D5 E5 | F#5 - - - E5 D5 | E5 - - - C#5 A4 | B4 - - - - . |
            D5 - - - B4 D5 | F#5 - - - A5 - | G5 - F#5 - E5 - | E5 - - - - . |
            B5 - - - A5 G5 | A5 - - - F#5 D5 | G5 - - - F#5 E5 | F#5 - - - C#5 - |
            D5 - - - E5 F#5 | G5 - F#5 - E5 - | C#5 - - - A4 - | B4 - - - - .
            """, "Bm D A Bm G D Em A G D Em F#m Bm Em F#m Bm", "0.123.", HasDrum: false),
        new("The Door Is Open", .27f, """
            A4 - D5 D5 - E5 | F#5 - A5 F#5 - D5 | G5 - F#5 E5 - D5 | E5 - - A4 - . |
            A4 - D5 D5 - E5 | F#5 - A5 B5 - A5 | G5 F#5 E5 E5 - C#5 | D5 - - - - . |
            B5 - B5 B5 A5 G5 | A5 - F#5 D5 - F#5 | G5 - E5 B4 - G5 | F#5 - E5 E5 - . |
            D5 - F#5 B5 - A5 | G5 - B5 A5 - G5 | F#5 G5 E5 A4 - C#5 | D5 - - - - .
            """, "D D G A D Bm A D G D Em A Bm G A D", "0.21.3", HasDrum: true),
        new("Four Roads", .25f, """
            G4 - B4 - D5 - - B4 | C5 - E5 - D5 - - . | B4 - D5 - G5 - F#5 E5 | D5 - - - A4 - - . |
            G4 - B4 - D5 - - G5 | E5 - G5 - E5 - D5 C5 | A4 - D5 - F#5 - E5 F#5 | G5 - - - - - - . |
            E5 - - F#5 G5 - E5 - | D5 - B4 - F#5 - - . | E5 - - D5 C5 - E5 - | D5 - A4 - D5 - - . |
            B4 - D5 - G5 - B5 - | A5 - G5 - E5 - C5 - | D5 - F#5 - A5 - F#5 - | G5 - - - - - - .
            """, "G C G D G C D G Em Bm C D G Am D G", "0.213.21", HasDrum: true),
        new("Paid in Full", .31f, """
            F#5 - - E5 D5 - | A4 - - - C#5 - | D5 - - C#5 B4 - | B4 - - - - . |
            A4 - D5 - F#5 - | G5 - - F#5 E5 - | E5 - C#5 - A4 - | E5 - - - - . |
            F#5 - - G5 A5 - | C#5 - - - E5 - | D5 - - E5 F#5 - | B5 - - - A5 G5 |
            F#5 - A5 - D5 - | E5 - G5 - B4 - | C#5 - - D5 E5 - | D5 - - - - .
            """, "D F#m Bm G D Em A A D A Bm G D Em A D", "012321", HasDrum: false),
    ];
}
