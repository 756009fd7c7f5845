/*
 * Passes news from the rules to listeners through static delegate fields, and hands out the
 * numbers of game events. A Raise method calls its listeners directly, one after the other, and
 * returns when the last is done, so an exception from one stops the rest and reaches the raiser.
 * The start and the completion of an expedition are told twice, first for the party and then for
 * each hero. The fields live as long as the process, so listeners join with += and must leave with
 * -= or they are kept alive.
 */
namespace Brindlemark.Game.App;

/// <summary>The events by which the rules tell screens and missions what happened, at once.</summary>
public static class GameEventManager
{
    /// <summary>
    /// Shape of OnPlayerDataChange, the one event without a Raise method here; as a plain public
    /// field it can be invoked from other classes.
    /// </summary>
    public delegate void PlayerDataListener(PlayerData playerData);
    public delegate void ExpeditionEvent(ExpeditionData expeditionData, bool isCancelled);
    /// <summary>
    /// Called once per hero, so a party of three brings three calls with the same expedition.
    /// </summary>
    public delegate void HeroExpeditionEvent(ExpeditionData expeditionData, HeroData hero, bool isCancelled);
    public delegate void EndOfCombatEvent(
        CombatSession combatSession, ExpeditionData expeditionData, HeroData LeadHero);
    public delegate void ItemCraftedEvent(CrafterData crafterData, ItemInstance itemInstance, int quantity);
    public delegate void ItemSoldToNPCEvent(
        NPC receiver, SaleDetails saleDetails, ItemInstance itemInstance, int quantity);
    public delegate void ItemAddedToInventoryEvent(ItemInstance itemInstance, int quantity);
    public delegate void ItemSoldInShopEvent(ItemInstance itemInstance, int quantity, long totalAmount);

    // Missions listen in MissionEvents, heroes in HeroData.Expeditions.
    public static PlayerDataListener? OnPlayerDataChange;
    public static ExpeditionEvent? OnExpeditionStarted;
    public static HeroExpeditionEvent? OnHeroExpeditionStarted;
    public static ExpeditionEvent? OnExpeditionTimeComplete;
    public static ExpeditionEvent? OnExpeditionCompleted;
    public static HeroExpeditionEvent? OnHeroExpeditionCompleted;
    public static EndOfCombatEvent? OnEndOfCombatEvent;

    /// <summary>Never raised: listen to <see cref="CrafterData.OnCrafterRequestCompleted"/>.</summary>
    public static ItemCraftedEvent? OnCraftingRequestCompleted;

    /// <summary>Never raised, and nothing else tells of a job that begins.</summary>
    public static ItemCraftedEvent? OnCraftingRequestStarted;

    public static ItemSoldToNPCEvent? OnItemSoldToNPC;
    public static ItemAddedToInventoryEvent? OnItemAdddedToInventory;
    public static ItemSoldInShopEvent? OnItemSoldInShop;

    /// <summary>
    /// The last number given out, not the next one.
    /// </summary>
    private static long gameEventId;

    /// <summary>
    /// Continues the count from an earlier number: after 41 the next event gets 42. A lower number
    /// than before would give out the same ones again.
    /// </summary>
    public static void InitGameEventManager(long lastEventId) => gameEventId = lastEventId;

    public static long GetNextGameEventId() => ++gameEventId;

    /// <summary>
    /// The flag is false for party and heroes alike, since a start cannot be a cancellation.
    /// </summary>
    public static void RaiseExpeditionStarted(ExpeditionData expeditionData)
    {
        OnExpeditionStarted?.Invoke(expeditionData, false);
        foreach (var hero in PartyOf(expeditionData))
            OnHeroExpeditionStarted?.Invoke(expeditionData, hero, false);
    }

    /// <summary>
    /// Listeners have to look at isCancelled, because an expedition that was called off is reported
    /// here as well.
    /// </summary>
    public static void RaiseExpeditionCompleted(ExpeditionData expeditionData, bool isCancelled)
    {
        OnExpeditionCompleted?.Invoke(expeditionData, isCancelled);
        // The party is read only after the listeners above have returned, so a hero they took out
        // of it is not reported.
        foreach (var hero in PartyOf(expeditionData))
            OnHeroExpeditionCompleted?.Invoke(expeditionData, hero, isCancelled);
    }

    /// <summary>
    /// Tells the party's listeners alone; there is no event per hero for the end of the time.
    /// </summary>
    public static void RaiseExpeditionTimeComplete(ExpeditionData expeditionData) =>
        OnExpeditionTimeComplete?.Invoke(expeditionData, false);

    public static void RaiseEndOfCombatEvent(
        CombatSession combatSession, ExpeditionData expeditionData, HeroData LeadHero) =>
        OnEndOfCombatEvent?.Invoke(combatSession, expeditionData, LeadHero);

    public static void RaiseGameItemCraftedEvent(CrafterData crafterData, ItemInstance itemInstance, int quantity) =>
        OnCraftingRequestCompleted?.Invoke(crafterData, itemInstance, quantity);

    public static void RaiseGameItemCraftingStartedEvent(
        CrafterData crafterData, ItemInstance itemInstance, int quantity) =>
        OnCraftingRequestStarted?.Invoke(crafterData, itemInstance, quantity);

    public static void RaiseItemSoldToNPCEvent(
        NPC npc, SaleDetails saleDetails, ItemInstance itemInstance, int quantity) =>
        OnItemSoldToNPC?.Invoke(npc, saleDetails, itemInstance, quantity);

    public static void RaiseItemAddedToInventoryEvent(ItemInstance itemInstance, int quantity) =>
        OnItemAdddedToInventory?.Invoke(itemInstance, quantity);

    public static void RaiseItemShopInShopEvent(ItemInstance itemInstance, int quantity, long totalAmount) =>
        OnItemSoldInShop?.Invoke(itemInstance, quantity, totalAmount);

    /// <summary>
    /// A copy, so that a listener may change heroPartyList during the loop without breaking it.
    /// OfType leaves out empty places, so listeners always get a hero.
    /// </summary>
    private static List<HeroData> PartyOf(ExpeditionData expedition) =>
        [.. expedition.heroPartyList.OfType<HeroData>()];
}
