namespace Brindlemark.Game.Ui.Options;

/// <summary>Who drew the icons, the faces and the letters, as their licences ask.</summary>
public sealed class Credits : Column
{
    private const string ICON_ARTISTS =
        "Lorc, Delapouite, Skoll, Viscious Speed, Caro Asercion, Sbed, Aussiesim, Cathelineau, DarkZaitzev, " +
        "Quoting, Lord Berandas, Faithtoken, PriorBlue, Willdabeast, Carl Olsen, SeregaCthtuf, Felbrigg, Lucas, " +
        "Pierre Leducq, Rihlsul, Kier Heyl, Guard13007, HeavenlyDog, GeneralAce135, Zeromancer, Andy Meneely, " +
        "John Redman, Zajkonur, Irongamer, Sparker, Catsu, John Colburn, SpencerDub, Starseeker and Pepijn " +
        "Poolman";

    private readonly ThemedText licence = Paragraph("");

    public Credits()
    {
        (Name, Gap) = ("Credits", 24);
        var licenceButton = new ThemedButton
        {
            Name = "FontLicence", Caption = "Font licence", Width = 520, Height = 116, OnClick = ToggleLicence,
        };
        Children =
        [
            new Heading { Text = "Credits", Height = 116 },
            Paragraph(
                $"<b><color=yellow>Icons</color></b> from game-icons.net, CC BY 3.0, recoloured, by {ICON_ARTISTS}."),
            Paragraph("<b><color=yellow>Faces</color></b> from Open Peeps by Pablo Stanley, CC0, dressed for Ruzizu."),
            Paragraph("<b><color=yellow>Letters</color></b> under the SIL Open Font License 1.1: Source Serif 4, " +
                "and Almendra, © 2011-2012 Ana Sanfelippo."),
            new Row { Justify = Alignment.Centre, Children = [licenceButton] },
            licence,
        ];
    }

    private static ThemedText Paragraph(string text) =>
        new() { Text = text, Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true, Padding = (36, 0) };

    private void ToggleLicence()
    {
        using var reader = new StreamReader(Art.Open("font-licence.txt"));
        var paragraphs = reader.ReadToEnd().ReplaceLineEndings("\n").Split("\n\n")
            .Select(text => text.Replace('\n', ' ').Trim('-', ' '));
        licence.Text = licence.Text == "" ? Markup.Literal(string.Join("\n\n", paragraphs)) : "";
    }
}
