/*
 * Keeps the state of one press from Press through Move to Release or Cancel, and tells the nodes
 * concerned what happens to it. Move updates the hovered nodes and may turn the press into a drag;
 * EndPress clears the state, then sends release, click, drop and drag end. Step does what needs no
 * pointer movement: it refreshes a stale hover, lets go of hidden nodes and fires long presses. A
 * gate, when set, limits what is hit and decides when presses and clicks are delivered.
 */
namespace Brindlemark.Toolkit;

/// <summary>Turns the one pointer's moves and presses, in canvas units, into the events of nodes.</summary>
public sealed class PointerRouter(Stage stage)
{
    private const float DRAG_THRESHOLD = 24;

    private readonly DoubleClickGuard doubleClicks = new();
    /// <summary>
    /// The topmost node under the pointer first, then its ancestors.
    /// </summary>
    private List<Node> hovered = [];
    /// <summary>
    /// The topmost node where the press landed, from which a drag may start. It stays null when the
    /// press was refused as half of a double click.
    /// </summary>
    private Node? hit;
    /// <summary>
    /// The nearest node from the hit upward that takes presses; null when there is none, or once
    /// another node drags.
    /// </summary>
    private Node? pressed;
    private Node? dragged;
    private Vector2 pressPosition;
    /// <summary>
    /// Where the pressed node's centre stood at the press, to tell later whether it moved away from
    /// the pointer.
    /// </summary>
    private Vector2 pressedPlace;
    private double pressTime;
    /// <summary>
    /// True from the press until a drag, a long press or the end of the press rules a click out.
    /// </summary>
    private bool mayClick;
    private bool isInWindow;
    private bool isHoverStale;

    /// <summary>Whether a press here would do something, for the cursor's shape.</summary>
    public bool IsOverControl => hovered.Exists(node => node.IsShown && node.TakesPresses);

    /// <summary>While one is set, the pointer meets only what it admits.</summary>
    public IPointerGate? Gate { get; set; }

    private static Vector2 Position => Input.PointerPosition;

    /// <summary>The topmost node that takes the pointer at a point.</summary>
    public Node? NodeAt(Vector2 point)
    {
        // Brings the layout up to date first, so that the test meets nodes where they now belong.
        stage.UpdateLayout();
        return stage.Root.HitTest(point, Gate);
    }

    public void Move(Vector2 point)
    {
        // Must come before the next line, which overwrites the position it is counted from.
        var delta = point - Position;
        (Input.PointerPosition, isInWindow) = (point, true);
        // Comes before the drag events, whose Over is taken from the hovered nodes.
        Hover(NodeAt(point));
        // While no node has taken the drag, each further move beyond the threshold tries again
        // with the new direction.
        if (dragged is not null)
            Send(dragged, handlers => handlers.OnDrag, Describe(delta));
        else if (hit is not null && Vector2.Distance(point, pressPosition) > DRAG_THRESHOLD)
            TryToStartDrag();
    }

    public void Press(Vector2 point)
    {
        Cancel();
        Move(point);
        Input.NotePointer(isDown: true);
        var met = NodeAt(point);
        // A refused press leaves hit and pressed null, so its release reaches no node and does not
        // restart the guard's time.
        if (!doubleClicks.Admits(PressTarget(met), point))
            return;
        hit = met;
        // A press anywhere outside the focused node, even on nothing, ends its editing.
        if (stage.Focus is { } focus && hit?.Lineage().Contains(focus) != true)
            focus.EndEdit();
        (pressPosition, pressTime, mayClick) = (point, Clock.RealTime, true);
        foreach (var view in hit?.Lineage().OfType<ScrollView>() ?? [])
            view.StopGliding();
        pressed = PressTarget(hit);
        pressedPlace = pressed?.WorldCentre ?? default;
        // The gate hears of a press that met nothing too, and the target learns of it only when
        // the gate calls Deliver.
        if (Gate is null)
            Deliver();
        else
            Gate.PassPress(pressed, Deliver);

        void Deliver() => Send(pressed, handlers => handlers.OnPress, Describe());
    }

    public void Release(Vector2 point)
    {
        if (!Input.IsPointerHeld)
            return;
        // Brings the hovered nodes up to the point of release, since the click and the drop are
        // judged by them.
        Move(point);
        EndPress(isCancelled: false);
        // The handlers may have changed what lies here, so the hover is worked out again.
        Hover(NodeAt(point));
    }

    /// <summary>Ends a press without a click or a drop.</summary>
    public void Cancel()
    {
        if (Input.IsPointerHeld)
            EndPress(isCancelled: true);
    }

    /// <summary>
    /// A held press goes on; only the hover ends, and the next press counts as a first half.
    /// </summary>
    public void LeaveWindow()
    {
        isInWindow = false;
        doubleClicks.Forget();
        Hover(null);
    }

    /// <summary>
    /// Says that the controls now stand for something else, so that a double click ends here even when it meets the
    /// same control again. One that meets another control always does.
    /// </summary>
    public void NoteNewScene() => doubleClicks.NoteNewScene();

    public void Wheel(Vector2 point, Vector2 notches)
    {
        Move(point);
        if (Nearest(NodeAt(point), handlers => handlers.OnWheel) is { } target && IsAdmitted(target))
            Send(target, handlers => handlers.OnWheel, Describe(notches));
    }

    /// <summary>Something else may now lie under a pointer that has not moved.</summary>
    internal void NoteNewPicture() => isHoverStale = true;

