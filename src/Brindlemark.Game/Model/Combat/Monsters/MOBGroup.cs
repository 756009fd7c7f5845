namespace Brindlemark.Game.Model.Combat;

/// <summary>One possible encounter: its rows of monsters, and how the fight is scored and rewarded.</summary>
[ContentFolder("fights/monster-groups")]
public sealed class MOBGroup : Asset
{
    public List<MOBGroupMember> mobs = [];
    public CombatSessionEvaluator? combatEvaluator;
    public WorldLocationLootDrop? loot;

    /// <summary>What its monsters weigh when each row is of middling length.</summary>
    public float usualDifficulty =>
        mobs.Sum(row => (row.minQuantity + row.maxQuantity) / 2f * row.mobTemplate.strategicDifficultyLevel);
}
