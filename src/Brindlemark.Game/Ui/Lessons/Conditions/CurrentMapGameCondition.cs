using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks which map lies beneath a window that was opened from it; never holds on the bare map.</summary>
public sealed class CurrentMapGameCondition : GameCondition
{
    public List<WorldData> currentMaps = [];
    public RuleComparison comparison;

    public override bool EvaluateCondition() => GameManager.instance.gameState != GameState.QuestMap
        && MapPanel.instance?.currentWorld is { } world
        && ConditionEvaluatorUtility.HoldsForEquality(comparison, currentMaps.Contains(world));
}
