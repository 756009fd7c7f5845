using Brindlemark.Game.Ui.BattlePlans;
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Journal;
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Missions;
using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Services;
using Brindlemark.Game.Ui.Shop;
using Brindlemark.Game.Ui.Staff;
using Brindlemark.Game.Ui.Videos;
using static Brindlemark.Game.App.GameState;

namespace Brindlemark.Game.App;

/// <summary>The one list of all screens, in layers from the back to the front.</summary>
/// <remarks>
/// To add a screen, derive it from <see cref="InitializeableComponent"/> and give it a line here. It fills the column
/// of 1440 by 2560, and its <c>Init</c> is called once, after the live game was loaded.
/// <c>new GamePanel(new Screen(), states)</c> shows it in exactly those states, in front of the rest of its layer;
/// a room that stays visible under a window lists the window's state too. Without a panel a screen shows and hides
/// itself. One that may lie over any other implements <see cref="IOverlay"/>, and ranks as it is drawn.
/// </remarks>
public sealed partial class MainScreenSet
{
    /// <summary>Screens with walls of their own.</summary>
    private static Node[] Rooms() =>
    [
        // The shop
        new GamePanel(new MainMenuPanel(), GameState.MainMenu),
        new GamePanel(new ShopWindow(), GameState.Store),
        new GamePanel(new TradingWindow(), GameState.NPCTrading, GameState.NPCHaggling),

        // The workshop
        new GamePanel(new CraftersList(), Crafting, GameState.CraftingComplete, OpeningContainerByCrafter),
        new ConfirmCrafting(),
        new ChooseNewCrafterWindow(),

        // Crafters and hiring
        new GamePanel(new CrafterDetails(), GameState.CrafterDetails),
        new GamePanel(new ChooseNewHeroWindow(), ChooseNewCrafter, ChooseNewHero),
        new GamePanel(new ChoosePerkWindow(), ChoosePerkList),

        // Heroes
        new GamePanel(new HeroesList(), GameState.Heroes, ChooseNewPartyMember, ReviveHero),
        new GamePanel(new HeroDetailsView(), HeroDetails),
        new GamePanel(new ActiveEffectsWindow(), EffectList),

        // Battle plans
        new GamePanel(new BattlePlanWindow(), GameState.BattlePlan),

        // The map and expeditions
        new GamePanel(new MapPanel { scrollTime = .45f }, QuestMap),
        new GamePanel(new BeginExpeditionPanel(), BeginExpedition),
        new GamePanel(new ExpeditionCompleteWindow(), GameState.ExpeditionComplete),

        // Missions and the journal
        new GamePanel(new MissionsWindow(), GameState.Missions),
        new GamePanel(new PlayerJournal(), GameState.Journal),

        // The bags
        new GamePanel(
            new InventoryWindow(), GameState.Inventory, SellingItems, OpeningContainerFromInventory, BuyInventorySlot),
        new GamePanel(new ChooseItem(), ChooseItemToCraft, ChooseItemToEquip, ChooseItemToConsume),

        // The options
        new SetupOptions(),
    ];

    /// <summary>Windows that dim a room and stand in front of it.</summary>
    private static Node[] Windows() =>
    [
        // Trading
        new SellItemQuantity(),

        // Crafting
        new CraftingComplete { delayBeforeClosable = .5f },

        // Crafters and hiring
        new GamePanel(new dialogChestOpening(), OpeningContainerByCrafter, OpeningContainerFromInventory),

        // Heroes
        new DialogReviveHero(),

        // Expeditions
        new MapCelebrator(),

        // Missions
        new MissionDetailsView(),

        // Services
        new DailyReward(),
        new HonoursWindow(),
        new CloudGamePicker(),

        // Items
        new GenericPurchaseSlotPanel(),
    ];

    /// <summary>Cards that leave the game state alone, below the dialog and the bar.</summary>
    private static Node[] Cards() =>
    [
        // Celebrations
        new HeroLevelupDetails(),
        new CrafterLevelupCelebrator(),

        // The inspector
        new QuickView(),
    ];

    /// <summary>What shows in front of the bar and the dialog.</summary>
    private static Node[] AboveBar() =>
    [
        // Lessons
        new TutorialManager(),

        // Coins
        new CoinBurstManager(),

        // Videos and services
        .. StreetTheatre.WithManager(),
        new CloudGameSynchronizeNotifier(),
        new CloudGamesIOMonitor(),
    ];
}
