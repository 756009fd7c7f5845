namespace Brindlemark.Game.Model.World;

/// <summary>The monsters and the loot that a story has put in place of a location's own.</summary>
public sealed class StoryLocationData
{
    public string uid = "";
    public string storyUID = "";
    public int stepNumber;
    public int victoryCountWhenCreated;
    public bool isCleared;
    public string locationUID = "";
    public StoryMOBGroup? mobsOverride;
    public string lootOverride = "";   // uid of a loot table
    public string combatEvaluator = "";   // uid of an evaluator

    public WorldLocation? location => WorldDatabase.GetWorldLocationByUID(locationUID);
    public MOBGroup? group => ContentLibrary.Current.Find<MOBGroup>(mobsOverride?.mobGroup ?? "");
    public WorldLocationLootDrop? lootDrop => WorldDatabase.GetLootDropByUID(lootOverride);
    public CombatSessionEvaluator? evaluator =>
        ContentLibrary.Current.Find<CombatSessionEvaluator>(combatEvaluator ?? "");
}
