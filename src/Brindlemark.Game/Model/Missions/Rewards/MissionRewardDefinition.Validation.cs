/*
 * Checks an authored reward definition for settings that would pay nothing or reach nobody.
 * HandleLoaded logs each message as an error, and Validate offers the same messages to other
 * callers. Both rest on Faults, a lazy iterator, so the checks run only while the result is
 * enumerated and see the fields as they are then.
 */
using static Brindlemark.Game.Model.Missions.RewardScope;

namespace Brindlemark.Game.Model.Missions;

public sealed partial class MissionRewardDefinition
{
    private bool isForHeroes =>
        rewardScope is AllHeroes or AllPartyMembers or AmongAllHeroes or AmongAllPartyMembers or LeadHero;

    private bool isForCrafters => rewardScope is AmongAllCrafters or AllCrafters or LeadCrafter;

    /// <summary>What an author should mend; a faulty definition is used all the same.</summary>
    public IEnumerable<string> Validate() =>
        Faults().Select(fault => $"Invalid configuration for Mission Reward '{name}' - {fault}");

    private IEnumerable<string> Faults()
    {
        // A missing item specification is replaced by a fresh one. Its largest quantity is 0 and
        // none of its bases asks for a parameter, so it adds no message of its own.
        var items = rewardItemsSpecification ?? new();
        if (maxGold == 0 && maxXPAmount == 0 && maxPrestige == 0 && maxReputation == 0
            && items.absoluteMaxQuantity == 0)
            yield return "All values zero!";

        (string What, RewardCalculationBasis Basis, GameParameterValue? Parameter)[] amounts =
        [
            ("an <b>XP Reward Value</b>", experienceCalculationBasis, experienceRewardValue),
            ("a <b>Gold Reward Value</b>", goldCalculationBasis, goldRewardValue),
            ("a <b>Reputation Reward Value</b>", reputationCalculationBasis, reputationRewardValue),
            ("a <b>Prestige Reward Value</b>", prestigeCalculationBasis, prestigeRewardValue),
            ("a <b>Level Calculation</b> MINIMUM", items.levelCalculationBasis, items.minLevelCalculationParameter),
            ("a <b>Level Calculation</b> MAXIMUM", items.levelCalculationBasis, items.maxLevelCalculationParameter),
            ("a <b>Quantity Calculation</b>", items.quantityCalculationbasis, items.quantityCalculationParameter),
            ("a <b>Quality Calculation</b>", items.qualityCalculationbasis, items.qualityCalculationParameter),
        ];
        // Minimum and maximum level share one basis but have a parameter each, so a definition
        // that lacks both gets two messages.
        foreach (var (what, basis, parameter) in amounts)
        {
            if (basis == RewardCalculationBasis.SuppliedGameParameterValue && parameter is null)
                yield return $"Missing {what} game parameter value reference!";
        }

        // Prestige needs a hero scope, while experience may also go to crafters. LeadCrafter with
        // both maxima above 0 therefore brings up the prestige message only.
        if (maxPrestige > 0 && !isForHeroes)
            yield return "Prestige possible but not scoped correctly for heroes to receive!";
        if (maxXPAmount > 0 && !isForHeroes && !isForCrafters)
            yield return "Experience possible but not scoped correctly for heroes or crafters to receive!";
    }

    protected internal override void HandleLoaded()
    {
        foreach (var fault in Validate())
            Log.Error(fault);
    }
}
