/*
 * Holds the texts that go with composing a job, and the static hook through which a job is
 * requested for a crafter and an item template.
 */
namespace Brindlemark.Game.Ui.Crafting;

/// <summary>Composes a job.</summary>
public sealed partial class ConfirmCrafting : InitializeableComponent
{
    public const string CRAFTINGERROR_MISSING_INGREDIENTS = "Missing Ingredients";
    public const string CRAFTINGERROR_CANNOT_USE_SAME_INGREDIENT = "Cannot use same stack twice!";
    public const string CRAFTINGERROR_CRAFTER_IS_CRAFTING = "Crafter is busy";
    /// <summary>
    /// Needs string.Format to fill {0}, as CRAFTING_PROFIT does; the other texts are complete.
    /// </summary>
    public const string CRAFTINGERROR_MISSING_SKILL = "Missing Skill - {0}";
    public const string CRAFTING_PROFIT = "Profit: {0}gp";
    public const string CRAFTINGLIMIT_RANK = "Quality limited by Rank";

    public static Action<CrafterData, ItemTemplate, Action<CraftingRequest>, Action?>? RequestCrafting;
}
