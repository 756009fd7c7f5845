namespace Brindlemark.Game.Model.Effects;

/// <summary>What a crafter boost raises.</summary>
public enum CrafterBoostAction
{
    /// <summary>Percent of speed.</summary>
    BoostEfficiency,

    /// <summary>Percent of the price.</summary>
    BoostItemPrice,

    /// <summary>Points of quality.</summary>
    BoostItemQuality,

    /// <summary>Does nothing.</summary>
    OverrideQualityProfile,
}
