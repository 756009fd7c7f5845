namespace Brindlemark.Game.Model.Attributes;

public partial class GameAttributes
{
    /// <summary>
    /// The value at a share of the way from start to end, cut to a whole number. Only a share of 1 reaches the end.
    /// </summary>
    public static float FairProfileLerp(float startValue, float endValue, float percentage)
    {
        float value = (int)Maths.Lerp(startValue, endValue, percentage);
        if (value == endValue && percentage < 1)
            value = endValue - 1;
        return Math.Max(value, startValue);
    }

    /// <inheritdoc cref="FairProfileLerp(float, float, float)"/>
    public static int FairProfileLerp(int startValue, int endValue, float percentage)
    {
        var value = (int)Maths.Lerp(startValue, endValue, percentage);
        if (value == endValue && percentage < 1)
            value = endValue - 1;
        return Math.Max(value, startValue);
    }

    public static GameAttributes Lerp(GameAttributes a, GameAttributes b, float percentage)
    {
        var result = new GameAttributes();
        foreach (var attribute in AttributeAccessor.All)
            attribute.Set(result, FairProfileLerp(attribute.Get(a), attribute.Get(b), percentage));
        return result;
    }

    /// <summary>A new block with every attribute value multiplied.</summary>
    public GameAttributes Multiple(float multiple, bool rounded = false)
    {
        var result = new GameAttributes();
        foreach (var attribute in AttributeAccessor.All)
        {
            var product = attribute.Get(this) * multiple;
            attribute.Set(result, rounded ? Maths.RoundToInt(product) : product);
        }
        return result;
    }

    public static int RoundAndEnforceMinimumRule(float value, int minimum, bool enforceMinimumWhileRounding)
    {
        var rounded = Maths.RoundToInt(value);
        return enforceMinimumWhileRounding ? Math.Max(rounded, minimum) : rounded;
    }
}
