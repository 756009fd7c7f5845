namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// While its node shows, the back key clicks a control, unless the press is meant for something above.
/// </summary>
public sealed class BackButtonAsMouseClick(MouseClickHandler mouseClickHandler) : Behaviour
{
    protected override void HandleEnabled() => GameManager.OnBackKeyDown += HandleBackKey;

    protected override void HandleDisabled() => GameManager.OnBackKeyDown -= HandleBackKey;

    private void HandleBackKey()
    {
        if (GameManager.backKeyTarget == BackKeyTarget.Screen)
            mouseClickHandler.OnPointerClick(null);
    }
}
