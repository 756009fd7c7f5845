namespace Brindlemark.Game.Model.Items;

/// <summary>The words for a bonus of at least a given size.</summary>
public sealed class AttributeRangeItemNameSpecification
{
    /// <summary>The words serve from this bonus up, until the next row's begins.</summary>
    public int minValue;

    /// <summary>For %LargestBonusPrefix% in a kind's pattern.</summary>
    public string prefix = "";

    /// <summary>For %LargestBonusSuffix%.</summary>
    public string suffix = "";

    /// <summary>For %LargestBonusName%.</summary>
    public string largestBonusDescriptor = "";
}
