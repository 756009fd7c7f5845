namespace Brindlemark.Game.Ui.Frame;

/// <summary>Plays every sound of the game: music, a fixed pool of effects, the interface's click and speech.</summary>
public sealed partial class SoundManager : Scheduler
{
    public const string SOUNDBITE_WELCOME = "welcome";
    public const string MUSIC_CHANNEL = "Music";
    public const string EFFECTS_CHANNEL = "Effects";
    public const string SPEECH_CHANNEL = "Speech";

    private const int EFFECT_SOURCES = 8;

    public static SoundManager instance = null!;
    public static bool MuteButtonClicks = true;

    public double buttonClickDeduplicateTime = 0.05;
    public readonly SoundSource sourceGUI = new(EFFECTS_CHANNEL);
    public readonly SoundSource speechSource = new(SPEECH_CHANNEL);
    public readonly List<SoundSource> effectSources =
        [.. Enumerable.Range(0, EFFECT_SOURCES).Select(_ => new SoundSource(EFFECTS_CHANNEL))];

    /// <summary>Several bites may share a name; one of them is drawn.</summary>
    public List<SoundBite> soundBites = FrameContent.instance.soundBites;

    private double lastButtonClickTime;
    private double lastLevelUpAvailable;

    public bool effectsArePlaying => effectSources.Exists(source => source.IsPlaying);

    /// <summary>
    /// Becomes the game's sound manager, applies what the player chose last time and starts the music.
    /// </summary>
    public void Start()
    {
        instance = this;
        MuteButtonClicks = PlayerOptions.MuteButtonClicks.Value;
        MuteToggle.ApplyStoredMute();
        PlayMusic();
    }

    /// <summary>On the first idle source; when all are busy, over the sound that is furthest along.</summary>
    public void PlaySoundEffect(SoundClip? clip, float pitch = 1, float volume = 1)
    {
        var source = effectSources.Find(source => !source.IsPlaying)
            ?? effectSources.Where(source => source.Position > 0).MaxBy(source => source.Position);
        if (source is null || clip is null)
            return;
        source.Pitch = pitch;
        source.PlayOneShot(clip, volume);
    }

    public void StopEffects() => effectSources.ForEach(source => source.Stop());

    /// <summary>Bends the effects that are sounding now.</summary>
    public void ChangeEffectPitch(float newPitch)
    {
        foreach (var source in effectSources.Where(source => source.IsPlaying))
            source.Pitch = newPitch;
    }

    public void PlaySoundBite(string biteName, float pitch = 1)
    {
        var matches = soundBites.FindAll(bite => bite.biteName.Equals(biteName, StringComparison.OrdinalIgnoreCase));
        if (matches.Count > 0)
            PlaySpeechClip(matches[Chance.Range(0, matches.Count)].clip, pitch);
    }

    public void PlaySpeechClip(SoundClip? clip, float pitch = 1)
    {
        speechSource.Pitch = pitch;
        speechSource.PlayOneShot(clip);
    }
}
