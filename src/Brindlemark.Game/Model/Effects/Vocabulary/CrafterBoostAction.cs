namespace Brindlemark.Game.Model.Effects;

/// <summary>What a crafter boost raises.</summary>
public enum CrafterBoostAction
{
    BoostEfficiency,
    BoostItemPrice,
    BoostItemQuality,
    OverrideQualityProfile,
}
