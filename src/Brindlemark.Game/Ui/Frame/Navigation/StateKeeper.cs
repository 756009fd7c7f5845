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

    /// <summary>The screen shows, or will when what covers it is left.</summary>
    public bool IsOpen => screen.IsActive || isCovered;

    private bool IsCurrent => states.Contains(GameManager.instance.gameState);

    public static StateKeeper Keep(Node screen, GameState[] states, Action? onReturn = null)
    {
        var keeper = new StateKeeper(screen, states, onReturn);
        GameManager.OnGameStateChange += (_, _) => keeper.HandleChanged();
        GameManager.OnGameStateSettled += keeper.HandleSettled;
        return keeper;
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
