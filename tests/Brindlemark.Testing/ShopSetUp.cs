using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Testing;

/// <summary>Brings customers into the shop and puts goods on its shelves.</summary>
public static class ShopSetUp
{
    /// <summary>Adds a customer of a kind, or a particular person, to the roster.</summary>
    public static NPC MeetCustomer(this TestGame game, string kind = "Random Villager")
    {
        var template = NPCDatabase.GetNPCTemplateByName(kind)
            ?? throw new VisitException($"No customer is called '{kind}'.");
        var npc = template.CreateNPCFromTemplate();
        PlayerData.instance.npcs.Add(npc);
        return npc;
    }

    /// <summary>Lets a new customer into the queue.</summary>
    public static NPC BringCustomer(this TestGame game, string kind = "Random Villager")
    {
        var npc = game.MeetCustomer(kind);
        NPCTrading.SetupNPCBuyingAndSellingList(npc);
        return NPCPanelManager.instance.Admit(npc) ? npc : throw new VisitException("The queue is full.");
    }

    /// <summary>
    /// Opens the counter with a new customer who buys, or else sells; a buyer is sure to want something.
    /// </summary>
    public static TradingVisit OpenTrade(this TestGame game, bool isBuying, string kind = "Random Villager")
    {
        var visit = game.Visit(isBuying, kind);
        game.Stage.Root.Find<TradingWindow>(includeInactive: true)!.Open(visit);
        game.RunFrame();
        return visit;
    }

    /// <summary>The same visit without its screen.</summary>
    public static TradingVisit Visit(this TestGame game, bool isBuying, string kind = "Random Villager")
    {
        game.RunUntil(() => NPCTrading.arrivalCheckFrequency > 0);
        var npc = game.MeetCustomer(kind);
        NPCTrading.SetupNPCBuyingAndSellingList(npc);
        npc.PrepareToShow();
        var operation = isBuying ? NPCTradingOperation.NPCisBuying : NPCTradingOperation.NPCisSelling;
        return Enumerable.Range(0, 50).Select(_ => new TradingVisit(npc, operation))
            .FirstOrDefault(visit => visit.tradingOperation == operation)
            ?? throw new VisitException("The customer wants none of the player's goods.");
    }

    /// <summary>Enters so many potions in the books as made.</summary>
    public static void CountAsCrafted(this TestGame game, int count = 1) =>
        PlayerData.instance.GetItemTemplateHistoryByUID(game.Kind("Small Healing Potion").uid).RecordCrafted(count, 1);

    /// <summary>A shop at its busiest: a full queue, every boost running, goods selling and sold.</summary>
    public static void FillTheShop(this TestGame game)
    {
        var player = PlayerData.instance;
        game.GiveItem("Tana Leaves", 30);
        (player.gold, player.generalReputation, player.numberOfTrades) = (12480, 1265, 40);
        foreach (var (i, boost) in DatabaseManager.globalBoosts.Index())
            player.StartBoost(boost.uid, (int)boost.amount, 1700 - i * 500);
        var wares = ItemDatabase.instance.itemTemplates.FindAll(item => item.isCraftable && item.sellTimeSeconds > 0);
        for (var i = 0; i < 13; i++)
        {
            var ware = wares[i * 7 % wares.Count];
            var shelf = game.Shelve(ware.itemName, ware.isGeneric ? 2 + i : 1, i * 37 % 100);
            shelf.secondsOnSale = i % 4 == 1 ? shelf.secondsToSell : 0;
        }
        player.PurchaseShopSlot();
        game.RunFor(4);
        string[] callers = ["Wenna Stook", "Random Pedlar", "Tibbet Marl", "Random Soldier", "Mother Quillon"];
        foreach (var kind in callers)
            game.BringCustomer(kind);
        GameManager.instance.CheckMainMenuOverlays();
        game.RunFor(1);
    }

    /// <summary>Puts a stack on the first free shelf, buying one if need be.</summary>
    public static ShopInventoryData Shelve(this TestGame game, string name, int quantity = 1, int quality = 0)
    {
        var player = PlayerData.instance;
        if (!player.shopHasFreeSlot)
            player.PurchaseShopSlot();
        var place = player.shopInventory.FindIndex(shelf => shelf.IsFree);
        var item = game.MakeItem(name, quality);
        player.AddInventoryToShop(item, quantity, item.itemPrice, item.itemTemplate!.sellTimeSeconds, 0);
        ShopWindow.DisplayShop!();
        return player.shopInventory[place];
    }
}
