namespace Brindlemark.Game.Ui.Crafters;

/// <summary>
/// One profession or class to choose, with the number already hired, or a padlock while it is not available.
/// </summary>
public sealed class CallingTile : Pressable
{
    private readonly Tile tile;
    private readonly Picture padlock;

    public CallingTile()
    {
        (Width, Height) = (128, 128);
        tile = Add(new Tile { MinWidth = 0, MinHeight = 0 });
        padlock = Add(new Picture
        {
            Name = "Not available", Sprite = Sprites.Parse("padlock Gold"),
            Place = Place.Anchored(Anchor.BottomRight, 12, 14, 66, 66),
        });
    }

    public void Setup(int id, Calling calling, bool isSelected, Action<int> handler)
    {
        (Name, OnClick) = ($"Class{id}", () => handler(id));
        (tile.Icon, tile.IsSelected) = (calling.Picture, isSelected);
        padlock.IsActive = tile.IsGrey = calling.Refusal != "";
        tile.Count = calling is { Hired: > 0, Refusal: "" } ? $"{calling.Hired}" : "";
    }
}
