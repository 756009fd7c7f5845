using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Testing;

/// <summary>Crafters with some experience behind them, and containers for them to open.</summary>
public static class StaffSetUp
{
    /// <summary>
    /// Like <see cref="WorkshopSetUp.AddCrafter"/>, but each level is claimed as a player would, with all it brings.
    /// </summary>
    public static CrafterData Employ(this TestGame game, string profession, string name = "Maribel Rook", int level = 1)
    {
        var template = CrafterDatabase.GetCrafterTemplateByName(profession)!;
        var crafter = new CrafterData(template.uid, name)
        {
            avatarSpriteId = 3 * PlayerData.instance.crafters.Count + 1,
        };
        PlayerData.instance.crafters.Add(crafter);
        crafter.IncrementExperience(template.GetXPForLevel(level));

        var celebrate = CrafterLevelupCelebrator.RequestCelebrator;
        CrafterLevelupCelebrator.RequestCelebrator = null;
        while (crafter.hasLevelledUp)
            crafter.DoLevelUp();
        CrafterLevelupCelebrator.RequestCelebrator = celebrate;
        return crafter;
    }

    /// <summary>Opens a crafter's screen, on the tab of that name when one is given.</summary>
    public static void ShowDetails(this TestGame game, CrafterData crafter, string? tab = null)
    {
        CrafterDetails.RequestShowCrafter!(crafter);
        game.RunFrame();
        if (tab is not null)
            game.Click(tab);
    }

    /// <summary>Puts a container into the inventory that holds three of each of the named items.</summary>
    public static ItemInstance GiveContainer(this TestGame game, string name, params string[] contents)
    {
        var container = game.GiveItem(name, 1, 45);
        foreach (var (i, item) in contents.Index())
            PlayerData.instance.AddItemToContainer(container.uniqueItemInstanceId, game.MakeItem(item, 20 + 22 * i), 3);
        return container;
    }

    /// <summary>Lets a crafter work on a container of the inventory until it is ready to be opened.</summary>
    public static void WorkOnContainer(this TestGame game, CrafterData crafter, ItemInstance container)
    {
        var slot = PlayerData.instance.inventory.FindIndex(entry =>
            entry.itemDetails.uniqueItemInstanceId == container.uniqueItemInstanceId);
        if (!crafter.crafterTemplate.StartOpening(crafter, slot))
            throw new VisitException($"{crafter.crafterName} cannot open {container.itemName}.");
        crafter.IncrementCrafting(crafter.currentCraftingRequest.craftPointsNeeded, 10);
    }
}
