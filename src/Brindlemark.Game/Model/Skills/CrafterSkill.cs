namespace Brindlemark.Game.Model.Skills;

/// <summary>A skill of crafters; its kinds act through the hooks that a crafting job passes on its way.</summary>
public class CrafterSkill : LearnableSkill
{
    /// <summary>The skill by which the global gold boost counts in a crafting request.</summary>
    public const string GLOBAL_ITEM_PRICE_BOOST_UID = "b22bf889-b188-4bd0-8268-7fc2927badc0";

    /// <summary>The skill by which the global efficiency boost counts in a crafting request.</summary>
    public const string MINOR_EFFICIENCY_BOOST_UID = "f5127a5a-b1d4-4518-bed7-ec46a65e2dcc";

    public const string GLOBAL_CRAFTING_ITEMPRICE_BOOST_SKILL = "Item Value Boost";
    public const string SKILLGROUP_DETECTTRAPS = "Detect Traps";
    public const string SKILLGROUP_LOCKPICKING = "Lockpicking";

    /// <summary>Quality is whole points, although the request sums it as a real.</summary>
    protected int qualityPoints => Maths.RoundToInt(skillFactor);

    public virtual void OnCraftingComplete(CrafterData crafter, ItemInstance craftedItem)
    {
    }

    public virtual void OnCraftingRequested(CrafterData crafter, CraftingRequest craftingRequest)
    {
    }

    /// <summary>Adds the skill's boost to a request that is being evaluated.</summary>
    public virtual void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
    }

    public virtual void OnEvaluatingNPC(CrafterData crafter, NPC npc)
    {
    }

    public virtual void OnCrafterLevelUp(CrafterData crafter)
    {
    }

    public virtual void OnOpeningContainer(CrafterData crafter, ItemInstance container)
    {
    }

    /// <summary>Unlike the criteria, the filter lets everything through while its lists are empty.</summary>
    protected bool PassesFilter(CraftingRequest request) =>
        request.template is { } template
        && (itemTemplates.Count == 0 || itemTemplates.Contains(template))
        && (itemTypes.Count == 0 || itemTypes.Contains(template.itemType));

    protected bool MeetsCriteria(ItemTemplate? template) => template is not null && ItemTemplateMeetsCriteria(template);

    /// <summary>Notes the skill in the request; false when it has counted already.</summary>
    protected bool TryApplyTo(CraftingRequest request)
    {
        var isFirstTime = request.NoteSkillApplied(uid);
        if (debugSkill && !isFirstTime)
            Log.Info($"<color=orange>Skill '{skillName}' already applied! Exiting....</color>");
        return isFirstTime;
    }
}
