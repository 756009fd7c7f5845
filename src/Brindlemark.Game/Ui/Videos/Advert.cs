namespace Brindlemark.Game.Ui.Videos;

/// <summary>What one of the town's tradespeople has to say in the street theatre.</summary>
[ContentFolder("shop/adverts")]
public sealed class Advert : Asset
{
    public Sprite? crier;
    public Sprite? wares;
    public List<AdvertLine> lines = [];
}
