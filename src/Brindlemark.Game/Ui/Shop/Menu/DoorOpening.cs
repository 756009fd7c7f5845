/*
 * Keeps a door's state and, in each frame of a swing, moves the angle towards its target and
 * narrows the node to match. OpenDoor and CloseDoor ignore requests that the state already meets.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// Swings the leaf of a door about its hinge; a swing that is turned round takes as long as it had run.
/// </summary>
public sealed class DoorOpening : Behaviour
{
    public float timeToSwing = 1;

    /// <summary>Degrees out of the wall.</summary>
    public float openRotation = 72;
    public float closeRotation;
    public SoundClip? openSound = SoundLibrary.Find("doorCreak");

    private float rotation;
    private float elapsed;

    public DoorState doorState { get; private set; }

    private bool IsSwinging => doorState is DoorState.opening or DoorState.closing;

    public void OpenDoor()
    {
        if (doorState is DoorState.open or DoorState.opening)
            return;
        // A door caught while closing turns back without a second creak.
        if (doorState == DoorState.closed)
            SoundManager.instance.PlaySoundEffect(openSound);
        Swing(DoorState.opening);
    }

    public void CloseDoor()
    {
        if (doorState is DoorState.open or DoorState.opening)
            Swing(DoorState.closing);
    }

    public void OpenOrClose()
    {
        if (doorState is DoorState.open or DoorState.opening)
            CloseDoor();
        else
            OpenDoor();
    }

    protected override void HandleFrame()
    {
        if (!IsSwinging)
            return;
        var isOpening = doorState == DoorState.opening;
        var timeLeft = timeToSwing - elapsed;
        elapsed += Clock.FrameTime;
        // Dividing by the time left gives an even speed: with quarter-second frames the shares are
        // 1/4, 1/3, 1/2 and 1, and the angle goes 18, 36, 54, 72.
        var share = timeLeft > 0 ? Clock.FrameTime / timeLeft : 1;
        rotation = Maths.Lerp(rotation, isOpening ? openRotation : closeRotation, share);
        Node.Stretch = new(MathF.Cos(float.DegreesToRadians(rotation)), 1);
        if (elapsed >= timeToSwing)
            doorState = isOpening ? DoorState.open : DoorState.closed;
    }

    private void Swing(DoorState state)
    {
        // Must read the old state before it is replaced. A swing turned round after 0.3 of 1
        // second starts at 0.7, leaving 0.3 to run.
        elapsed = IsSwinging ? timeToSwing - elapsed : 0;
        doorState = state;
    }
}
