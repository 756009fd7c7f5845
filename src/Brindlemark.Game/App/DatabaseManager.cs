namespace Brindlemark.Game.App;

/// <summary>Prepares the catalogues in the order in which they depend on each other. It needs no screen.</summary>
public static class DatabaseManager
{
    public static bool isLoaded;

    public static List<GlobalBoost> globalBoosts => [.. ContentLibrary.Current.All<GlobalBoost>()];

    /// <summary>Call once the content is read; a second call does nothing.</summary>
    public static void Init()
    {
        if (isLoaded)
            return;
        Prepare(
            () => QualitySystem.instance.Init(false),
            () => SkillDatabase.Init(SkillDatabase.instance, false),
            () => CrafterDatabase.Init(CrafterDatabase.instance, false),
            () => ItemDatabase.Init(ItemDatabase.instance),
            () => HeroClassDatabase.instance.Init(HeroClassDatabase.instance, false),
            () => GameEffectDatabase.instance.Init(),
            () => WorldDatabase.instance.Init(WorldDatabase.instance, false));
        isLoaded = true;
        Prepare(
            () => ItemDatabase.instance.recipeRules.ForEach(rule => rule.CreateRecipe()),
            SetupSplitRecipes,
            () => CrafterDatabase.instance.crafterTemplates.ForEach(profession => profession.Init()),
            () => Glossary.instance.Init());
        // Not when the grids themselves are read: the report of a new screen size names the running release, which
        // might be read after them.
        foreach (var grid in ContentLibrary.Current.All<ScreenSizeGridSetting>())
            Prepare(() => grid.knownScreenSizes?.CheckScreen());
    }

    /// <summary>
    /// Lets every splitting skill of a profession derive its recipes for the items of that profession.
    /// </summary>
    public static void SetupSplitRecipes()
    {
        IngredientSplitting.Initialize();
        foreach (var profession in CrafterDatabase.instance.crafterTemplates)
        {
            var skills = profession.skillTrees
                .SelectMany(tree => tree.nodePositions)
                .Select(node => node.skill)
                .OfType<IngredientStackSplittingCrafterSkill>();
            var wares = ItemDatabase.instance.itemTemplates.FindAll(template => template.craftedBy == profession);
            foreach (var skill in skills)
                wares.ForEach(template => skill.ConsiderSkillForTemplate(template, profession));
        }
    }

    /// <summary>
    /// A catalogue that broken content trips up is reported, and the others are prepared all the same.
    /// </summary>
    private static void Prepare(params Action[] steps) => Array.ForEach(steps, MainLoop.Guard);
}
