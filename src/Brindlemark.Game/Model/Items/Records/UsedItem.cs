namespace Brindlemark.Game.Model.Items;

/// <summary>How many belt items of one kind a combatant used, and how many were replaced afterwards.</summary>
public sealed class UsedItem(string uid, string name, int qty)
{
    public string templateUID = uid;
    public string templateName = name;
    public int quantity = qty;
    public int quantityRestocked;

    private UsedItem() : this("", "", 0)
    {
    }
}
