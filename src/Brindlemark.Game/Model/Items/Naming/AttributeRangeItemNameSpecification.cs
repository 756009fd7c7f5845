namespace Brindlemark.Game.Model.Items;

/// <summary>The words for a bonus of at least a given size.</summary>
public sealed class AttributeRangeItemNameSpecification
{
    public int minValue;
    public string prefix = "";
    public string suffix = "";
    public string largestBonusDescriptor = "";
}
