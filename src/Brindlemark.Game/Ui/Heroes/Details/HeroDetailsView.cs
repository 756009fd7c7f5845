namespace Brindlemark.Game.Ui.Heroes;

/// <summary>What the rules ask of the screen of one hero.</summary>
public static partial class HeroDetailsView
{
    public static HeroData? currentHero;
    public static Action? CheckLevelUp;
}
