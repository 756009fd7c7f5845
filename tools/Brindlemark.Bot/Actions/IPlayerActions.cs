namespace Brindlemark.Bot;

/// <summary>All that the bot can do in the game, by presses or by calling the rules. Each deed takes seconds.</summary>
public interface IPlayerActions
{
    void StartJob(CrafterData crafter, ItemTemplate kind, int quantity);

    /// <summary>Takes what was made, or what was in the chest that has been unlocked.</summary>
    void CollectJob(CrafterData crafter);

    void ClaimLevel(CrafterData crafter);

    void Learn(CrafterData crafter, LearnableSkill skill);

    void Consume(CrafterData crafter, ItemQuantity pile);

    void Shelve(ItemQuantity pile, int quantity);

    void CollectShelf(ShopInventoryData shelf);

    void BuyShelf();

    void BuyBagPlace();

    /// <summary>Opens a container in the bags, or sets off its trap.</summary>
    void OpenContainer(ItemQuantity pile);

    void HandToLocksmith(CrafterData locksmith, ItemQuantity chest);

    /// <summary>Brings one stack back into the bags.</summary>
    void FetchFromStorage();

    void Hire(HireNewMode mode, string calling, string name, string perk);

    /// <summary>Trades with the first customer.</summary>
    /// <param name="choose">Gives the next deal that the player wants, or none to end the visit.</param>
    void Serve(Func<TradingVisit, Deal?> choose);

    void Accept(ActiveMission mission);

    void Claim(ActiveMission mission);

    void Reject(ActiveMission mission);

    void ClaimLevel(HeroData hero);

    void Learn(HeroData hero, LearnableSkill skill);

    void Equip(HeroData hero, EquipmentSlotType slot, ItemQuantity pile);

    void Consume(HeroData hero, ItemQuantity pile);

    void Revive(HeroData hero);

    /// <summary>Watches the street players to the end, who wake the hero for nothing.</summary>
    void ReviveByVideo(HeroData hero);

    /// <summary>Replaces the hero's plan by these moves, in this order.</summary>
    void WritePlan(HeroData hero, List<HeroAction> moves);

    /// <param name="party">The heroes in the party's six places; the first leads.</param>
    void SetOut(WorldLocation place, HeroData?[] party);

    /// <summary>Reads the report of a party that is back, and takes in what it brought.</summary>
    void ReadReport(ExpeditionData trip);

    void GoOn(ExpeditionData trip, WorldLocation room);

    /// <summary>Throws a stack out of the party's bag.</summary>
    void Drop(ExpeditionData trip, ItemQuantity stack);

    void LeaveDungeon(ExpeditionData trip);
}
