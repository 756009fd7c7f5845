namespace Brindlemark.Game.Ui.Frame;

/// <summary>Makes a press on its node enter a game state, and then runs its further actions.</summary>
public sealed class MouseDownGameStateChanger : Behaviour
{
    public GameState targetGameState;
    public Action? actions;

    protected override void HandleCreated() => Node.Pointer.OnPress += _ =>
    {
        GameManager.instance.SetGameState(targetGameState);
        actions?.Invoke();
    };
}
