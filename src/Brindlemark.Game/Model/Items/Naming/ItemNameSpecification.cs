namespace Brindlemark.Game.Model.Items;

/// <summary>The words for the bonuses of one attribute, by size.</summary>
public sealed class ItemNameSpecification
{
    /// <summary>The attribute's own name, such as "bonusLuck".</summary>
    public string attributeName = "";
    public List<AttributeRangeItemNameSpecification> namingSpecifications = [];

    /// <summary>The highest range that the value reaches; of equal ones, the last.</summary>
    public AttributeRangeItemNameSpecification? GetSpecificationForValue(int value) =>
        namingSpecifications.Where(range => range.minValue <= value).Reverse().MaxBy(range => range.minValue);

    public void SortNaming() =>
        namingSpecifications = [.. namingSpecifications.OrderByDescending(range => range.minValue)];
}
