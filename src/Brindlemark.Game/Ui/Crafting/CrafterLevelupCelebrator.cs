namespace Brindlemark.Game.Ui.Crafting;

/// <summary>The banner of a new level.</summary>
public sealed partial class CrafterLevelupCelebrator : InitializeableComponent
{
    public static Action<string, int, bool, float>? RequestCelebrator;
}
