namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Plays its node's finishing motion, with a sound, a moment after each showing.</summary>
public sealed class DelayedTriggerComplete : Behaviour
{
    public required Motion animatorController;   // the node rests at its start until it is complete
    public float delay = .5f;
    public SoundClip? soundToPlay;

    public bool bIsComplete
    {
        get;
        private set
        {
            field = value;
            if (value)
                Node.Play(animatorController);
            else
                animatorController.Apply(Node, 0);
        }
    }

    public void SetComplete()
    {
        SoundManager.instance?.PlaySoundEffect(soundToPlay, soundToPlay is null ? 1 : Chance.Range(.9f, 1.1f));
        bIsComplete = true;
    }

    protected override void HandleEnabled()
    {
        bIsComplete = false;
        CallLater(SetComplete, delay);
    }

    protected override void HandleDisabled() => bIsComplete = false;
}
