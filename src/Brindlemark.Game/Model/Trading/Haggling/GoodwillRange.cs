namespace Brindlemark.Game.Model.Trading;

/// <summary>A band of the goodwill that a customer bears the shop.</summary>
public sealed class GoodwillRange
{
    public string name = "";

    /// <summary>Has no effect.</summary>
    public string guid = "";

    /// <summary>Both ends belong to the band.</summary>
    public int minRange;
    public int maxRange;

    /// <summary>Multiplies what a bad deal does to somebody with this goodwill.</summary>
    public float reactionFactorNegative = 1;

    /// <summary>Multiplies what a good deal does to somebody with this goodwill.</summary>
    public float reactionFactorPositive = 1;
    public SKColor goodwillColor;
    public string description = "";
    public DisplaySprite displaySprite = new();

    public string colorNameValueString(int value) => HagglingSystem.Colored(goodwillColor, $"{name} ({value})");
}
