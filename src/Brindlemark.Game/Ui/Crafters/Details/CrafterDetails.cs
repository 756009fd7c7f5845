namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The screen of one hired crafter.</summary>
public sealed partial class CrafterDetails : InitializeableComponent
{
    public static CrafterDetails instance = null!;
    public static Action<CrafterData>? RequestShowCrafter;

    public CrafterData? currentCrafter { get; private set; }
}
