using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Bench;

/// <summary>The item lists in a game with far more stock than any shop has room for.</summary>
public static class ItemFigures
{
    private const int RECIPES = 250;
    private const int STACKS = 600;

    [Figures]
    public static void Lists(Table table)
    {
        using var game = TestGame.Start();
        using var screen = new Screen(game.Stage);
        var kinds = ItemDatabase.instance.itemTemplates;
        var materials = kinds.FindAll(kind => kind.isGeneric);
        game.EmptyInventory(STACKS);
        for (var i = 0; i < STACKS; i++)
            game.GiveItem(materials[i % materials.Count].name, 50, i / materials.Count * 20);

        // One crafter who knows every trade, and owns what each recipe needs.
        var crafter = PlayerData.instance.crafters[0];
        var profession = crafter.crafterTemplate;
        profession.craftableItems.Clear();
        profession.craftableItems.AddRange(kinds.Where(kind => kind.isCraftable).Take(RECIPES));
        crafter.IncrementExperience(profession.GetXPForLevel(50));
        crafter.lastLevel = 50;

        void OpenChoices()
        {
            var entries = profession.CreateItemListForCrafting(crafter, true, true);
            ChooseItem.OnRequestDisplayItems!(
                GameState.ChooseItemToCraft, ChooseItem.HEADING_CRAFT_ITEMS, entries, null, null);
            Show();
        }

        void Show()
        {
            game.RunFrame();
            screen.Paint();
        }

        void Leave()
        {
            GameManager.instance.SetGameState(GameState.MainMenu);
            Show();
        }

        // As in play: the loading screen has done its work, and the way leads through the list of crafters.
        Preload.Run(game.Stage.PixelsPerUnit);
        GameManager.instance.SetGameState(GameState.Crafting);
        Show();
        table.Add("item choice list: the very first opening, painted", Table.Milliseconds(OpenChoices), "ms");
        var load = $"{profession.listOfItems.Count} recipes and {STACKS} stacks";
        table.Time($"item choice list: opening with {load}, painted", OpenChoices, before: Leave);
        table.Time($"inventory: opening with {STACKS} stacks, painted", () =>
        {
            InventoryWindow.RequestShowMainInventory!();
            Show();
        }, before: Leave);
        table.Time("inventory: turning a page, painted", () =>
        {
            InventoryWindow.instance!.NextPage();
            Show();
        });
    }
}
