namespace Brindlemark.Game.Model.Items;

/// <summary>How a variable profile chooses among its profiles.</summary>
public enum QualityProfileSelectorType
{
    /// <summary>In turns, piece by piece.</summary>
    Modular = 0,

    /// <summary>By a draw from 0 to 100 for each piece.</summary>
    RandomlyDistributed = 1,

    /// <summary>By the piece's quality.</summary>
    SpecificallyDistributed = 2,

    /// <summary>As if drawn, too.</summary>
    EvenlyDistributed = 3,
}
