/*
 * Adds to its node's angle in each advance, wrapping at a full turn, and sets it upright when
 * disabled unless preserveRotationOnDisable is set.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Keeps its node turning.</summary>
public sealed class RotateObject : MovingBehaviour
{
    public float rotateSpeed;   // degrees a second, clockwise
    public bool preserveRotationOnDisable;

    protected override void Advance(float seconds) => Node.Rotation = (Node.Rotation + rotateSpeed * seconds) % 360;

    protected override void HandleDisabled()
    {
        if (!preserveRotationOnDisable)
            Node.Rotation = 0;
    }
}
