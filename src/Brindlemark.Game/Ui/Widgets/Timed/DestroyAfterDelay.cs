/*
 * Adds up the frame times it receives and destroys the node once their sum exceeds timeToDestroy.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Destroys its node after a while.</summary>
public sealed class DestroyAfterDelay : Behaviour
{
    public float timeToDestroy = 3;
    public float elapsed;

    protected override void HandleFrame()
    {
        elapsed += Clock.FrameTime;
        if (elapsed > timeToDestroy)
            Node.Destroy();
    }
}
