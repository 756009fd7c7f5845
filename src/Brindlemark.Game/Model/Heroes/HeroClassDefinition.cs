namespace Brindlemark.Game.Model.Heroes;

/// <summary>A class of heroes: attributes, experience table, skills, actions and starting equipment.</summary>
[ContentFolder("heroes/classes")]
public sealed class HeroClassDefinition : Asset
{
    public const int HERO_MAX_LEVEL = 60;
    public const string ROGUE_CLASS_UID = "3e083fa5-bdcb-4096-8be6-0ef49b9a8bfe";
    private const int XP_ROUNDING = 10;

    public string uid = "";

    /// <summary>Has no effect.</summary>
    public int season;

    /// <summary>Has no effect.</summary>
    public string build = "";

    /// <summary>What players read, and what items name in their allowed classes.</summary>
    public string className = "Hero Class";
    public DisplaySprite displaySprite = new();

    /// <summary>The most pockets of a belt that they may use before skills.</summary>
    public int beltSlotsAvailable;

    /// <summary>The line under the name when one is hired.</summary>
    public string shortDescription = "";

    /// <summary>The text of the codex.</summary>
    public string description = "";

    /// <summary>Has no effect.</summary>
    public float MOBFightingExperienceRate = 1.2f;

    /// <summary>What a hero of level 1 has, written in those that begin with "bonus".</summary>
    public GameAttributes startingGameAttributes = new();

    /// <summary>What each further level adds.</summary>
    public GameAttributes perLevelGameAttributes = new();

    /// <summary>Has no effect.</summary>
    public string startingRank = "Initiate";

    /// <summary>What each of them knows already.</summary>
    public List<LearnableSkill> heroStartingSkills = [];

    /// <summary>What they can learn. A skill that is in no tree and no starting skill is forgotten.</summary>
    public List<SkillTreeDefinition> skillTrees = [];

    /// <summary>What they must learn first, besides what a skill itself asks for.</summary>
    public List<SkillDependency> skillDependencies = [];

    /// <summary>The experience that reaches level 2.</summary>
    public int levelOneXP = 250;

    /// <summary>How much more each further level takes than the one before.</summary>
    public float levelXPIncrease = 1.1f;

    /// <summary>Has no effect.</summary>
    public long roundToNearest = 5;

    /// <summary>What they can do in a fight, by level. One attack must come at level 1.</summary>
    public List<HeroClassActionAvailability> heroActions = [];
    public List<StartingEquipment> startingEquipment = [];

    /// <summary>Has no effect.</summary>
    public List<HeroPerk> heroPerks = [];

    /// <summary>Entry L - 1 is the total experience that reaches level L.</summary>
    [NotSaved] public List<long> XPForLevel = [];

    public int heroMaxLevel => XPForLevel.Count - 1;

    public long GetXPForLevel(int level)
    {
        if (level < XPForLevel.Count)
            return level <= 1 ? 0 : XPForLevel[level - 1];
        Log.Error($"Invalid level {level} requested for class '{name}'");
        return 0;
    }

    public long XPForNextLevel(int level) => XPForLevel[Math.Clamp(level, 0, heroMaxLevel)];
    public long XPGainForLevel(int level) => XPForNextLevel(level) - XPForNextLevel(level - 1);
    public int GetLevelForXP(long xp) => XPForLevel.TakeWhile(needed => needed <= xp).Count();

    public GameAttributes LeveledGameAttributes(int level)
    {
        var attributes = startingGameAttributes.Clone();
        if (level > 1)
            attributes.AddAttributes(perLevelGameAttributes.Multiple(level - 1), true, true);
        return attributes;
    }

    public bool SkillInTrees(LearnableSkill skill) =>
        skillTrees.Exists(tree => tree.nodePositions.Exists(node => node.skill?.uid == skill.uid));

    public void AssignStartingEquipment(HeroData hero)
    {
        foreach (var entry in startingEquipment)
        {
            var source = $"StartingEquipment_{hero.heroClassName}_{hero.uniqueUnitId}";
            var item = CraftingAndLootSystem.CreateLootItem("StartingEquipment", source, entry.item, false, 0, 0, 1);
            var slots = EquippingUtils.GetValidTargetSlotsForEquippingItem(hero, item, entry.targetSlot);
            if (slots.Count == 0)
                Log.Error("Unable to pre-equip items!");
            EquippingUtils.EquipItemIntoSlots(hero, item, slots);
            BrindlemarkUtils.ApplyEquippedItemStatsToHero(hero, item);
        }
    }

    public void CreateLevelingData()
    {
        XPForLevel = [0, levelOneXP];
        for (var level = 3; level <= HERO_MAX_LEVEL + 1; level++)
            XPForLevel.Add(BrindlemarkUtils.GetXPForLevel(level, levelOneXP, levelXPIncrease, XP_ROUNDING));
    }

    protected internal override void HandleLoaded()
    {
        heroActions = [.. heroActions.OrderBy(entry => entry.availableAtLevel)];
        CreateLevelingData();
    }
}
