using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Inventory;

/// <summary>Opens the inspector the way all item tiles do: with a container's contents, and not as a preview.</summary>
internal static class ItemCards
{
    public static void Show(ItemInstance? item)
    {
        if (item is { isEmpty: false }) QuickView.instance.Show(item, true, false);
    }
}
