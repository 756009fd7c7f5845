namespace Brindlemark.Game.Ui.Shop;

/// <summary>The customer's goodwill as a needle between cold and warm, and the name of its band.</summary>
public sealed class RelationshipWidget : BandGauge
{
    private readonly Gauge dial;

    public RelationshipWidget()
        : base("Goodwill") => dial = AddDial(new Gauge { Place = Place.Anchored(Anchor.Centre, 0, -4, 296, 198) });

    protected override string Show(float value)
    {
        var band = HagglingSystem.GetGoodwill((int)value);
        (dial.Share, dial.Icon) = (Maths.InverseLerp(minValue, maxValue, value), band.displaySprite);
        return band.colorNameValueString((int)value);
    }
}
