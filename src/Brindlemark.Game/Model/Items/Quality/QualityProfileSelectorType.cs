namespace Brindlemark.Game.Model.Items;

/// <summary>How a variable profile chooses among its profiles.</summary>
public enum QualityProfileSelectorType
{
    Modular = 0,
    RandomlyDistributed = 1,
    SpecificallyDistributed = 2,
    EvenlyDistributed = 3,
}
