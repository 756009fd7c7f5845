/*
 * Plays through a day in the shop while a PaintWatch compares each frame, painted in part, with
 * the same frame painted whole. The day goes through crafting, hiring, the inventory, trade, the
 * shop floor, missions, the journal and the options, and returns to the main menu between these
 * visits. The watch gathers faults instead of throwing, so one run can list several stale places,
 * and the only assertion stands at the end.
 */
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Tests;

public class RepaintingTests
{
    private const string POTION = "Small Healing Potion";

    /// <summary>
    /// One window is upright and one is wide, so the layout is painted in both shapes.
    /// </summary>
    [Theory]
    [InlineData(450, 800)]
    [InlineData(1013, 533)]
    public void Through_a_day_in_the_shop_painting_only_what_changed_leaves_no_stale_pixel(int width, int height)
    {
        using var game = TestGame.Start(width: width, height: height);
        // Declared after the game and therefore disposed before it, which lets the watch
        // unsubscribe while the game still exists.
        using var watch = new PaintWatch(game);
        var brewer = PlayerData.instance.crafters[0];
        PlayerData.instance.gold = 5000;
        game.GiveIngredients(POTION, 2);

        Press("menuCrafters", "Alchemist_idle_action", $"Craft_{POTION}", "CraftFewer", "navForward");
        game.RunFor(2);
        // Hastening alone does not change the screen; the wait after it runs frames until the
        // claiming figure is shown.
        brewer.Hasten();
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        Press("Alchemist_claiming_action");
        game.RunFor(2);
        Press("CraftedItem");
        BackToTheMenu();

        game.GiveItem("Strong Tea");
        game.ShowDetails(brewer);
        Press("navForward", "Craft_Strong Tea", "tabSkills");
        game.RunFor(1);
        BackToTheMenu();

        ChooseNewHeroWindow.ChooseNewCrafer!();
        Press("Class2", "Avatar8");
        game.Drag(game.Find("Avatar8").WorldCentre, game.Find("Avatar8").WorldCentre - new Vector2(0, 300));
        game.RunFor(1);
        game.Type("NameField", "Wilhelmina Thistlewood");
        BackToTheMenu();

        game.GiveAssortment(ContentLibrary.Current.All<ItemTemplate>().Take(12));
        Press("menuInventory", "SortOrder", "DropDownCurtain");
        BackToTheMenu();

        game.GiveItem(POTION, 7, 45);
        game.OpenTrade(isBuying: true, "Oswin Farthing");
        Press("navForward", "quantityMax");
        game.Slide("haggleSlider", .1f);
        Press("navForward");
        BackToTheMenu();

        game.FillTheShop();
        Press("Shopkeeper", "ShopDoor", "menuShelves", "Shelf_1");
        game.RunFor(2);
        BackToTheMenu();

        game.GrowShop(9, 3);
        game.FillTheBoard();
        Press("menuMissions", "Mission_Icon_3", "MissionAccept", "Mission_Icon_0");
        Press("Reward_0", "navBack", "MissionAccept");
        BackToTheMenu();
        Press("menuJournal", "tabQuests", "Fold Available Missions", "tabBestiary");
        Press("JournalNext", "tabAtlas", "tabPeople");
        BackToTheMenu();

        Press("menuOptions", "tabShopkeeper", "FemaleShopkeeper", "HairSwatch", "HueStrip", "ColourSquare");
        BackToTheMenu();
        game.PressKey(Key.Escape);

        Assert.True(watch.Faults.Count == 0, $"Stale pixels at:\n{string.Join('\n', watch.Faults)}");

        // The pause after a click gives the watch frames to compare while the screen changes, and
        // gives the next control time to appear.
        void Press(params string[] controls)
        {
            foreach (var control in controls)
            {
                game.Click(control);
                game.RunFor(.4f);
            }
        }

        // The condition itself presses Escape and runs the game before it reads the state, so
        // screens lying on top of each other are closed one by one. It allows ten seconds at most.
        void BackToTheMenu() => game.RunUntil(() =>
        {
            game.PressKey(Key.Escape);
            game.RunFor(.3f);
            return GameManager.instance.gameState == GameState.MainMenu;
        }, mostSeconds: 10);
    }
}
