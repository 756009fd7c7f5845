namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The settings of a row in the list of heroes.</summary>
public static partial class ChooseHeroEntry
{
    public static bool cascadeHastening;
}
