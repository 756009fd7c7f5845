namespace Brindlemark.Game.Model.Items;

/// <summary>The gold in a container of one kind and quality.</summary>
public sealed class LootContainer
{
    public ItemTemplate? template;
    public int quality;
    public int minGold;
    public int maxGold;

    /// <summary>A new draw at every reading.</summary>
    public int gold => Chance.Range(minGold, maxGold + 1);

    public void Validate()
    {
        if (template?.itemType != ItemType.Container) Log.Error("Invalid template type!");
    }
}
