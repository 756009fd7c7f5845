using static Brindlemark.Game.Sounds.Round;

namespace Brindlemark.Game.Sounds;

/// <summary>The music of the shop in the order of the playlist, which begins with the second.</summary>
internal static class Tunes
{
    public static Tune[] All =>
    [
        new("Shutters Down", .36f, """
            E4 - A4 C#5 - B4 | A4 - - E4 - . | F#4 - A4 D5 - C#5 | B4 - - - - . |
            E4 - A4 C#5 - E5 | C#5 - A4 F#4 - A4 | B4 - C#5 D5 - B4 | G#4 - - B4 - . |
            F#5 - E5 D5 - F#5 | E5 - - C#5 - . | D5 - C#5 B4 - D5 | C#5 - - A4 - . |
            F#4 - A4 D5 - C#5 | B4 - C#5 D5 - B4 | E4 - G#4 B4 - G#4 | A4 - - - - .
            """, "A A D E A F#m Bm E D A Bm F#m D Bm E A", "0.3.4.", "O..x..",
            Lute, Flute | Second, Lute | Second | Thin),
        new("The Door Is Open", .27f, """
            A4 - D5 D5 - E5 | F#5 - A5 F#5 - D5 | G5 - F#5 E5 - D5 | E5 - - A4 - . |
            A4 - D5 D5 - E5 | F#5 - A5 B5 - A5 | G5 F#5 E5 E5 - C#5 | D5 - - - - . |
            B5 - B5 B5 A5 G5 | A5 - F#5 D5 - F#5 | G5 - E5 B4 - G5 | F#5 - E5 E5 - . |
            D5 - F#5 B5 - A5 | G5 - B5 A5 - G5 | F#5 G5 E5 A4 - C#5 | D5 - - - - .
            """, "D D G A D Bm A D G D Em A Bm G A D", "0.43.5", "O..x..",
            Lute | Drum, Flute | Drum, Lute | Low | Thin, Flute | Octaves | Second | Drum),
        new("The Ferryman's Change", .2f, """
            D5 - - - B4 - | G4 - - A4 B4 - | E5 - - - C5 - | A4 - - B4 C5 - |
            D5 - - - G5 - | G5 - F#5 - E5 - | E5 - - D5 C5 - | D5 - - - - . |
            D5 - - - B4 - | G4 - - A4 B4 - | E5 - - - C5 - | A5 - G5 - E5 - |
            D5 - - - G5 - | E5 - D5 - C5 - | A4 - - G4 F#4 - | G4 - - - - . |
            E5 - F#5 - G5 - | F#5 - - - D5 - | E5 - - F#5 G5 - | D5 - - - - . |
            E5 - F#5 - G5 - | B5 - - A5 F#5 - | A5 - G5 - E5 - | F#5 - - E5 D5 - |
            G5 - - F#5 E5 - | D5 - - - G5 - | A5 - - G5 E5 - | F#5 - - E5 D5 - |
            D5 - - - B4 - | E5 - D5 - C5 - | A4 - - G4 F#4 - | G4 - - - - .
            """, "G G C Am G Em Am D G Em C Am G C D G Em Bm C G Em Bm Am D Em G Am D G C D G", "0.3.5.", "O.x.x.",
            Lute | Drum, Flute | Second | Thin, Concertina | Second | Drum),
        new("No Refunds", .17f, """
            E5 E5 B4 - E5 F#5 G5 - | F#5 F#5 D5 - A4 - D5 - | E5 E5 B4 - E5 F#5 G5 - | A5 - G5 F#5 E5 - C#5 - |
            E5 E5 B4 - E5 F#5 G5 - | F#5 F#5 D5 - F#5 G5 A5 - | B5 - A5 F#5 D5 - F#5 - | E5 - - - E5 - - . |
            G5 G5 E5 - B4 - E5 - | F#5 F#5 D5 - A4 - D5 - | G5 - B5 - A5 G5 F#5 G5 | A5 - E5 - C#5 - E5 - |
            E5 E5 B4 - E5 F#5 G5 - | A5 - F#5 - D5 - F#5 - | B5 - A5 F#5 D5 - F#5 - | E5 - - - - - - . |
            B5 - - A5 G5 - B5 - | A5 - - F#5 D5 - F#5 - | E5 F#5 E5 C#5 A4 - C#5 - | B4 - - - D5 - F#5 - |
            G5 G5 D5 - G5 A5 B5 - | F#5 F#5 D5 - F#5 G5 A5 - | E5 - C#5 - A4 - B4 C#5 | D5 - - - B4 - - . |
            B5 - - A5 G5 - B5 - | A5 - - F#5 A5 - F#5 - | G5 - E5 - G5 F#5 E5 - | C#5 - E5 - A4 - C#5 - |
            E5 E5 B4 - E5 F#5 G5 - | F#5 F#5 D5 - F#5 G5 A5 - | B5 - A5 F#5 D5 - F#5 - | E5 - - - - - - .
            """, "Em D Em A Em D Bm Em Em D G A Em D Bm Em G D A Bm G D A Bm G D Em A Em D Bm Em",
            "0.5.3.4.", "O...x...",
            Lute | Drum, Marimba | Thin, Flute | Octaves | Second | Drum),
        new("Fog on the Fen", .4f, """
            A4 - - - B4 C5 | D5 - - - B4 - | C5 - B4 - A4 - | E4 - - - - . |
            A4 - - - B4 C5 | D5 - - E5 F#5 - | E5 - D5 - C5 - | B4 - - - - . |
            E5 - - - G5 - | D5 - - B4 D5 - | A5 - - G5 F#5 - | E5 - - - - . |
            G5 - - E5 C5 - | D5 - - C5 B4 - | G4 - - A4 B4 - | A4 - - - - .
            """, "Am G Am Em Am D C Em C G D Em C G Em Am", "0.2345", "O.x.x.",
            Flute, Lute | Runs, Flute | Second),
        new("Four Roads", .25f, """
            G4 - B4 - D5 - - B4 | C5 - E5 - D5 - - . | B4 - D5 - G5 - F#5 E5 | D5 - - - A4 - - . |
            G4 - B4 - D5 - - G5 | E5 - G5 - E5 - D5 C5 | A4 - D5 - F#5 - E5 F#5 | G5 - - - - - - . |
            E5 - - F#5 G5 - E5 - | F#5 - D5 - B4 - - . | E5 - - D5 C5 - E5 - | D5 - A4 - D5 - - . |
            B4 - D5 - G5 - B5 - | A5 - G5 - E5 - C5 - | D5 - F#5 - A5 - F#5 - | G5 - - - - - - .
            """, "G C G D G C D G Em Bm C D G Am D G", "0.435.43", "O...x...",
            Lute | Drum, Flute | Second | Drum, Lute | Runs | Thin, Concertina | Octaves | Drum),
        new("Snow Before Supper", .22f, """
            F#5 G#5 A5 - C#5 - | G#5 F#5 E5 - B4 - | F#5 E5 D5 - A4 - | C#5 - - - - . |
            F#5 G#5 A5 - C#5 - | D5 E5 F#5 - A5 - | B5 A5 G#5 - E5 - | G#5 - - - C#5 . |
            F#5 G#5 A5 - C#5 - | G#5 F#5 E5 - B4 - | F#5 E5 D5 - A4 - | B4 C#5 D5 - F#5 - |
            E5 D5 C#5 - A4 - | D5 C#5 B4 - D5 - | B4 A4 G#4 - B4 - | A4 - F#4 - - . |
            C#5 - - D5 E5 - | A5 - - G#5 E5 - | B5 A5 G#5 - E5 - | F#5 - - - - . |
            F#5 - - G#5 F#5 - | E5 - - C#5 A4 - | D5 C#5 B4 - F#5 - | E5 - - - C#5 . |
            F#5 - - G#5 A5 - | B5 - - A5 G#5 - | A5 - - G#5 F#5 - | D5 - - - F#5 - |
            E5 D5 C#5 - A4 - | D5 C#5 B4 - D5 - | B4 A4 G#4 - B4 - | F#4 - - - - .
            """, "F#m E D C#m F#m D E C#m F#m E D Bm A Bm E F#m A A E F#m D A Bm C#m D E F#m D A Bm E F#m",
            "0.354.", "O.x.x.",
            Flute, Lute | Second | Drum, Flute | Octaves | Runs | Drum),
        new("Uphill Both Ways", .15f, """
            E5 - - F#5 G#5 - - - F#5 E5 - - B4 - - - | D5 - - E5 F#5 - - - E5 D5 - - A4 - - - |
            E5 - - F#5 G#5 - - A5 B5 - - - G#5 - - - | A5 - - F#5 E5 C#5 - - E5 - - - - - - . |
            E5 - - F#5 G#5 - - - F#5 E5 - - B4 - - - | D5 - - E5 F#5 - - - E5 D5 - - A4 - - - |
            F#5 - - G#5 A5 - - F#5 E5 D5 - - F#5 - - - | E5 - - - B4 - - - E5 - - - - - - . |
            B5 - - - B5 G#5 - - F#5 - - G#5 E5 - - - | A5 - - - A5 F#5 - - E5 - - F#5 D5 - - - |
            C#5 - - D5 E5 - - F#5 A5 - - - E5 - - - | F#5 - - E5 D5 B4 - - F#5 - - - - - - . |
            B5 - - - B5 G#5 - - F#5 - - G#5 E5 - - - | A5 - - - A5 F#5 - - E5 - - F#5 D5 - - - |
            F#5 - - G#5 A5 - - F#5 E5 D5 - - F#5 - - - | E5 - - - B4 - - - E5 - - - - - - .
            """, "E D E A E D D E E D A Bm E D D E", "0...4...3...5...", "O...x...O...x...",
            Lute | Drum, Flute | Thin, Concertina | Octaves | Drum),
        new("The Heron Keeps Still", .3f, """
            D5 - - - - - E5 F#5 | E5 - - - - - C#5 - | D5 - - - - - B4 D5 | E5 - - - - - - . |
            D5 - - - - - E5 F#5 | A5 - - - - - G5 - | F#5 - - - D5 - B4 - | C#5 - - - E5 - - . |
            G5 - - F#5 E5 - B4 - | C#5 - - - E5 - - - | G5 - - F#5 E5 - G5 - | F#5 - - . D5 E5 F#5 G5 |
            B5 - - - - - A5 G5 | A5 - - - F#5 - D5 - | C#5 - - - B4 - A4 - | G4 - - - - - - .
            """, "G A G A G A Bm F#m Em A Em D G D A G", "0.3.4.5.", "O...x...",
            Flute, Lute | Runs | Second, Flute | Second),
        new("Thirteen to the Dozen", .2f, """
            D5 - E5 F#5 - D5 A4 - D5 | E5 - D5 C5 - G4 C5 - - | D5 - E5 F#5 - G5 A5 - F#5 | G5 - D5 B4 - - - - . |
            D5 - E5 F#5 - D5 A4 - D5 | E5 - D5 C5 - D5 E5 - G5 | A5 - G5 E5 - C5 A4 - C5 | D5 - - A4 - - D5 - . |
            A5 B5 A5 F#5 - A5 D5 - - | G5 A5 G5 E5 - G5 C5 - - | B4 C5 D5 G5 - D5 B4 - G4 | A4 - C5 E5 - - - - . |
            A5 B5 A5 F#5 - D5 F#5 - A5 | B5 - A5 G5 - D5 B4 - D5 | E5 - D5 C5 - G4 C5 - E5 | D5 - - - - - - - .
            """, "D C D G D C Am D D C G Am D G C D", "0.34.53.4", "O..x..x..",
            Flute | Drum, Lute | Runs | Drum, Marimba | Thin, Flute | Octaves | Second | Drum),
        new("Odd Change", .25f, """
            B4 C#5 D5 F#5 - | E5 - C#5 B4 - | B4 C#5 D5 F#5 - | G#5 - - E5 . |
            F#5 E5 D5 B4 - | C#5 - E5 A5 - | G#5 F#5 E5 B4 - | C#5 - - - . |
            B4 C#5 D5 F#5 - | E5 - C#5 B4 - | B4 C#5 D5 F#5 - | G#5 - A5 B5 - |
            A5 - F#5 E5 - | G#5 - E5 B4 - | C#5 D5 C#5 A4 - | B4 - - - . |
            F#5 G#5 A5 F#5 - | E5 - C#5 A4 - | F#5 G#5 A5 F#5 - | B5 - - G#5 . |
            A5 G#5 F#5 C#5 - | D5 - F#5 B5 - | G#5 F#5 E5 G#5 - | F#5 - - - . |
            F#5 G#5 A5 F#5 - | E5 - C#5 A4 - | B4 C#5 E5 G#5 - | A5 - - F#5 . |
            F#5 E5 D5 B4 - | E5 - C#5 B4 - | C#5 D5 C#5 A4 - | B4 - - - .
            """, "Bm E Bm E Bm A E F#m Bm E Bm E A E A Bm D A D E F#m Bm E F#m D A E F#m Bm E A Bm", "0.43.", "O..x.",
            Marimba | Drum, Lute | Second | Drum, Flute | Octaves | Drum),
        new("Paid in Full", .31f, """
            F#5 - - E5 D5 - | A4 - - - C#5 - | D5 - - C#5 B4 - | B4 - - - - . |
            A4 - D5 - F#5 - | G5 - - F#5 E5 - | E5 - C#5 - A4 - | E5 - - - - . |
            F#5 - - G5 A5 - | C#5 - - - E5 - | D5 - - E5 F#5 - | B5 - - - A5 G5 |
            F#5 - A5 - D5 - | E5 - G5 - B4 - | C#5 - - D5 E5 - | D5 - - - - .
            """, "D F#m Bm G D Em A A D A Bm G D Em A D", "034543", "O.x.x.",
            Lute, Flute | Second, Lute | Low | Thin, Flute | Runs | Second),
        new("Flour on Everything", .125f, """
            A5 - E5 F#5 E5 - C#5 - | C#5 D5 C#5 B4 A4 - - - | F#5 - D5 E5 D5 - A4 - | B4 C#5 B4 A4 G#4 - - . |
            A5 - E5 F#5 E5 - C#5 - | D5 E5 F#5 G#5 A5 - - - | B5 - G#5 - E5 - B4 - | C#5 - - - E5 - - . |
            A5 - E5 F#5 E5 - C#5 - | C#5 D5 C#5 B4 A4 - - - | F#5 - D5 E5 D5 - A4 - | B4 C#5 D5 E5 F#5 - - . |
            G#5 - E5 F#5 E5 - B4 - | C#5 D5 E5 F#5 E5 - C#5 - | B4 C#5 B4 - G#4 - B4 - | A4 - - - A4 - - . |
            F#5 - - - A5 - F#5 - | E5 - - - C#5 - - - | D5 E5 D5 - B4 - D5 - | E5 - B4 - E5 - - . |
            F#5 - - - A5 - F#5 - | E5 - - - A5 - - - | B5 - G#5 A5 G#5 - E5 - | F#5 - - - C#5 - - . |
            F#5 - - - A5 - F#5 - | E5 - - - C#5 - - - | D5 E5 D5 - B4 - D5 - | E5 - - - G#5 - - - |
            A5 - E5 F#5 E5 - C#5 - | D5 E5 F#5 - D5 - F#5 - | E5 - B4 - G#4 - B4 - | A4 - - - - - - .
            """, "A A D E A D E A A A D Bm E A E A D A Bm E D A E F#m D A Bm E A D E A", "0.4.3.5.", "O...x...",
            Marimba | Drum, Flute | Drum, Lute | Thin, Concertina | Octaves | Drum),
        new("Lamps Lit", .36f, """
            B4 - - - D5 E5 | F#5 - - - E5 D5 | E5 - - - C#5 A4 | B4 - - - - . |
            D5 - - - B4 D5 | F#5 - - - A5 - | G5 - F#5 - E5 - | E5 - - - - . |
            B5 - - - A5 G5 | A5 - - - F#5 D5 | G5 - - - F#5 E5 | F#5 - - - C#5 - |
            D5 - - - E5 F#5 | G5 - F#5 - E5 - | C#5 - - - A4 - | B4 - - - - .
            """, "Bm D A Bm G D Em A G D Em F#m Bm Em F#m Bm", "0.345.", "O..x..",
            Lute, Flute | Thin, Lute | Runs | Second),
        new("Three Geese and a Promise", .2f, """
            G5 - E5 E5 - B4 | F#5 - D5 D5 - A4 | E5 - C5 C5 - G4 | B4 - D5 F#5 - . |
            G5 - E5 E5 - B4 | D5 - G5 B5 - G5 | A5 - G5 F#5 - D5 | E5 - - B4 - . |
            G5 - E5 E5 - B4 | F#5 - D5 D5 - A4 | E5 - C5 C5 - G4 | A4 - D5 F#5 - . |
            G5 - B5 B5 - A5 | G5 - F#5 E5 - C5 | D5 - E5 F#5 - D5 | E5 - - - - . |
            G5 A5 B5 G5 - D5 | F#5 G5 A5 F#5 - D5 | E5 F#5 G5 E5 - B4 | D5 - - B4 - . |
            G5 A5 B5 G5 - D5 | A5 - F#5 D5 - F#5 | E5 - D5 C5 - E5 | D5 - - F#5 - . |
            E5 F#5 G5 E5 - C5 | D5 E5 D5 B4 - D5 | C5 D5 E5 C5 - A4 | D5 - F#5 A5 - F#5 |
            G5 - E5 E5 - B4 | G5 - F#5 E5 - C5 | D5 - E5 F#5 - D5 | E5 - - - - .
            """, "Em D C Bm Em G D Em Em D C D G C D Em G D Em Bm G D C D C G Am D Em C D Em", "0.45.4", "O..x..",
            Lute | Drum, Flute | Second | Thin, Flute | Octaves | Drum),
        new("Boots for the Pass", .14f, """
            A4 - - A4 E5 - C#5 - | D5 - - B4 G4 - - - | A4 - - A4 E5 - A5 - | F#5 - - E5 D5 - - . |
            A4 - - A4 E5 - C#5 - | D5 - - E5 G5 - - - | E5 - - F#5 G5 - E5 - | C#5 - - - E5 - - . |
            A4 - - A4 E5 - C#5 - | D5 - - B4 G4 - - - | A4 - - A4 E5 - A5 - | G5 - - A5 B5 - - . |
            A5 - - F#5 D5 - F#5 - | E5 - - F#5 E5 - C#5 - | B4 - - A4 G4 - B4 - | A4 - - - A4 - - . |
            F#5 - - - A5 - - - | E5 - - D5 C#5 - E5 - | D5 - - - B5 - - - | A5 - - G5 F#5 - - . |
            F#5 - - - A5 - - - | E5 - - D5 C#5 - E5 - | G5 - - F#5 E5 - B4 - | C#5 - - - E5 - - . |
            D5 - - E5 G5 - B5 - | A5 - - G5 F#5 - D5 - | G5 - - F#5 E5 - G5 - | A5 - - - E5 - - . |
            A4 - - A4 E5 - C#5 - | D5 - - E5 F#5 - D5 - | B4 - - A4 G4 - B4 - | A4 - - - - - - .
            """, "A G A D A G Em A A G A G D A G A D A G D D A Em A G D Em A A D G A", "0.3.4.3.", "O...x.x.",
            Flute | Drum, Lute | Low | Second | Drum, Concertina | Octaves | Second | Drum),
        new("Seven Steps to the Cellar", .2f, """
            F#5 E5 D5 C#5 B4 A4 G4 | F#4 - - C#5 - - . | D5 - C#5 D5 - F#5 - | C#5 - - - - - . |
            F#5 E5 D5 C#5 B4 A4 G4 | F#4 - - A4 - C#5 - | D5 - C#5 B4 - D5 - | E5 - - - - - . |
            F#5 E5 D5 C#5 B4 A4 G4 | F#4 - - C#5 - - . | D5 - C#5 D5 - F#5 - | C#5 - - F#5 - - . |
            G5 F#5 E5 D5 C#5 B4 A4 | G4 - - B4 - E5 - | D5 - C#5 B4 - G4 - | F#4 - - - - - . |
            A5 - F#5 D5 - F#5 - | G5 - F#5 E5 - D5 - | E5 - F#5 E5 - C#5 - | D5 - - A4 - - . |
            A5 - F#5 D5 - F#5 - | G5 - A5 B5 - G5 - | G5 - F#5 E5 - B4 - | C#5 - - E5 - - . |
            D5 - C#5 B4 - F#5 - | C#5 - B4 A4 - E5 - | B4 - A4 G4 - D5 - | C#5 - - E5 - - . |
            A5 - F#5 D5 - F#5 - | B5 - G5 D5 - B4 - | A4 B4 C#5 D5 E5 F#5 G5 | F#5 - - D5 - - .
            """, "F#m F#m Bm F#m F#m F#m G A F#m F#m Bm F#m G Em G F#m D G A D D G Em A Bm A G A D G A D",
            "0.43.5.", "O..x.x.",
            Lute | Drum, Flute | Second | Thin, Marimba | Second | Drum),
        new("The Auditor's Hornpipe", .12f, """
            D5 - E5 F#5 - D5 A5 - - A5 - - | G5 - F#5 E5 - G5 B5 - - B5 - - |
            A5 - G5 E5 - C#5 A4 - B4 C#5 - E5 | F#5 - - D5 - - A4 - - . . . |
            D5 - E5 F#5 - D5 A5 - - A5 - - | G5 - F#5 E5 - G5 B5 - - B5 - - |
            A5 - G5 E5 - C#5 A4 - B4 C#5 - E5 | D5 - - D5 - - D5 - - . . . |
            F#5 - E5 D5 - F#5 A5 - - A5 - - | G5 - A5 B5 - G5 E5 - - E5 - - |
            C#5 - D5 E5 - C#5 A4 - B4 C#5 - E5 | D5 - - D5 - - B4 - - . . . |
            B4 - D5 G5 - F#5 G5 - A5 B5 - G5 | A5 - F#5 D5 - F#5 A5 - - F#5 - - |
            E5 - F#5 E5 - D5 C#5 - B4 A4 - C#5 | D5 - - D5 - - D5 - - . . . |
            F#5 - - F#5 - - F#5 - G5 F#5 - D5 | E5 - - E5 - - E5 - F#5 E5 - C#5 |
            D5 - - D5 - - D5 - E5 D5 - B4 | C#5 - E5 A5 - E5 C#5 - - . . . |
            F#5 - - F#5 - - F#5 - G5 F#5 - D5 | E5 - F#5 G5 - E5 B5 - A5 G5 - E5 |
            E5 - C#5 A4 - C#5 E5 - F#5 E5 - G5 | A5 - - A5 - - A5 - - . . . |
            G5 - - G5 - - G5 - A5 G5 - E5 | F#5 - - F#5 - - F#5 - G5 F#5 - D5 |
            E5 - - E5 - - E5 - F#5 E5 - B4 | C#5 - E5 A5 - E5 C#5 - - . . . |
            D5 - E5 F#5 - D5 A5 - - A5 - - | G5 - F#5 E5 - G5 B5 - - B5 - - |
            A5 - G5 E5 - C#5 A4 - B4 C#5 - E5 | D5 - - D5 - - D5 - - . . .
            """, "D Em A D D Em A D D Em A Bm G D A D Bm A G A Bm Em A A G D Em A D Em A D",
            "0..4..3..5..", "O..x..O..x..",
            Marimba | Drum, Lute | Second | Thin, Concertina | Octaves | Drum),
    ];
}
