namespace Brindlemark.Game.Model.Items;

/// <summary>A kind of sack, box or chest: what fits into it, and what a found one holds.</summary>
public sealed partial class ItemTemplateContainer : ItemTemplate
{
    /// <summary>May be made on the spot to pack an expedition's loot.</summary>
    public bool isPackableContainer;

    /// <summary>Has no effect.</summary>
    public string unlockedStateDescription = "Unlocked";

    /// <summary>Has no effect.</summary>
    public string lockedStateDescription = "Locked";

    /// <summary>Has no effect.</summary>
    public string unlockingVerb = "Unlocking";

    /// <summary>In percent; 0 means never.</summary>
    public int chanceOfBeingLocked;

    /// <summary>Has no effect.</summary>
    public List<ContainerTrapPossibility> traps = [];

    /// <summary>The picture of an opened one.</summary>
    public Sprite? openStateItemIcon;
    public SKColor openStateItemIconColor = SKColors.White;
    public Vector2 openStateMinOffset;
    public Vector2 openStateMaxOffset;

    /// <summary>Has no effect.</summary>
    public Vector3 openStateItemIconScale = Vector3.One;

    /// <summary>Has no effect.</summary>
    public Vector2 openStateOutlineEffectDistance = new(3, -3);

    /// <summary>Has no effect.</summary>
    public SKColor openStateOutlineEffectColor = new(0, 0, 0, 128);

    /// <summary>
    /// Only the checks read it, like the next one: what a container holds is listed by its allowed items.
    /// </summary>
    public int contentsMinItemLevel = 1;
    public int contentsMaxItemLevel = 2;
    public Curve levelDistribution = new();

    /// <summary>Has no effect.</summary>
    public int maxStackSize = 1;

    /// <summary>Has no effect.</summary>
    public int minStackSize = 1;

    /// <summary>How many of one kind of thing that stacks, over the container's quality from 0 to 1.</summary>
    public Curve itemStackSizeDistribution = new();

    /// <summary>As a share of the stack size.</summary>
    public float stackSizeVariation = 0.5f;

    /// <summary>Only the checks read it, like the next one: no container holds gold.</summary>
    public int goldMinAmount;
    public int goldMaxAmount;

    /// <summary>Only the checks read it, like the next one.</summary>
    public int contentsMinQuality;
    public int contentsMaxQuality = 50;

    /// <summary>The contents' quality, over the container's quality from 0 to 1.</summary>
    public Curve qualityDistribution = new();

    /// <summary>Only the checks read it, like the next one.</summary>
    public int contentsMinItemCount = 1;
    public int contentsMaxItemCount = 4;

    /// <summary>How many kinds of things, over the container's quality from 0 to 1. At most four fit.</summary>
    public Curve stackCountDistribution = new();

    /// <summary>Has no effect.</summary>
    public int qualityVariation = 20;

    /// <summary>The contents' quality is a multiple of this.</summary>
    public int qualityRounding = 5;
    public SoundClip? openingSound;

    /// <summary>What else can be packed into it: these types, in the sizes of the next list.</summary>
    public List<ItemType> allowedItemTypes = [];
    public List<ItemSize> allowedItemSizes = [];

    /// <summary>Kinds that always fit, and the only ones that a found container holds.</summary>
    public List<ItemTemplate> allowedItems = [];

    /// <summary>Narrower limits for the quantity and quality of some of the allowed items.</summary>
    public List<RewardItemSpecification> allowedItemRanges = [];

    /// <summary>Kinds that never fit.</summary>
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
