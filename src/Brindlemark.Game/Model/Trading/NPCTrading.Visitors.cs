namespace Brindlemark.Game.Model.Trading;

public static partial class NPCTrading
{
    private const int RECENT_VISITORS = 5;

    /// <summary>
    /// Who comes in next and what for; nobody when no known customer has any business here. What for is a first guess:
    /// the counter draws again when it opens.
    /// </summary>
    public static NPC? GetRandomNPCCustomer(bool isTrading, out NPCTradingOperation operation, List<NPC> queued)
    {
        var game = PlayerData.instance;
        var buyersAreWanted =
            MissionDatabase.countOfNPCBuyingItemMissions > MissionDatabase.countOfNPCSellingItemMissions;
        var sells = Chance.Range(0, 100) > (buyersAreWanted ? 35 : 50) || game.inventory.UsedSlotsCount() == 0;
        operation = sells ? NPCTradingOperation.NPCisSelling : NPCTradingOperation.NPCisBuying;

        // Customers whom a mission searches for never come, nor do those on the road. Counted among the others, they
        // could be the only ones left once the recent visitors are passed over.
        var inTown = game.npcs.Distinct()
            .Where(npc => !game.isNPCMissingMission(npc.UID) && !game.isNPCOnTheRoad(npc.UID)).ToList();
        var candidates = inTown
            .Where(npc => !(inTown.Count > RECENT_VISITORS && game.isInLastXNPCs(npc, RECENT_VISITORS)))
            .Where(npc => !queued.Contains(npc))
            .Where(npc => (sells ? npc.sellingProfiles : npc.buyingProfiles).Count > 0);
        return SelectNPCFromCandidates(isTrading, operation, [.. candidates]);
    }

    public static NPC? SelectNPCFromCandidates(bool isTrading, NPCTradingOperation operation, List<NPC> candidates)
    {
        while (candidates.Count > 0)
        {
            var npc = RandomPick.TakeFrom(candidates);
            if (npc.name.Contains("Random") || npc.knownName.Contains("Random"))
                npc.PickANewName();
            if (isTrading && !HasBusiness(npc, operation))
            {
                NPCDatabase.Trace($"Removing '{npc.name}' from candidate list as not able to trade anything.");
                continue;
            }
            if (!PlayerData.instance.isNPCKnown(npc.UID))
                PlayerData.instance.npcs.Add(npc);
            SetupNPCBuyingAndSellingList(npc);
            return npc;
        }
        return null;
    }

    /// <summary>Gives the customer the rules and the purse for this visit.</summary>
    public static void SetupNPCBuyingAndSellingList(NPC npc)
    {
        if (string.IsNullOrEmpty(npc.templateName))
            npc.templateName = npc.name;
        npc.buyingList = npc.buyingItems.ConvertAll(rule => rule.Clone());
        npc.sellingList = npc.sellingItems.ConvertAll(rule => rule.Clone());

        // From the template every time, or the purse would grow with each visit.
        if (npc.template is { } kind)
            npc.maxGold = kind.maxGold * Maths.RoundToInt(1 + additionalWealthPerLevel / 100f);
        npc.gold = Math.Max(npc.minGold, (long)Chance.Range((float)npc.minGold, npc.maxGold));
    }

    private static bool HasBusiness(NPC npc, NPCTradingOperation operation)
    {
        if (operation == NPCTradingOperation.NPCisSelling)
            return npc.sellingItems.Count > 0;
        AssignBuyingListToNPC(npc, allowAboveBudget: false);
        return npc.buyingList.Count > 0;
    }
}
