namespace Brindlemark.Game.Model.Trading;

/// <summary>A band of the goodwill that a customer bears the shop.</summary>
public sealed class GoodwillRange
{
    public string name = "";
    public string guid = "";

    /// <summary>Both ends belong to the band.</summary>
    public int minRange;
    public int maxRange;
    public float reactionFactorNegative = 1;
    public float reactionFactorPositive = 1;
    public SKColor goodwillColor;
    public string description = "";
    public DisplaySprite displaySprite = new();

    public string colorNameValueString(int value) => HagglingSystem.Colored(goodwillColor, $"{name} ({value})");
}
