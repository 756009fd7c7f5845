/*
 * Builds a card's top row once, in the constructor, and then only refills it. Show writes the
 * picture and all the texts and puts the tile's frame and the coins back to their plain state.
 * ShowQuality then adds both for goods, so it has to be called after Show.
 */
namespace Brindlemark.Game.Ui.Inspector;

/// <summary>The top of a card: its picture, and beside it the title and up to three lines.</summary>
public sealed class QuickViewHeader : Row
{
    private const float PICTURE = 330;

    private readonly Pressable imageButton;
    private readonly Tile imageItem = new();
    private readonly Person portrait = new() { Place = Place.Fill(18, 0, 18, 0) };
    private readonly ThemedText textItemType = new() { Name = "CardType", Colour = Tone.TextSoft, Wraps = true };
    private readonly ThemedText textQuality = new() { Name = "CardQuality", Style = TextStyle.Strong, Wraps = true };
    private readonly Amount textPrice = new() { Name = "CardPrice", Style = TextStyle.Strong };

    private readonly ThemedText textName = new()
    {
        Name = "CardTitle", Style = TextStyle.Title with { Size = 88 }, Wraps = true, MaxLines = 3,
        Padding = (0, 0, 60, 0),
    };

    public QuickViewHeader()
    {
        (Gap, Align) = (48, Alignment.Start);
        imageButton = Add(new Pressable
        {
            Name = "CardPicture", Width = PICTURE, Height = PICTURE, IsSilent = true, Children = [imageItem, portrait],
        });
        // The minimum height equals the picture's, so a short text is centred beside the picture
        // while a long one may grow past it.
        Add(new Column
        {
            Grow = 1, Gap = 10, MinHeight = PICTURE, Justify = Alignment.Centre,
            Children = [textName, textItemType, textQuality, textPrice],
        });
    }

    public Action? OnPictureTapped { get => imageButton.OnClick; set => imageButton.OnClick = value; }

    public string Title { get => textName.Text; set => textName.Text = value; }

    /// <summary>Empty lines take no room.</summary>
    public void Show(Sprite? picture, string title, string type, string quality, string price)
    {
        // A PortraitSprite goes to the Person node and anything else, null included, to the tile.
        // Just one of the two is active, and the other loses its picture, so nothing stays from
        // the card shown before.
        portrait.IsActive = picture is PortraitSprite;
        imageItem.IsActive = !portrait.IsActive;
        (imageItem.Icon, portrait.Portrait) = portrait.IsActive ? ((Sprite?)null, picture) : (picture, null);
        // Clears the band that an earlier ShowQuality left, as the same tile serves one card after
        // another.
        imageItem.Quality = -1;
        Title = title;
        textItemType.Text = type;
        (textQuality.Text, textQuality.IsActive) = (quality, quality.Length > 0);
        (textPrice.Text, textPrice.IsActive, textPrice.Picture.IsActive) = (price, price.Length > 0, false);
    }

    /// <summary>Makes it the header of goods: a quality frame around the picture, and coins before the price.</summary>
    public void ShowQuality(int quality)
    {
        // The tile takes a band index, not the raw quality. An empty price stays hidden even so,
        // because only the coin picture is switched on below, not the price itself.
        imageItem.Quality = QualitySystem.GetBandIndex(quality);
        textPrice.Picture.IsActive = true;
    }
}
