namespace Brindlemark.Testing;

/// <summary>Moves, belts for them, and the screen of the battle plan.</summary>
public static class PlanSetUp
{
    public static HeroAction Move(this TestGame game, string name) =>
        ContentLibrary.Current.Find<HeroAction>(name) ?? throw new VisitException($"There is no move '{name}'.");

    /// <summary>Puts on a belt with room for all that the class may carry, and fills its pockets in order.</summary>
    public static void FillBelt(this TestGame game, HeroData hero, params string[] items)
    {
        game.Dress(hero, ItemDatabase.instance.itemTemplates.MaxBy(kind => kind.beltSlotsProvided)!.name);
        foreach (var (index, item) in items.Index())
            game.Dress(hero, item, EquippingUtils.beltSlots[index]);
    }

    /// <summary>Opens the editor from the hero's page.</summary>
    public static void ShowPlan(this TestGame game, HeroData hero)
    {
        game.ShowDetails(hero);
        game.Click("buttonBattlePlan");
    }
}
