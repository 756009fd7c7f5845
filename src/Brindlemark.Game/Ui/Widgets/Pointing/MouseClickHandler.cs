namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Runs actions when its node is clicked, or when other code says that it was.</summary>
public sealed class MouseClickHandler : Behaviour
{
    public Action? OnClickHandler;
    public bool isDebugging;
    public int id;

    public void OnPointerClick(PointerEvent? eventData = null)
    {
        if (isDebugging)
            Log.Info($"MouseClickHandler - Clicked on '{Node.Name}'");
        OnClickHandler?.Invoke();
    }

    protected override void HandleEnabled() => Node.Pointer.OnClick += OnPointerClick;

    protected override void HandleDisabled() => Node.Pointer.OnClick -= OnPointerClick;
}
