namespace Brindlemark.Game.Combat;

/// <summary>The saved state of one of a monster's actions during a fight.</summary>
public sealed class MOBActionInstance
{
    public string parentMOBInstanceUniqueUnitId = "";
    public string actionTemplateName = "";
    public bool mustExecuteIfPossible;
    public int chanceOfAction;
    public int warmupCounter;
    public int lastRoundUsed;   // 0: never
    public int usageCount;
    public string UniqueMOBActionInstanceId = "";
    public float accuracy;
    public float criticalChance;
    public bool forceDiscardLastTarget;
}
