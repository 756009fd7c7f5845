namespace Brindlemark.Game.Model.Combat;

/// <summary>One thing that a hero can be told to do in a fight. It holds no state of any fight.</summary>
[ContentFolder("heroes/actions")]
public partial class HeroAction : Asset
{
    /// <summary>The phases of a fight, as <see cref="phase"/> and <see cref="listedPhase"/> count them.</summary>
    public const int BEFORE_FIGHT = 0, IN_ROUNDS = 1, AFTER_FIGHT = 2;

    private const int NO_INSTANCE_LIMIT = 99;

    /// <summary>Tells in the log when it is used, and why not.</summary>
    public bool debugHeroAction;
    public string uid = "";

    /// <summary>What players read, and what other actions fall back on.</summary>
    public string heroActionName = "";

    /// <summary>Stands under the name on its card.</summary>
    public string heroActionType = "";

    /// <summary>Its place in the palette of a plan; later phases need higher numbers.</summary>
    public int displaySortOrder;

    /// <summary>For after the fight.</summary>
    public bool isFinalizeOnlyAction;

    /// <summary>For before the fight.</summary>
    public bool isPreCombatAction;

    /// <summary>Comes before the other actions that precede the fight.</summary>
    public bool isPreparation;

    /// <summary>
    /// Its words in the combat log. An attack gives the verb alone, also true of a miss ("snaps at"); all others write
    /// a sentence with %source% and, where somebody is meant, %target%.
    /// </summary>
    public string actionVerb = "swings";

    /// <summary>The line under its name in lists.</summary>
    public string actionDescription = "";

    /// <summary>The text of its card and of its entry in the codex.</summary>
    public string actionLongDescription = "";
    public DisplaySprite displaySprite = new();

    /// <summary>Shows the weapon in the hand in its place.</summary>
    public bool useEquippedWeaponSprite;

    /// <summary>How often it may stand in one plan.</summary>
    public int maxInstancesPerPlan = NO_INSTANCE_LIMIT;

    /// <summary>Told at the end of the combat log, and nothing more.</summary>
    public int battleStrategyPoints = 1;

    /// <summary>What it takes of the plan's action points.</summary>
    public int actionPointCost;

    /// <summary>How many rounds it rests between two uses.</summary>
    public int actionCoolDownRounds;

    /// <summary>What may not stand in the same plan.</summary>
    public List<HeroAction> incompatableActionsInPlan = [];

    /// <summary>Strikes with the right hand, or looks there for the weapon that it needs.</summary>
    public bool useRightHand = true;

    /// <summary>Strikes with the left hand, too. For a weapon that takes both hands, set both.</summary>
    public bool useLeftHand;

    /// <summary>Waits for a round in which its hero is the first of all.</summary>
    public bool onlyIfInititativeFirst;

    /// <summary>Waits for a round in which a hero is the first of all.</summary>
    public bool onlyIfInititativeSideIsFirst;

    /// <summary>For the first round alone.</summary>
    public bool onlyUseInFirstRound;

    /// <summary>Which weapons serve it; any, while it is empty. An empty hand passes unless it is forbidden.</summary>
    public List<ItemTemplate> requiredWeapon = [];

    /// <summary>Which weapons it does not go with.</summary>
    public List<ItemTemplate> prohibitedWeapons = [];

    /// <summary>Off for what needs a weapon.</summary>
    public bool allowEmptyHand = true;

    /// <summary>For bare hands alone.</summary>
    public bool requireEmptyHand;
    public bool requireTwoHandedWeapon;
    public bool forbidTwoHandedWeapon;

    /// <summary>Who lacks one of these cannot add it to a plan.</summary>
    public List<LearnableSkill> requiredHeroSkills = [];

    /// <summary>The ways to choose a target that the player can pick; the first one is set.</summary>
    public List<TargetingProfile> allowedTargetingProfiles = [];

    /// <summary>What its row in a plan says of the weapon or item that it uses.</summary>
    public BattlePlanTargetItemDisplayOptions targetItemDisplayOption;

    /// <summary>
    /// Chooses the target where the plan's entry does not: before and after the fight, when the action stands in for
    /// another one, and for the blows that are left after a kill.
    /// </summary>
    public TargetingProfile targetingProfile = null!;

    /// <summary>Whom it reaches besides its target. Attacks strike their target alone.</summary>
    public TargetingExtentProfile targetingExtent;

    /// <summary>Has its hero stay with this target, as long as that stands in the row that is chosen.</summary>
    public bool storeTargetId;

    /// <summary>The effects that it brings.</summary>
    public List<GameEffectChancePayload> bestowEffectChancePayloads = [];

    /// <summary>
    /// All must hold in the moment of its use. They can ask about the fight, the hero, and who acts or is the target.
    /// </summary>
    public List<GameCondition> usageConditions = [];

    /// <summary>The name of another action that is tried in its place when it cannot be used.</summary>
    public string fallbackActionToTry = "";

    /// <summary>What the player can have it wait for; the first one is set.</summary>
    public List<HeroActionTrigger> actionTriggers = [];

    /// <summary>Has no effect.</summary>
    public float defaultValue;

    /// <summary>When it happens.</summary>
    public int phase => isPreCombatAction ? BEFORE_FIGHT : isFinalizeOnlyAction ? AFTER_FIGHT : IN_ROUNDS;

    /// <summary>Whether plans keep it at their head, with what happens before the first round.</summary>
    public bool isOpening => isPreCombatAction || onlyUseInFirstRound;

    /// <summary>The phase under which plan and palette list it.</summary>
    public int listedPhase => isOpening ? BEFORE_FIGHT : phase;

    public TargetingProfile GetTargetingProfile(string uid)
    {
        foreach (var profile in allowedTargetingProfiles)
        {
            if (profile.uid == uid)
                return profile;
        }

        Log.Error($"HeroAction looking for profile with UID={uid} for HeroAction '{heroActionName}' " +
            "but did not find it in the allowed profiles!");
        return targetingProfile;
    }

    public HeroActionTrigger? GetTriggerByID(string? uid) => actionTriggers.Find(trigger => trigger.uid == uid);

    public float GetDefaultValueForHero(HeroData hero) =>
        actionTriggers is [var first, ..] ? first.GetDefaultValue(hero) : defaultValue;

    public float GetDefaultValueForHeroBattlePlan(HeroData hero) => GetDefaultValueForHero(hero);

    public virtual HeroActionInstruction DefaultInstruction(HeroData hero) => new(uid, GetDefaultValueForHero(hero));

    public void DisplayAction(Picture? target) => displaySprite.ApplyToImage(target);

    public void DisplaySpriteForHeroAction(HeroData currentHero, Picture? target) =>
        SpriteForHero(currentHero).ApplyToImage(target);

    /// <summary>The weapon in the hand, for an action that is shown by it; else the action's own picture.</summary>
    public DisplaySprite SpriteForHero(HeroData hero)
    {
        var held = (useRightHand ? RightHandOf(hero) : null) ?? (useLeftHand ? LeftHandOf(hero) : null);
        return useEquippedWeaponSprite && held is { accuracy: > 0, damage: > 0, itemTemplate: { } weapon }
            ? weapon.displaySprite
            : displaySprite;
    }

    protected static ItemInstance? RightHandOf(HeroData hero) => hero.ItemIn(EquipmentSlotType.WeaponRight);

    protected static ItemInstance? LeftHandOf(HeroData hero) => hero.ItemIn(EquipmentSlotType.WeaponLeft);
}
