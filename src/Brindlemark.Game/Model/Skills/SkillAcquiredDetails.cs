namespace Brindlemark.Game.Model.Skills;

/// <summary>The saved record of one skill that a hero or a crafter holds.</summary>
public sealed class SkillAcquiredDetails
{
    public string skillUID = "";
    public int levelAcquired;
    public int timeAcquired;

    /// <summary>Learning points; -1 when it was never recorded.</summary>
    public int skillPointsPaid = -1;

    /// <summary>The unique id of the worn item that lends the skill.</summary>
    public string equipmentItemBestowingUID = "";

    /// <summary>The template of the item whose use taught the skill.</summary>
    public string usedItemBestowingTemplateUID = "";

    public SkillAcquiredDetails()
    {
    }

    public SkillAcquiredDetails(string skillUID, int levelAcquired, int skillPointsPaid,
        string equipmentItemBestowingUID, string bestowingUsedItemTemplateUID)
        : this(skillUID, levelAcquired, skillPointsPaid, BrindlemarkUtils.currentTimeInSeconds,
            equipmentItemBestowingUID, bestowingUsedItemTemplateUID)
    {
    }

    public SkillAcquiredDetails(string skillUID, int levelAcquired, int skillPointsPaid, int timeAcquired,
        string equipmentItemBestowingUID, string bestowingUsedItemTemplateUID)
    {
        this.skillUID = skillUID;
        this.levelAcquired = levelAcquired;
        this.skillPointsPaid = skillPointsPaid;
        this.timeAcquired = timeAcquired;
        this.equipmentItemBestowingUID = equipmentItemBestowingUID;
        usedItemBestowingTemplateUID = bestowingUsedItemTemplateUID;
    }

    public bool isBestowedSkill
    {
        get
        {
            equipmentItemBestowingUID ??= "";
            usedItemBestowingTemplateUID ??= "";
            return equipmentItemBestowingUID != "" || usedItemBestowingTemplateUID != "";
        }
    }

    public LearnableSkill? skill => SkillDatabase.instance.GetSkillByUID(skillUID);

    public string skillName => skill?.skillName ?? $"UNKNOWN SKILL UID={skillUID}";

    public HeroSkill? heroSkill
    {
        get
        {
            if (skill is HeroSkill found)
                return found;
            Log.Warning($"SkillAcquiredDetails(heroSkill) : Unable to locate skill with UID='{skillUID}'");
            return null;
        }
    }

    public CrafterSkill? crafterSkill => skill as CrafterSkill;

    /// <summary>The copy forgets which used item taught the skill.</summary>
    public SkillAcquiredDetails Clone() =>
        new(skillUID, levelAcquired, skillPointsPaid, timeAcquired, equipmentItemBestowingUID, "");
}
