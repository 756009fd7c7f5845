namespace Brindlemark.Game.Model.Crafting;

/// <summary>Tells the player on the error line why a crafter will not do something.</summary>
public static class CraftingRefusal
{
    public static void Show(string message, float seconds = 1.5f) =>
        DisplayErrorMessage.RequestShowError?.Invoke(message, seconds, false, true);
}
