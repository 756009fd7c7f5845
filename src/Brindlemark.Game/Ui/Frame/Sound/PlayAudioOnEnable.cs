namespace Brindlemark.Game.Ui.Frame;

/// <summary>Plays a clip each time its node appears.</summary>
public sealed class PlayAudioOnEnable(SoundClip? clip) : Behaviour
{
    public SoundSource source = new(SoundManager.EFFECTS_CHANNEL);

    protected override void HandleEnabled() => source.PlayOneShot(clip);
}
