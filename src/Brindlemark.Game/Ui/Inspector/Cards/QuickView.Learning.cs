/*
 * Fills the cards for what can be learned: skills of heroes and crafters, perks, attributes and
 * crafting professions. A skill can arrive as an object, a uid or a name; the texts are looked up
 * first and then take the same way as the objects. Skill cards link to their prerequisites and,
 * except for ShowHeroSkill, to the skills that they enable. All these rows come from AddSkills,
 * which the item card uses too.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string SKILLS_PREREQUISTIE = "Prerequisite Skills:";
    public const string SKILLS_FOLLOWING = "Learning Enables:";
    public const string CRAFTING_PROFESSION_TEXT = "Crafting Profession";

    /// <summary>
    /// Takes either kind of skill and tells them apart by type alone: whatever is not a
    /// CrafterSkill is labelled a hero skill.
    /// </summary>
    public void Show(LearnableSkill skill) => Open(QuickViewFocusType.LearnableSkill, skill, () =>
    {
        SetHeader(
            skill.displaySprite, skill.name, skill is CrafterSkill ? "Crafter Skill" : "Hero Skill",
            price: $"LP: {skill.skillCost}   Cost: {skill.skillGoldCost:N0} gp");
        SetBody(skill.displayableLongDescription);
        ShowPrerequisiteSkills(skill);
        ShowFollowingSkills(skill);
    });

    public void ShowHeroSkill(HeroSkill skill) => Open(QuickViewFocusType.HeroSkill, skill.uid, () =>
    {
        SetHeader(skill.displaySprite, skill.skillName, "Hero Skill", skill.briefImpactSummary);
        SetBodyAfter(skill.briefImpactSummary, skill.displayableLongDescription);
        ShowPrerequisiteSkills(skill);
    });

    /// <summary>The uid decides; the name counts only without one.</summary>
    public void ShowCrafterSkill(string skillName, string skillUID)
    {
        var skills = SkillDatabase.instance;
        // A uid that finds nothing does not fall back to the name. The failure is logged and the
        // method returns before Open.
        if ((skillUID.Length > 0 ? skills.GetSkillByUID(skillUID) : skills.GetSkillByName(skillName)) is not { } skill)
        {
            Log.Error($"Unable to locate a Crafter skill with UID={skillUID} or name='{skillName}'");
            return;
        }
        Open(QuickViewFocusType.CrafterSkill, skill.uid, () =>
        {
            // Level 3 reads "Crafter Skill - Level: 3"; a minimum of 1 or less is not mentioned.
            var level = skill.minSkillHolderLevel >= 2 ? $"- Level: {skill.minSkillHolderLevel}" : "";
            // A global boost has its skill group where other skills show their costs, and its
            // level is left out.
            var (type, price) = skill.globalBoostSkill
                ? ("Global Boost", skill.skillGroup)
                : ($"Crafter Skill {level}", $"Costs - LP: {skill.skillCost}  Gold: {skill.skillGoldCost:N0}");
            SetHeader(skill.displaySprite, skill.skillName, type, skill.briefImpactSummary, price);
            SetBodyAfter(skill.briefImpactSummary, skill.displayableLongDescription);
            ShowPrerequisiteSkills(skill);
            ShowFollowingSkills(skill);
        });
    }

    /// <summary>A hero skill by its uid or a crafter skill by its name; other kinds are not known by a text.</summary>
    public void Show(string focus, QuickViewFocusType kind)
    {
        // The empty uid is what makes ShowCrafterSkill search by name. A hero uid that finds
        // nothing, or finds another kind of skill, is passed over without a log entry.
        if (kind == QuickViewFocusType.CrafterSkill)
            ShowCrafterSkill(focus, "");
        else if (kind == QuickViewFocusType.HeroSkill && SkillDatabase.instance.GetSkillByUID(focus) is HeroSkill skill)
            ShowHeroSkill(skill);
    }

    public void ShowPrerequisiteSkills(LearnableSkill skill) =>
        AddSkills(SKILLS_PREREQUISTIE, skill.preRequisiteSkills);

    /// <summary>
    /// Init is called before followingSkills is read, and that order must be kept. The list holds
    /// uids, and those without a skill are dropped.
    /// </summary>
    public void ShowFollowingSkills(LearnableSkill skill)
    {
        skill.Init();
        AddSkills(
            SKILLS_FOLLOWING,
            skill.followingSkills.Select(SkillDatabase.instance.GetSkillByUID).OfType<LearnableSkill>());
    }

    public void Show(Perk perk) => Open(QuickViewFocusType.Perk, perk, () => DescribePerk(perk, perk.perkName));

    /// <summary>
    /// An owned perk is shown under the name in its own record. The common part is written first,
    /// and then the perk itself adds the details of this acquisition to the card's content.
    /// </summary>
    public void Show(PerkAcquiredDetails owned)
    {
        if (owned.perk is not { } perk)
            return;
        Open(QuickViewFocusType.PerkAcquiredDetails, owned, () =>
        {
            DescribePerk(perk, owned.perkName);
            perk.ShowQuickViewDetails(transformContent, owned);
        });
    }

    public void Show(GameAttributeDefinition attribute) => Open(QuickViewFocusType.Attribute, attribute, () =>
    {
        SetHeader(attribute.Picture, attribute.attributeName, "Attribute");
        SetBody(attribute.attributeDescription);
    });

    public void Show(CrafterTemplate profession) => Open(QuickViewFocusType.CrafterTemplate, profession, () =>
    {
        SetHeader(
            profession.displaySprite, profession.crafterName, CRAFTING_PROFESSION_TEXT, profession.shortDescription);
        SetBodyAfter(profession.shortDescription, profession.description);
    });

    private void DescribePerk(Perk perk, string title)
    {
        // A perk that is not for heroes counts as a crafter perk without a look at isCrafterPerk;
        // that flag only tells "Hero and Crafter Perk" from "Hero Perk".
        var type = !perk.isHeroPerk ? "Crafter Perk" : perk.isCrafterPerk ? "Hero and Crafter Perk" : "Hero Perk";
        SetHeader(perk.displaySprite, title, type, perk.briefImpactSummary);
        SetBody(perk.description);
    }

    /// <summary>
    /// The rows are typed LearnableSkill, so a click leads to that overload of Show for hero and
    /// crafter skills alike.
    /// </summary>
    private void AddSkills(string heading, IEnumerable<LearnableSkill> skills) => AddSection(
        heading, skills,
        skill => AddLink(skill.displaySprite, skill.skillName, skill.briefImpactSummary, () => Show(skill)));
}
