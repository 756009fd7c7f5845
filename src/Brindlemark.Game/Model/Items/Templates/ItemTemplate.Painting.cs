namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    /// <summary>Shows the kind at its base quality in whichever of the parts are given.</summary>
    public void DisplayItem(Tile? targetImage, Label? textItemName = null, Label? textItemQuality = null)
    {
        textItemName?.Text = displayNameWithSymbols;
        Paint(displaySprite, targetImage, textItemQuality);
    }

    /// <summary>The tile's frame and seal show the quality; the icon brings its own ink outline.</summary>
    private protected void Paint(DisplaySprite look, Tile? tile, Label? textItemQuality)
    {
        var band = QualitySystem.GetQuality(baseQuality);
        textItemQuality?.Text = band.qualityName;
        textItemQuality?.Colour = band.Color;
        if (tile is null) return;

        (tile.Icon, tile.Quality) = (look, QualitySystem.GetBandIndex(baseQuality));
        var picture = tile.Picture;
        (picture.Stretch, picture.Rotation) = (new(look.scale.X, look.scale.Y), -look.rotation.Z);

        // Authored offsets and turns count upwards, the canvas downwards.
        picture.Place = picture.Place with
        {
            OffsetMin = new(look.minOffset.X, -look.maxOffset.Y), OffsetMax = new(look.maxOffset.X, -look.minOffset.Y),
        };
    }
}
