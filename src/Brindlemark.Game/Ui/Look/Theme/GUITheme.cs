/*
 * Gathers the look of the interface as plain data, which ApplyTheme puts on the nodes of a window
 * and Skin hands out as single colours. Entries created with new() exist from the start, so their
 * users follow them without a null check. A nullable sprite, typeface or button colour starts as
 * null, and a bare SKColor as transparent black. Skin's house colours cover a missing theme, but
 * not an entry left empty, unless that entry is a nullable colour.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Look;

/// <summary>Every reusable look of the interface: frames, bars, slots and the icons that stand for things.</summary>
[ContentFolder("frame/theme")]
public sealed partial class GUITheme : Asset
{
    // List entries
    public ColoredSprite listEntryBackgrounds = new();
    /// <summary>
    /// Skin.PlankEdge gives out the colour that Sprites.ColourOf finds for this sprite and tint
    /// together.
    /// </summary>
    public ColoredSprite listEntryBorders = new();

    // Bars
    public ColoredSprite XPBar = new();
    public TextSpecification XPBarText = new();
    /// <summary>
    /// Serves more than one kind of bar: Skin.Bar uses its colour as the trough for every kind but
    /// Health, so a change here also shows behind crafting progress.
    /// </summary>
    public ColoredSprite XPBarBackground = new();
    public ColoredSprite XPBarFrame = new();
    public ColoredSprite HealthBar = new();
    public TextSpecification HealthBarText = new();
    public ColoredSprite HealthBarBackground = new();
    public ColoredSprite HealthBarFrame = new();

    // Main window
    public ColoredSprite windowBorder = new();
    public TextSpecification windowHeadingSpecification = new();
    /// <summary>
    /// ApplyTheme applies it whole to each window header, while Skin.SignWood reads only the colour
    /// of its border image.
    /// </summary>
    public WindowHeaderSpecification windowHeader = new();
    /// <summary>
    /// Takes effect in two ways: ApplyTheme shows it on the background pictures, and Skin.Board
    /// gives out its colour.
    /// </summary>
    public ColoredSprite windowBackground = new();
    /// <summary>
    /// Applied after iconOptions to the same picture, so it has the last word on whether that
    /// picture is visible.
    /// </summary>
    public DisplaySprite displaySpriteOptions = new();
    public ColoredSprite iconOptions = new();
    /// <summary>
    /// Without a sprite it leaves the journal picture as it was.
    /// </summary>
    public ColoredSprite iconJournal = new();
    public DisplaySprite displaySpriteJournal = new();
    public ColoredSprite iconHelp = new();
    public DisplaySprite displaySpriteHelp = new();
    public DisplaySprite questionSymbol = new();

    // Main-menu icons
    public DisplaySprite menuIconShop = new();
    public DisplaySprite menuIconCrafters = new();
    public DisplaySprite menuIconHeroes = new();
    public DisplaySprite menuIconInventory = new();

    // Dialog window
    public ColoredSprite dialogBackground = new();
    public ColoredSprite dialogBorder = new();
    /// <summary>
    /// Its parts go to separate nodes through ApplyToElements, and Skin.Ribbon takes the colour of
    /// its background image.
    /// </summary>
    public WindowHeaderSpecification dialogHeader = new();

    // Crafter details
    public DisplaySprite avatarPictureBackground = new();
    public DisplaySprite classTemplatePictureBackground = new();

    // Character window
    public ColoredSprite characterPictureBorder = new();
    public ColoredSprite characterPictureBackground = new();

    // Heroes window
    public DisplaySprite iconHireNewHero = new();
    public List<Sprite> heroSmallProfileSprites = [];

    // Items
    public DisplaySprite itemDisplayBackground = new();
    public DisplaySprite itemQuality = new();
    /// <summary>
    /// Skin.TileEdge reads its colour; the fill of the tile comes from itemDisplayBackground.
    /// </summary>
    public DisplaySprite itemFrame = new();
    public TextSpecification itemLevelText = new();
    public TextSpecification itemQuantityText = new();
    public TextSpecification itemNameText = new();
    public TextSpecification itemQualityText = new();
    public SKColor equipmentTypeDisplayColor;

    // Crafting window
    public DisplaySprite iconCraftingComplete = new();
    public DisplaySprite iconCraftingAvailable = new();
    public DisplaySprite iconCraftingNotAvailable = new();
    public DisplaySprite iconCraftingInProgress = new();
    public DisplaySprite iconHireCrafter = new();
    public Sprite? spriteCraftingBar;
    /// <summary>
    /// Written to the crafting bars together with spriteCraftingBar, with no fallback if it was
    /// never set.
    /// </summary>
    public SKColor colorCraftingBar;
    /// <summary>
    /// Skin.Bar takes the fill for kinds other than Health and Experience from here, whereas
    /// ApplyTheme paints its crafting bars from spriteCraftingBar and colorCraftingBar. Both have
    /// to change if the two are to match.
    /// </summary>
    public ColoredSprite craftingBar = new();
    /// <summary>
    /// Skin.BarText returns this, while ApplyTheme uses colorCraftingBarText and
    /// fontCraftingBarText.
    /// </summary>
    public TextSpecification craftingBarText = new();
    public SKColor colorCraftingBarText;
    /// <summary>
    /// Null sets the text in Typeface.Book.
    /// </summary>
    public Typeface? fontCraftingBarText;
    public TextSpecification craftingItemText = new();
    public SKColor colorCraftingItemText;
    public Typeface? fontCraftingItemText;
    public ColoredSprite craftingFrame = new();

    // Shop
    public ColoredSprite shopItemsBackground = new();
    public ColoredSprite shopLockedSlotBackground = new();
    public ColoredSprite shopItemsFrame = new();
    public Sprite? shopSlotSoldOverlay;
    public DisplaySprite shopSoldDisplaySprite = new();
    public ColoredSprite shopLockedItem = new();

    // Customer trading
    public ColoredSprite unavailableNPCSlotBackground = new();
    public ColoredSprite unavailableNPCSlotFrame = new();
    public ColoredSprite emptyNPCSlotBackground = new();

    // Mission icons
    public DisplaySprite sellItemsToNPCs = new();
    public DisplaySprite sellItemsInShop = new();

    // Inventory
    public ColoredSprite inventorySlotOverlay = new();
    public ColoredSprite inventorySlotBackground = new();
    public ColoredSprite inventorySlotSelectedBackground = new();
    /// <summary>
    /// Skin.Slot takes its colour from this entry, not from inventorySlotBackground.
    /// </summary>
    public ColoredSprite inventorySlotEmptyBackground = new();
    public ColoredSprite inventorySlotLockedBackground = new();
    public DisplaySprite inventorySlotLockedSymbol = new();

    // Hero equipment
    public ColoredSprite equipmentSlotFrameSpriteInfo = new();
    public ColoredSprite equipmentSlotBackgroundSpriteInfo = new();
    /// <summary>
    /// Searched from the front by slot type, so order matters if two entries share a slot.
    /// </summary>
    public List<InventorySlotIconSpecification> slotIconSpecification = [];
    public TextSpecification tabActive = new();
    public TextSpecification tabInactive = new();

    // Error window
    public Sprite? errorWindowBackground;
    /// <summary>
    /// Skin.Error joins it with errorWindowBackground through Sprites.ColourOf, so the two belong
    /// together.
    /// </summary>
    public SKColor errorWindowBackgroundColor;

    // Coins
    public DisplaySprite goldCoinSpriteDetails = new();

    // Attribute symbols
    public DisplaySprite spriteHealth = new();
    public DisplaySprite spriteAccuracy = new();
    public DisplaySprite spriteDefense = new();
    public DisplaySprite spriteLuck = new();
    public DisplaySprite spriteCritical = new();
    public DisplaySprite spriteDamage = new();

    // Maps
    public MapDotTemplate pathDotTemplate = new();
    public Sprite? pathDiscovered;
    /// <summary>
    /// CreateDot shows it for plain dots and junctions alike; discovery picks the sprite, and the
    /// type picks the size.
    /// </summary>
    public Sprite? pathUndiscovered;
    /// <summary>
    /// Used for every type other than 0. Both templates start at 14 units, so junctions are as
    /// large as dots until one size is changed.
    /// </summary>
    public MapDotTemplate pathJunctionTemplate = new();

    // Rewards
    public DisplaySprite rewardTreasure = new();
    public DisplaySprite rewardExperience = new();
    public DisplaySprite rewardPrestige = new();
    public DisplaySprite rewardReputation = new();

    // Saved games
    public DisplaySprite saveCloudSprite = new();
    public DisplaySprite saveLocalSprite = new();

    // Inspector icons
    public DisplaySprite spriteMood = new();
    public DisplaySprite spritePersonality = new();
    public DisplaySprite spriteGoodwill = new();
    public DisplaySprite spriteSocialStatus = new();

    // Expedition set-up
    public ColoredSprite iconPartyPositionEmpty = new();
    public ColoredSprite iconDeletePartyMember = new();
    public ColoredSprite iconMovePartyMember = new();
    public ColoredSprite iconLeaderCrown = new();
    public DisplaySprite iconPartyPositionAddPlayer = new();
    public DisplaySprite iconPartyPositionSwapPlayer = new();
    public DisplaySprite expeditionDisplayBackgroundSprite = new();
    public TextSpecification characterNameSpecification = new();

    // Questing status
    public DisplaySprite displaySpriteWaitingDungeonDirections = new();
    public DisplaySprite displaySpriteDungeonBlocked = new();
    public DisplaySprite displaySpriteDungeonOpen = new();
    public DisplaySprite displaySpriteHeroQuestingComplete = new();
    public DisplaySprite displaySpriteHeroInvalidBattlePlan = new();
    public DisplaySprite displaySpriteHeroQuestingAvailable = new();
    public DisplaySprite displaySpriteHeroQuestingInProgress = new();
    public DisplaySprite displaySpriteHeroDead = new();

    // Location decorations
    public Sprite? iconQuestLocationLocked;
    public Vector2 minOffsetQuestLocationLockedIcon;
    public Vector2 maxOffsetQuestLocationLockedIcon;
    public DisplaySprite dungeonLocationCleared = new();
    public DisplaySprite displaySpriteLocationLocked = new();
    public Sprite? rewardSlotBackground;
    public SKColor rewardSlotBackgroundColor;

    // Slider elements
    public SKColor sliderBackground;
    /// <summary>
    /// Not nullable, so the value of a loaded theme counts even if it was never set; Tone.Progress
    /// serves only without a theme.
    /// </summary>
    public SKColor sliderBarNormal;
    public SKColor sliderBarSelected;

    // Buttons, by what a press means
    public SKColor? buttonPlain;
    /// <summary>
    /// Null leaves this mood to Tone.Leaf in Skin even when a theme is loaded; the other button
    /// colours fall back in the same way.
    /// </summary>
    public SKColor? buttonConfirm;
    public SKColor? buttonRefuse;
    public SKColor? buttonBoost;
    public SKColor? buttonChosen;
    public SKColor? buttonOff;

    // Rooms
    public RoomColours roomShop = new();
    /// <summary>
    /// Its wall and paint start as null, so an unset colour can be told from a transparent one.
    /// </summary>
    public RoomColours roomCrafters = new();
    public RoomColours roomHeroes = new();
    public RoomColours roomInventory = new();
    public RoomColours roomExpeditions = new();
    public RoomColours roomMissions = new();
    public RoomColours roomJournal = new();
    public RoomColours roomCodex = new();
    public RoomColours roomOptions = new();

    // Ink, wood, brass and text: all that has no entry of its own
    public ThemePalette palette = new();
}
