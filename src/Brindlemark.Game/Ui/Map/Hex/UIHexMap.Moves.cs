namespace Brindlemark.Game.Ui.Map;

// The six moves. At the map's edge they do nothing; steps that still wait in the queue are not counted.
public sealed partial class UIHexMap
{
    /// <summary>Slides to the next cell instead of jumping there.</summary>
    public bool smoothStep;
    public float moveSpeed = 1;   // steps a second

    private readonly Queue<HexDirection> moveQueue = [];
    private float moveTime;

    public bool bIsMoving => moveQueue.Count > 0;

    private bool HasRowAbove => yPosition > viewportHeight;
    private bool HasRowBelow => yPosition < gridGameMap.ySize - viewportHeight;

    public void MoveNW() => Move(HexDirection.NW, HasRowAbove);

    public void MoveNE() => Move(HexDirection.NE, HasRowAbove);

    public void MoveSW() => Move(HexDirection.SW, HasRowBelow);

    public void MoveSE() => Move(HexDirection.SE, HasRowBelow);

    public void MoveLeft() => Move(HexDirection.W, xPosition > viewportWidth);

    public void MoveRight() => Move(HexDirection.E, xPosition < gridGameMap.xSize - viewportWidth);

    public void RequestMove(HexDirection direction) => moveQueue.Enqueue(direction);

    /// <summary>The view snaps back while its tiles take their new cells.</summary>
    public void MoveCompleted()
    {
        (moveTime, Shift) = (0, Vector2.Zero);
        if (moveQueue.TryDequeue(out var direction))
            Refresh(direction);
    }

    protected override void HandleEnabled()
    {
        moveQueue.Clear();
        MoveCompleted();
    }

    protected override void HandleFrame()
    {
        if (moveTime >= 1)
            MoveCompleted();
        if (!moveQueue.TryPeek(out var direction))
            return;
        moveTime += Clock.FrameTime * moveSpeed;
        var (right, down) = GetRefreshVectorForCoords(direction, 0);
        var way = GetPositionForTile(right, down) - GetPositionForTile(0, 0);
        Shift = way with { X = -way.X } * Maths.Clamp01(moveTime);
    }

    private void Move(HexDirection direction, bool isPossible)
    {
        if (isPossible && smoothStep)
            RequestMove(direction);
        else if (isPossible)
            Refresh(direction);
    }
}
