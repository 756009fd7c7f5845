/*
 * Puts together the credits from fixed paragraphs on icons, faces and fonts, with the font licence
 * in grey at the end. The licence is read from the embedded file each time Text is asked for, and
 * if the file is missing, the exception from Art.Open reaches the caller.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>What the licences of the icons, faces and fonts ask the game to show.</summary>
public static class ArtCredits
{
    public const string HEADING = "Credits";

    private const string ICON_ARTISTS =
        "Lorc, Delapouite, Skoll, Viscious Speed, Caro Asercion, Sbed, Aussiesim, Cathelineau, DarkZaitzev, Quoting, "
        + "Lord Berandas, Faithtoken, PriorBlue, Willdabeast, Carl Olsen, SeregaCthtuf, Felbrigg, Lucas, "
        + "Pierre Leducq, Rihlsul, Kier Heyl, Guard13007, HeavenlyDog, GeneralAce135, Zeromancer, Andy Meneely, "
        + "John Redman, Zajkonur, Irongamer, Sparker, Catsu, John Colburn, SpencerDub, Starseeker and Pepijn Poolman";

    public static string Text => $"""
        <b>Icons</b> from game-icons.net (CC BY 3.0), recoloured, by {ICON_ARTISTS}.

        <b>Faces</b> from Open Peeps by Pablo Stanley (CC0), dressed for the story.

        <b>Fonts</b> under the SIL Open Font License 1.1: Almendra, © 2011-2012 Ana Sanfelippo, and Source Serif 4.

        <color=grey>{FontLicence()}</color>
        """;

    /// <summary>The file breaks its lines by hand; a window breaks them itself.</summary>
    private static string FontLicence()
    {
        using var reader = new StreamReader(Art.Open("font-licence.txt"));
        // Line endings are made alike first, because the split knows a blank line only as two \n
        // in a row.
        var paragraphs = reader.ReadToEnd().ReplaceLineEndings("\n").Split("\n\n",
            StringSplitOptions.RemoveEmptyEntries);
        // A break within a paragraph becomes a space. A rule of five dashes loses two pairs to
        // Replace and its last dash to Trim, so nothing of it is shown.
        return string.Join("\n\n", paragraphs.Select(text => text.Replace('\n', ' ').Replace("--", "").Trim(' ', '-')));
    }
}
