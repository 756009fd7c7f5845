using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>One effect on a hero: what it does, how strongly, where it came from and how long it has left.</summary>
public sealed class ActiveEffectListItem : DescribedRow
{
    private readonly Emblem imageEffect = new();
    private readonly CountTag textEffectMagnitude = new() { Name = "Magnitude" };
    private readonly ThemedText textSource = new()
    {
        Name = "Source", Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft,
    };

    private ActiveEffect? effectToDisplay;

    public ActiveEffectListItem()
        : base(168)
    {
        MinHeight = 228;
        OnClick = IconClicked;
        Lead.OnClick = IconClicked;
        Lead.IsSilent = true;
        (Title.Style, Description.Style, Description.Colour) = (TextStyle.Caption, TextStyle.Body, Tone.Text);
        // It may name a long-winded hat.
        (Remark.Width, Remark.Wraps, Remark.Align) = (560, true, Alignment.End);
        Lead.Add(imageEffect);
        Lead.Add(textEffectMagnitude);
        Texts.Add(textSource);
    }

    public void Setup(int listIndex, ActiveEffect effect)
    {
        var asset = effect.gameEffect;
        if (asset is null)
            Log.Error($"Unable to locate the GAME EFFECT for {effect.gameEffectName}");

        (Name, IsOdd, effectToDisplay) = ($"Effect_{listIndex}", listIndex % 2 == 1, effect);
        (imageEffect.Icon, textEffectMagnitude.Text) = (asset?.spriteIcon, $"{effect.effectMagnitude}");
        textEffectMagnitude.IsActive = effect.effectMagnitude != 1;
        (Title.Text, Remark.Text) = (effect.effectDisplayName, effect.remainingDurationDisplay);
        Description.Text = effect.briefDescription;
        textSource.Text = Markup.Literal(effect.sourceDisplayName);
        textSource.IsActive = textSource.Text != "";
    }

    public void IconClicked()
    {
        SoundManager.instance.DoButtonClick();
        if (effectToDisplay?.gameEffect is not null)
            QuickView.instance.Show(effectToDisplay);
    }
}
