namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// Plays the little show that belongs to a potion, a cure or a trap: sparks, a word, a sound, a shake.
/// </summary>
public sealed class BrindlemarkVFXManager : InitializeableComponent
{
    private const float MIDDLE = 760;
    private const float TEXT_HEIGHT = 200;

    public static BrindlemarkVFXManager instance = null!;

    /// <summary>Takes the kind of show and the magnitude that it announces.</summary>
    public static Action<HeroVFXType, int>? ShowVFXByType;

    private readonly Dictionary<VisualEffect, SparkShower> showers = [];
    private FloatingText textToShow = null!;

    public override void Init()
    {
        instance = this;
        IsInteractive = false;
        textToShow = Add(new FloatingText());
        ShowVFXByType += HeroDetailEffectListener;
    }

    private void HeroDetailEffectListener(HeroVFXType effectType, int magnitude)
    {
        if (effectType == HeroVFXType.none)
            return;
        foreach (var effect in FrameContent.instance.visualEffects.Where(effect => effect.consumeEffect == effectType))
            StartRoutine(ActivateEffect(effect, magnitude));
    }

    private IEnumerable<Wait> ActivateEffect(VisualEffect effect, int magnitude)
    {
        yield return Wait.Seconds(effect.VFXActivationDelay);
        Announce(effect, magnitude);
        if (effect.clipToPlay is not null)
            SoundManager.instance.PlaySoundEffect(effect.clipToPlay, Chance.Range(0.95f, 1.05f));
        if (effect.doCameraShake)
            CameraShaker.DoShake?.Invoke(1.2f, 0.15f, 1);
        if (effect.effectObject is null)
            yield break;
        if (!showers.ContainsKey(effect))
            showers[effect] =
                Add(new SparkShower(effect.effectObject) { Place = Place.Around(Painter.WIDTH / 2, MIDDLE, 900, 900) });
        showers[effect].Play();
        textToShow.MoveToFront();
    }

    private void Announce(VisualEffect effect, int magnitude)
    {
        var message = effect.MessageFor(magnitude);
        if (effect.doIconText)
        {
            FloatingIconText.ShowFloatingIconText(effect.iconSprite, message == "" ? $"{magnitude}" : message);
        }
        else if (effect.doRisingText)
        {
            // Above the toast that tells of the same potion; both rise, the text faster.
            textToShow.Place = Place.Top(TEXT_HEIGHT, ToastStack.instance!.HighestEdge - TEXT_HEIGHT);

            // All shows share the one text, so each must bring its own colour.
            textToShow.startColor = effect.floatingTextStartColor;
            if (message == "")
                textToShow.ShowFloatingText(magnitude);
            else
                textToShow.ShowFloatingText(message, textToShow.startColor);
        }
    }
}
