namespace Brindlemark.Game.Model.Missions;

/// <summary>The goal of a mission; saved as its number. Each has its row in <see cref="MissionGoals"/>.</summary>
public enum MissionType
{
    Exploration,
    SpecificItemCrafting,
    Bounty,
    ItemRecovery,
    SellXItemsToNPC,
    MissingPerson,
    EscortMission,
    SellXItemsInShop,
    SellYGoldWorthOfItemsInShop,
    BuyXItemsFromNPC,
    SellSpecificItemToNPC,
    FindXItemsInLoot,
    FindXGoldOfItemsInLoot,
    HireCrafter,
    HireHero,
    IncreaseAverageCrafterLevel,
    IncreaseAverageHeroLevel,
    IncreaseMinCrafterLevel,
    IncreaseMinHeroLevel,
    IncreaseMaxHeroLevel,
    IncreaseMaxCrafterLevel,
    IncreaseCrafterDepth,
    IncreaseHeroDepth,
    BuySpecificItemFromNPC,
}
