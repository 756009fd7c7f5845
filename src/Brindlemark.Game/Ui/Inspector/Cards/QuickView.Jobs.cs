/*
 * Fills the card for a crafting job: the item to come with its quality and worth, and then what
 * contributes to it. The job holds its perks, skills and effects as ids; the helpers look these
 * up, and OfType drops those that yield nothing. The limited time boosts are the exception, as
 * they are read from the player's data when the card is filled and not from the job.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string CRAFTING_REQUEST = "<b><color=white>Crafting:</color></b> ";
    public const string QUALITY_LIMITED_BY_RANK = "Quality limited by rank";

    /// <summary>What a job will make, and everything that has a hand in it.</summary>
    public void Show(CraftingRequest job)
    {
        if (job.template is not { } template)
            return;
        Open(QuickViewFocusType.CraftingRequest, job, () =>
        {
            var band = QualitySystem.GetQualityForPerformance(job.quality);
            // The red note appears only while the quality is below the upper limit; a job that has
            // reached the very top is not called limited.
            var isCapped = job.qualityCapReached && job.quality < QualitySystem.QUALITY_UPPER_LIMIT;
            // The gain is worked out from the job's quality, while the price beside it is the
            // job's own itemGoldPrice. With a template at 100 and a price of 130 for this quality,
            // the gain is 30.
            var gain = QualitySystem.GetPriceForQuality(job.quality, template.itemPrice) - template.itemPrice;
            SetHeader(
                template.displaySprite, template.displayName, CRAFTING_REQUEST + template.displayableItemType,
                QualitySystem.GetQuality(job.quality).QualityDisplay(job.quality)
                + (isCapped ? $" <color=red>{QUALITY_LIMITED_BY_RANK}</color>" : ""),
                Worth(job.itemGoldPrice, gain, band));
            header.ShowQuality(job.quality);
            // A click on the header's picture leads from the job to the card of the item being
            // made.
            headerImageClickCallback = () => Show(template.BaseItem);
            SetBody($"<i>{DescriptionOf(template)}</i>");

            AddHeading("Item Experience Bonus");
            AddFact($"{job.previousItemsCraftedCount} Crafted", $"Item quality +{job.craftedItemHistoryBoost}");
            AddSkillsApplied(job);
            AddSection(
                "Perks Applied", job.perksApplied.Select(SkillDatabase.instance.GetPerkByUID).OfType<Perk>(),
                perk => AddLink(perk.displaySprite, perk.perkName, perk.briefImpactSummary, () => Show(perk)));
            AddEffectsApplied(job);
            AddRunningBoosts();
        });
    }

    /// <summary>
    /// The visible skills are sorted by uid, not by name, before they are looked up. Global boost
    /// skills are left out, and since that happens before the count, a job with no others reads
    /// "None".
    /// </summary>
    private void AddSkillsApplied(CraftingRequest job)
    {
        var skills = CraftingSkillsDisplay.VisibleSkills(job.skillsApplied).Order()
            .Select(SkillDatabase.instance.GetSkillByUID).OfType<LearnableSkill>()
            .Where(skill => !skill.globalBoostSkill).ToList();
        AddHeading(skills.Count > 0 ? "Crafter Skills Applied" : "Crafter Skills Applied - None");
        foreach (var skill in skills)
            AddLink(
                skill.displaySprite, skill.skillName, skill.briefImpactSummary, () => ShowCrafterSkill("", skill.uid));
    }

    /// <summary>
    /// Without crafter data each lookup gives null, and the section gets an empty list.
    /// </summary>
    private void AddEffectsApplied(CraftingRequest job) => AddSection(
        "Crafting Effects Applied",
        job.activeEffectsApplied.Select(id => job.crafterData?.GetActiveEffectByID(id)).OfType<ActiveEffect>(),
        effect => AddLink(
            effect.gameEffect?.spriteIcon, effect.gameEffectName, effect.effectDescription, () => Show(effect)));

    private void AddRunningBoosts()
    {
        (string Uid, string Title, string Gain)[] boosts =
        [
            (GlobalBoost.GOLD_BOOST_UID, "Item Value Boost", "Item Value"),
            (GlobalBoost.MINOR_EFFICIENCY_BOOST_UID, "Efficiency Boost", "Crafting efficiency"),
        ];
        var game = PlayerData.instance;
        // The test for remaining seconds comes first because the row reads the player's boost with
        // "!"; a boost that is not running must not get that far.
        AddSection("Limited Time Boosts", boosts.Where(boost => game.BoostSecondsRemaining(boost.Uid) > 0), boost =>
        {
            // The player's own record gives amount and time left, the boost's definition gives the
            // picture and the card to open.
            var (running, asset) = (game.GetBoost(boost.Uid)!, GlobalBoost.GetBoostByUID(boost.Uid)!);
            var left = BrindlemarkUtils.SecondsToTimeString(running.secondsRemaining, false);
            AddLink(asset.boostSprite, boost.Title, $"{boost.Gain} +{running.amount}% ({left} remaining)",
                () => Show(asset));
        });
    }
}
