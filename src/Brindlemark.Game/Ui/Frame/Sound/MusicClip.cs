namespace Brindlemark.Game.Ui.Frame;

/// <summary>A track of the playlist; its fade begins and ends so many seconds before the clip does.</summary>
public sealed class MusicClip
{
    public SoundClip? clip;
    public float fadeoutStart;
    public float fadeoutEnd;
}
