namespace Brindlemark.Game.Content;

/// <summary>Every kind of item passes its own validation, and gets notes where balancing suggests otherwise.</summary>
public sealed class ItemTemplateCheck : IContentCheck
{
    private const string MINIMUM = "below its level's minimum";

    public void Check(ContentLibrary content, ContentReport report)
    {
        // Validation fills numbers in, but the game plays with those in the files: so these are read first.
        var kinds = ItemDatabase.instance.itemTemplates;
        var written = kinds.ConvertAll(kind => Numbers(kind).Select(number => number.Value).ToList());
        foreach (var kind in kinds.Where(kind => kind.craftingRecipes.Exists(recipe => recipe.craftPointsNeeded == 0)))
            report.Error(kind, "has a recipe without craftPointsNeeded, which would take no time");
        ItemDatabase.ValidateItems(report.Error);
        foreach (var (kind, values) in kinds.Zip(written))
        {
            var differences = Numbers(kind).Zip(values, (number, value) => number with { Value = value })
                .Where(number => number.Value != number.Suggested);
            foreach (var group in differences.GroupBy(number => number.Place))
            {
                var advice = $"{group.Key}: " + string.Join(", ",
                    group.Select(number => $"{number.Field} {number.Value} (suggested {number.Suggested})"));
                if (group.Key == MINIMUM)
                    report.Suggestion(kind, advice);
                else
                    report.RecipeSuggestion(kind, advice);
            }
        }
        foreach (var profile in content.All<VariableQualityProfile>()) profile.Validate();
        foreach (var entry in LootContainerDatabase.instance?.lootContainers ?? []) entry.Validate();
    }

    /// <summary>The numbers that balancing has a view on; its suggestions hold once the kind is validated.</summary>
    private static IEnumerable<Number> Numbers(ItemTemplate kind)
    {
        static Number Minimum(string field, int value) => new(MINIMUM, field, value, value);

        yield return Minimum(nameof(kind.itemPrice), kind.itemPrice);
        yield return Minimum(nameof(kind.craftingCost), kind.craftingCost);
        yield return Minimum(nameof(kind.craftPointsNeeded), kind.craftPointsNeeded);
        yield return Minimum(nameof(kind.sellTimeSeconds), kind.sellTimeSeconds);
        foreach (var (position, recipe) in kind.craftingRecipes.Index())
        {
            var place = $"recipe #{position}";
            yield return new(place, nameof(recipe.craftingCost), recipe.craftingCost, recipe.suggestedCraftingCost);
            yield return new(
                place, nameof(recipe.craftPointsNeeded), recipe.craftPointsNeeded, recipe.suggestedCraftPointsNeeded);
            yield return new(place, nameof(recipe.craftingExperienceGiven), recipe.craftingExperienceGiven,
                recipe.suggestedCraftingXPGivenByLevel);
        }
    }

    private sealed record Number(string Place, string Field, int Value, int Suggested);
}
