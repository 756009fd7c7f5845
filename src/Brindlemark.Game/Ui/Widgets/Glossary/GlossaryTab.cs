namespace Brindlemark.Game.Ui.Widgets;

/// <summary>One of the codex's two tabs.</summary>
public sealed class GlossaryTab : Pressable
{
    public SKColor tabActiveImageColor = Tone.Teal;
    public SKColor tabInactiveImageColor = Skin.Plank;
    public SKColor tabActiveTextColor = Tone.Text;
    public SKColor tabInactiveTextColor = Tone.TextSoft;
    public readonly Plank imageBackground;
    public readonly ThemedText textCaption;

    public GlossaryTab()
    {
        MinHeight = 104;
        imageBackground = Add(new Plank { Padding = (30, 0) });
        textCaption = imageBackground.Add(ThemedText.Centred(TextStyle.Caption with { Size = 56 }));
        isActive = false;
    }

    /// <summary>Whether it is the chosen tab; <see cref="Node.IsActive"/> says whether it shows at all.</summary>
    public bool isActive
    {
        get;
        set
        {
            field = value;
            imageBackground.Colour = value ? tabActiveImageColor : tabInactiveImageColor;
            textCaption.Colour = value ? tabActiveTextColor : tabInactiveTextColor;
        }
    }

    public void Toggle() => isActive = !isActive;
}
