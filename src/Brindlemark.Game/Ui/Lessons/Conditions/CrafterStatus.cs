namespace Brindlemark.Game.Ui.Lessons;

/// <summary>What a crafter is doing; "Crafting" means that the finished work waits to be collected.</summary>
public enum CrafterStatus
{
    ANY,
    Idle,
    Crafting,
    Dead,
}
