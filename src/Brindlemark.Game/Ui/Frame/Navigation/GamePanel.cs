namespace Brindlemark.Game.Ui.Frame;

/// <summary>Holds a screen and shows it exactly while the game is in one of its states.</summary>
public sealed class GamePanel : InitializeableComponent
{
    public List<GameState> visibleStates;
    public bool hasNavigationPanel = true;

    /// <summary>
    /// For a screen that sets its forward caption as it appears; otherwise the button is hidden then.
    /// </summary>
    public bool showForwardButton;

    public GamePanel(Node screen, params GameState[] states)
    {
        Name = $"{screen.GetType().Name}Panel";
        visibleStates = [.. states];
        IsActive = false;
        Add(screen);
    }

    public override void Init() => GameManager.OnGameStateChange += OnGameStateChanged;

    public void OnGameStateChanged(GameState prevState, GameState newState)
    {
        // An earlier listener may have moved on to yet another state.
        var isWanted = visibleStates.Contains(GameManager.instance.gameState);
        if (isWanted && !IsActive)
        {
            MoveToFront();
            if (hasNavigationPanel && !showForwardButton)
                NavigationPanel.HideForwardButton?.Invoke();
        }
        IsActive = isWanted;
    }
}
