namespace Brindlemark.Runtime;

/// <summary>
/// Plays clips, several at once, with one volume and pitch. The channel names its volume in the mixer.
/// </summary>
public sealed class SoundSource(string channel)
{
    private Voice? latest;

    public string Channel => channel;

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool IsMuted { get; set; }

    public bool IsPlaying => Audio.Voices.Any(voice => voice.Source == this && voice.IsPlaying);

    /// <summary>The clip started last.</summary>
    public SoundClip? Clip => latest?.Clip;

    /// <summary>Seconds into the clip started last; 0 once it is over.</summary>
    public float Position => latest is { IsPlaying: true } ? latest.Position : 0;

    /// <summary>Plays over whatever this source is playing.</summary>
    public void PlayOneShot(SoundClip? clip, float volume = 1)
    {
        if (clip is not null)
            Audio.Start(latest = new Voice(this, clip, volume));
    }

    /// <summary>Plays in place of whatever this source is playing.</summary>
    public void Play(SoundClip? clip)
    {
        Stop();
        PlayOneShot(clip);
    }

    public void Stop()
    {
        foreach (var voice in Audio.Voices)
            voice.IsStopped |= voice.Source == this;
    }
}
