namespace Brindlemark.Game.Ui.Frame;

/// <summary>Something said, asked for by its name.</summary>
public sealed class SoundBite
{
    public string biteName = "";
    public SoundClip? clip;
}
