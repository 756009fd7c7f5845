/*
 * Walks the customer kinds, then the trading profiles, then the haggling tables, and reports each
 * fault against the record to be mended. Items come from the content library, the rest from the
 * static instances of the customer catalogue and the haggling system.
 */
namespace Brindlemark.Game.Content;

/// <summary>Finds customers who could never come in or be told apart, and haggling tables with holes in them.</summary>
public sealed class CustomerCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        // Without both instances nothing is checked and nothing is reported.
        if (NPCDatabase.instance is not { } catalogue || HagglingSystem.instance is not { } tables)
            return;
        foreach (var kind in catalogue.npcTemplates)
        {
            if (!content.All<ItemTemplate>().Any(item => IsWare(item, kind)))
                report.Error(kind, "has nothing to sell when they first come");
            // Generic customers may share a portrait or lack one, so the portrait tests are for
            // the others.
            if (kind.isGeneric)
                continue;
            if (NPCDatabase.GetGenderedSpriteForSprite(kind.npcPortrait) is null)
                report.Error(kind, "has no portrait of the customer catalogue");
            else if (catalogue.npcTemplates.Exists(other => other != kind && other.npcPortrait == kind.npcPortrait))
                report.Error(kind, "shares a portrait with somebody else");
        }
        foreach (var profile in catalogue.tradingProfiles)
        {
            foreach (var rule in profile.itemList.Where(MatchesNothing))
                report.Error(profile, $"no item matches the rule '{rule}'");
        }

        // Only an odd count has a middle: 5 bands have two on either side of the fair one, 4 have
        // none.
        if (tables.haggleConfig.Count % 2 == 0)
            report.Error(tables, "needs an odd number of haggle bands, with the fair one in the middle");
        // Moods run from 0 to 100 inclusive. Only the lowest hole is named: if the bands hold 0 to
        // 40 and 43 to 100, the report says 41, and 42 shows up once that is filled.
        var holes = Enumerable.Range(0, 101).Where(mood => !tables.moodConfig.Exists(band => band.Holds(mood)));
        if (holes.Any())
            report.Error(tables, $"no mood band holds {holes.First()}");

        bool MatchesNothing(NPCItemListItem rule) =>
            !content.All<ItemTemplate>().Any(item => rule.IsMatchingTemplate(item, 0));
    }

    /// <summary>
    /// An exclusion in any one selling profile outweighs a matching rule in another. A starting
    /// level below 1 is tested as level 1.
    /// </summary>
    private static bool IsWare(ItemTemplate item, NPCTemplate kind) =>
        !item.isContainer && !kind.sellingProfiles.Exists(profile => profile.isExcludedItem(item))
        && kind.sellingProfiles.SelectMany(profile => profile.itemList)
            .Any(rule => rule.IsMatchingTemplate(item, Math.Max(kind.startingLevel, 1)));
}
