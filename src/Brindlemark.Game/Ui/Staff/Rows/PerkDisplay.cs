/*
 * Fits a perk to the inherited row, with its uid for the callback and index 0, so IsOdd stays
 * false.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>One perk that somebody holds.</summary>
public sealed class PerkDisplay : SkillDisplayLineItem
{
    public void Setup(Perk perk, string acquiredDetails, Action<string>? callback) =>
        Setup(0, perk.uid, perk.perkName, acquiredDetails, perk.briefImpactSummary, perk.displaySprite, callback);
}
