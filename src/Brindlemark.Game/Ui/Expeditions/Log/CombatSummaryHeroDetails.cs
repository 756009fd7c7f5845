namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>How one hero fared: health, experience, what was used up and what was caught.</summary>
public sealed partial class CombatSummaryHeroDetails : Pressable
{
    public delegate void RefreshAction(HeroData heroToRefresh);

    /// <summary>Raised after a hero's level-up.</summary>
    public static RefreshAction? RequestRefresh;
}
