namespace Brindlemark.Toolkit;

/// <summary>A control that is clicked.</summary>
public class Button : Control
{
    public Button() => Pointer.OnClick = _ => Click();

    /// <summary>Runs only while the button is enabled.</summary>
    public new Action? OnClick { get; set; }

    public void Click()
    {
        if (IsEnabled)
            HandleClick();
    }

    protected virtual void HandleClick() => OnClick?.Invoke();
}
