using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Content;

/// <summary>Makes sure of the boosts and attribute entries that the game asks for by a fixed uid or name.</summary>
public sealed class FixedBoostsAndAttributesCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        string[] boosts =
        [
            GlobalBoost.XP_BOOST_UID, GlobalBoost.GOLD_BOOST_UID, GlobalBoost.SHOPx2_BOOST_UID,
            GlobalBoost.MINOR_EFFICIENCY_BOOST_UID,
        ];
        foreach (var uid in boosts.Where(uid => GlobalBoost.GetBoostByUID(uid) is null))
            report.Error(null, $"content/abilities/boosts has no boost with the uid {uid}");
        foreach (var name in IconStatsDisplay.DefinitionNames.Where(
            name => !GameAttributeDefinition.AttributeExists(name)))
            report.Error(null, $"content/abilities/attributes has no entry '{name}'");
    }
}
