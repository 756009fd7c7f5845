namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class ConfirmCrafting
{
    /// <summary>A longer recipe needs the room for itself.</summary>
    private const int MOST_ROWS_WITH_CRAFTER = 2;

    private void DisplayCraftingQuantityAndDetails()
    {
        var (figures, request) = (new CraftingFigures(draft), draft.request);
        DisplayPreviewItem(figures);
        DisplayFigures(figures);
        ShowCraftingError(draft.StartRefusal?.Text ?? "");

        DisplayIngredientsForRecipe(figures);

        skillsDisplay.ShowSkills(request.skillsApplied);
        perksDisplay.ShowPerks(request);
        effectsDisplay.ShowEffects(request);
    }

    private void DisplayIngredientsForRecipe(CraftingFigures figures)
    {
        recipeHeader.Text = figures.RecipeHeader;
        previousRecipeButton.IsActive = nextRecipeButton.IsActive = draft.knownRecipeCount > 0;
        previousRecipeButton.IsEnabled = nextRecipeButton.IsEnabled = draft.knownRecipeCount > 1;
        ShowIngredients();
        crafterAtBench.IsActive = draft.ingredients.Count <= MOST_ROWS_WITH_CRAFTER;
        crafterAtBench.Show(draft, figures);
    }

    private void ShowIngredients() => displayedIngredients.Show(draft.ingredients.Index(), (row, entry) =>
        row.SetItem(entry.Index, entry.Item, Math.Max(1, draft.request.quantity)));

    private void DisplayPreviewItem(CraftingFigures figures)
    {
        var (item, count) = (draft.previewItem, draft.request.totalItemsProduced);
        (itemTile.Icon, itemTile.Quality) = (draft.template.displaySprite, item.qualityBand);
        (itemTile.Count, itemLevel.Text) = (count > 1 ? $"x{count}" : "", item.itemLevel.ToString());
        (textItemName.Text, textQuality.Text) = (figures.ItemName, figures.Quality);
        textDescription.Show(item.GetComparisonDisplayDetails(null), item.itemTemplate);
        textRankLimit.IsActive = figures.IsLimitedByRank;
    }

    private void DisplayFigures(CraftingFigures figures)
    {
        Fill(statTime, figures.Time);
        Fill(statLabour, figures.Labour);
        Fill(statExperience, figures.Experience);
        Fill(statWorth, figures.Worth);
        Fill(statProfit, figures.Profit);
        statLabour.Colour = PlayerData.instance.gold < draft.labourCost ? Tone.Loss : Tone.Text;
        statProfit.Colour = draft.request.totalProfit > 0 ? Tone.Gain : Tone.Text;
        textQuantity.Text = figures.Quantity;
        quantitySlider.Value = Maths.InverseLerp(0, draft.maxQuantity, draft.request.quantity);
    }

    /// <summary>The word up to the colon and the boosts stand above the figure.</summary>
    private static void Fill(Stat chip, CraftingFigure figure)
    {
        var words = figure.Text.Split(' ', 2);
        (chip.Caption, chip.Value) = (words[0] + figure.Boosts, words[1]);
    }
}
