namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A volume slider whose value is kept as a preference and sets a channel of the mixer, a source, or both.
/// </summary>
public sealed class SliderUserPreference : ThemedSlider
{
    /// <summary>Not quite nothing, because the mixer takes a logarithm of it.</summary>
    private const float SILENCE = 0.00001f;

    public string preferenceName = "";
    public float defaultValue = 1;
    public string mixerParameter = "";
    public SoundSource? sourceVolume;
    public bool updateSourceVolume;
    public bool disableSourceWhenSilent = true;

    public SliderUserPreference() => (Min, Max, OnChange) = (SILENCE, 1, value => UpdateValue = value);

    public float UpdateValue
    {
        get => Preferences.GetFloat(preferenceName, defaultValue);
        set
        {
            Value = value;
            Preferences.SetFloat(preferenceName, Value);
            Apply();
        }
    }

    /// <summary>Takes the stored value and makes it heard.</summary>
    public void Init()
    {
        Value = UpdateValue;
        Apply();
    }

    protected override void HandleStarted() => Init();

    private void Apply()
    {
        // The natural logarithm makes the lower half of the track fall away faster than true decibels would.
        if (mixerParameter != "")
            Audio.SetDecibels(mixerParameter, 20 * MathF.Log(Value));
        if (updateSourceVolume)
            sourceVolume?.Volume = Value;
        if (disableSourceWhenSilent)
            sourceVolume?.IsMuted = Value == Min;
    }
}
