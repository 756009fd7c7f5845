namespace Brindlemark.Game.Model.Crafting;

/// <summary>A profession: its levels, when it can be hired, what it can learn and what it makes.</summary>
[ContentFolder("workshop/professions")]
public partial class CrafterTemplate : Asset
{
    public const int CRAFTER_MAX_LEVEL = 60;

    /// <summary>Tells in the log what it lists.</summary>
    public bool isDebugging;
    public string uid = "";

    /// <summary>The first build of the game that offers the profession.</summary>
    public int build;

    /// <summary>What players read. It must be the record's name.</summary>
    public string crafterName = "";

    /// <summary>The text of the codex and of hiring.</summary>
    [Saved] private string _description = "";

    /// <summary>The line under the name when one is hired: what it makes first.</summary>
    [Saved] private string _shortDescription = "";

    /// <summary>The small sign on their cards.</summary>
    public Sprite? crafterIcon;

    /// <summary>Its picture.</summary>
    public DisplaySprite displaySprite = new();

    /// <summary>Heard when a finished piece is collected that has no sound of its own.</summary>
    public SoundClip? defaultCraftingSound;

    /// <summary>Told when there is nothing to make: what is missing, and where it is found.</summary>
    public string noItemsCraftableMessage =
        "<b>No Items Available</b>\n<color=grey><size=96>You need more ingredients!</size></color>";

    /// <summary>A new game begins with one crafter of this profession.</summary>
    public bool isAssignedAtStartup;

    /// <summary>The experience that reaches level 2.</summary>
    public int firstLevelXP = 100;

    /// <summary>How much more each further level takes than the one before.</summary>
    public float levelUpXPIncreaseRate = 1.1f;

    /// <summary>Rounds these figures.</summary>
    public int roundXPToNearest = 5;

    /// <summary>How many crafters the player must have before this one can be hired.</summary>
    public int minExistingCrafters;

    /// <summary>The places to explore before this one can be hired.</summary>
    public List<WorldLocation> discoveredLocations = [];

    /// <summary>The name of the guild rank that everybody begins with.</summary>
    public string startingRank = "Apprentice";

    /// <summary>The same rank once more.</summary>
    public CrafterSkill? startingRankSkill;

    /// <summary>What must be learned first, besides what a skill itself asks for.</summary>
    public List<SkillDependency> skillDependencies = [];

    /// <summary>What they can learn, with the next one; nothing may overlap.</summary>
    public List<SkillTreeDefinition> classSpecificSkillTrees = [];
    public List<SkillTreeDefinition> sharedSkillTrees = [];

    /// <summary>The experience at which each level is earned; entry 0 stands for no level.</summary>
    public List<long> levelingExperience { get; private set; } = [];

    /// <summary>What the profession makes or opens, in the order of the item catalogue.</summary>
    public List<ItemTemplate> craftableItems { get; private set; } = [];

    public List<int> craftableItemTemplateIndices { get; private set; } = [];

    public List<string> craftableItemTemplateUIDs { get; private set; } = [];

    public List<string> craftableItemUIDs => craftableItemTemplateUIDs;

    public string description => _description;

    public string shortDescription => _shortDescription;

    public Sprite? sprite => displaySprite.sprite;

    public SKColor spriteColor => displaySprite.spriteColor;

    public int maxLevel => levelingExperience.Count - 1;

    public List<SkillTreeDefinition> skillTrees => [.. classSpecificSkillTrees, .. sharedSkillTrees];

    public int totalSkillsPossible => skillTrees.Sum(tree => tree.nodePositions.Count);

    /// <summary>Finds what the profession makes; the item catalogue must be complete by then.</summary>
    public void Init()
    {
        var made = ItemDatabase.instance.itemTemplates.Index().Where(entry => entry.Item.craftedBy == this).ToList();
        craftableItems = made.ConvertAll(entry => entry.Item);
        craftableItemTemplateIndices = made.ConvertAll(entry => entry.Index);
        craftableItemTemplateUIDs = made.ConvertAll(entry => entry.Item.uid);
    }

    public long GetXPForLevel(int level) => levelingExperience[Math.Clamp(level, 1, maxLevel)];

    /// <summary>The experience between a level and the one before it.</summary>
    public long GetXPGainForLevel(int level)
    {
        var reached = Math.Min(level, maxLevel);
        return GetXPForLevel(reached) - GetXPForLevel(reached - 1);
    }

    public int GetLevelFromXP(long xp)
    {
        var level = 1;
        while (level < maxLevel && levelingExperience[level + 1] <= xp)
            level++;
        return level;
    }

    /// <summary>The first condition for hiring that is not met, or an empty text.</summary>
    public string CannotHireReason()
    {
        var game = PlayerData.instance;
        if (game.crafters.Count < minExistingCrafters)
            return "Class not yet Available";
        return discoveredLocations.TrueForAll(place => game.isLocationExplored(place.uid))
            ? "" : "Location not discovered";
    }

    /// <summary>
    /// Drops a loaded job that could never be collected: its item or its recipe's ingredients are gone.
    /// </summary>
    public void ValidateCrafter(CrafterData crafter)
    {
        if (!crafter.isCrafting)
            return;
        var request = crafter.currentCraftingRequest;
        var isBroken = request.template is not { } template
            || (!template.isContainer && (request.craftingRecipe?.ingredients is not { Count: > 0 } ingredients
                || ingredients.Exists(ingredient => ingredient?.template is null)));
        if (isBroken)
            crafter.ResetCrafting();
    }

    protected internal override void HandleLoaded()
    {
        levelingExperience = [0];
        for (var level = 1; level <= CRAFTER_MAX_LEVEL; level++)
            levelingExperience.Add(
                BrindlemarkUtils.GetXPForLevel(level, firstLevelXP, levelUpXPIncreaseRate, roundXPToNearest));
        if (name != crafterName)
            Log.Error($"Crafter '{name}' has a craftername that does not match asset name! '{crafterName}'");
        if (startingRankSkill is null)
            Log.Error($"Crafter '{name}' has no starting rank skill!");
    }
}
