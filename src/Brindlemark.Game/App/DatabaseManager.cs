namespace Brindlemark.Game.App;

/// <summary>Prepares the catalogues in the order in which they lean on each other. It needs no screen.</summary>
public static class DatabaseManager
{
    public static bool isLoaded;

    public static List<GlobalBoost> globalBoosts => [.. ContentLibrary.Current.All<GlobalBoost>()];

    /// <summary>Call once the content is read; a second call does nothing.</summary>
    public static void Init()
    {
        if (isLoaded)
            return;
        QualitySystem.instance.Init(false);
        SkillDatabase.Init(SkillDatabase.instance, false);
        CrafterDatabase.Init(CrafterDatabase.instance, false);
        ItemDatabase.Init(ItemDatabase.instance);
        HeroClassDatabase.instance.Init(HeroClassDatabase.instance, false);
        GameEffectDatabase.instance.Init();
        WorldDatabase.instance.Init(WorldDatabase.instance, false);
        isLoaded = true;

        foreach (var rule in ItemDatabase.instance.recipeRules)
            rule.CreateRecipe();
        SetupSplitRecipes();
        foreach (var profession in CrafterDatabase.instance.crafterTemplates)
            profession.Init();
        Glossary.instance.Init();
    }

    /// <summary>Lets every splitting skill of a profession derive its recipes for the items of that profession.</summary>
    public static void SetupSplitRecipes()
    {
        IngredientSplitting.Initialize();
        foreach (var profession in CrafterDatabase.instance.crafterTemplates)
        {
            var skills = profession.skillTrees
                .SelectMany(tree => tree.nodePositions)
                .Select(node => SkillDatabase.instance.GetSkillByName(node.skillName))
                .OfType<IngredientStackSplittingCrafterSkill>();
            var wares = ItemDatabase.instance.itemTemplates.FindAll(template => template.craftedBy == profession);
            foreach (var skill in skills)
                wares.ForEach(template => skill.ConsiderSkillForTemplate(template, profession));
        }
    }
}
