namespace Brindlemark.Game.Model.Skills;

/// <summary>A skill of heroes: it may bring actions, belt pockets, battle plans and room for loot.</summary>
public class HeroSkill : LearnableSkill
{
    public const string DUAL_WIELD_ADEPT = "Dual Wield Adept";
    public const string DUAL_WIELD_MASTER = "Dual Wield Master";
    public const string SKILLGROUP_LOCKPICKING = "Lockpicking";
    public const string SKILLGROUP_DETECTTRAPS = "Detect Traps";
    public const string HEROSKILL_DUAL_WIELD = SKILLNAME_DUAL_WIELD;

    private const int SHORTEST_UID = 10;

    /// <summary>Has no effect.</summary>
    public List<string> heroActionsBestowed2 = [];

    /// <summary>What its holder can do in a fight.</summary>
    public List<HeroAction> bestowedHeroActions = [];

    /// <summary>Has no effect.</summary>
    public List<string> oldSkillname = [];

    /// <summary>Pockets of a belt that can be used besides.</summary>
    public int beltLimitIncrease;

    /// <summary>Battle plans besides the first.</summary>
    public int battlePlanIncrease;

    /// <summary>Stacks that a party carries out of a dungeon besides.</summary>
    public int lootCarryIncrease;

    public virtual void OnHeroLevelUp(HeroData hero, bool isReApply)
    {
    }

    /// <summary>Runs for each living hero once a combat is over and its loot is packed.</summary>
    public virtual void OnFinalizingCombat(HeroData hero, CombatSession session, ExpeditionData expeditionData)
    {
    }

    public override string Validate()
    {
        if (string.IsNullOrEmpty(uid))
            return $"HeroSkill '{name}' has a null guid!";
        if (uid.Length < SHORTEST_UID)
            return $"HeroSkill '{name}' has a short guid!";
        return bestowedHeroActions.Exists(action => action is null)
            ? $"HeroSkill '{name}' has a null bestowedHeroActions entry!"
            : base.Validate();
    }

    protected static IEnumerable<ItemInstance> LootedContainers(ExpeditionData expedition) =>
        expedition.lootItems.Select(slot => slot.itemDetails).Where(item => item.itemTemplate is { isContainer: true });

    protected static string FillHeroMessage(string message, HeroData hero, ItemInstance item, string templateName) =>
        FillItemMessage(message, item, templateName).Replace("%HERONAME%", Markup.Literal(hero.learnerName));
}
