namespace Brindlemark.Game.Combat;

/// <summary>One possible encounter: its rows of monsters, and how the fight is scored and rewarded.</summary>
[ContentFolder("fights/monster-groups")]
public sealed class MOBGroup : Asset
{
    public List<MOBGroupMember> mobs = [];
    public CombatSessionEvaluator? combatEvaluator;
    public WorldLocationLootDrop? loot;
}
