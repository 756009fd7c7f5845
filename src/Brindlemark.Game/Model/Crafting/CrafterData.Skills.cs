/*
 * Holds what a crafter has learned: skills, which cost gold and learning points, and perks, which
 * may grant skills for nothing. Both are lists of records that name their asset by uid and note
 * the level at which it was acquired. A change adds the record first, then calls the asset's own
 * hook, and then works out learning points and efficiency again, since both depend on these lists.
 * CalculateLearningPoints in turn calls GrantPerkSkills, so skills that come with a perk appear,
 * or reappear after a reset, by that path.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    public List<SkillAcquiredDetails> skills => _skills ??= [];

    public List<PerkAcquiredDetails> perks => _perks ??= [];

    /// <summary>True only for crafters who came with the shop: all others were hired with a perk.</summary>
    public bool hasPerkToChoose => perks.Count == 0;

    public string learnerName => crafterName;

    public string perkOwnerName => crafterName;

    public string learnerTemplateName => crafterTemplate.crafterName;

    /// <summary>
    /// The starting rank and skills granted by a held perk do not count, because a reset gives them
    /// back.
    /// </summary>
    public bool hasSkillsToForget => skills.Exists(record =>
        record.skill is { } skill && skill.skillName != crafterTemplate.startingRank
        && !perks.Exists(held => held.perk is CrafterGrantSkillPerk gift && gift.skillToGrant == skill));

    /// <summary>-1 for a skill that is not held.</summary>
    public int LevelSkillLearned(string skillNameOrUID, bool allowBestowed)
    {
        // Without allowBestowed, a record that came from equipment is skipped and the search goes
        // on, so the same skill learned in the ordinary way is still found further down.
        foreach (var record in skills)
        {
            if (record.skill is { } skill && (skill.uid == skillNameOrUID || skill.skillName == skillNameOrUID)
                && (allowBestowed || string.IsNullOrEmpty(record.equipmentItemBestowingUID)))
            {
                return record.levelAcquired;
            }
        }
        return -1;
    }

    public bool HasSkill(string skillNameOrUID, bool allowBestowed) =>
        LevelSkillLearned(skillNameOrUID, allowBestowed) != -1;

    public bool HasSkill(LearnableSkill skill, bool allowBestowed) => HasSkill(skill.uid, allowBestowed);

    /// <summary>
    /// An empty list of wanted skills is met by everybody.
    /// </summary>
    public bool HasSkills(List<string> namesOrUIDs, bool allowBestowed) =>
        namesOrUIDs.TrueForAll(skill => HasSkill(skill, allowBestowed));

    public bool HasSkills(List<LearnableSkill> wanted, bool allowBestowed) =>
        wanted.TrueForAll(skill => HasSkill(skill, allowBestowed));

    public bool LearnSkill(string skillName, int skillCostOverride = -1, string bestowingEquipmentUID = "",
        int levelOverride = 0)
    {
        // A name that is unknown and one that belongs to another kind of skill end alike: a
        // warning and false.
        if (SkillDatabase.instance.GetSkillByName(skillName) is CrafterSkill skill)
            return LearnSkill(skill, skillCostOverride, bestowingEquipmentUID, levelOverride);
        Log.Warning($"CrafterData(LearnSkill): '{skillName}' is no crafter skill");
        return false;
    }

    /// <summary>
    /// A cost override stands for both the gold and the points paid. A refusal is shown to the player.
    /// </summary>
    public bool LearnSkill(CrafterSkill skill, int skillCostOverride = -1, string bestowingEquipmentUID = "",
        int levelOverride = 0)
    {
        // -1 means the skill's own two prices. An override of 0 makes the skill free in gold and
        // records 0 points, so it uses up none of the crafter's learning points.
        var (gold, points) = skillCostOverride == -1
            ? (skill.skillGoldCost, skill.skillCost)
            : (skillCostOverride, skillCostOverride);
        // Asked before anything is changed, so a refused attempt leaves gold and skills as they
        // were.
        if (skill.LearningRefusal(this, gold) is { } refusal)
        {
            refusal.Show();
            return false;
        }

        PlayerData.instance.gold -= gold;
        // A levelOverride of 0 means the claimed level. That level matters later: a learning point
        // boost raises the rate only from there on.
        skills.Add(new SkillAcquiredDetails(skill.uid, levelOverride == 0 ? lastLevel : levelOverride, points, "", ""));
        skill.OnSkillAcquired(this, gold);
        FloatingIconText.ShowFloatingIconText(
            skill.displaySprite.sprite, $"  Learned <i>{skill.skillName}</i>", true, false);
        SoundManager.instance.DoLearnSkill();
        OnCrafterLearnsSkill?.Invoke(this, skill.skillName);
        CalculateLearningPoints();
        // The new skill may be one that shortens crafting time, which is part of the efficiency
        // sum.
        CalculateEfficiency();
        return true;
    }

    /// <summary>Forgets all but the starting rank, which frees the learning points.</summary>
    public void ResetSkills()
    {
        // Takes perk-granted skills away too; CalculateLearningPoints below puts them back at a
        // cost of 0 points.
        skills.Clear();
        AddStartingRank(lastLevel)?.OnSkillAcquired(this, -1);
        CalculateLearningPoints();
        CalculateEfficiency();
        OnCrafterLearnsSkill?.Invoke(this, crafterTemplate.startingRank);
    }

    public void ResetLevel() => ResetSkills();

    /// <summary>
    /// A skill without an entry in the template has no dependencies and gives an empty list, not
    /// null.
    /// </summary>
    public List<string> LearnerSkillDependencies(string skillUID) =>
        crafterTemplate.skillDependencies.Find(entry => entry.skillUID == skillUID)?.requiresSkillsUID ?? [];

    /// <summary>
    /// Null when no held skill belongs to the group.
    /// </summary>
    public LearnableSkill? GetHighestSkillInGroup(string skillGroup) => skills
        .Select(record => record.skill)
        .Where(skill => skill?.skillGroup == skillGroup)
        .MaxBy(skill => skill!.skillFactor);

    public float GetHighestSkillFactorInGroup(string skillGroup, bool includeBoostEffects)
    {
        var factor = GetHighestSkillInGroup(skillGroup)?.skillFactor ?? 0;
        // Boosts only add to a skill that is there: factor 10 with a boost of 5 gives 15, but
        // factor 0 stays 0 whatever the boost.
        return factor > 0 && includeBoostEffects ? factor + GetSkillGroupBoostEffect(skillGroup, null) : factor;
    }

    public int GetSkillGroupBoostEffect(string skillGroup, CombatSession? session) =>
        activeEffects.ConsultSkillBoosts(this, boost => boost.BoostsGroup(skillGroup), session);

    public bool AcquirePerk(Perk perk, string equipmentItemBestowingUID = "", bool suppressAnnouncement = false)
    {
        // The limit counts records of this same perk: with 1 allowed and 1 held, nothing is added
        // and the answer is false.
        if (InstancesOfPerk(perk.uid) >= perk.maxPerksOfThisTypeAllowed)
            return false;
        AddPerk(perk, lastLevel, equipmentItemBestowingUID);
        return true;
    }

    /// <summary>The first perk counts as had from level 1, however late it is chosen.</summary>
    public void AcquireStartingPerk(Perk perk) => AddPerk(perk, 1, "");

    public int InstancesOfPerk(string perkUID) => perks.Count(record => record.perkUID == perkUID);

    public bool HasPerk(string perkUID) => InstancesOfPerk(perkUID) > 0;

    public bool HasPerk(Perk perk) => HasPerk(perk.uid);

    /// <summary>
    /// The record is in the list before the perk's hook runs, so the hook already finds it held.
    /// Points come before efficiency because working them out may grant a skill that changes the
    /// crafter's speed.
    /// </summary>
    private void AddPerk(Perk perk, int levelAcquired, string equipmentItemBestowingUID)
    {
        var record = new PerkAcquiredDetails(crafterId, perk.uid, levelAcquired, equipmentItemBestowingUID, "");
        perks.Add(record);
        perk.OnPerkLearned(this, record);
        CalculateLearningPoints();
        CalculateEfficiency();
    }

    /// <summary>The rank stands first, where a repair that takes skills from the end leaves it alone.</summary>
    private LearnableSkill? AddStartingRank(int levelAcquired)
    {
        var rank = SkillDatabase.instance.GetSkillByName(crafterTemplate.startingRank);
        // Recorded as costing 1 point, which the 1 that every total starts from pays for: at level
        // 1 without perks, 1 - 1 leaves 0 to spend.
        if (rank is not null)
            skills.Insert(0, new SkillAcquiredDetails(rank.uid, levelAcquired, 1, "", ""));
        return rank;
    }

    /// <summary>
    /// May run any number of times, since a skill already held, even one bestowed by equipment, is
    /// passed over.
    /// </summary>
    private void GrantPerkSkills()
    {
        foreach (var record in perks)
        {
            if (record.perk is not CrafterGrantSkillPerk { skillToGrant: { } skill } || HasSkill(skill, true))
                continue;
            // Takes the perk's level, not the present one, so the replay of levels counts the
            // skill from when the perk was gained.
            skills.Add(new SkillAcquiredDetails(skill.uid, record.levelAcquired, 0, "", ""));
            skill.OnSkillAcquired(this, 0);
            // Not every caller sums the efficiency afterwards, so the cached value is dropped
            // here.
            efficiency = null;
        }
    }
}
