namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks whether the game is in one of some states, or in none of them.</summary>
public class GameStateGameCondition : GameCondition
{
    public List<GameState> gameStates = [];
    public RuleComparison comparison;

    public override bool EvaluateCondition() =>
        ConditionEvaluatorUtility.HoldsForEquality(comparison, gameStates.Contains(GameManager.instance.gameState));
}
