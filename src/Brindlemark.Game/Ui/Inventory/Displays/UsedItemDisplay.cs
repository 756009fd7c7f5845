namespace Brindlemark.Game.Ui.Inventory;

/// <summary>How many of a kind of item were used; hidden when none were. A tap opens the kind's card.</summary>
public sealed class UsedItemDisplay : Pressable
{
    public string templateName = "";

    public UsedItemDisplay()
    {
        imageItemSprite = Add(new Tile());
        OnClick = () => ItemCards.Show(ItemDatabase.GetTemplateByName(templateName)?.BaseItem);
    }

    public Tile imageItemSprite { get; }

    public void Setup(string name, int quantity)
    {
        templateName = name;
        ItemDatabase.GetTemplateByName(name)?.DisplayItem(imageItemSprite);
        (imageItemSprite.Quality, imageItemSprite.Count) = (-1, $"x{quantity}");
        IsActive = quantity > 0;
    }
}
