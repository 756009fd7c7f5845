using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Testing;

/// <summary>Brings crafters into the live game and sets them to work.</summary>
public static class WorkshopSetUp
{
    /// <summary>A crafter who costs nothing, has no perk and is simply set to a level.</summary>
    public static CrafterData AddCrafter(this TestGame game, string profession, string name = "", int level = 1)
    {
        var crafters = PlayerData.instance.crafters;
        var template = CrafterDatabase.GetCrafterTemplateByName(profession)!;
        var crafter = new CrafterData(template.uid, name == "" ? profession : name)
        {
            lastLevel = level,
            avatarSpriteId = crafters.Count * 7 % AvatarDatabase.instance.avatarSprites.Count,
        };
        crafter.IncrementExperience(template.GetXPForLevel(level));
        crafters.Add(crafter);
        CraftersList.RefreshCraftersList?.Invoke();
        return crafter;
    }

    /// <summary>Adds skills without asking for points, gold or level.</summary>
    public static void Teach(this TestGame game, CrafterData crafter, params string[] skillNames)
    {
        foreach (var skill in skillNames.Select(name => SkillDatabase.instance.GetSkillByName(name)!))
        {
            crafter.skills.Add(new SkillAcquiredDetails(skill.uid, crafter.lastLevel, skill.skillCost, "", ""));
            skill.OnSkillAcquired(crafter, -1);
        }
        crafter.CalculateLearningPoints();
        crafter.CalculateEfficiency();
    }

    public static PerkAcquiredDetails Bestow(this TestGame game, CrafterData crafter, string perkName)
    {
        crafter.AcquirePerk(SkillDatabase.instance.GetPerkByName(perkName)!);
        return crafter.perks[^1];
    }

    /// <summary>Gives what the item's first recipe needs for so many repetitions.</summary>
    public static void GiveIngredients(this TestGame game, string itemName, int repetitions = 1, int quality = 0)
    {
        foreach (var line in game.Kind(itemName).derivedCraftingRecipes[0].ingredients)
            game.GiveItem(line.template!.name, line.quantity * repetitions, Math.Max(quality, line.minimumQuality));
    }

    /// <summary>Starts a job as the confirmation would, with ingredients and gold that are given for it.</summary>
    public static CraftingRequest StartJob(
        this TestGame game, CrafterData crafter, string itemName, int quantity = 1, int quality = 0)
    {
        game.GiveIngredients(itemName, quantity, quality);
        var draft = new CraftingDraft(crafter, game.Kind(itemName));
        draft.SetQuantity(quantity);
        PlayerData.instance.gold += draft.labourCost;
        var job = draft.Pay()
            ?? throw new VisitException($"{crafter.crafterName} cannot make {itemName}: {draft.StartRefusal?.Text}");
        crafter.RequestCrafting(job);
        Crafter.RefreshCrafter?.Invoke(crafter);
        return job;
    }
}
