namespace Brindlemark.Game.Ui.Heroes;

/// <summary>One effect in brief: its picture, name, time left and source.</summary>
public sealed class ActiveEffectDisplay : Pressable
{
    private readonly Wash imageBackground;
    private readonly Picture imageEffect;
    private readonly ThemedText textEffectName;
    private readonly ThemedText textDuration;
    private readonly ThemedText textEffectSource;

    public ActiveEffectDisplay()
    {
        Width = 376;
        imageBackground = Add(new Wash { Radius = 18 });
        imageEffect = Add(new Picture { Place = Place.At(12, 52, 44, 44) });
        textEffectName = Add(new ThemedText { Style = TextStyle.Label, Place = Place.Fill(14, 4, 10, 98) });
        textDuration = Add(new ThemedText
        {
            Style = TextStyle.Small, Colour = Tone.BrassLight, Place = Place.Fill(66, 50, 10, 52),
        });
        textEffectSource = Add(new ThemedText
        {
            Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft, Place = Place.Fill(14, 96, 10, 6),
        });
    }

    public void Setup(ActiveEffect effect, Action<ActiveEffect> mouseDownCallback, int entryIndex)
    {
        var asset = effect.gameEffect;
        imageEffect.Sprite = asset?.spriteIcon;
        imageBackground.Colour = Tone.Plank.Fade(entryIndex % 2 == 0 ? 1 : .6f);
        textEffectName.Text =
            asset?.GetEffectNameForMagnitudeAndDuration(effect.effectMagnitude, effect.effectDuration) ?? "";
        (textDuration.Text, textEffectSource.Text) =
            (effect.remainingDurationDisplay, Markup.Literal(effect.sourceDisplayName));
        (OnClick, IsInteractive) = (() => mouseDownCallback(effect), asset is not null);
    }

    public void MakeBlank()
    {
        textEffectName.Text = textDuration.Text = textEffectSource.Text = "";
        (imageEffect.Sprite, imageBackground.Colour, IsInteractive) = (null, Tone.Plank.Fade(.18f), false);
    }
}
