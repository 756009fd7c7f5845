namespace Brindlemark.Game.Ui.Crafters;

/// <summary>What a crafter's card last showed.</summary>
public enum CrafterDisplayState
{
    NotDisplayed = 0,
    CraftingInProgress = 1,
    CraftingComplete = 2,
    Idle = 3,
}
