namespace Brindlemark.Game.Ui.Frame;

/// <summary>Holds a screen and shows it exactly while the game is in one of its states.</summary>
public sealed class GamePanel : InitializeableComponent
{
    public List<GameState> visibleStates;
    public bool hasNavigationPanel = true;

    /// <summary>For a screen with actions on the bar; any other hides the forward button as it appears.</summary>
    public bool showForwardButton;

    public GamePanel(Node screen, params GameState[] states)
    {
        Name = $"{screen.GetType().Name}Panel";
        (visibleStates, showForwardButton) = ([.. states], screen is IBarScreen);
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
