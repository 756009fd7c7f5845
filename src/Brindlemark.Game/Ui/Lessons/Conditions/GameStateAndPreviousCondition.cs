namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks about the state of the game, but only while it lies over a certain other one.</summary>
public sealed class GameStateAndPreviousCondition : GameStateGameCondition
{
    public GameState previousState;

    public override bool EvaluateCondition() =>
        GameManager.instance.gameStateStack is [.., var beneath] && beneath == previousState
        && base.EvaluateCondition();
}
