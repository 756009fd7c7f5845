namespace Brindlemark.Game.Model.Crafting;

/// <summary>Advances every running job once a frame, whatever is on the screen.</summary>
public static class CraftingClock
{
    public static void Tick()
    {
        if (PlayerData.instance is not { } game)
            return;
        foreach (var crafter in game.crafters)
        {
            if (!crafter.isCrafting || crafter.isCraftingComplete)
                continue;
            crafter.canCraftItem = false;
            crafter.IncrementCrafting(Clock.FrameTime, crafter.craftingEfficiency / 100);
        }
    }
}
