namespace Brindlemark.Game.Model.Heroes;

// Skills, learning points and perks.
public sealed partial class HeroData
{
    public string learnerName => heroName;
    public string perkOwnerName => heroName;
    public string learnerTemplateName => heroClass?.className ?? heroClassName;
    public List<SkillAcquiredDetails> skills => _skills;
    public int bonusCarryingCapacity => heldSkills.Sum(skill => skill.lootCarryIncrease);
    public float learningPointsPerLevel { get => _learningPointsPerLevel; set => _learningPointsPerLevel = value; }

    /// <summary>
    /// A skill that raises the points per level counts from the level after the one it was learned at.
    /// </summary>
    public int learningPointsTotal
    {
        get
        {
            _learningPointsPerLevel = 1;
            var total = level - 1f;
            foreach (var record in _skills)
            {
                if (record.levelAcquired >= level || SkillOf(record) is not HeroLPBoostHeroSkill skill)
                    continue;
                _learningPointsPerLevel += skill.skillFactor;
                total += skill.skillFactor * (level - 1 - record.levelAcquired);
            }

            return Maths.RoundToInt(total);
        }
    }

    /// <summary>
    /// Negative when skills have become dearer since they were learned. The class's own skills are free.
    /// </summary>
    public int learningPointsAvailable
    {
        get
        {
            var spent = 0;
            foreach (var record in _skills)
            {
                if (SkillOf(record) is not { } skill)
                    continue;
                if (record.skillPointsPaid < 0)
                    record.skillPointsPaid = skill.skillCost;
                if (!record.isBestowedSkill && !IsStartingSkill(skill))
                    spent += skill.skillCost;
            }

            return learningPointsTotal - spent;
        }
    }

    public bool hasSkillsToForget =>
        _skills.Exists(record => !record.isBestowedSkill && SkillOf(record) is { } skill && !IsStartingSkill(skill));

    private IEnumerable<HeroSkill> heldSkills => _skills.Select(SkillOf).OfType<HeroSkill>();

    /// <returns>The level at which the skill was learned, or -1.</returns>
    public int LevelSkillLearned(string skillNameOrUID, bool allowBestowed) => _skills.Find(record =>
        SkillOf(record) is { } skill && (skill.skillName == skillNameOrUID || skill.uid == skillNameOrUID)
        && (allowBestowed || string.IsNullOrEmpty(record.equipmentItemBestowingUID)))?.levelAcquired ?? -1;

    public bool HasSkill(string skillNameOrUID, bool allowBestowed) =>
        LevelSkillLearned(skillNameOrUID, allowBestowed) != -1;
    public bool HasSkill(LearnableSkill skill, bool allowBestowed) => HasSkill(skill.uid, allowBestowed);
    public bool HasSkills(IEnumerable<string> wanted, bool allowBestowed) =>
        wanted.All(skill => HasSkill(skill, allowBestowed));

    public bool HasSkills(IEnumerable<LearnableSkill> wanted, bool allowBestowed) =>
        wanted.All(skill => HasSkill(skill, allowBestowed));

    public List<string> LearnerSkillDependencies(string skillUID) =>
        heroClass?.skillDependencies.Find(entry => entry.skillUID == skillUID)?.requiresSkillsUID ?? [];

    /// <summary>Pays for a skill and records it; the caller rebuilds the attributes.</summary>
    /// <param name="skillUID">The skill to learn.</param>
    /// <param name="skillCostOverride">The gold to pay, or -1 for the skill's own price.</param>
    /// <param name="bestowingItemUID">The worn item that gives the skill, or empty.</param>
    /// <param name="levelOverride">The level to record, or 0 for the hero's own.</param>
    public bool LearnSkill(string skillUID, int skillCostOverride, string bestowingItemUID, int levelOverride)
    {
        if (SkillDatabase.instance.GetSkillByUID(skillUID) is not HeroSkill skill)
        {
            Log.Error($"HeroData(LearnSkill): '{skillUID}' is no hero skill");
            return false;
        }

        var price = skillCostOverride == -1 ? skill.skillGoldCost : skillCostOverride;
        if (skill.LearningRefusal(this, price) is { } refusal)
            return Refuse(refusal);

        PlayerData.instance.gold -= price;
        SoundManager.instance.DoGoldComingIn();
        SoundManager.instance.DoLearnSkill();
        _skills.Add(new SkillAcquiredDetails(skill.uid, levelOverride == 0 ? level : levelOverride,
            skillCostOverride == -1 ? skill.skillCost : skillCostOverride, bestowingItemUID, ""));
        skill.OnSkillAcquired(this, price);
        FloatingIconText.ShowFloatingIconText(
            skill.displaySprite.sprite, $"  Learned <i>{skill.skillName}</i>", false, false);
        return true;
    }

