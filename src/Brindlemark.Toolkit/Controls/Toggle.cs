namespace Brindlemark.Toolkit;

/// <summary>A switch. Setting <see cref="IsOn"/> gives no notice; <see cref="Change"/> and the player do.</summary>
public class Toggle : Button
{
    public bool IsOn { get; set => SetState(ref field, value); }

    public Action<bool>? OnChange { get; set; }

    public void Change(bool isOn)
    {
        if (IsOn == isOn)
            return;
        IsOn = isOn;
        OnChange?.Invoke(isOn);
    }

    protected override void HandleClick()
    {
        Change(!IsOn);
        base.HandleClick();
    }
}
