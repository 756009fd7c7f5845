namespace Brindlemark.Game.Ui.Pending;

/// <summary>What the rules ask of the screen of one hero.</summary>
public static partial class HeroDetailsView
{
    public static HeroData? currentHero;
    public static Action? CheckLevelUp;
}
