namespace Brindlemark.Game.Ui.Frame;

/// <summary>One authored show and the kind of effect that it answers to.</summary>
public sealed class VisualEffect
{
    /// <summary>Has no effect.</summary>
    public string effectName = "";
    public HeroVFXType consumeEffect;

    /// <summary>Seconds from the request to the show.</summary>
    public float VFXActivationDelay = 0.25f;
    public Sparks? effectObject;
    public SKColor floatingTextStartColor = Tone.Gain;

    /// <summary>May hold %MAGNITUDE% and %CRLF%; without a message the magnitude itself is shown.</summary>
    public string displayMessage = "";
    public SoundClip? clipToPlay;
    public bool doCameraShake;

    /// <summary>Announces with a rising text, unless a toast does it.</summary>
    public bool doRisingText;
    public bool doIconText;
    public Sprite? iconSprite;

    /// <summary>Empty when none is authored; a magnitude of 0 leaves no digit in it.</summary>
    public string MessageFor(int magnitude) => displayMessage
        .Replace("%MAGNITUDE%", magnitude == 0 ? "" : $"{magnitude}")
        .Replace(FloatingIconText.CRLF_CODE, FloatingIconText.CRLF);
}
