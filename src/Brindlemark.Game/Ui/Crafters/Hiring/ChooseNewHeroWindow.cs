namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The window in which a crafter is hired or a hero recruited.</summary>
public sealed partial class ChooseNewHeroWindow : InitializeableComponent
{
    public static Action? ChooseNewHero;
    public static Action? ChooseNewCrafer;
}
