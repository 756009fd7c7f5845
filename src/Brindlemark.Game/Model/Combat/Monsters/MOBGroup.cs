namespace Brindlemark.Game.Model.Combat;

/// <summary>One possible encounter: its rows of monsters, and how the fight is scored and rewarded.</summary>
[ContentFolder("fights/monster-groups")]
public sealed class MOBGroup : Asset
{
    /// <summary>Its rows, the front one first.</summary>
    public List<MOBGroupMember> mobs = [];

    /// <summary>How well the fight went, which decides about quantity and quality of the finds.</summary>
    public CombatSessionEvaluator? combatEvaluator;

    /// <summary>What is found; without it, the place's own table.</summary>
    public WorldLocationLootDrop? loot;

    /// <summary>What its monsters weigh when each row is of middling length.</summary>
    public float usualDifficulty =>
        mobs.Sum(row => (row.minQuantity + row.maxQuantity) / 2f * row.mobTemplate.strategicDifficultyLevel);
}
