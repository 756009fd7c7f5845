namespace Brindlemark.Game.Model.World;

/// <summary>
/// The monsters and the loot that a story has put in place of a location's own. A lesson's step holds one as its
/// pattern, and may give names where the saved game holds uids.
/// </summary>
public sealed class StoryLocationData
{
    /// <summary>Filled in, like the next four.</summary>
    public string uid = "";
    public string storyUID = "";
    public int stepNumber;
    public int victoryCountWhenCreated;
    public bool isCleared;

    /// <summary>The place's name or uid. All of this and the next three are needed.</summary>
    public string locationUID = "";

    /// <summary>Who waits there for the story.</summary>
    public StoryMOBGroup? mobsOverride;

    /// <summary>The name or guid of a table of finds.</summary>
    public string lootOverride = "";

    /// <summary>The name or uid of what scores the fight.</summary>
    public string combatEvaluator = "";

    public WorldLocation? location => ContentLibrary.Current.Find<WorldLocation>(locationUID ?? "");
    public MOBGroup? group => ContentLibrary.Current.Find<MOBGroup>(mobsOverride?.mobGroup ?? "");
    public WorldLocationLootDrop? lootDrop => ContentLibrary.Current.Find<WorldLocationLootDrop>(lootOverride ?? "");
    public CombatSessionEvaluator? evaluator =>
        ContentLibrary.Current.Find<CombatSessionEvaluator>(combatEvaluator ?? "");

    /// <summary>Only an override with all its parts replaces a location's own monsters.</summary>
    public bool isComplete =>
        !string.IsNullOrEmpty(uid) && group is not null && lootDrop is not null && evaluator is not null;

    /// <summary>Stores an override after this pattern and applies it; a step does so only once.</summary>
    public void StuffLocation(WorldLocation target, string lessonUID, int step)
    {
        if (PlayerData.instance is not { } game
            || game.storyLocationOverrides.Exists(story => story.storyUID == lessonUID && story.stepNumber == step))
        {
            return;
        }

        var stored = new StoryLocationData
        {
            uid = Guid.NewGuid().ToString(),
            storyUID = lessonUID,
            stepNumber = step,
            victoryCountWhenCreated = game.GetWorldLocationVictoryCount(target.uid),
            locationUID = target.uid,
            mobsOverride = mobsOverride,
            lootOverride = lootDrop?.guid ?? "",
            combatEvaluator = evaluator?.uid ?? "",
        };
        game.storyLocationOverrides.Add(stored);
        target.SetMOBsLootAndEvaluator(stored.uid, new() { mobGroup = group }, lootDrop, evaluator);
    }
}