    public void RemoveSkillsDueToEquippedItem(string uniqueItemId) =>
        _skills.RemoveAll(record => record.equipmentItemBestowingUID == uniqueItemId);

    /// <summary>Forgets every skill but those that the class gives for free.</summary>
    public void ResetSkills()
    {
        _skills = [];
        GrantStartingSkills();
    }

    public LearnableSkill? GetHighestSkillInGroup(string skillGroup) =>
        heldSkills.Where(skill => skill.skillGroup == skillGroup).MaxBy(skill => skill.skillFactor);

    public float GetHighestSkillFactorInGroup(string skillGroup, bool includeBoosts)
    {
        var factor = Math.Max(GetHighestSkillInGroup(skillGroup)?.skillFactor ?? 0, 0);
        return factor > 0 && includeBoosts ? factor + GetSkillGroupBoostEffect(skillGroup, null) : factor;
    }

    /// <summary>Asking uses up one charge of every boost that is counted in uses.</summary>
    public int GetSkillGroupBoostEffect(string skillGroup, CombatSession? session) =>
        activeEffects.ConsultSkillBoosts(this, boost => boost.BoostsGroup(skillGroup), session);

    public int InstancesOfPerk(string perkUID) => heroPerks.Count(record => record.perkUID == perkUID);

    /// <param name="perk">A perk's asset name, shown name or uid.</param>
    public bool HasPerk(string perk) =>
        heroPerks.Exists(record =>
            record.perk is { } held && (held.name == perk || held.perkName == perk || held.uid == perk));

    public bool HasPerks(IEnumerable<string> perks) => perks.All(HasPerk);

    public bool AcquirePerk(Perk perkLearned, string equipmentItemBestowingUID, bool suppressAnnouncement)
    {
        if (InstancesOfPerk(perkLearned.uid) >= perkLearned.maxPerksOfThisTypeAllowed)
            return !suppressAnnouncement && Refuse(new(DisplayErrorMessage.PERKS_ALREADY_KNOW_PERK));

        SoundManager.instance.DoLearnSkill();
        var record = new PerkAcquiredDetails(uniqueId, perkLearned.uid, level, equipmentItemBestowingUID, "");
        heroPerks.Add(record);
        perkLearned.OnPerkLearned(this, record);
        if (!suppressAnnouncement)
        {
            FloatingTextManager.RequestShowText?.Invoke(
                $"{Markup.Literal(heroName)} acquired <i>{perkLearned.perkName}</i>", null, true, false, 3);
        }

        return true;
    }

    private static HeroSkill? SkillOf(SkillAcquiredDetails record) =>
        SkillDatabase.instance.GetSkillByUID(record.skillUID) as HeroSkill;

    private static bool Refuse(Refusal refusal)
    {
        refusal.Show();
        return false;
    }

    private bool IsStartingSkill(LearnableSkill skill) => heroClass?.heroStartingSkills.Contains(skill) ?? false;

    private void GrantStartingSkills()
    {
        foreach (var skill in heroClass?.heroStartingSkills ?? [])
        {
            if (!HasSkill(skill, true))
                _skills.Add(new SkillAcquiredDetails(skill.uid, 1, 0, "", ""));
            foreach (var record in _skills.Where(record => record.skillUID == skill.uid))
            {
                record.levelAcquired = 1;
                record.skillPointsPaid = 0;
                record.equipmentItemBestowingUID = record.usedItemBestowingTemplateUID = "";
            }
        }
    }
}
