namespace Brindlemark.Game.Ui.Crafting;

/// <summary>Composes a job.</summary>
public sealed partial class ConfirmCrafting : InitializeableComponent
{
    public const string CRAFTINGERROR_MISSING_INGREDIENTS = "Missing Ingredients";
    public const string CRAFTING_PROFIT = "Profit: {0}gp";
    public const string CRAFTINGLIMIT_RANK = "Quality limited by Rank";

    public static Action<CrafterData, ItemTemplate, Action<CraftingRequest>, Action?>? RequestCrafting;
}
