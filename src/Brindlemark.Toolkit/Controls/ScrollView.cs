namespace Brindlemark.Toolkit;

/// <summary>
/// A window onto children that are as long as they like, moved by wheel, thumb, drag and what is left of a drag.
/// </summary>
public class ScrollView : Node
{
    private const string GLIDE = "glide";
    private const float WHEEL_STEP = 260;
    private const float WHEEL_SECONDS = .16f;
    private const float COAST_SECONDS = .9f;
    private const float SPEED_MEMORY = .1f;
    private const float THUMB_WIDTH = 10;
    private const float THUMB_GRIP = 28;
    private const float SHORTEST_THUMB = 90;

    private readonly Queue<(double Time, float Offset)> trail = [];
    private float offset;
    private float goal;
    private bool isThumbHeld;

    public ScrollView()
    {
        ClipsChildren = true;
        Pointer.DragAxis = DragAxis.Vertical;
        Pointer.OnWheel = HandleWheel;
        Pointer.OnDragStart = HandleDragStart;
        Pointer.OnDrag = HandleDrag;
        Pointer.OnDragEnd = _ => Coast();
    }

    public bool IsHorizontal
    {
        get;
        init => (field, Pointer.DragAxis) = (value, value ? DragAxis.Horizontal : DragAxis.Vertical);
    }

    /// <summary>The mark that shows how far it is scrolled; none while clear.</summary>
    public SKColor ThumbColour { get; set => SetAndRedraw(ref field, value); }

    public Action<float>? OnScroll { get; set; }

    public float MaxOffset { get; private set => SetAndRedraw(ref field, value); }

    /// <summary>Units scrolled from the start.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            StopGliding();
            // The content may just have changed its length; a hidden view settles the value when it is next arranged.
            if (value > MaxOffset)
                UpdateLayout();
            MoveTo(value, IsShown ? MaxOffset : float.MaxValue);
            if (!IsShown)
                InvalidateLayout();
        }
    }

    protected float ViewLength => IsHorizontal ? Size.X : Size.Y;

    private float ThumbLength => Math.Max(SHORTEST_THUMB, ViewLength * ViewLength / (ViewLength + MaxOffset));

    private bool HasThumb => ThumbColour.Alpha > 0 && MaxOffset > 0 && ViewLength > SHORTEST_THUMB;

    private SKRect Thumb => (ViewLength - ThumbLength) * offset / MaxOffset is var start && IsHorizontal
        ? DrawnBox with { Left = start, Right = start + ThumbLength }
        : DrawnBox with { Top = start, Bottom = start + ThumbLength };

    public void ScrollToTop() => Offset = 0;

    public void StopGliding() => StopTween(GLIDE);

    public void GlideTo(float target, float seconds = .3f)
    {
        var from = offset;
        goal = Math.Clamp(target, 0, MaxOffset);
        Tween(GLIDE, seconds, Ease.Out, share => MoveTo(float.Lerp(from, goal, share), MaxOffset));
    }

    /// <summary>Scrolls as little as brings a node inside it into view.</summary>
    public void Reveal(Node node, float margin = 20)
    {
        var box = node.WorldRect;
        var (first, last) = (Along(WorldToLocal(box.Location)), Along(WorldToLocal(new(box.Right, box.Bottom))));
        Reveal(offset + first - margin, offset + last + margin);
    }

    protected void Reveal(float start, float end) => Offset = Math.Min(start, Math.Max(offset, end - ViewLength));

    protected override void ArrangeChildren(SKRect inside)
    {
        var wish = MeasureContent(IsHorizontal ? float.PositiveInfinity : inside.Width);
        SetContentLength(Along(wish + Padding.Size));
        base.ArrangeChildren(IsHorizontal
            ? inside with { Right = inside.Right + MaxOffset }
            : inside with { Bottom = inside.Bottom + MaxOffset });
        HandleScrolled();
    }

    protected void SetContentLength(float length)
    {
        MaxOffset = Math.Max(0, length - ViewLength);
        MoveTo(offset, MaxOffset);
    }

    protected virtual void HandleScrolled()
    {
        foreach (var child in ArrangedChildren)
            child.Shift = IsHorizontal ? new(-offset, 0) : new(0, -offset);
    }

    protected override SKRect DrawnBox => MaxOffset <= 0 ? default
        : IsHorizontal ? Box with { Top = Size.Y - THUMB_WIDTH } : Box with { Left = Size.X - THUMB_WIDTH };

    protected override void DrawOver(DrawContext context)
    {
        if (HasThumb)
            context.Fill(Thumb, ThumbColour, THUMB_WIDTH / 2);
    }

    private float Along(Vector2 vector) => IsHorizontal ? vector.X : vector.Y;

    private void MoveTo(float wanted, float limit)
    {
        if (!SetAndRedraw(ref offset, Math.Clamp(wanted, 0, limit)))
            return;
        HandleScrolled();
        OnScroll?.Invoke(offset);
    }

    private void HandleWheel(PointerEvent wheel)
    {
        if (MaxOffset <= 0)
            wheel.PassOn();
        else
            GlideTo((IsTweening(GLIDE) ? goal : offset) + (wheel.Delta.Y + wheel.Delta.X) * WHEEL_STEP, WHEEL_SECONDS);
    }

    private void HandleDragStart(PointerEvent drag)
    {
        trail.Clear();
        var grip = THUMB_GRIP - THUMB_WIDTH;
        isThumbHeld = HasThumb && SKRect.Inflate(Thumb, grip, grip).Contains(WorldToLocal(drag.PressPosition));
    }

    private void HandleDrag(PointerEvent drag)
    {
        if (isThumbHeld && HasThumb)
        {
            Offset += Along(drag.Delta) * MaxOffset / (ViewLength - ThumbLength);
            return;
        }
        Offset -= Along(drag.Delta);
        trail.Enqueue((Clock.RealTime, offset));
        ForgetOldTrail();
    }

    private void ForgetOldTrail()
    {
        while (trail.TryPeek(out var oldest) && Clock.RealTime - oldest.Time > SPEED_MEMORY)
            trail.Dequeue();
    }

    private void Coast()
    {
        ForgetOldTrail();
        if (!trail.TryPeek(out var oldest) || Clock.RealTime - oldest.Time < .01)
            return;
        // The ease sets out at three times its mean speed, so this distance continues the hand's speed exactly.
        var speed = (offset - oldest.Offset) / (float)(Clock.RealTime - oldest.Time);
        var way = Math.Clamp(offset + speed * COAST_SECONDS / 3, 0, MaxOffset) - offset;
        if (way != 0)
            GlideTo(offset + way, 3 * way / speed);
    }
}
