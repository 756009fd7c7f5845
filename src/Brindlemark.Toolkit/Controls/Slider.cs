namespace Brindlemark.Toolkit;

/// <summary>
/// A value along a track. Setting <see cref="Value"/> gives no notice; <see cref="Change"/> and the player do.
/// </summary>
public class Slider : Control
{
    private const int WHEEL_STEPS = 50;

    private float value;

    public Slider()
    {
        Pointer.OnPress += Follow;
        Pointer.OnDrag = Follow;
        Pointer.OnWheel = Step;
    }

    public float Min { get; set => SetState(ref field, value); }

    public float Max { get; set => SetState(ref field, value); } = 1;

    public bool IsWholeNumbers { get; set => SetState(ref field, value); }

    /// <summary>Always within the limits, whatever the order in which they and it were set.</summary>
    public float Value { get => Settle(value); set => SetState(ref this.value, value); }

    /// <summary>How far along the track the value lies, from 0 to 1.</summary>
    public float Share => Max > Min ? Maths.InverseLerp(Min, Max, Value) : 1;

    /// <summary>The room at each end that the handle's middle does not reach.</summary>
    public float TrackInset { get; set => SetState(ref field, value); }

    public Action<float>? OnChange { get; set; }

    public void Change(float wanted)
    {
        if (Settle(wanted) == Value)
            return;
        Value = Settle(wanted);
        OnChange?.Invoke(Value);
    }

    private float Settle(float wanted) =>
        float.IsNaN(wanted) ? Min : Math.Clamp(IsWholeNumbers ? MathF.Round(wanted) : wanted, Min, Math.Max(Min, Max));

    private void Follow(PointerEvent pointer)
    {
        if (IsEnabled)
            Change(Maths.Lerp(
                Min, Max, Maths.InverseLerp(TrackInset, Size.X - TrackInset, WorldToLocal(pointer.Position).X)));
    }

    private void Step(PointerEvent wheel)
    {
        // In a scrolled page the wheel belongs to the page.
        if (!IsEnabled || Lineage().Any(node => node is ScrollView { MaxOffset: > 0 }))
            wheel.PassOn();
        else
            Change(Value - Math.Sign(wheel.Delta.Y) * (IsWholeNumbers ? 1 : (Max - Min) / WHEEL_STEPS));
    }
}
