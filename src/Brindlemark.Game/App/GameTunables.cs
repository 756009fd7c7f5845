namespace Brindlemark.Game.App;

/// <summary>The economy's constants that belong to no single item, profession or place.</summary>
[ContentFolder("shop/tunables")]
public sealed class GameTunables : Asset
{
    public static GameTunables instance = new();

    /// <summary>No crafted item is priced below its cost times this.</summary>
    public float profitMargin = 1.2f;

    /// <summary>Has no effect.</summary>
    public int worldLocationLootItemLimit = 4;
    public int startingGold = 1000;

    public int initialShopSlots = 5;
    public int baseShopSlotPrice = 100;
    public float shopSlotPriceIncreaseRate = 1.25f;
    public int shopSlotPriceRounding = 25;

    /// <summary>The first hero's; each further one costs so many times more.</summary>
    public int baseHeroPrice = 500;
    public float heroPriceIncreaseRate = 2;
    public int heroPriceRounding = 25;

    public int baseCrafterPrice = 500;
    public float crafterPriceIncreaseRate = 1;
    public int crafterPriceRounding = 25;

    /// <summary>How many of an item must be made before its quality can improve.</summary>
    public int craftingQualityImprovementMinCount = 4;
    public float craftingQualityImprovementIncreaseRate = 1.2f;

    public int initialInventorySlots = 5;
    public int initialInventoryPages = 3;
    public int baseInventorySlotPrice = 100;
    public float inventorySlotPriceIncreaseRate = 1.075f;
    public int inventorySlotPriceRounding = 10;
    public int maxInventorySlotPrice = 100000;

    /// <summary>Stacks that a party carries out of a dungeon, besides those of the next field and of skills.</summary>
    public int minimumDungeonCarryCapacity = 5;
    public int additionalCarryPerHero;

    /// <summary>Seconds between two scans of the timed perks, from 30 to 600.</summary>
    public int perkCheckIntervalSeconds;

    /// <summary>A show that finishes one job finishes all.</summary>
    public bool cascadeCraftingRushes;

    /// <summary>A show that ends one trip ends all.</summary>
    public bool cascadeExpeditionRushes;

    /// <summary>Turns on the diagnostic lines of the whole game.</summary>
    public bool showDebugs;

    /// <summary>Upgrades a loaded game even when it was saved by this very build.</summary>
    public bool bForceUpgrade;

    protected internal override void HandleLoaded() => instance = this;
}
