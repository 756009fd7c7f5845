/*
 * Holds one node's movement and carries it out, step by step, as MoveSprite is called with the
 * time passed.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>One node's straight way for a <see cref="FlatSpriteMover"/>.</summary>
public sealed class SpriteMoveData
{
    public required Node spriteTransform;
    public Vector2 startPosition;
    public Vector2 endPosition;
    public float timeToMove;
    public bool destroyWhenComplete;
    public bool isMoving = true;
    public float elapsed;

    public void MoveSprite(float frameTime)
    {
        if (!isMoving)
            return;
        elapsed += frameTime;
        isMoving = elapsed < timeToMove;
        // The last step sets endPosition itself, so an overshoot does no harm and a timeToMove of
        // zero is never divided by.
        spriteTransform.Shift = isMoving ? Vector2.Lerp(startPosition, endPosition, elapsed / timeToMove) : endPosition;
        if (!isMoving && destroyWhenComplete)
            spriteTransform.Destroy();
    }
}
