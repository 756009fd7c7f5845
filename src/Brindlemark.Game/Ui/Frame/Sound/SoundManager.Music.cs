namespace Brindlemark.Game.Ui.Frame;

public sealed partial class SoundManager
{
    public readonly SoundSource sourceMusic = new(MUSIC_CHANNEL);
    public List<MusicClip> musicClips =
        [.. SoundLibrary.Music.Select(track => new MusicClip { clip = track, fadeoutStart = 2 })];

    /// <summary>The longest silence between two tracks, in seconds.</summary>
    public float pauseBetweenMusic = 60;

    private int lastClip;
    private float musicFadeStart;
    private float musicFadeComplete;

    /// <summary>Starts the next track; the first one heard is the second of the list.</summary>
    public void PlayMusic() => PlayMusicClipImmediate(lastClip + 1);

    /// <summary>Before the first track comes the last, after the last the first.</summary>
    public void PlayMusicClipImmediate(int number)
    {
        CancelCall(nameof(PlayMusic));
        if (musicClips.Count == 0)
            return;
        lastClip = number < 0 ? musicClips.Count - 1 : number < musicClips.Count ? number : 0;
        var track = musicClips[lastClip];
        var length = track.clip?.Length ?? 0;
        musicFadeStart = length - track.fadeoutStart;
        musicFadeComplete = Math.Min(length, length - track.fadeoutEnd);
        sourceMusic.Volume = 1;
        sourceMusic.Play(track.clip);
        CallLater(PlayMusic, length + Chance.Range(0.1f, pauseBetweenMusic));
    }

    public void PlayMusicClipImmediate(string number) => PlayMusicClipImmediate(int.Parse(number));

    /// <summary>Fades the end of the track.</summary>
    public void StepFrame()
    {
        if (musicFadeStart < musicFadeComplete && sourceMusic.Position is var musicPlaybackTime and > 0)
            sourceMusic.Volume = 1 - Maths.InverseLerp(musicFadeStart, musicFadeComplete, musicPlaybackTime);
    }
}
