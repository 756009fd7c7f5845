namespace Brindlemark.Game.Ui.Map;

// Three pages serve all regions: one is in focus, and its neighbours wait asleep to either side.
public sealed partial class MapPanel
{
    private const string SLIDE = "slide";
    private const float SECONDS_TO_LET_GO = .15f;

    public float scrollTime = 1;                      // seconds
    public float gestureScrollingPercentage = .25f;   // of a page's width
    public int framesBeforeAllowingScroll = 6;

    public int leftMapIndex;
    public int focusMapIndex = 1;
    public int rightMapIndex = 2;

    private int lockedUntilFrame;
    private bool isWaitingForTouchEnd;
    private Vector2 touchStart;
    private bool areSideMapsStale;

    public bool isScrolling => IsTweening(SLIDE);
    public WorldMap focusMap => worldMaps[focusMapIndex];
    public WorldMap leftMap => worldMaps[leftMapIndex];
    public WorldMap rightMap => worldMaps[rightMapIndex];

    private bool isReadingTouches => !isScrolling && Clock.FrameCount > lockedUntilFrame;

    public void ScrollLeft() => Scroll(currentWorld?.previousWorld, direction: 1);

    public void ScrollRight() => Scroll(currentWorld?.nextWorld, direction: -1);

    public void DoLeftMap() => SetUpNeighbour(leftMapIndex, currentWorld?.previousWorld);

    public void DoRightMap() => SetUpNeighbour(rightMapIndex, currentWorld?.nextWorld);

    public void DelayedShowSideMaps() => StartRoutine(AdjustOtherMapsForHero());

    public void CheckScrollButtons()
    {
        imageLeftScrollButton.IsActive = currentWorld?.previousWorld is not null;
        imageRightScrollButton.IsActive = currentWorld?.nextWorld is not null;
    }

    public void ResetMapPositions()
    {
        heldPaper.Shift = scrollContainer.Shift = focusMap.Shift = Vector2.Zero;
        (leftMap.Shift, rightMap.Shift) = (new(-Painter.WIDTH, 0), new(Painter.WIDTH, 0));
        focusMap.WakeMap();
        leftMap.SleepMap();
        rightMap.SleepMap();
    }

    /// <param name="world">The neighbour that comes into focus.</param>
    /// <param name="direction">1 moves the pages to the right, -1 to the left.</param>
    private void Scroll(WorldData? world, int direction)
    {
        if (isScrolling)
            SoundManager.instance.DoInvalidActionBeep();
        if (isScrolling || world is null)
            return;

        RefreshSideMaps();
        Focus(world);
        (leftMapIndex, focusMapIndex, rightMapIndex) = direction > 0
            ? (rightMapIndex, leftMapIndex, focusMapIndex)
            : (focusMapIndex, rightMapIndex, leftMapIndex);
        focusMap.WakeMap();
        CheckScrollButtons();
        // Pages that the hand has brought halfway have only the other half to go.
        var seconds = scrollTime * (1 - Math.Abs(scrollContainer.Shift.X) / Painter.WIDTH);
        CallLater(UpdateNamePlate, seconds / 2);
        SoundManager.instance.DoButtonClick();
        Slide(direction * Painter.WIDTH, seconds, () => HandleSlideEnded(direction));
    }

    private void Slide(float target, float seconds, Action done)
    {
        var from = scrollContainer.Shift.X;
        Tween(SLIDE, seconds, Ease.Linear, share => scrollContainer.Shift = new(float.Lerp(from, target, share), 0),
            done);
    }

    private void HandleSlideEnded(int direction)
    {
        lockedUntilFrame = Clock.FrameCount + framesBeforeAllowingScroll;
        ResetMapPositions();
        // The page that came round may hold the right region already, but as another hero saw it.
        if (direction > 0)
            DoLeftMap();
        else
            DoRightMap();
        focusMap.MapIsDisplayed();
    }

    /// <summary>A moment after the page in focus, which is all that the player waits for.</summary>
    private void RefreshSideMaps()
    {
        if (!areSideMapsStale)
            return;
        areSideMapsStale = false;
        DoLeftMap();
        DoRightMap();
    }

    private void SetUpNeighbour(int pageIndex, WorldData? world)
    {
        if (world is null)
            return;
        SetupMapForHero(pageIndex, world.uid);
        MapSheet.PaintAhead(world, Stage!);
    }

    private IEnumerable<Wait> AdjustOtherMapsForHero()
    {
        DoLeftMap();
        yield return Wait.EndOfFrame;
        DoRightMap();
    }

    /// <summary>A finger that is already down when the lock passes starts its swipe where it is then.</summary>
    private void BeginSwipe(Vector2 from)
    {
        if (isReadingTouches && !isWaitingForTouchEnd)
            (touchStart, isWaitingForTouchEnd) = (from, true);
    }

    /// <summary>The pages follow the hand as far as there is another one on that side.</summary>
    private void HandleSwipe(PointerEvent drag)
    {
        BeginSwipe(drag.Position);
        if (!isWaitingForTouchEnd)
            return;
        RefreshSideMaps();
        var way = Math.Clamp(drag.Position.X - touchStart.X, currentWorld?.nextWorld is null ? 0 : -Painter.WIDTH,
            currentWorld?.previousWorld is null ? 0 : Painter.WIDTH);
        (heldPaper.Shift, leftMap.IsActive, rightMap.IsActive) = (new(way, 0), way > 0, way < 0);
    }

    private void EndSwipe(PointerEvent end)
    {
        (scrollContainer.Shift, heldPaper.Shift) = (scrollContainer.Shift + heldPaper.Shift, Vector2.Zero);
        var way = end.Position.X - touchStart.X;
        var isSwipe = isWaitingForTouchEnd && !end.IsCancelled
            && Math.Abs(way) / Painter.WIDTH >= gestureScrollingPercentage;
        isWaitingForTouchEnd = false;
        if (isSwipe && way < 0)
            ScrollRight();
        else if (isSwipe)
            ScrollLeft();
        else if (!isScrolling && scrollContainer.Shift.X != 0)
            Slide(0, SECONDS_TO_LET_GO, ResetMapPositions);
    }
}
