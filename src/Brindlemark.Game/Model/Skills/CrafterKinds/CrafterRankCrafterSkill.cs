namespace Brindlemark.Game.Model.Skills;

/// <summary>A guild rank: it names the crafter's standing and lifts the cap on quality.</summary>
public sealed class CrafterRankCrafterSkill : CrafterSkill
{
    /// <summary>What its holder is called.</summary>
    public string CrafterRank = "";

    /// <summary>The best quality that its holder reaches.</summary>
    public int maxQualityAllowed;

    public override void OnSkillAcquired(ISkillLearner learner, long pricePaid)
    {
        if (learner is CrafterData crafter)
        {
            crafter.crafterRank = CrafterRank;
            LiftCap(ref crafter.maxQualityAllowed);
        }
        base.OnSkillAcquired(learner, pricePaid);
    }

    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        LiftCap(ref crafter.maxQualityAllowed);
        LiftCap(ref craftingRequest.maxQualityAllowed);
    }

    private void LiftCap(ref int cap) => cap = Math.Max(cap, maxQualityAllowed);
}
