namespace Brindlemark.Game.Ui.Look;

/// <summary>A text in one of the game's styles, whose colour tags are toned to the ground it stands on.</summary>
public class ThemedText : Label
{
    public ThemedText()
    {
        Fonts.InstallSigns();
        (Style, Colour, Palette) = (TextStyle.Body, Tone.Text, Emphasis.OnWood);
    }

    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            ChooseFont();
        }
    }

    /// <summary>The width of an ink line around the letters, for texts on paint, walls and pictures.</summary>
    public float Outline
    {
        get;
        set
        {
            (field, Effects) = (value, InkAround(value));
            ChooseFont();
        }
    }

    /// <summary>Makes the text ink-coloured and its colour tags dark.</summary>
    public bool OnParchment
    {
        get;
        set
        {
            field = value;
            Colour = value ? Tone.Ink : Tone.Text;
            Palette = value ? Emphasis.OnParchment : Emphasis.OnWood;
        }
    }

    /// <summary>A centred text that fills its parent: the caption of a tag, a badge or a bar.</summary>
    public static ThemedText Centred(TextStyle style, float outline = 0) =>
        new() { Name = "Caption", Style = style, Outline = outline, Align = Alignment.Centre };

    internal static EdgeEffect[] InkAround(float width) =>
        width > 0 ? [new(Tone.Ink, new(0, width * .7f), width), EdgeEffect.Outline(Tone.Ink, width)] : [];

    /// <summary>An outline would swallow the hairlines of the light cuts, so outlined texts are set in bold.</summary>
    private void ChooseFont() => Font = (Outline > 0 ? Style with { Cut = Style.Cut | FontStyle.Bold } : Style).Font;
}
