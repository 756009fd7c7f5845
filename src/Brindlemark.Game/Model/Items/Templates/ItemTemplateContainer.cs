namespace Brindlemark.Game.Model.Items;

/// <summary>A kind of sack, box or chest: what fits into it, and what a found one holds.</summary>
public sealed partial class ItemTemplateContainer : ItemTemplate
{
    /// <summary>May be made on the spot to pack an expedition's loot.</summary>
    public bool isPackableContainer;
    public string unlockedStateDescription = "Unlocked";
    public string lockedStateDescription = "Locked";
    public string unlockingVerb = "Unlocking";

    /// <summary>In percent; 0 means never.</summary>
    public int chanceOfBeingLocked;
    public List<ContainerTrapPossibility> traps = [];

    public Sprite? openStateItemIcon;
    public SKColor openStateItemIconColor = SKColors.White;
    public Vector2 openStateMinOffset;
    public Vector2 openStateMaxOffset;
    public Vector3 openStateItemIconScale = Vector3.One;
    public Vector2 openStateOutlineEffectDistance = new(3, -3);
    public SKColor openStateOutlineEffectColor = new(0, 0, 0, 128);

    // Every curve runs over the container's own quality, from 0 to 1.
    public int contentsMinItemLevel = 1;
    public int contentsMaxItemLevel = 2;
    public Curve levelDistribution = new();
    public int maxStackSize = 1;
    public int minStackSize = 1;
    public Curve itemStackSizeDistribution = new();

    /// <summary>As a share of the stack size.</summary>
    public float stackSizeVariation = 0.5f;
    public int goldMinAmount;
    public int goldMaxAmount;
    public int contentsMinQuality;
    public int contentsMaxQuality = 50;
    public Curve qualityDistribution = new();
    public int contentsMinItemCount = 1;
    public int contentsMaxItemCount = 4;
    public Curve stackCountDistribution = new();
    public int qualityVariation = 20;
    public int qualityRounding = 5;
    public SoundClip? openingSound;

    public List<ItemType> allowedItemTypes = [];
    public List<ItemSize> allowedItemSizes = [];

    /// <summary>Kinds that always fit, and the only ones that a found container holds.</summary>
    public List<ItemTemplate> allowedItems = [];
    public List<RewardItemSpecification> allowedItemRanges = [];
    public List<ItemTemplate> prohibitedItems = [];

    public void DisplayOpenStateItem(Tile? targetImage, Label? textItemName = null, Label? textItemQuality = null)
    {
        textItemName?.Text = name;
        var look = new DisplaySprite(openStateItemIcon)
        {
            spriteColor = openStateItemIconColor, minOffset = openStateMinOffset, maxOffset = openStateMaxOffset,
        };
        Paint(look, targetImage, textItemQuality);
    }

    public bool CanItemFitInContainer(ItemTemplate kind) =>
        !prohibitedItems.Contains(kind)
        && (allowedItems.Contains(kind)
            || (allowedItemTypes.Contains(kind.itemType) && allowedItemSizes.Contains(kind.itemSize)));

    public bool CanItemFitInContainer(ItemInstance item) =>
        item.itemTemplate is { } kind && CanItemFitInContainer(kind);

    public bool CanItemsFitInContainer(List<ItemQuantity> items) =>
        items.TrueForAll(entry => CanItemFitInContainer(entry.itemDetails));
}
