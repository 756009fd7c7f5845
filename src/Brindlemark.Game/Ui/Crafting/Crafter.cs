/*
 * Ties a card to its crafter's data and offers static hooks for refreshing and hastening;
 * crafterData must be assigned before TidyUpAfterCrafting resets it.
 */
namespace Brindlemark.Game.Ui.Crafting;

/// <summary>The card of one crafter.</summary>
public sealed partial class Crafter : Node
{
    public static Action? RequestCheckNonCraftingCrafter;
    public static Action<CrafterData>? RefreshCrafter;
    public static Action<string>? RefreshCrafterById;
    public static Action<string, bool>? RequestHasten;
    public static bool cascadeCraftingRushes;

    public CrafterData crafterData = null!;

    public void TidyUpAfterCrafting() => crafterData.ResetCrafting();
}
