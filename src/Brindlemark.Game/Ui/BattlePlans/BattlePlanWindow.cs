namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>The screen on which a hero's battle plans are written.</summary>
public sealed partial class BattlePlanWindow : InitializeableComponent
{
    public delegate void DisplayBattlePlanDelegate(HeroData hero);

    public static DisplayBattlePlanDelegate? ShowBattlePlanForHero;
}
