namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The bare picture of a kind of item; a tap opens its card.</summary>
public sealed class ItemTemplateDisplayIcon : Pressable
{
    public string templateUID = "";

    public ItemTemplateDisplayIcon()
    {
        image = Add(new Picture());
        OnClick = () => ItemCards.Show(ItemDatabase.GetTemplateByUID(templateUID)?.BaseItem);
    }

    public Picture image { get; }

    public void Setup(string uid)
    {
        templateUID = uid;
        image.Sprite = ItemDatabase.GetTemplateByUID(uid)?.displaySprite;
    }
}
