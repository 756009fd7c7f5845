/*
 * Offers static hooks, null until assigned, for the list and for finding a card.
 */
namespace Brindlemark.Game.Ui.Crafting;

/// <summary>The crafters screen.</summary>
public sealed partial class CraftersList : InitializeableComponent
{
    public static Action? RefreshCraftersList;
    public static Action? DisplayCrafterList;
    public static Func<string, Crafter?>? GetCrafterById;
}
