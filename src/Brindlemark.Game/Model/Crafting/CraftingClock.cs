namespace Brindlemark.Game.Model.Crafting;

/// <summary>Advances every running job once a frame, whatever is on the screen.</summary>
public static class CraftingClock
{
    public static void Tick()
    {
        if (PlayerData.instance is not { crafters: { Count: > 0 } crafters })
            return;
        // One crafter a frame looks at the boosts again, so that one which has run out stops counting unseen.
        crafters[Clock.FrameCount % crafters.Count].CalculateEfficiency();

        var hasJobEnded = false;
        foreach (var crafter in crafters)
        {
            if (!crafter.isCrafting || crafter.isCraftingComplete)
                continue;
            crafter.canCraftItem = false;
            crafter.IncrementCrafting(Clock.FrameTime, crafter.craftingEfficiency / 100);
            hasJobEnded |= crafter.isCraftingComplete;
        }
        if (hasJobEnded)
            GameManager.instance.CheckMainMenuOverlays();
    }
}
