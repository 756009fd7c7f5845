namespace Brindlemark.Game.Model.Combat;

/// <summary>One thing that a hero can be told to do in a fight. It holds no state of any fight.</summary>
[ContentFolder("heroes/actions")]
public partial class HeroAction : Asset
{
    /// <summary>The phases of a fight, as <see cref="phase"/> and <see cref="listedPhase"/> count them.</summary>
    public const int BEFORE_FIGHT = 0, IN_ROUNDS = 1, AFTER_FIGHT = 2;

    private const int NO_INSTANCE_LIMIT = 99;

    public bool debugHeroAction;
    public string uid = "";
    public string heroActionName = "";
    public string heroActionType = "";
    public int displaySortOrder;
    public bool isFinalizeOnlyAction;
    public bool isPreCombatAction;
    public bool isPreparation;   // before the other actions that precede the fight
    public string actionVerb = "swings";
    public string actionDescription = "";
    public string actionLongDescription = "";
    public DisplaySprite displaySprite = new();
    public bool useEquippedWeaponSprite;
    public int maxInstancesPerPlan = NO_INSTANCE_LIMIT;
    public int battleStrategyPoints = 1;
    public int actionPointCost;
    public int actionCoolDownRounds;
    public List<HeroAction> incompatableActionsInPlan = [];
    public bool useRightHand = true;
    public bool useLeftHand;
    public bool onlyIfInititativeFirst;
    public bool onlyIfInititativeSideIsFirst;
    public bool onlyUseInFirstRound;
    public List<ItemTemplate> requiredWeapon = [];
    public List<ItemTemplate> prohibitedWeapons = [];
    public bool allowEmptyHand = true;
    public bool requireEmptyHand;
    public bool requireTwoHandedWeapon;
    public bool forbidTwoHandedWeapon;
    public List<LearnableSkill> requiredHeroSkills = [];
    public List<TargetingProfile> allowedTargetingProfiles = [];
    public BattlePlanTargetItemDisplayOptions targetItemDisplayOption;

    /// <summary>
    /// Chooses the target where the plan's entry does not: before and after the fight, when the action stands in for
    /// another one, and for the blows that are left after a kill.
    /// </summary>
    public TargetingProfile targetingProfile = null!;
    public TargetingExtentProfile targetingExtent;
    public bool storeTargetId;
    public List<GameEffectChancePayload> bestowEffectChancePayloads = [];
    public List<GameCondition> usageConditions = [];
    public string fallbackActionToTry = "";   // another action's heroActionName
    public List<HeroActionTrigger> actionTriggers = [];   // the first is the default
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
