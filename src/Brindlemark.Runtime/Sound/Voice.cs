namespace Brindlemark.Runtime;

/// <summary>
/// One playing of a clip. The loop's clock says when it is over, so rules behave alike with and without a device.
/// </summary>
public sealed class Voice(SoundSource source, SoundClip clip, float volume)
{
    public SoundSource Source => source;

    public SoundClip Clip => clip;

    /// <summary>Seconds into the clip.</summary>
    public float Position { get; internal set; }

    public bool IsStopped { get; internal set; }

    public bool IsPlaying => !IsStopped && Position < clip.Length;

    /// <summary>All volumes that bear on it, multiplied.</summary>
    public float Gain => source.IsMuted ? 0 : volume * source.Volume * Audio.GainOf(source.Channel);
}
