using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Testing;

/// <summary>Hires heroes and gives them gear, levels and skills.</summary>
public static class HeroSetUp
{
    /// <summary>A hero who costs nothing and has no perk, in the class's starting equipment.</summary>
    public static HeroData Enlist(
        this TestGame game, string className = "Doorward", string name = "Maribel Rook", int level = 1)
    {
        var heroes = PlayerData.instance.heroes;
        var kind = HeroClassDatabase.GetHeroClassByName(className)
            ?? throw new VisitException($"There is no class called '{className}'.");
        var hero = new HeroData(kind)
        {
            heroName = name, pronouns = AvatarDatabase.instance.pronounChoices[0].Clone(),
            heroAvatarSpriteId = (7 * heroes.Count + 2) % AvatarDatabase.instance.avatarSprites.Count,
        };
        heroes.Add(hero);
        kind.AssignStartingEquipment(hero);
        hero.IncrementExperience(kind.GetXPForLevel(level), false);
        while (hero.hasLevelledUp)
            hero.LevelUp();
        hero.currentHealth = hero.maxHealth;
        HeroesList.RefreshList?.Invoke(false);
        return hero;
    }

    /// <summary>Adds skills without asking for points, gold or level.</summary>
    public static void Teach(this TestGame game, HeroData hero, params string[] skillNames)
    {
        foreach (var skill in skillNames.Select(name => SkillDatabase.instance.GetSkillByName(name)!))
            hero.skills.Add(new SkillAcquiredDetails(skill.uid, hero.level, skill.skillCost, "", ""));
        hero.RecalculateHeroDetails(null, false, false);
    }

    /// <summary>Puts a new item on, by default where it fits first; what comes off goes into the bags.</summary>
    public static void Dress(
        this TestGame game, HeroData hero, string itemName, EquipmentSlotType? slot = null, int quality = 40)
    {
        List<ItemQuantity> parcel = [new(game.MakeItem(itemName, quality), 1)];
        parcel.PadInventory(8);
        if (!parcel.EquipItemForHero(hero, 0, slot ?? game.Kind(itemName).equippableLocations[0]))
            throw new VisitException($"{hero.heroName} cannot wear {itemName}.");
        foreach (var stack in parcel.Where(stack => stack.quantity > 0))
            PlayerData.instance.inventory.AddToInventory(stack.itemDetails, stack.quantity);
    }

    /// <summary>Gives the experience for so many levels more, and leaves them to be claimed.</summary>
    public static void EarnLevels(this TestGame game, HeroData hero, int levels = 1) =>
        hero.IncrementExperience(hero.heroClass!.GetXPForLevel(hero.level + levels) - hero.experience, true);

    /// <summary>Opens the list of heroes from wherever the game stands.</summary>
    public static void ShowHeroes(this TestGame game)
    {
        GameManager.instance.SetGameState(GameState.Heroes);
        game.RunFrame();
    }

    /// <summary>Opens a hero's page as from the list, on the tab of that name when one is given.</summary>
    public static void ShowDetails(this TestGame game, HeroData hero, string? tab = null)
    {
        game.ShowHeroes();
        HeroDetailsView.RequestHeroDetailsDisplay!(hero, false);
        game.RunFrame();
        if (tab is not null)
            game.Click(tab);
    }
}