    internal void Step()
    {
        // Skipped while the pointer is held; Release renews the hover itself.
        if (isHoverStale && isInWindow && !Input.IsPointerHeld)
            Hover(NodeAt(Position));
        isHoverStale = false;
        if (pressed is { IsShown: false })
            pressed = null;
        // Clearing hit as well keeps the same press from starting another drag.
        if (dragged is { IsShown: false })
            dragged = hit = null;
        if (mayClick && pressed?.Handlers is { OnLongPress: not null } own
            && Clock.RealTime - pressTime >= own.LongPressSeconds)
        {
            mayClick = false;
            Send(pressed, handlers => handlers.OnLongPress, Describe());
        }
    }

    private static Node? PressTarget(Node? from) => from?.Lineage().FirstOrDefault(node => node.TakesPresses);

    private static Node? Nearest(Node? from, Func<PointerHandlers, Action<PointerEvent>?> kind) =>
        from?.Lineage().FirstOrDefault(node => node.Handlers is { } handlers && kind(handlers) is not null);

    /// <summary>
    /// The first target is the caller's choice: if it lacks such a handler, the event ends there.
    /// Only PassOn sends it further up, and a hidden node stops it.
    /// </summary>
    private static void Send(Node? target, Func<PointerHandlers, Action<PointerEvent>?> kind, PointerEvent happening)
    {
        while (target is { IsShown: true, Handlers: { } handlers })
        {
            happening.IsPassedOn = false;
            kind(handlers)?.Invoke(happening);
            target = happening.IsPassedOn ? Nearest(target.Parent, kind) : null;
        }
    }

    private static void Click(Node? target, PointerEvent happening)
    {
        while (target is { IsShown: true })
        {
            happening.IsPassedOn = false;
            target.Handlers?.OnClick?.Invoke(happening);
            target.OnClick?.Invoke();
            target = happening.IsPassedOn
                ? target.Lineage().Skip(1).FirstOrDefault(node => (node.OnClick, node.Handlers?.OnClick) != default)
                : null;
        }
    }

    private PointerEvent Describe(Vector2 delta = default, bool isCancelled = false) => new()
    {
        Position = Position, PressPosition = pressPosition, Delta = delta, IsCancelled = isCancelled,
        Over = hovered.FirstOrDefault(), Dragged = dragged,
    };

    private bool IsAdmitted(Node node) => Gate?.Admits(node) != false;

    private void TryToStartDrag()
    {
        var way = Position - pressPosition;
        // The nearest fitting node wins. A way of (30, 10) suits those that drag horizontally or
        // both ways; equal parts count as vertical.
        dragged = hit!.Lineage().FirstOrDefault(node =>
            node.IsShown && node.Handlers?.TakesDrag(way) == true && IsAdmitted(node));
        if (dragged is null)
            return;
        mayClick = false;
        // The pressed node loses the press to the dragged one, hears a cancelled release now and
        // none later. A node that is both keeps its release for the end.
        if (pressed != dragged)
        {
            Send(pressed, handlers => handlers.OnRelease, Describe(isCancelled: true));
            pressed = null;
        }
        Send(dragged, handlers => handlers.OnDragStart, Describe(way));
        // Carries the whole way since the press, so the deltas of all drag events add up from the
        // press point.
        Send(dragged, handlers => handlers.OnDrag, Describe(way));
    }

    private void EndPress(bool isCancelled)
    {
        // Taken before the state is cleared, so the event still names the dragged node. Handlers
        // run only afterwards and find no press under way.
        var (wasPressed, wasDragged, happening) = (pressed, dragged, Describe(isCancelled: isCancelled));
        // A button that jumps 30 units away under a resting pointer is still clicked, though no
        // longer hovered.
        var isClick = mayClick && !isCancelled && wasPressed is not null
            && (hovered.Contains(wasPressed) || HasSlidAway(wasPressed));
        if (hit is not null)
            doubleClicks.NoteRelease();
        (hit, pressed, dragged, mayClick) = (null, null, null, false);
        Input.NotePointer(isDown: false);

        if (isClick && Gate is not null)
            Gate.PassClick(wasPressed!, Deliver);
        else
            Deliver();
        if (wasDragged is null)
            return;
        if (!isCancelled)
            Send(Nearest(happening.Over, handlers => handlers.OnDrop), handlers => handlers.OnDrop, happening);
        // Sent after the drop, and for a cancelled drag too, where IsCancelled tells the
        // difference.
        Send(wasDragged, handlers => handlers.OnDragEnd, happening);

        void Deliver()
        {
            Send(wasPressed, handlers => handlers.OnRelease, happening);
            if (isClick)
                Click(wasPressed, happening);
        }
    }

    /// <summary>Whether the pressed node has moved away while the pointer kept its place.</summary>
    private bool HasSlidAway(Node node) =>
        Vector2.Distance(Position, pressPosition) <= DRAG_THRESHOLD
        && Vector2.Distance(node.WorldCentre, pressedPlace) > DRAG_THRESHOLD;

    private void Hover(Node? top)
    {
        // The new list is in place before any handler runs, so Over names the new top node.
        // Ancestors common to both lists hear nothing.
        var before = hovered;
        hovered = [.. top?.Lineage() ?? []];
        foreach (var node in before.Except(hovered))
            node.Handlers?.OnLeave?.Invoke(Describe());
        foreach (var node in hovered.Except(before))
            node.Handlers?.OnEnter?.Invoke(Describe());
    }
}
