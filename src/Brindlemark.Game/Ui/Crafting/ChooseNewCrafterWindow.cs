namespace Brindlemark.Game.Ui.Crafting;

/// <summary>Hires a crafter by profession alone.</summary>
public sealed partial class ChooseNewCrafterWindow : InitializeableComponent
{
    public static Action? ShowWindow;
}
