namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// For a screen that opens itself: hides it when its state is left, and brings it back when it was only covered.
/// </summary>
public sealed class StateKeeper
{
    private readonly Node screen;
    private readonly GameState[] states;
    private readonly Action? onReturn;
    private bool isCovered;

    private StateKeeper(Node screen, GameState[] states, Action? onReturn) =>
        (this.screen, this.states, this.onReturn) = (screen, states, onReturn);

    private bool IsCurrent => states.Contains(GameManager.instance.gameState);

    public static void Keep(Node screen, GameState[] states, Action? onReturn = null)
    {
        var keeper = new StateKeeper(screen, states, onReturn);
        GameManager.OnGameStateChange += (_, _) => keeper.HandleChanged();
        GameManager.OnGameStateSettled += keeper.HandleSettled;
    }

    private void HandleChanged()
    {
        if (IsCurrent)
            return;
        isCovered = (isCovered || screen.IsActive) && GameManager.instance.gameStateStack.Exists(states.Contains);
        screen.IsActive = false;
    }

    private void HandleSettled()
    {
        if (!isCovered || !IsCurrent)
            return;
        isCovered = false;
        screen.MoveToFront();
        screen.IsActive = true;
        onReturn?.Invoke();
    }
}
