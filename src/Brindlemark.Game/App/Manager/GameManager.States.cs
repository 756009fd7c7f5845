namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    public delegate void GameStateChange(GameState previousStage, GameState newState);

    public static GameStateChange? OnGameStateChange;

    /// <summary>Raised after a change, when each panel shows or hides as it should.</summary>
    public static Action? OnGameStateSettled;

    /// <summary>The states to return to, the most recent last.</summary>
    public List<GameState> gameStateStack = [];

    public GameState theGameState { get; private set; }

    /// <summary>Writing announces the state even when it stays the same, and leaves the stack alone.</summary>
    public GameState gameState
    {
        get => theGameState;
        set
        {
            var previous = theGameState;
            theGameState = value;
            OnGameStateChange?.Invoke(previous, value);
            OnGameStateSettled?.Invoke();
            if (value == GameState.MainMenu)
                CheckMainMenuOverlays();
        }
    }

    public void PushGameStateToStack(GameState newState)
    {
        if (newState != gameState)
            gameStateStack.Add(gameState);
        gameState = newState;
    }

    /// <summary>Enters a state unless it is the current one.</summary>
    public void SetGameState(GameState newState)
    {
        if (newState != gameState)
            PushGameStateToStack(newState);
    }

    /// <summary>For controls that are authored with a number; announces the current state again, too.</summary>
    public void SetGameState(int stateAsInteger) => PushGameStateToStack((GameState)stateAsInteger);

    /// <summary>Leaves every screen as its back button would, and by force those that will not be left.</summary>
    public void ReturnToMainMenu()
    {
        for (var screens = gameStateStack.Count; screens > 0 && gameState != GameState.MainMenu; screens--)
        {
            CloseOverlays();
            (NavigationPanel.OnNavigateBackWardClick ?? PopGameStateFromStack)();
        }
        CloseOverlays();
        gameStateStack.Clear();
        if (gameState != GameState.MainMenu)
            gameState = GameState.MainMenu;

        static void CloseOverlays()
        {
            foreach (var overlay in Overlays.Open.ToArray())
                overlay.CloseForMenu();
        }
    }

    /// <summary>
    /// Returns to the state from which this one was entered, whatever has been opened on top of it since. Does nothing
    /// when it is not open any more.
    /// </summary>
    public void Leave(GameState state)
    {
        if (state != gameState)
        {
            var place = gameStateStack.LastIndexOf(state);
            if (place < 0)
                return;
            gameStateStack.RemoveRange(place, gameStateStack.Count - place);
        }
        PopGameStateFromStack();
    }

    /// <summary>Returns to the state below, or to the main menu when there is none.</summary>
    public void PopGameStateFromStack()
    {
        if (gameStateStack.Count == 0)
        {
            gameState = GameState.MainMenu;
            return;
        }
        // Taken off first: a listener may open or close another screen, and must find the stack as it will stay.
        var below = gameStateStack[^1];
        gameStateStack.RemoveAt(gameStateStack.Count - 1);
        gameState = below;
    }
}
