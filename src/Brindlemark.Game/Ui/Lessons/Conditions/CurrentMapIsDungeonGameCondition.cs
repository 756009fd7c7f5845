using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Holds while the map shows a dungeon.</summary>
public sealed class CurrentMapIsDungeonGameCondition : GameCondition
{
    public override bool EvaluateCondition() =>
        GameManager.instance.gameState == GameState.QuestMap
        && MapPanel.instance?.currentWorld is { isDungeon: true };
}
