namespace Brindlemark.Game.Ui.Map;

// The padlock of a place that the hero cannot enter.
public sealed partial class WorldMapLocationView
{
    private const float LOCK_SIZE = 76;
    private const float HANGS_STRAIGHT_AT = 1.6f;   // seconds into a swing

    /// <summary>Locks swing for as long as they are in view.</summary>
    public static bool bShakeLock;

    public QuestMapLockedIconPosition lockedIconPosition;

    // Slow enough for a map that waits to doze between two steps.
    private readonly PingPonger lockShaker = new() { shakeSpeed = .25f, leastTurn = 1, IsEnabled = false };

    public bool isLocked => imageLocked.IsActive;

    public void DisplayLocked() => ShowLock(true);

    public void DisplayUnLocked() => ShowLock(false);

    public void PositionLock()
    {
        var reach = lockedIconPosition is QuestMapLockedIconPosition.labelLeft or QuestMapLockedIconPosition.labelRight
            ? new Vector2(label.Measure().X / 2 + LOCK_SIZE / 4, 80)
            : new Vector2(72, -34);
        var middle = lockedIconPosition switch
        {
            QuestMapLockedIconPosition.spriteMiddle => new(0, -20),
            QuestMapLockedIconPosition.spriteLeft or QuestMapLockedIconPosition.labelLeft =>
                reach with { X = -reach.X },
            _ => reach,
        };
        imageLocked.Place = Place.Anchored(Anchor.Centre, middle.X, middle.Y, LOCK_SIZE, LOCK_SIZE);
    }

    private void ShowLock(bool isShut)
    {
        imageLocked.IsActive = isShut;
        RefreshDisc();
    }

    private void SwingLock() =>
        (lockShaker.timer, lockShaker.IsEnabled, imageLocked.Rotation) = (HANGS_STRAIGHT_AT, bShakeLock, 0);
}
